/*
 * Renders the documentation page for IconCircle, with a fixed sample of the four types and a live
 * countdown. The countdown keeps the seconds left as its single piece of state and derives title
 * and percentage from it on each render.
 */
import { useEffect, useState } from 'react';

import { IconCircle } from '@/design_system/components';
import { cardTap, letter } from '@/design_system/docs/drawings';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from '../properties';

export const IconCirclePage = () => (
  <PageContainer>
    <PageTitle>IconCircle</PageTitle>
    <SectionDescription>Shows a custom icon inside a circle.</SectionDescription>
    <Example
      title="Types"
      description='Types available are "info", "success", "warning" and "danger".'
      code={codeOf(Types)}
      gap="S"
    >
      <Types />
    </Example>
    <Example
      title="With countdown"
      description="The component serves as a countdown when it is given the percentage that is left."
      code={codeOf(Countdown)}
    >
      <Countdown />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const Types = () => (
  <>
    <IconCircle type="info" customSVG={cardTap} />
    <IconCircle type="success" customSVG={letter} />
    <IconCircle type="danger" customSVG={letter} />
    <IconCircle type="warning" customSVG={letter} />
  </>
);

const TOTAL_SECONDS = 20;

const Countdown = () => {
  const [secondsLeft, setSecondsLeft] = useState(TOTAL_SECONDS);
  const isRunning = secondsLeft > 0;
  // The effect depends on isRunning and not on secondsLeft, so one interval serves the whole run
  // instead of being set up again every second. At 0 isRunning turns false and the cleanup stops
  // the timer; it also does so on unmount.
  useEffect(() => {
    if (!isRunning) return;
    // The updater form is needed because the callback outlives the render that created it: a
    // captured secondsLeft would stay at 20 and give 19 on every tick.
    const timer = setInterval(() => setSecondsLeft((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  // With 20 seconds in total, 19 left gives 95 and 1 left gives 5. At 0 the result is falsy, so
  // undefined is passed instead of 0.
  return (
    <IconCircle
      type="info"
      customSVG={cardTap}
      title={`${secondsLeft} sec`}
      countdownPercentage={(100 * secondsLeft) / TOTAL_SECONDS || undefined}
    />
  );
};

/**
 * The customSVG row copies the shared one and inserts width and height before the first closing
 * brace that starts a line. The shared row stays as it is; if its text had no such brace, replace
 * would return it unchanged.
 */
const properties = [
  {
    name: 'type',
    options: "'info' | 'success' | 'danger' | 'warning'",
    description: 'Sets the type.',
  },
  {
    name: 'iconColor',
    options: 'string',
    default: 'colorTextNormal',
    description: "Sets the icon's color.",
  },
  {
    ...iconProperties.customSVG,
    options: iconProperties.customSVG.options.replace(
      '\n}',
      '\n  width?: number\n  height?: number\n}',
    ),
  },
  { name: 'title', options: 'string', description: 'Sets the title text.' },
  {
    name: 'countdownPercentage',
    options: 'number',
    description: 'The progress of the countdown.',
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: "Custom styles for the circle's wrapper.",
  },
];
