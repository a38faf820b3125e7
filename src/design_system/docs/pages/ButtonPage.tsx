import type { ComponentProps } from 'react';

import { Button } from '@/design_system/components';
import { chevronLeftLight, chevronRightLight } from '@/design_system/icons';
import { isRTLEnabled, useTheme } from '@/design_system/theme';

import { APITable, Example, PageContainer, PageTitle, SectionDescription } from '../kit';

type Sample = ComponentProps<typeof Button>;

export const ButtonPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Button</PageTitle>
      <SectionDescription>
        Buttons let users take actions and make choices with a single tap.
      </SectionDescription>
      {sections().map(({ samples, ...section }) => (
        <Example key={section.title} {...section} style={{ alignItems: 'flex-start' }}>
          {samples.map((sample, index) => (
            <Button key={index} {...sample} style={{ marginBottom: theme.spacingS }} />
          ))}
        </Example>
      ))}
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const withIcon = (): Sample[] => {
  const [back, forward] = isRTLEnabled()
    ? [chevronRightLight, chevronLeftLight]
    : [chevronLeftLight, chevronRightLight];
  return [
    { type: 'primary', leftIcon: back, children: 'Primary Button' },
    { type: 'secondary', rightIcon: forward, children: 'Secondary Button' },
    { type: 'text', leftIcon: back, children: 'Text Button' },
  ];
};

const sections = () => [
  {
    title: 'Types',
    description: 'The types are "primary", "secondary" and "text".',
    samples: types,
    code: typesCode,
  },
  {
    title: 'Sizes',
    description: "The sizes are 'M' and 'L'; 'L' is the default.",
    samples: sizes,
    code: sizesCode,
  },
  {
    title: 'With icon',
    description:
      'An icon can show on the left or the right side. The example takes a right-to-left layout into account by its choice of icons.',
    samples: withIcon(),
    code: iconCode(''),
  },
  {
    title: 'Disabled',
    samples: withIcon().map((sample) => ({ ...sample, disabled: true })),
    code: iconCode(' disabled'),
  },
  {
    title: 'Loading',
    description:
      "The loading state shows an ongoing process. The button's onPress is not run while it is set.",
    spacingBelow: 'l' as const,
    samples: loading,
    code: loadingCode,
  },
];

const types: Sample[] = [
  { type: 'primary', children: 'Primary Button' },
  { type: 'secondary', children: 'Secondary Button' },
  { type: 'text', children: 'Text Button' },
];

const typesCode = `
import { Button } from '@/design_system/components';

const Example = () => (
  <>
    <Button type="primary">Primary Button</Button>
    <Button type="secondary">Secondary Button</Button>
    <Button type="text">Text Button</Button>
  </>
);
`;

const sizes: Sample[] = [
  { type: 'primary', children: 'Primary L' },
  { type: 'primary', size: 'M', children: 'Primary M' },
  { type: 'secondary', children: 'Secondary L' },
  { type: 'secondary', size: 'M', children: 'Secondary M' },
  { type: 'text', size: 'L', children: 'Button Text' },
  { type: 'text', size: 'M', children: 'Button Text' },
];

const sizesCode = `
import { Button } from '@/design_system/components';

const Example = () => (
  <>
    <Button type="primary">Primary L</Button>
    <Button type="primary" size="M">Primary M</Button>
    <Button type="secondary">Secondary L</Button>
    <Button type="secondary" size="M">Secondary M</Button>
    <Button type="text" size="L">Text Button</Button>
    <Button type="text" size="M">Text Button</Button>
  </>
);
`;

const iconCode = (disabled: string) => `
import { Button } from '@/design_system/components';
import { chevronLeftLight, chevronRightLight } from
  '@/design_system/icons';
import { isRTLEnabled } from
  '@/design_system/theme/isRTLEnabled';

const Example = () => {
  const [back, forward] = isRTLEnabled()
    ? [chevronRightLight, chevronLeftLight]
    : [chevronLeftLight, chevronRightLight];
  return (
    <>
      <Button type="primary" leftIcon={back}${disabled}>
        Primary Button
      </Button>
      <Button type="secondary" rightIcon={forward}${disabled}>
        Secondary Button
      </Button>
      <Button type="text" leftIcon={back}${disabled}>
        Text Button
      </Button>
    </>
  );
};
`;

const loading: Sample[] = [
  { type: 'primary', isLoading: true, children: 'Primary Button' },
  {
    type: 'secondary',
    isLoading: true,
    loadingText: 'Loading text',
    children: 'Secondary Button',
  },
  { type: 'primary', size: 'M', isLoading: true, children: 'Primary Button' },
  {
    type: 'secondary',
    size: 'M',
    isLoading: true,
    loadingText: 'Loading text',
    children: 'Button',
  },
];

const loadingCode = `
import { Button } from '@/design_system/components';

const Example = () => (
  <>
    <Button type="primary" isLoading>
      Primary Button
    </Button>
    <Button type="secondary" isLoading loadingText="Loading text">
      Secondary Button
    </Button>
    <Button type="primary" size="M" isLoading>
      Primary Button
    </Button>
    <Button
      type="secondary"
      size="M"
      isLoading
      loadingText="Loading text"
      loaderType="circle"
    >
      Button
    </Button>
  </>
);
`;

const properties = [
  {
    name: 'type',
    options: '"primary" | "secondary" | "text"',
    default: '"primary"',
    description: 'The type of button.',
  },
  { name: 'size', options: '"M" | "L"', default: '"L"', description: "The button's size." },
  {
    name: 'leftIcon',
    options: 'IconDefinition',
    description: 'The icon shown on the left side.',
  },
  {
    name: 'rightIcon',
    options: 'IconDefinition',
    description: 'The icon shown on the right side.',
  },
  {
    name: 'isLoading',
    options: 'boolean',
    description: 'Puts the button into the loading state and switches its press event off.',
  },
  {
    name: 'loadingText',
    options: 'string',
    description: 'The text shown in the loading state.',
  },
  {
    name: 'loaderType',
    options: 'check Loader component types',
    default: 'Theme loader type',
    description:
      "The loader type of the button: the theme's by default, this property overrides it explicitly.",
  },
  {
    name: 'style',
    options: 'ViewStyle | undefined',
    default: 'undefined',
    description: 'Custom styles for the button.',
  },
  { name: 'All properties of Pressable', description: 'They can all be used.' },
];
