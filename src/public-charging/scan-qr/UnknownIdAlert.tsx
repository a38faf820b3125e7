import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

interface UnknownIdAlertProps {
  enteredId: string;
  /** Lies over the camera's picture. Beside a field it takes room: the driver corrects the ID there. */
  isFloating: boolean;
  /** What lies over the top of the screen. */
  topInset: number;
}

export const UnknownIdAlert = ({ enteredId, isFloating, topInset }: UnknownIdAlertProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={isFloating ? [styles.overlay, { top: topInset }] : styles.inFlow}>
      <Alert
        type="warning"
        dismissable
        title={t('personalAssets:unknown-id.title')}
        message={t('personalAssets:unknown-id.description', { enteredId })}
      />
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      start: 0,
      end: 0,
      zIndex: 1,
      padding: theme.spacingS,
      pointerEvents: 'box-none',
    },
    inFlow: { marginBottom: theme.spacingS },
  }),
);
