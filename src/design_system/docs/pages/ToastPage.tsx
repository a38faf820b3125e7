/*
 * Documents toast notifications with buttons that trigger them, the code of those buttons and a
 * table of the hook's functions. Calls and CustomCalls are both rendered and passed to codeOf, so
 * what the reader presses is what the snippet is made from. App is only passed to codeOf: the page
 * itself mounts no ToastContainer. The table's type texts are assembled from small string
 * constants when the module loads.
 */
import { Button, ToastContainer, Typography, useToast } from '@/design_system/components';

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

export const ToastPage = () => (
  <PageContainer>
    <PageTitle>Toast</PageTitle>
    <SectionDescription>
      Toast notifications: short messages that leave by themselves. Their functions come from the
      useToast hook.
    </SectionDescription>
    <SectionHeading>ToastContainer</SectionHeading>
    <SectionDescription spacingBelow="s">
      Render ToastContainer in the entry file of the app, as the last child of the view hierarchy,
      beside whatever else is rendered there.
    </SectionDescription>
    <CodeSnippet>{codeOf(App)}</CodeSnippet>
    <SectionHeading>Calling Toasts</SectionHeading>
    <SectionDescription spacingBelow="s">
      Toasts are called through the useToast hook, which offers several functions.
    </SectionDescription>
    <SectionDescription spacingBelow="s">
      Note: every toast stays visible for 2000 ms by default. Error toasts last twice as long.
    </SectionDescription>
    <SectionDescription>
      Note: toasts that are called while another one shows wait in a queue, in the order of their
      calls.
    </SectionDescription>
    <Showcase gap="XS" style={raised}>
      <Calls />
    </Showcase>
    <CodeSnippet>{codeOf(Calls)}</CodeSnippet>
    <SectionHeading>Custom Toast Configuration</SectionHeading>
    <SectionDescription spacingBelow="s">
      showToast calls a toast with custom settings. The other functions take a settings object, too,
      which overrides their defaults.
    </SectionDescription>
    <SectionDescription>
      Note: the guidelines of the design system discourage custom settings, since they can break
      consistency.
    </SectionDescription>
    <Showcase gap="XS" style={raised}>
      <CustomCalls />
    </Showcase>
    <CodeSnippet>{codeOf(CustomCalls)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Shared by both showcases. In React Native zIndex orders overlapping siblings, so a view with 1
 * is drawn over siblings without one, even those that come later in the tree and would otherwise
 * cover it.
 */
const raised = { zIndex: 1 };

/**
 * The container comes last because later siblings are drawn above earlier ones; placed before the
 * content, it could end up beneath it.
 */
const App = () => (
  <>
    <Typography>The app</Typography>
    <ToastContainer />
  </>
);

/**
 * Each button calls its function with the text alone, so the toasts appear with their default
 * settings, such as the visibility times named on the page.
 */
const Calls = () => {
  const { showInfoToast, showSuccessToast, showWarningToast, showErrorToast } = useToast();
  return (
    <>
      <Button onPress={() => showInfoToast('This is an info toast')}>Show info toast</Button>
      <Button onPress={() => showSuccessToast('This is a success toast')}>
        Show success toast
      </Button>
      <Button onPress={() => showWarningToast('This is a warning toast')}>
        Show warning toast
      </Button>
      <Button onPress={() => showErrorToast('This is an error toast')}>Show error toast</Button>
    </>
  );
};

/**
 * Shows the two ways to pass settings: showToast takes the type first, then text and settings,
 * whereas a shorthand has its type built in and takes the settings second. Both set 1000 ms, half
 * of the 2000 ms default the page mentions.
 */
const CustomCalls = () => {
  const { showToast, showSuccessToast } = useToast();
  return (
    <>
      <Button
        onPress={() =>
          showToast('info', 'This is a custom toast', {
            visibilityTime: 1000,
            props: { testID: 'custom toast' },
          })
        }
      >
        Custom toast with reduced duration
      </Button>
      <Button
        onPress={() =>
          showSuccessToast('This is a custom success toast', {
            visibilityTime: 1000,
            props: { testID: 'custom success toast' },
          })
        }
      >
        Custom success toast with reduced duration
      </Button>
    </>
  );
};

/**
 * Builds the text of a function type with two blank lines between parameters. For example,
 * signature(text, options) gives "(", then "text: string,", two empty lines, "options?:
 * ToastOptions" and finally ") => void". The join adds line breaks only, no commas.
 */
const signature = (...parameters: string[]) => `(\n${parameters.join('\n\n\n')}\n) => void`;

/**
 * This text and the next carry their own trailing comma because signature adds none; `options`
 * goes last and has no comma.
 */
const type = "type: 'info' | 'success' | 'error' | 'warning',";
const text = 'text: string,';
const options = 'options?: ToastOptions';

/**
 * Calls signature while the module loads, so the helper and its string constants must stay above
 * this array; as const declarations they can't be read earlier.
 */
const properties = [
  {
    name: 'showToast',
    options: signature(type, text, options),
    description: 'Shows a toast notification with the given settings.',
  },
  {
    name: 'showInfoToast',
    options: signature(text, options),
    description: 'Shorthand for an info toast.',
  },
  {
    name: 'showSuccessToast',
    options: signature(text, options),
    description: 'Shorthand for a success toast.',
  },
  {
    name: 'showWarningToast',
    options: signature(text, `${options}\n\n`),
    description: 'Shorthand for a warning toast.',
  },
  {
    name: 'showErrorToast',
    options: signature(text, `${options}\n\n`),
    description: 'Shorthand for an error toast.',
  },
];
