import { StyleSheet, View } from 'react-native';

import { Button, Modal, Typography } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

interface ConfirmationModalProps {
  isVisible: boolean;
  title: string;
  message: string;
  confirmText: string;
  cancelText: string;
  isLoading?: boolean;
  onConfirm: () => void;
  onClose: () => void;
  testID?: string;
}

/** Says what a press will do before it is done. */
export const ConfirmationModal = ({
  isVisible,
  title,
  message,
  confirmText,
  cancelText,
  isLoading,
  onConfirm,
  onClose,
  testID,
}: ConfirmationModalProps) => {
  const styles = useStyles();
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={onClose}
      aria-label={title}
      testID={testID}
    >
      <View style={styles.content}>
        <Typography type="h1" style={styles.text}>
          {title}
        </Typography>
        <Typography style={styles.text}>{message}</Typography>
        <Button leftIcon={circleCheckSolid} isLoading={isLoading} onPress={onConfirm}>
          {confirmText}
        </Button>
        <Button type="secondary" leftIcon={circleXmarkSolid} disabled={isLoading} onPress={onClose}>
          {cancelText}
        </Button>
      </View>
    </Modal>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
