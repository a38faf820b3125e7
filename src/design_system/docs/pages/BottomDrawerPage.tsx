/*
 * Documents BottomDrawer through text and code alone: PlaceDrawer and Control are passed to codeOf
 * but not rendered, so no drawer opens on this page. A link leads to the MapDemo screen for a live
 * one. In the samples, Control owns the handle ref and passes it through PlaceDrawer to the
 * drawer, and its buttons then call the handle's methods.
 */
import { useRef, type Ref } from 'react';

import {
  BottomDrawer,
  Button,
  Typography,
  type BottomDrawerHandle,
} from '@/design_system/components';
import type { BottomSheetMethods, BottomSheetScrollViewMethods } from '@/platform/sheet';

import {
  APITable,
  codeOf,
  CodeSnippet,
  PageContainer,
  PageLink,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const BottomDrawerPage = () => (
  <PageContainer>
    <PageTitle>BottomDrawer</PageTitle>
    <SectionDescription>
      An expandable layout component that is controlled through methods.
    </SectionDescription>
    <SectionHeading>Working example</SectionHeading>
    <SectionDescription>
      A complete drawer, opened by the chargers of a map, is on the{' '}
      <PageLink page="MapDemo">Map Demo Page</PageLink>.
    </SectionDescription>
    <SectionHeading>Dependencies</SectionHeading>
    <SectionDescription>
      The drawer relies on the animation engine and the gesture engine. The app that uses the design
      system provides both.
    </SectionDescription>
    <SectionHeading>Layout Requirements</SectionHeading>
    <SectionDescription>
      The content of the app must be wrapped in the root view of the gesture engine. The drawer is
      best placed at the lowest position of the screen&apos;s layout.
    </SectionDescription>
    <SectionHeading>Content</SectionHeading>
    <SectionDescription>
      The drawer wraps two sections: the main content, which is visible as long as the drawer is
      open, and the additional content, which comes into view after a swipe.
    </SectionDescription>
    <CodeSnippet>{codeOf(PlaceDrawer)}</CodeSnippet>
    <SectionHeading>Imperative control</SectionHeading>
    <SectionDescription>
      Methods control the drawer from outside: they open it to its first stop, expand it fully and
      close it.
    </SectionDescription>
    <CodeSnippet>{codeOf(Control)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Receives ref as an ordinary prop, which needs a React that hands ref to function components this
 * way; otherwise forwardRef would be required. The caller owns that ref, while the two for the
 * sheet and its scroll view are created here and start as null.
 */
const PlaceDrawer = ({ ref }: { ref: Ref<BottomDrawerHandle> }) => {
  const sheet = useRef<BottomSheetMethods>(null);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  return (
    <BottomDrawer
      bottomDrawerRef={ref}
      sheetRef={sheet}
      scrollViewRef={scrollView}
      setSnapIndex={(index) => console.log('Snapped to', index)}
      mainContent={<Typography type="h1">Harbour</Typography>}
      additionalContent={<Typography>Open day and night</Typography>}
    />
  );
};

const Control = () => {
  // The handle is null until the drawer has mounted, so the optional calls below turn an early
  // press into nothing. The buttons only send commands; no copy of the drawer's open state is kept
  // here that could get out of step.
  const drawer = useRef<BottomDrawerHandle>(null);
  return (
    <>
      <Button onPress={() => drawer.current?.open()}>Open</Button>
      <Button onPress={() => drawer.current?.expand()}>Expand</Button>
      <Button onPress={() => drawer.current?.close()}>Close</Button>
      <PlaceDrawer ref={drawer} />
    </>
  );
};

const properties = [
  {
    name: 'mainContent',
    options: 'ReactNode',
    description: 'The elements that are visible at first inside the drawer.',
  },
  {
    name: 'additionalContent',
    options: 'ReactNode',
    description: 'The elements that become visible after scrolling below the main content.',
  },
];
