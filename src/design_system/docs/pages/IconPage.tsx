/*
 * Renders the documentation page for Icon and shows the three ways to give it a drawing: a design
 * system icon, an SVG object and an element. The samples are small components below the page, and
 * DrawingSizes appears twice, once plain and once in a theme color. The sections on custom
 * drawings share one snippet at their end, for which codeOf takes three components at once. The
 * table of props combines local rows with shared ones.
 */
import { Icon } from '@/design_system/components';
import { ccs2, type2 } from '@/design_system/components/connector/connectorIconsMap';
import { PlugDrawing, Type2FaceDrawing } from '@/design_system/docs/drawings';
import { house, houseLight, houseSolid, houseThin } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import { DesignSystemPageName } from '../DesignSystemPageName';
import {
  APITable,
  codeOf,
  CodeSnippet,
  Example,
  PageContainer,
  PageLink,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { iconProperties } from '../properties';

/**
 * Unlike the page components that are a bare expression, this one has a body, because it needs the
 * theme itself for the color it passes to DrawingSizes.
 */
export const IconPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Icon</PageTitle>
      <SectionDescription>
        Draws an icon of the design system, or a drawing of your own, in several sizes and styles.
        The page <PageLink page={DesignSystemPageName.Introduction}>Introduction</PageLink> tells
        where the icons come from.
      </SectionDescription>
      <Example
        title="Sizes"
        description='Sizes available are "XS", "S", "M" and "L". "S" is the default.'
        code={codeOf(Sizes)}
        row
      >
        <Sizes />
      </Example>
      <Example
        title="Icon weights"
        description="The component supports all four weights: thin, light, regular and solid."
        code={codeOf(Weights)}
        row
      >
        <Weights />
      </Example>
      <Example title="Icon color" code={codeOf(Colors)} row>
        <Colors />
      </Example>
      <SectionHeading>Icon with custom SVG object</SectionHeading>
      <Showcase row>
        <CustomDrawings />
      </Showcase>
      <SectionHeading>Icon with custom SVG File</SectionHeading>
      <SectionDescription spacingBelow="s">
        A drawing from a file of its own is handed over as an element. Its paths must have no fill,
        so that they take the color of the icon.
      </SectionDescription>
      <Showcase row>
        <ExternalDrawings />
      </Showcase>
      <SectionDescription spacingBelow="s">Sizes</SectionDescription>
      <Showcase row>
        <DrawingSizes />
      </Showcase>
      <SectionDescription spacingBelow="s">Colors</SectionDescription>
      <Showcase row>
        <DrawingSizes iconColor={theme.colorPrimary} />
      </Showcase>
      <CodeSnippet>{codeOf(CustomDrawings, ExternalDrawings, DrawingSizes)}</CodeSnippet>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

/**
 * Sizes run from largest to smallest. "S" is written out although it is the default, so that the
 * snippet names all four.
 */
const Sizes = () => (
  <>
    <Icon icon={house} size="L" />
    <Icon icon={house} size="M" />
    <Icon icon={house} size="S" />
    <Icon icon={house} size="XS" />
  </>
);

/**
 * The weight comes from the imported icon and not from a prop: house, without a suffix, is the
 * regular one between light and solid.
 */
const Weights = () => (
  <>
    <Icon icon={houseThin} />
    <Icon icon={houseLight} />
    <Icon icon={house} />
    <Icon icon={houseSolid} />
  </>
);

const Colors = () => {
  const { theme } = useTheme();
  return (
    <>
      <Icon icon={house} iconColor={theme.colorPrimary} />
      <Icon icon={house} iconColor={theme.colorSuccess} />
      <Icon icon={house} iconColor={theme.colorDanger} />
      <Icon icon={house} iconColor={theme.colorTextMuted} />
    </>
  );
};

const CustomDrawings = () => (
  <>
    <Icon customSVG={type2} />
    <Icon customSVG={ccs2} />
  </>
);

/**
 * These drawings are elements, so they are created here and passed as a prop. No color is set on
 * them; it is up to Icon to supply it, which works if their paths have no fill of their own.
 */
const ExternalDrawings = () => (
  <>
    <Icon externalSVG={<PlugDrawing />} />
    <Icon externalSVG={<Type2FaceDrawing />} />
    <Icon externalSVG={<PlugDrawing />} />
  </>
);

/**
 * Shows two sources in four sizes, eight icons in all; the ones without a size prop stand for the
 * default "S". Without iconColor, undefined is passed on and Icon falls back to its own color, so
 * the same sample serves the Sizes and the Colors showcase.
 */
const DrawingSizes = ({ iconColor }: { iconColor?: string }) => (
  <>
    <Icon customSVG={type2} iconColor={iconColor} size="XS" />
    <Icon customSVG={type2} iconColor={iconColor} />
    <Icon customSVG={type2} iconColor={iconColor} size="M" />
    <Icon customSVG={type2} iconColor={iconColor} size="L" />
    <Icon externalSVG={<PlugDrawing />} iconColor={iconColor} size="XS" />
    <Icon externalSVG={<PlugDrawing />} iconColor={iconColor} />
    <Icon externalSVG={<PlugDrawing />} iconColor={iconColor} size="M" />
    <Icon externalSVG={<PlugDrawing />} iconColor={iconColor} size="L" />
  </>
);

/**
 * The shared rows are picked by name to fix their place in the table. A new entry in
 * iconProperties does not appear here until it is added to this list.
 */
const properties = [
  {
    name: 'size',
    options: "'XS' | 'S' | 'M' | 'L'",
    default: "'S'",
    description: "Sets the icon's size.",
  },
  iconProperties.icon,
  {
    name: 'iconColor',
    options: 'string',
    default: 'colorTextNormal',
    description: "Sets the icon's color.",
  },
  iconProperties.customSVG,
  iconProperties.externalSVG,
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: "Custom styles for the icon's grid.",
  },
];
