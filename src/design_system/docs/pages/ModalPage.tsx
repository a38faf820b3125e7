/*
 * Documents the modal with a sample component, whose source the page shows as a snippet, and a
 * property table. In the sample a flag in state decides whether the modal is visible, and the
 * modal asks to be closed through callbacks.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button, Modal, Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import { APITable, codeOf, CodeSnippet, PageContainer, PageTitle, SectionHeading } from '../kit';

/**
 * Passes ModalExample to codeOf and does not render it, so the page holds no open or closed state.
 */
export const ModalPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Modal</PageTitle>
      <CodeSnippet>{codeOf(ModalExample)}</CodeSnippet>
      <SectionHeading>API</SectionHeading>
      <APITable style={{ marginBottom: theme.spacingL }} propsCells={properties} />
    </PageContainer>
  );
};

/**
 * Reads the theme itself instead of taking it from the page, so the example stands on its own.
 */
const ModalExample = () => {
  const { theme } = useTheme();
  // The modal does not hide itself in this sample: it shows while the flag is true, and the
  // callbacks must set it back.
  const [isVisible, setIsVisible] = useState(false);
  // Sets false outright, so it is harmless if both callbacks fire for one dismissal.
  const close = () => setIsVisible(false);
  return (
    <>
      <Button onPress={() => setIsVisible(!isVisible)}>Show modal</Button>
      <Modal
        isVisible={isVisible}
        aria-label="This is a modal"
        onClose={close}
        onBackdropPress={close}
      >
        <View style={{ height: 140, backgroundColor: theme.colorDanger }}>
          <Typography>This is a modal</Typography>
        </View>
      </Modal>
    </>
  );
};

const properties = [
  {
    name: 'aria-label',
    description: 'Its headline, which screen readers say when it comes.',
  },
  {
    name: 'type',
    options: 'success | warning | danger | info',
    description: 'The type of modal: success, warning and so on. It tints the sheet.',
  },
  {
    name: 'onClose',
    description:
      'Called when the backdrop is pressed or the modal is swiped down. Without it, the modal stays.',
  },
  { name: 'onBackdropPress', description: "Called when the phone's back button is pressed." },
  { name: 'isVisible', description: 'The boolean that controls whether the modal shows.' },
];
