/*
 * Warns that an ID is unknown and names it in the message. The caller chooses whether the alert
 * floats over the picture or takes its place in the layout.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

interface UnknownIdAlertProps {
  enteredId: string;
  /** Lies over the camera's picture. Beside a field it takes room: the driver corrects the ID there. */
  isFloating: boolean;
}

export const UnknownIdAlert = ({ enteredId, isFloating }: UnknownIdAlertProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={isFloating ? styles.overlay : styles.inFlow}>
      <Alert
        type="warning"
        dismissable
        title={t('personalAssets:unknown-id.title')}
        message={t('personalAssets:unknown-id.description', { enteredId })}
      />
    </View>
  );
};

/**
 * With `box-none` touches beside the alert reach what lies beneath, while the alert itself can
 * still be dismissed. `start` and `end` follow the reading direction.
 */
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
