import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonIcon } from '@/design_system/components';
import { ccs2, type2 } from '@/design_system/components/connector/connectorIconsMap';
import { facebook, google, trash, trashLight, trashSolid, trashThin } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import { PlugDrawing } from '../drawings/PlugDrawing';
import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from './iconProperties';

type Sample = ComponentProps<typeof ButtonIcon>;

export const IconPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>ButtonIcon</PageTitle>
      <SectionDescription>
        An interactive element for actions, drawn simply by an icon of the design system or by a
        custom vector drawing.
      </SectionDescription>
      {sections.map(({ rows, ...section }) => (
        <Example key={section.title} {...section} style={{ gap: theme.spacingS }}>
          {rows.map((samples, row) => (
            <View key={row} style={[styles.row, { gap: theme.spacingXS }]}>
              {samples.map((sample, index) => (
                <ButtonIcon key={index} accessibilityLabel="Sample" {...sample} />
              ))}
            </View>
          ))}
        </Example>
      ))}
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

const plug = <PlugDrawing />;

const sections: { title: string; description?: string; rows: Sample[][]; code: string }[] = [
  {
    title: 'Sizes',
    description: "The sizes are 'M' and 'L'; 'M' is the default.",
    rows: [
      [
        { size: 'M', icon: trash },
        { size: 'L', icon: trash },
      ],
    ],
    code: `
import { ButtonIcon } from '@/design_system/components';

const Example = () => (
  <>
    <ButtonIcon size="M" icon={trash} />
    <ButtonIcon size="L" icon={trash} />
  </>
);
`,
  },
  {
    title: 'ButtonIcon weights',
    description: "Icons come in four weights: 'thin', 'light', 'regular' and 'solid'.",
    rows: [[{ icon: trashThin }, { icon: trashLight }, { icon: trash }, { icon: trashSolid }]],
    code: `
import { ButtonIcon } from '@/design_system/components';

const Example = () => (
  <>
    <ButtonIcon icon={trashThin} />
    <ButtonIcon icon={trashLight} />
    <ButtonIcon icon={trash} />
    <ButtonIcon icon={trashSolid} />
  </>
);
`,
  },
  {
    title: 'ButtonIcon with custom or external SVG',
    rows: [
      [
        { customSVG: type2 },
        { customSVG: ccs2 },
        { customSVG: type2, size: 'L' },
        { customSVG: ccs2, size: 'L' },
      ],
      [
        { externalSVG: plug },
        { externalSVG: plug },
        { externalSVG: plug, size: 'L' },
        { externalSVG: plug, size: 'L' },
      ],
    ],
    code: `
import { ButtonIcon } from '@/design_system/components';
import type { IconCustomSVGProps } from
  '@/design_system/components/icon';

import { PlugDrawing } from './PlugDrawing';

const type2: IconCustomSVGProps = {
  viewBox: '0 0 40 36',
  d: 'M20 0...',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
};

const ccs2: IconCustomSVGProps = {
  viewBox: '0 0 26 35',
  d: 'M13 0...',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
};

const Example = () => (
  <>
    <ButtonIcon customSVG={type2} />
    <ButtonIcon customSVG={ccs2} />
    <ButtonIcon customSVG={type2} size="L" />
    <ButtonIcon customSVG={ccs2} size="L" />
    <ButtonIcon externalSVG={<PlugDrawing />} />
    <ButtonIcon externalSVG={<PlugDrawing />} />
    <ButtonIcon externalSVG={<PlugDrawing />} size="L" />
    <ButtonIcon externalSVG={<PlugDrawing />} size="L" />
  </>
);
`,
  },
  {
    title: 'Plain',
    description:
      'A button that has to look like a normal icon, and stays pressable, takes the plain variant.',
    rows: [
      [
        { plain: true, size: 'M', icon: facebook },
        { plain: true, size: 'L', icon: google },
      ],
    ],
    code: `
import { ButtonIcon } from '@/design_system/components';

const Example = () => (
  <>
    <ButtonIcon plain size="M" icon={facebook} />
    <ButtonIcon plain size="L" icon={google} />
  </>
);
`,
  },
  {
    title: 'Disabled',
    description: 'The buttons can be disabled.',
    rows: [
      [
        { disabled: true, size: 'M', icon: trash },
        { disabled: true, size: 'L', icon: trash },
        { disabled: true, plain: true, size: 'M', icon: facebook },
        { disabled: true, plain: true, size: 'L', icon: google },
      ],
    ],
    code: `
import { ButtonIcon } from '@/design_system/components';

const Example = () => (
  <>
    <ButtonIcon disabled size="M" icon={trash} />
    <ButtonIcon disabled size="L" icon={trash} />
    <ButtonIcon disabled plain size="M" icon={facebook} />
    <ButtonIcon disabled plain size="L" icon={google} />
  </>
);
`,
  },
];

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
