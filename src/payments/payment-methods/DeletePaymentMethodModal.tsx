import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Button, Modal, Typography } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

interface DeletePaymentMethodModalProps {
  isVisible: boolean;
  onClose: () => void;
  onDeleteConfirm: () => void;
  methodName: string;
  testID?: string;
}

export const DeletePaymentMethodModal = ({
  isVisible,
  onClose,
  onDeleteConfirm,
  methodName,
  testID,
}: DeletePaymentMethodModalProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const title = t('payment_methods:remove_title');
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={onClose}
      aria-label={title}
      testID={testID}
    >
      <View style={styles.content}>
        <Typography type="h1">{title}</Typography>
        <Typography>{t('payment_methods:remove_prompt', { payment_name: methodName })}</Typography>
        <Button leftIcon={circleCheckSolid} onPress={onDeleteConfirm}>
          {t('payment_methods:remove_prompt_confirm')}
        </Button>
        <Button type="secondary" leftIcon={circleXmarkSolid} onPress={onClose}>
          {t('payment_methods:remove_prompt_cancel')}
        </Button>
      </View>
    </Modal>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
