import { StyleSheet } from 'react-native';

import { Icon } from '@/design_system/components';
import { ccs2, type2 } from '@/design_system/components/connector/connectorIconsMap';
import { house, houseLight, houseSolid, houseThin } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import { DesignSystemPageName } from '../DesignSystemPageName';
import { PlugDrawing } from '../drawings/PlugDrawing';
import { Type2FaceDrawing } from '../drawings/Type2FaceDrawing';
import {
  APITable,
  CodeSnippet,
  Example,
  PageContainer,
  PageLink,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { iconProperties } from './iconProperties';

const SIZES = ['XS', 'S', 'M', 'L'] as const;
const sources = [{ customSVG: type2 }, { externalSVG: <PlugDrawing /> }];

export const IconPage = () => {
  const { theme } = useTheme();
  const colors = [theme.colorPrimary, theme.colorSuccess, theme.colorDanger, theme.colorTextMuted];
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
        code={sizesSample}
        style={styles.row}
      >
        {SIZES.toReversed().map((size) => (
          <Icon key={size} icon={house} size={size} />
        ))}
      </Example>
      <Example
        title="Icon weights"
        description="The component supports all four weights: thin, light, regular and solid."
        code={weightsSample}
        style={styles.row}
      >
        {[houseThin, houseLight, house, houseSolid].map((icon, index) => (
          <Icon key={index} icon={icon} />
        ))}
      </Example>
      <Example title="Icon color" code={colorSample} style={styles.row}>
        {colors.map((color) => (
          <Icon key={color} icon={house} iconColor={color} />
        ))}
      </Example>
      <SectionHeading>Icon with custom SVG object</SectionHeading>
      <Showcase style={styles.row}>
        <Icon customSVG={type2} />
        <Icon customSVG={ccs2} />
      </Showcase>
      <SectionHeading>Icon with custom SVG File</SectionHeading>
      <SectionDescription spacingBelow="s">
        A drawing from a file of its own is handed over as an element. Its paths must have no fill,
        so that they take the color of the icon.
      </SectionDescription>
      <Showcase style={styles.row}>
        <Icon externalSVG={<PlugDrawing />} />
        <Icon externalSVG={<Type2FaceDrawing />} />
        <Icon externalSVG={<PlugDrawing />} />
      </Showcase>
      <SectionDescription spacingBelow="s">Sizes</SectionDescription>
      <Showcase style={styles.row}>
        {sources.map((source) => SIZES.map((size) => <Icon key={size} {...source} size={size} />))}
      </Showcase>
      <SectionDescription spacingBelow="s">Colors</SectionDescription>
      <Showcase style={styles.row}>
        {sources.map((source) =>
          SIZES.map((size) => (
            <Icon key={size} {...source} size={size} iconColor={theme.colorPrimary} />
          )),
        )}
      </Showcase>
      <CodeSnippet>{customSample}</CodeSnippet>
      <SectionHeading>API</SectionHeading>
      <APITable
        propsCells={[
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
        ]}
      />
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

const sizesSample = `
import { Icon } from '@/design_system/components';

const Example = () => (
  <>
    <Icon icon={house} size="L" />
    <Icon icon={house} size="M" />
    <Icon icon={house} size="S" />
    <Icon icon={house} size="XS" />
  </>
);
`;

const weightsSample = `
import { Icon } from '@/design_system/components';

const Example = () => (
  <>
    <Icon icon={houseThin} />
    <Icon icon={houseLight} />
    <Icon icon={house} />
    <Icon icon={houseSolid} />
  </>
);
`;

const colorSample = `
import { Icon } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

const Example = () => {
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
`;

const customSample = `
import { Icon } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import { PlugDrawing } from './PlugDrawing';
import { Type2FaceDrawing } from './Type2FaceDrawing';

const type2 = {
  viewBox: '0 0 40 36',
  d: 'M8.08 0 H31.92 ...',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
};
const ccs2 = {
  viewBox: '0 0 26 35',
  d: 'M5.75 0 H20.25 ...',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
};

const Example = () => {
  const { theme } = useTheme();
  return (
    <>
      <Icon customSVG={type2} />
      <Icon customSVG={ccs2} />

      <Icon externalSVG={<PlugDrawing />} />
      <Icon externalSVG={<Type2FaceDrawing />} />

      <Icon customSVG={type2} size="XS" />
      <Icon customSVG={type2} />
      <Icon customSVG={type2} size="M" />
      <Icon customSVG={type2} size="L" />

      <Icon externalSVG={<PlugDrawing />} size="L" iconColor={theme.colorPrimary} />
    </>
  );
};
`;
