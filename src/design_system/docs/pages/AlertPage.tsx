import type { ComponentProps } from 'react';

import { Alert } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

type Sample = ComponentProps<typeof Alert>;

export const AlertPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Alert</PageTitle>
      <SectionDescription>
        An alert shows a short, important message that draws the user&apos;s attention without
        interrupting the task.
      </SectionDescription>
      {sections.map(({ samples, ...section }) => (
        <Example key={section.title} {...section}>
          {samples.map((sample, index) => (
            <Alert key={index} {...sample} style={{ marginBottom: theme.spacingS }} />
          ))}
        </Example>
      ))}
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const titled: Sample[] = [
  { title: 'Alert info' },
  { type: 'success', title: 'Alert succcess' },
  { type: 'warning', title: 'Alert warning' },
  { type: 'danger', title: 'Alert danger' },
];

const message = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor.';
const withMessage = titled.map((sample) => ({ ...sample, message }));

const sections: { title: string; description: string; samples: Sample[]; code: string }[] = [
  {
    title: 'Types',
    description: "There are four types: 'success', 'warning', 'danger' and 'info'.",
    samples: titled,
    code: `
import { Alert } from '@/design_system/components';

const Example = () => (
  <>
    <Alert title="Alert info" />
    <Alert type="success" title="Alert succcess" />
    <Alert type="warning" title="Alert warning" />
    <Alert type="danger" title="Alert danger" />
  </>
);
`,
  },
  {
    title: 'With title and message',
    description: 'The alert may also be used without a "message".',
    samples: withMessage,
    code: `
import { Alert } from '@/design_system/components';

const Example = () => (
  <Alert
    title="Alert info"
    message="Lorem ipsum dolor sit amet."
  />
);
`,
  },
  {
    title: 'Dismissable',
    description: 'An alert can carry a close action, placed at its end.',
    samples: [...titled, ...withMessage].map((sample, index) => ({
      ...sample,
      dismissable: true,
      onClose: index === 0 ? () => console.log('On click close') : undefined,
    })),
    code: `
import { Alert } from '@/design_system/components';

const Example = () => (
  <Alert
    dismissable
    title="Alert info"
    onClose={() => console.log('On click close')}
  />
);
`,
  },
];

const properties = [
  { name: 'title', options: 'string', description: "Sets the alert's title." },
  { name: 'message', options: 'string', description: "Sets the alert's message." },
  {
    name: 'type',
    options: '"success" | "warning" | "danger" | "info"',
    default: 'info',
    description: 'The type of alert to use.',
  },
  { name: 'dismissable', options: 'boolean', description: 'Makes the alert dismissable.' },
  { name: 'onClose', options: 'void', description: 'Called when the close action is pressed.' },
  {
    name: 'All View properties are accepted',
    description: "The alert's wrapper element accepts every property of a plain view.",
  },
];
