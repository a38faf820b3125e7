import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Button, Modal, Typography } from '@/design_system/components';
import { circleCheckSolid } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

interface TransactionInfoModalProps {
  /** Shown while there is any. */
  description: string;
  onClose: () => void;
}

/** What the operator says about an operation on the balance. */
export const TransactionInfoModal = ({ description, onClose }: TransactionInfoModalProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const title = t('wallet:transaction-info-title');
  return (
    <Modal isVisible={!!description} aria-label={title} onClose={onClose} onBackdropPress={onClose}>
      <View style={styles.content}>
        <Typography type="h1" style={styles.text}>
          {title}
        </Typography>
        <Typography style={styles.text}>{description}</Typography>
        <Button type="secondary" leftIcon={circleCheckSolid} onPress={onClose}>
          {t('wallet:got-it-button')}
        </Button>
      </View>
    </Modal>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
