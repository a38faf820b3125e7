import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

import { CodeSnippet } from './CodeSnippet';
import { SectionDescription } from './SectionDescription';
import { SectionHeading } from './SectionHeading';
import { Showcase } from './Showcase';

interface ExampleProps {
  title: string;
  description?: ReactNode;
  /** "s" unless given: the live example follows. */
  spacingBelow?: 's' | 'l';
  code: string;
  /** Of the showcase. */
  style?: ViewProps['style'];
  children: ReactNode;
}

/** A section that shows components live and as code. */
export const Example = ({
  title,
  description,
  spacingBelow = 's',
  code,
  style,
  children,
}: ExampleProps) => (
  <>
    <SectionHeading>{title}</SectionHeading>
    {description && (
      <SectionDescription spacingBelow={spacingBelow}>{description}</SectionDescription>
    )}
    <Showcase style={style}>{children}</Showcase>
    <CodeSnippet>{code}</CodeSnippet>
  </>
);
