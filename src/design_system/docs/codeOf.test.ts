/** @jest-environment node */
import { transformSync } from '@babel/core';

/**
 * Runs this plugin alone. The parser accepts JSX and TypeScript but nothing transforms them, so
 * the sample can be compared as it was written.
 */
const build = (page: string) =>
  transformSync(page, {
    configFile: false,
    parserOpts: { plugins: ['jsx', 'typescript'] },
    plugins: [require.resolve('./codeOf')],
  })?.code;

/**
 * useEffect, ReactNode and another are there to be left out. Card is reached in two steps: Sample
 * uses card, and card names Card.
 */
const page = (kit: string) => `
import { useEffect, useState, type ReactNode } from 'react';
import { Alert } from '@/design_system/components';
import { codeOf, Frame } from '${kit}';

export const Page = () => codeOf(Sample);

interface Card { title: string }
const card: Card = { title: 'Visa' };
const another = card;

const Sample = () => {
  const [{ title }] = useState(card);
  return <Frame><Alert title={title} /></Frame>;
};
`;

// The pattern takes the string literal with its quotes, and JSON.parse turns each `\n` back into a
// line break.
test('a sample is told with all that it uses, and nothing else', () => {
  const [, text = ''] = /Page = \(\) => (".*")/.exec(build(page('@/kit')) ?? '') ?? [];
  expect(JSON.parse(text)).toBe(`
import { useState } from 'react';
import { Alert } from '@/design_system/components';
import { Frame } from '@/kit';

interface Card { title: string }

const card: Card = { title: 'Visa' };

const Sample = () => {
  const [{ title }] = useState(card);
  return <Frame><Alert title={title} /></Frame>;
};
`);
});

test('a sample that could be copied to no other folder is refused', () => {
  expect(() => build(page('../kit'))).toThrow(
    "Copied samples find only modules that begin with '@/'.",
  );
});
