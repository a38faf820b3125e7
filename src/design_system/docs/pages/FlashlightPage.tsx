import { StyleSheet } from 'react-native';

import { Flashlight } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

export const IconPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Flashlight</PageTitle>
      <SectionDescription>
        An interactive control for switching a flashlight on. It has an active and an inactive
        state.
      </SectionDescription>
      <Showcase style={styles.row}>
        <Flashlight accessibilityLabel="Flashlight" style={{ marginEnd: theme.spacingXS }} />
        <Flashlight accessibilityLabel="Flashlight" isActive />
      </Showcase>
      <CodeSnippet>{sample}</CodeSnippet>
      <SectionHeading>API</SectionHeading>
      <APITable
        propsCells={[
          {
            name: 'isActive',
            options: 'boolean',
            default: 'false',
            description: 'When set, the control shows its active styles.',
          },
          {
            name: 'style',
            options: 'StyleProp<ViewStyle>',
            default: 'undefined',
            description: 'Custom styles for the flashlight.',
          },
          {
            name: 'All properties of Pressable',
            description:
              'The flashlight supports all properties of Pressable except style, which has a type of its own.',
          },
        ]}
      />
    </PageContainer>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

const sample = `
import { Flashlight } from '@/design_system/components';

const Example = () => (
  <>
    <Flashlight />
    <Flashlight isActive />
  </>
);
`;
