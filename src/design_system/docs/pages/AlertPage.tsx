/*
 * Documents Alert by rendering small example components and passing the same components to codeOf,
 * so a live example and its code have one source. The examples draw on one shared list of alerts.
 * The page refers to constants declared further down, which works because they are read when it
 * renders, after the module has finished loading.
 */
import { Alert } from '@/design_system/components';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

/**
 * The Dismissable example shows eight alerts: one from its own component, three from slice(1) and
 * four with a message. Titles repeat in the mapped part, so the index is the key, which holds as
 * long as the list keeps its order.
 */
export const AlertPage = () => (
  <PageContainer>
    <PageTitle>Alert</PageTitle>
    <SectionDescription>
      An alert shows a short, important message that draws the user&apos;s attention without
      interrupting the task.
    </SectionDescription>
    <Example
      title="Types"
      description="There are four types: 'success', 'warning', 'danger' and 'info'."
      code={codeOf(Types)}
      gap="S"
    >
      <Types />
    </Example>
    <Example
      title="With title and message"
      description='The alert may also be used without a "message".'
      code={codeOf(WithMessage)}
      gap="S"
    >
      <WithMessage />
    </Example>
    <Example
      title="Dismissable"
      description="An alert can carry a close action, placed at its end."
      code={codeOf(Dismissable)}
      gap="S"
    >
      <Dismissable />
      {[...alerts.slice(1), ...alerts.map((alert) => ({ ...alert, message }))].map(
        (alert, index) => (
          <Alert key={index} dismissable {...alert} />
        ),
      )}
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * The first entry has no type and so relies on Alert's default. The const assertion keeps the
 * types as literals instead of widening them to string. Titles must stay distinct, since Types and
 * WithMessage use them as keys.
 */
const alerts = [
  { title: 'Alert info' },
  { type: 'success', title: 'Alert succcess' },
  { type: 'warning', title: 'Alert warning' },
  { type: 'danger', title: 'Alert danger' },
] as const;

const message = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor.';

const Types = () => alerts.map((alert) => <Alert key={alert.title} {...alert} />);

const WithMessage = () =>
  alerts.map((alert) => <Alert key={alert.title} {...alert} message={message} />);

const Dismissable = () => (
  <Alert dismissable title="Alert info" onClose={() => console.log('On click close')} />
);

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
  {
    name: 'onClose',
    options: '() => void',
    description: 'Called when the close action is pressed.',
  },
  {
    name: 'All View properties are accepted',
    description: "The alert's wrapper element accepts every property of a plain view.",
  },
];
