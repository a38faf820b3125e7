import { StyleSheet } from 'react-native';

import { Loader } from '@/design_system/components';
import { useTheme, type LoaderType } from '@/design_system/theme';

import {
  APITable,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

export const LoaderPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Loader</PageTitle>
      <SectionDescription>
        The loader indicates the loading state of a component or a page.
      </SectionDescription>
      <Example
        title="Size"
        description="The sizes are 'S', 'M' and 'L'; the default size is 'S'."
        code={sizeCode}
        style={styles.row}
      >
        <Loaders />
      </Example>
      <Example title="Loader color" code={colorCode} style={styles.row}>
        <Loaders color={theme.colorPrimary} />
      </Example>
      <SectionHeading>Loader type</SectionHeading>
      {types.map((type) => (
        <Showcase key={type} style={styles.row}>
          <Loaders type={type} />
        </Showcase>
      ))}
      <CodeSnippet>{typeCode}</CodeSnippet>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const Loaders = (look: { color?: string; type?: LoaderType }) => (
  <>
    <Loader {...look} style={styles.loader} />
    <Loader {...look} size="M" style={styles.loader} />
    <Loader {...look} size="L" style={styles.loader} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  loader: { marginEnd: 20 },
});

const types: LoaderType[] = [
  'flow',
  'bounce',
  'pulse',
  'swing',
  'chase',
  'wave',
  'circle',
  'circleFade',
  'grid',
  'fold',
];

const sizeCode = `
import { Loader } from '@/design_system/components';

const Example = () => (
  <>
    <Loader />
    <Loader size="M" />
    <Loader size="L" />
  </>
);
`;

const colorCode = `
import { Loader } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

const Example = () => {
  const { theme } = useTheme();
  return (
    <>
      <Loader color={theme.colorPrimary} />
      <Loader size="M" color={theme.colorPrimary} />
      <Loader size="L" color={theme.colorPrimary} />
    </>
  );
};
`;

const typeCode = `
import { Loader } from '@/design_system/components';

const Example = () => (
  <>
${types.map((type) => `    <Loader type="${type}" />`).join('\n')}
  </>
);
`;

const quote = (choices: string[]) => choices.map((choice) => `"${choice}"`).join(' | ');

const properties = [
  {
    name: 'size',
    options: quote(['S', 'M', 'L']),
    default: 'S',
    description: "Defines the component's size.",
  },
  {
    name: 'color',
    options: 'string',
    default: 'theme colorTextNormal',
    description: "Sets the component's colour.",
  },
  {
    name: 'type',
    options: quote(types),
    default: 'flow',
    description: 'The type of loader to use.',
  },
  {
    name: 'style',
    options: 'ViewStyle | undefined',
    default: 'undefined',
    description: 'Applies custom styles to the component.',
  },
];
