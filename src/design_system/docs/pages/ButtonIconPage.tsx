/*
 * Documents ButtonIcon by its sizes, weights, picture sources, plain look and disabled state. The
 * example components are rendered live and also passed to codeOf, so the visible buttons and the
 * shown code come from the same functions. A button gets its picture in one of three ways: an icon
 * of the design system, a drawing from the connector map, or a ready element. The property table
 * joins rows written here with the shared icon rows.
 */
import { ButtonIcon } from '@/design_system/components';
import { ccs2, type2 } from '@/design_system/components/connector/connectorIconsMap';
import { PlugDrawing } from '@/design_system/docs/drawings';
import { facebook, google, trash, trashLight, trashSolid, trashThin } from '@/design_system/icons';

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
import { iconProperties } from '../properties';

/**
 * Exported as IconPage, and the page table imports it by that name, so a rename has to be made in
 * both places. The custom and external drawings have a Showcase each but share one snippet, made
 * by passing both components to a single codeOf call.
 */
export const IconPage = () => (
  <PageContainer>
    <PageTitle>ButtonIcon</PageTitle>
    <SectionDescription>
      An interactive element for actions, drawn simply by an icon of the design system or by a
      custom vector drawing.
    </SectionDescription>
    <Example
      title="Sizes"
      description="The sizes are 'M' and 'L'; 'M' is the default."
      code={codeOf(Sizes)}
      row
      gap="XS"
    >
      <Sizes />
    </Example>
    <Example
      title="ButtonIcon weights"
      description="Icons come in four weights: 'thin', 'light', 'regular' and 'solid'."
      code={codeOf(Weights)}
      row
      gap="XS"
    >
      <Weights />
    </Example>
    <SectionHeading>ButtonIcon with custom or external SVG</SectionHeading>
    <Showcase row gap="XS">
      <CustomDrawings />
    </Showcase>
    <Showcase row gap="XS">
      <ExternalDrawings />
    </Showcase>
    <CodeSnippet>{codeOf(CustomDrawings, ExternalDrawings)}</CodeSnippet>
    <Example
      title="Plain"
      description="A button that has to look like a normal icon, and stays pressable, takes the plain variant."
      code={codeOf(Plain)}
      row
      gap="XS"
    >
      <Plain />
    </Example>
    <Example
      title="Disabled"
      description="The buttons can be disabled."
      code={codeOf(Disabled)}
      row
      gap="XS"
    >
      <Disabled />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Returns a fragment, which adds no view of its own, so the buttons can be laid out and spaced one
 * by one by the row around them. Each button carries a label because an icon gives a screen reader
 * no text to read.
 */
const Sizes = () => (
  <>
    <ButtonIcon size="M" icon={trash} accessibilityLabel="Delete" />
    <ButtonIcon size="L" icon={trash} accessibilityLabel="Delete" />
  </>
);

/**
 * Weight isn't a prop: each weight is a different icon import, and the one without a suffix is the
 * regular weight.
 */
const Weights = () => (
  <>
    <ButtonIcon icon={trashThin} accessibilityLabel="Delete" />
    <ButtonIcon icon={trashLight} accessibilityLabel="Delete" />
    <ButtonIcon icon={trash} accessibilityLabel="Delete" />
    <ButtonIcon icon={trashSolid} accessibilityLabel="Delete" />
  </>
);

/**
 * The first pair omits size and so shows the default, which the table below gives as M; the second
 * pair repeats both drawings at L.
 */
const CustomDrawings = () => (
  <>
    <ButtonIcon customSVG={type2} accessibilityLabel="Type 2" />
    <ButtonIcon customSVG={ccs2} accessibilityLabel="CCS" />
    <ButtonIcon customSVG={type2} size="L" accessibilityLabel="Type 2" />
    <ButtonIcon customSVG={ccs2} size="L" accessibilityLabel="CCS" />
  </>
);

/**
 * externalSVG takes a created element, whereas customSVG takes the value from the connector map as
 * it is.
 */
const ExternalDrawings = () => (
  <>
    <ButtonIcon externalSVG={<PlugDrawing />} accessibilityLabel="Plug" />
    <ButtonIcon externalSVG={<PlugDrawing />} accessibilityLabel="Plug" />
    <ButtonIcon externalSVG={<PlugDrawing />} size="L" accessibilityLabel="Plug" />
    <ButtonIcon externalSVG={<PlugDrawing />} size="L" accessibilityLabel="Plug" />
  </>
);

const Plain = () => (
  <>
    <ButtonIcon plain size="M" icon={facebook} accessibilityLabel="Facebook" />
    <ButtonIcon plain size="L" icon={google} accessibilityLabel="Google" />
  </>
);

/**
 * Crosses the two looks with the two sizes: M and L with a background, then M and L plain.
 */
const Disabled = () => (
  <>
    <ButtonIcon disabled size="M" icon={trash} accessibilityLabel="Delete" />
    <ButtonIcon disabled size="L" icon={trash} accessibilityLabel="Delete" />
    <ButtonIcon disabled plain size="M" icon={facebook} accessibilityLabel="Facebook" />
    <ButtonIcon disabled plain size="L" icon={google} accessibilityLabel="Google" />
  </>
);

/**
 * The shared icon rows are spread in between size and plain, so a change to iconProperties reaches
 * this table without an edit here. Only the values are used; the keys of that object don't show
 * up.
 */
const properties = [
  { name: 'size', options: "'M' | 'L'", default: "'M'", description: 'The size of the button.' },
  ...Object.values(iconProperties),
  {
    name: 'plain',
    options: 'boolean',
    default: 'false',
    description:
      'When set, the background styles go: the button looks like the bare icon but stays pressable.',
  },
  {
    name: 'disabled',
    options: 'boolean',
    default: 'false',
    description: "When set, the user can't interact with the button.",
  },
  {
    name: 'style',
    options: 'ViewStyle | undefined',
    default: 'undefined',
    description: 'Custom styles for the button.',
  },
  {
    name: 'All properties of Pressable',
    description: "They are all supported, except the style, whose type is the button's own.",
  },
];
