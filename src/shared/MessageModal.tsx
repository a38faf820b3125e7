/*
 * Puts a centred title and message into a modal, with the children below them in the same column.
 * The title is also the modal's label, and a press on the backdrop does the same as closing it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Modal, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

/**
 * The two props left out are derived from `title` and `onClose`, so that they can't differ from
 * them.
 */
interface MessageModalProps extends Omit<
  ComponentProps<typeof Modal>,
  'aria-label' | 'onBackdropPress'
> {
  title: string;
  titleType?: 'h1' | 'h2';
  message: string;
}

/** A sheet that says something. Its children are what more there is to say, and the ways on. */
export const MessageModal = ({
  title,
  titleType = 'h1',
  message,
  children,
  onClose,
  ...rest
}: MessageModalProps) => {
  const styles = useStyles();
  return (
    <Modal {...rest} aria-label={title} onClose={onClose} onBackdropPress={onClose}>
      <View style={styles.content}>
        <Typography type={titleType} style={styles.text}>
          {title}
        </Typography>
        <Typography style={styles.text}>{message}</Typography>
        {children}
      </View>
    </Modal>
  );
};

/**
 * The `gap` also parts the children, which need no margins for it.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
