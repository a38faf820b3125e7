import { REASON } from './kinds';
import type { Sight } from './witness';

/**
 * Nobody lists what a screen may say: it has been watched when all went well. With a failure it may say
 * that something failed, and nothing else that is new.
 */
const OF_FAILURE =
  /wrong|fail|error|cannot|can't|could not|unable|unfortunately|try again|sorry|expired|unknown|incorrect|invalid|not available|retry/i;

const OF_PROGRAMS =
  /\b(undefined|null|NaN|Infinity)\b|\[object|\{\{|Cannot read|not a function|Invalid Date|Bad Gateway|Nobody has expected|<\/?\w+>|^[\w-]+:[a-z][\w.-]+$/;

const SIGNED_OUT = 'Your session has expired';

/** Stand around every screen. Lone digits are those of a code that the driver types. */
const FRAME = [
  // The title where he waits to hear whether he has one.
  'Your subscription plan',
  'Find Charger',
  'Scan QR',
  'Charging...',
  'Help',
  'Go back',
  'Back to Login',
  'Scroll for more',
  '0',
  '1',
];

/** Figures and times differ from one visit to the next. But nothing isn't something. */
export const plain = (text: string) =>
  text
    .replace(/\d[\d.,:]*/g, (figure) => (/[1-9]/.test(figure) ? '#' : '0'))
    .replace(/# [AP]M/g, '#')
    .replace(/#[hms](\s[#0][ms])*/g, '#h');

const without = (texts: string[], ...known: string[][]) => {
  const all = new Set([FRAME, ...known].flat().map(plain));
  return [...new Set(texts)].filter((text) => !all.has(plain(text)));
};

const tellsFailure = (text: string) => text === REASON || OF_FAILURE.test(text);
const tellsNone = (text: string) => !tellsFailure(text);

/** A line with the texts, if there are any. */
const about = (fault: string, texts: string[]) =>
  texts.length ? [`${fault}: ${texts.map((text) => `"${text}"`).join(', ')}`] : [];

/** What no screen may ever do. */
export const findFaults = ({ said, shows, isWaiting, ways }: Sight) => [
  ...about(
    'speaks as a program',
    said.filter((text) => OF_PROGRAMS.test(text)),
  ),
  ...(shows.length ? [] : ['is empty']),
  ...(isWaiting ? ['waits for ever'] : []),
  ...(ways.length ? [] : ['is a dead end']),
];

export const findDifferences = ({ shows }: Sight, well: Sight) => [
  ...about('lacks', without(well.shows, shows)),
  ...about('says', without(shows, well.shows)),
];

/** What is missing on the screen has a word about it. */
export function judgeFailedRead({ said, shows }: Sight, well: Sight) {
  if (said.includes(SIGNED_OUT)) return [];
  const news = without(said, well.said);
  return [
    ...about("says what it can't know", news.filter(tellsNone)),
    ...(news.some(tellsFailure) ? [] : about('says nothing of', without(well.shows, shows))),
  ];
}

/** How a write went that the backend answered after 20 seconds. */
export interface GoodWrite {
  before: Sight;
  /** All is typed and chosen, and the last press is still to come. */
  ready: Sight;
  waiting: Sight;
  after: Sight;
}

/** The driver reads of the failure, and nothing that he would read after a success. */
export function judgeFailedWrite(
  { said, shows }: Sight,
  { before, ready, waiting, after }: GoodWrite,
) {
  if (said.includes(SIGNED_OUT)) return [];
  const news = without(said, before.said, ready.said, waiting.said);
  return [
    ...about('speaks of success', without(after.said, without(after.said, news)).filter(tellsNone)),
    ...about('says', without(news, after.said).filter(tellsNone)),
    ...about('shows a change', without(shows, before.shows, ready.shows).filter(tellsNone)),
    ...about('has lost', without(before.shows, shows, without(before.shows, ready.shows))),
    ...(said.some(tellsFailure) ? [] : ['says nothing of the failure']),
  ];
}

/** Done is done, whatever was heard of it. `shown` was on the screen already. */
export const judgeDoneWrite = (sight: Sight, shown: string[], { after }: GoodWrite) => [
  ...about('speaks of failure', without(sight.said, shown, after.said).filter(tellsFailure)),
  ...findDifferences(sight, after),
];

export const hasToldFailure = ({ said }: Sight) => said.some(tellsFailure);
