/*
 * Documents the loader by pairing live samples with the source passed to codeOf. The same small
 * components are rendered and handed to codeOf, so a sample and its snippet change together. The
 * list of types feeds the showcases, the snippet component and the options in the property table.
 */
import { Loader } from '@/design_system/components';
import { useTheme, type LoaderType } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

export const LoaderPage = () => (
  <PageContainer>
    <PageTitle>Loader</PageTitle>
    <SectionDescription>
      The loader indicates the loading state of a component or a page.
    </SectionDescription>
    <Example
      title="Size"
      description="The sizes are 'S', 'M' and 'L'; the default size is 'S'."
      code={codeOf(Sizes)}
      row
      style={apart}
    >
      <Sizes />
    </Example>
    <Example title="Loader color" code={codeOf(Colors)} row style={apart}>
      <Colors />
    </Example>
    <SectionHeading>Loader type</SectionHeading>
    {types.map((type) => (
      <Showcase key={type} row style={apart}>
        <Loader type={type} />
        <Loader type={type} size="M" />
        <Loader type={type} size="L" />
      </Showcase>
    ))}
    <CodeSnippet>{codeOf(Types)}</CodeSnippet>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Read when the page renders, which is after the whole module has run, so it may stand below the
 * page.
 */
const apart = { columnGap: 20 };

const Sizes = () => (
  <>
    <Loader />
    <Loader size="M" />
    <Loader size="L" />
  </>
);

const Colors = () => {
  const { theme } = useTheme();
  return (
    <>
      <Loader color={theme.colorPrimary} />
      <Loader size="M" color={theme.colorPrimary} />
      <Loader size="L" color={theme.colorPrimary} />
    </>
  );
};

/**
 * Must stay above the property table, because quote(types) runs while the module loads. The
 * annotation rejects an unknown type but does not notice one that is left out.
 */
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

/**
 * Serves as snippet source here; the page itself draws the types in three sizes.
 */
const Types = () => types.map((type) => <Loader key={type} type={type} />);

/**
 * Turns a list into union notation: ['S', 'M', 'L'] becomes "S" | "M" | "L", with the quotes
 * included.
 */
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
