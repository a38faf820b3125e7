import type { ReactNode } from 'react';

import { Button } from '@/design_system/components';
import { circleXmarkSolid } from '@/design_system/icons';

import { ConfirmButton } from './ConfirmButton';
import { MessageModal } from './MessageModal';

interface ConfirmationModalProps {
  isVisible: boolean;
  title: string;
  message: string;
  confirmText: string;
  cancelText: string;
  isLoading?: boolean;
  /** What it says may change: it can't be confirmed yet. */
  isReading?: boolean;
  onConfirm: () => void;
  onClose: () => void;
  /** What more there is to say. */
  children?: ReactNode;
  testID?: string;
}

/** Says what a press will do before it is done. */
export const ConfirmationModal = ({
  confirmText,
  cancelText,
  isLoading,
  isReading,
  onConfirm,
  children,
  ...rest
}: ConfirmationModalProps) => (
  <MessageModal {...rest}>
    {children}
    <ConfirmButton terms={rest.message} isLoading={isLoading || isReading} onPress={onConfirm}>
      {confirmText}
    </ConfirmButton>
    <Button
      type="secondary"
      leftIcon={circleXmarkSolid}
      disabled={isLoading}
      onPress={rest.onClose}
    >
      {cancelText}
    </Button>
  </MessageModal>
);
