import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Button, Typography } from '@/design_system/components';
import { ErrorIllustration } from '@/design_system/components/ErrorIllustration';
import { themedStyles } from '@/design_system/theme';

interface GenericErrorProps {
  title?: string;
  message?: string;
  onRetry?: () => void;
  showBackButton?: boolean;
  /** Where the back button leads in place of one screen back. */
  onErrorNavigateHandler?: () => void;
  /** Replaces the view's own style as a whole. */
  style?: ViewProps['style'];
}

/** What a screen shows when it can't do its work: there is always a way on or back. */
export const GenericError = ({
  title,
  message,
  onRetry,
  showBackButton = true,
  onErrorNavigateHandler,
  style,
}: GenericErrorProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View role="alert" style={style ?? styles.view}>
      <ErrorIllustration style={styles.part} />
      <View style={styles.part}>
        <Typography type="h1" style={styles.part}>
          {title ?? t('common:generic-error.title')}
        </Typography>
        <Typography type="controlLarge" style={styles.message}>
          {message ?? t('common:generic-error.message')}
        </Typography>
      </View>
      {onRetry && (
        <Button onPress={() => onRetry()} style={styles.retry}>
          {t('common:generic-error.retry-button')}
        </Button>
      )}
      {showBackButton && (
        <BackButton type={onRetry ? 'secondary' : 'primary'} onPress={onErrorNavigateHandler} />
      )}
    </View>
  );
};

interface BackButtonProps {
  type: 'primary' | 'secondary';
  onPress?: () => void;
}

/** Stands alone because the view also shows before there is a navigator, then without this button. */
const BackButton = ({ type, onPress }: BackButtonProps) => {
  const { t } = useTranslation();
  const { goBack, canGoBack } = useNavigation();
  if (!onPress && !canGoBack()) return null;
  const leave = onPress ?? goBack;
  return (
    <Button type={type} onPress={() => leave()}>
      {t('common:generic-error.back-button')}
    </Button>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    view: {
      flex: 1,
      justifyContent: 'center',
      paddingHorizontal: theme.spacingS,
      paddingTop: theme.spacingS,
      paddingBottom: theme.spacingM,
      backgroundColor: theme.colorBase,
    },
    part: { alignSelf: 'center', marginBottom: theme.spacingS },
    message: { alignSelf: 'center' },
    retry: { marginBottom: theme.spacingXS },
  }),
);
