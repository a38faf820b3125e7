import { useEffect, useState } from 'react';

import { IconCircle } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import { cardTap } from '../drawings/cardTap';
import { letter } from '../drawings/letter';
import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from './iconProperties';

const TOTAL_SECONDS = 20;

export const IconCirclePage = () => {
  const { theme } = useTheme();
  const secondsLeft = useCountdown(TOTAL_SECONDS);
  const spaceBelow = { marginBottom: theme.spacingS };
  return (
    <PageContainer>
      <PageTitle>IconCircle</PageTitle>
      <SectionDescription>Shows a custom icon inside a circle.</SectionDescription>
      <Example
        title="Types"
        description='Types available are "info", "success", "warning" and "danger".'
        code={typesSample}
      >
        <IconCircle type="info" customSVG={cardTap} style={spaceBelow} />
        <IconCircle type="success" customSVG={letter} style={spaceBelow} />
        <IconCircle type="danger" customSVG={letter} style={spaceBelow} />
        <IconCircle type="warning" customSVG={letter} />
      </Example>
      <Example
        title="With countdown"
        description="The component serves as a countdown when it is given the percentage that is left."
        code={countdownSample}
      >
        <IconCircle
          type="info"
          customSVG={cardTap}
          title={`${secondsLeft} sec`}
          countdownPercentage={(100 * secondsLeft) / TOTAL_SECONDS || undefined}
        />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const useCountdown = (seconds: number) => {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const isRunning = secondsLeft > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSecondsLeft((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return secondsLeft;
};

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

const typesSample = `
import { IconCircle } from '@/design_system/components';

import { card } from './card';
import { letter } from './letter';

const Example = () => (
  <>
    <IconCircle type="info" customSVG={card} />
    <IconCircle type="success" customSVG={letter} />
    <IconCircle type="danger" customSVG={letter} />
    <IconCircle type="warning" customSVG={letter} />
  </>
);
`;

const countdownSample = `
import { useEffect, useState } from 'react';
import { IconCircle } from '@/design_system/components';

import { card } from './card';

const TOTAL_SECONDS = 20;

const Countdown = () => {
  const [secondsLeft, setSecondsLeft] = useState(TOTAL_SECONDS);
  const isRunning = secondsLeft > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSecondsLeft((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  return (
    <IconCircle
      type="info"
      customSVG={card}
      title={\`\${secondsLeft} sec\`}
      countdownPercentage={(100 * secondsLeft) / TOTAL_SECONDS}
    />
  );
};
`;
