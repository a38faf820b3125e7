import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

export interface LookupFailure {
  code: string;
  /** The backend has looked for it. Otherwise it couldn't be asked. */
  isUnknown: boolean;
}

interface LookupFailureAlertProps extends LookupFailure {
  /** Lies over the camera's picture. Beside a field it takes room: the driver corrects the ID there. */
  isFloating: boolean;
}

export const LookupFailureAlert = ({ code, isUnknown, isFloating }: LookupFailureAlertProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const texts = isUnknown
    ? {
        title: t('personalAssets:unknown-id.title'),
        message: t('personalAssets:unknown-id.description', { enteredId: code }),
      }
    : {
        title: t('common:generic-error.message'),
        message: `${t('enterCode:label.code')}: ${code}`,
      };
  return (
    <View style={isFloating ? styles.overlay : styles.inFlow}>
      <Alert type="warning" dismissable {...texts} />
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      top: 0,
      start: 0,
      end: 0,
      zIndex: 1,
      padding: theme.spacingS,
      pointerEvents: 'box-none',
    },
    inFlow: { marginBottom: theme.spacingS },
  }),
);
