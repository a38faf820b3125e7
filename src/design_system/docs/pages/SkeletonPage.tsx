/*
 * Documents the loading placeholder with two samples, one for its width and one for content inside
 * it. The page renders each sample and also hands it to codeOf, then adds a property table.
 */
import { View } from 'react-native';

import { Skeleton } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

/**
 * The samples are laid out with Showcase and CodeSnippet directly, which lets the page set the
 * space under each snippet.
 */
export const SkeletonPage = () => {
  const { theme } = useTheme();
  // Built inside the component because it depends on the theme. Both snippets share it.
  const smallGap = { marginBottom: theme.spacingS };
  return (
    <PageContainer>
      <PageTitle>Skeleton</PageTitle>
      <SectionDescription>
        Skeletons show a placeholder for content that is loading.
      </SectionDescription>
      <SectionHeading>Width</SectionHeading>
      <SectionDescription spacingBelow="s">
        A skeleton can stretch to the full width or have a fixed width.
      </SectionDescription>
      <Showcase gap="L">
        <Widths />
      </Showcase>
      <CodeSnippet style={smallGap}>{codeOf(Widths)}</CodeSnippet>
      <SectionHeading>Children</SectionHeading>
      <SectionDescription spacingBelow="s">A skeleton can hold any content.</SectionDescription>
      <Showcase>
        <Children />
      </Showcase>
      <CodeSnippet style={smallGap}>{codeOf(Children)}</CodeSnippet>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

/**
 * The first skeleton leaves out width and so takes the full width; the second is fixed at 200. The
 * equal heights leave width as the one difference.
 */
const Widths = () => (
  <>
    <Skeleton height={100} />
    <Skeleton height={100} width={200} />
  </>
);

/**
 * Places the content absolutely, so it does not take part in the layout: 10 from the top and left
 * and 30 in size, it covers 10 to 40 both ways within the 200 by 100 skeleton.
 */
const Children = () => {
  // The sample reads the theme itself, as it gets no props from the page.
  const { theme } = useTheme();
  return (
    <Skeleton height={100} width={200}>
      <View
        style={{
          position: 'absolute',
          top: 10,
          left: 10,
          width: 30,
          height: 30,
          backgroundColor: theme.color3,
          borderRadius: theme.roundnessBorderRadius,
        }}
      />
    </Skeleton>
  );
};

/**
 * Plain data for the table. A default is given where leaving the property out has a visible
 * result.
 */
const properties = [
  { name: 'height', options: 'number', description: "The skeleton's height." },
  {
    name: 'width',
    options: 'number',
    default: 'full width',
    description: "The skeleton's width.",
  },
  {
    name: 'borderRadius',
    options: 'number',
    default: 'theme.roundnessBorderRadius',
    description: 'The corner radius of the container.',
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    description: 'Custom styling for the container.',
  },
  { name: 'children', options: 'ReactNode', description: "The skeleton's content." },
];
