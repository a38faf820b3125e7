import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert, Button, Modal, Typography } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

interface DeleteRfIdModalProps {
  isVisible: boolean;
  isLoading: boolean;
  /** Why the last try has failed. */
  failure?: string;
  onClose: () => void;
  onDeleteConfirm: () => void;
}

export const DeleteRfIdModal = ({
  isVisible,
  isLoading,
  failure,
  onClose,
  onDeleteConfirm,
}: DeleteRfIdModalProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const title = t('rfids:delete-confirm-title');
  return (
    <Modal isVisible={isVisible} onClose={onClose} onBackdropPress={onClose} aria-label={title}>
      <View style={styles.content}>
        <Typography type="h2" style={styles.text}>
          {title}
        </Typography>
        <Typography style={styles.text}>{t('rfids:delete-confirm-descr')}</Typography>
        {failure && <Alert type="danger" title={t('rfids:titles.error')} message={failure} />}
        <Button leftIcon={circleCheckSolid} isLoading={isLoading} onPress={onDeleteConfirm}>
          {title}
        </Button>
        <Button type="secondary" leftIcon={circleXmarkSolid} onPress={onClose}>
          {t('rfids:cancel-button')}
        </Button>
      </View>
    </Modal>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
