/*
 * Describes each kind of loader as data: box sides, the length of a round, keyframes and pieces.
 * The helpers place pieces in fractions of the box, so one description serves all three sizes.
 * Pieces of a kind share their keyframes and differ in place and in `ahead`, which makes a
 * movement seem to travel from one to the next.
 */
import type { ViewStyle } from 'react-native';

import type { LoaderType } from '@/design_system/theme';
import { css, type CSSAnimationKeyframes } from '@/platform/motion';

export type LoaderSize = 'S' | 'M' | 'L';

interface SpinnerPiece {
  style: ViewStyle;
  /** How far its round runs ahead of the others', in milliseconds. */
  ahead: number;
}

/** A spinner as data: pieces in a square box that all go through one movement, each at its time. */
interface Spinner {
  sides: Record<LoaderSize, number>;
  /** One round, in milliseconds. */
  duration: number;
  /**
   * Left out, it counts as "ease-in-out", which `Loader` fills in.
   */
  easing?: 'linear' | 'ease-in-out';
  movement: ReturnType<typeof css.keyframes>;
  pieces: SpinnerPiece[];
}

const COMMON_SIDES = { S: 14, M: 24, L: 30 };

const share = (part: number) => `${part * 100}%` as const;

/**
 * Takes fractions of the box from 0 to 1; without a height the piece is square.
 */
const block = (left: number, top: number, width: number, height = width): ViewStyle => ({
  left: share(left),
  top: share(top),
  width: share(width),
  height: share(height),
});

/**
 * The radius is far more than half of any disc here, so the piece is round at each size.
 */
const disc = (left: number, top: number, width: number): ViewStyle => ({
  ...block(left, top, width),
  borderRadius: 100,
});

/**
 * A width of 0.45 leaves 0.275 free on each side. Orbits need this start, since they are measured
 * from the middle.
 */
const centredDisc = (width: number) => disc((1 - width) / 2, (1 - width) / 2, width);

const repeat = (count: number, piece: (index: number) => SpinnerPiece) =>
  Array.from({ length: count }, (_, index) => piece(index));

/** Twelve dots like the hours of a clock. */
const clock = repeat(12, (hour) => {
  // Hour 3 gives a quarter turn, and so a left of 0.85 and a top of 0.425.
  const angle = (hour / 12) * 2 * Math.PI;
  // 0.425 is half of what a dot of 0.15 leaves free, so the outermost dots just touch the box:
  // 0.85 + 0.15 = 1.
  const left = 0.425 + 0.425 * Math.sin(angle);
  // Subtracted because top grows downwards: hour 0 stands at the top.
  const top = 0.425 - 0.425 * Math.cos(angle);
  // Each hour runs 100 ms behind the one before, so the movement goes clockwise. Twelve steps make
  // 1200 ms, the round of both kinds that use these dots; another duration would break the circle
  // between the last hour and the first.
  return { style: disc(left, top, 0.15), ahead: (12 - hour) * 100 };
});

const scaled = (scale: number) => ({ transform: [{ scale }] });

/** On a ring around the box's middle, `away` from it in heights of the piece itself. */
const orbit = (degrees: number, away: number, scale: number) => ({
  transform: [{ rotate: `${degrees}deg` }, { translateY: share(-away) }, { scale }],
});

/**
 * The perspective has to come before the rotations to give them depth. At a half turn the piece
 * lies on the far side of its hinge, where the "fold" keyframes have it at opacity 0.
 */
const folded = (x: number, y: number, opacity: number) => ({
  opacity,
  transform: [{ perspective: 140 }, { rotateX: `${x}deg` }, { rotateY: `${y}deg` }],
});

const movement = (keyframes: CSSAnimationKeyframes) => css.keyframes(keyframes);

/**
 * The head starts depend on the durations. In "bounce" 1000 is half of 2000, so one disc is full
 * when the other is gone; "swing" does the same with 900 of 1800. In "fold" each `transformOrigin`
 * is the corner at the box's middle, so the four squares turn about the centre lines.
 */
export const spinners: Record<LoaderType, Spinner> = {
  flow: {
    sides: { S: 28, M: 46, L: 70 },
    duration: 1400,
    movement: movement({
      '0%': scaled(0.3),
      '40%': scaled(1),
      '80%': scaled(0.3),
      '100%': scaled(0.3),
    }),
    pieces: repeat(3, (dot) => ({
      style: disc(dot * 0.375, 0.375, 0.25),
      ahead: (2 - dot) * 150,
    })),
  },
  bounce: {
    sides: COMMON_SIDES,
    duration: 2000,
    movement: movement({ '0%': scaled(0), '50%': scaled(1), '100%': scaled(0) }),
    pieces: repeat(2, (index) => ({
      style: { ...disc(0, 0, 1), opacity: 0.6 },
      ahead: index * 1000,
    })),
  },
  pulse: {
    sides: COMMON_SIDES,
    duration: 1200,
    movement: movement({
      '0%': { opacity: 1, ...scaled(0) },
      '100%': { opacity: 0, ...scaled(1) },
    }),
    pieces: [{ style: disc(0, 0, 1), ahead: 0 }],
  },
  swing: {
    sides: { S: 14, M: 24, L: 35 },
    duration: 1800,
    easing: 'linear',
    movement: movement({
      '0%': orbit(0, 0.6, 0.2),
      '50%': orbit(180, 0.6, 1),
      '100%': orbit(360, 0.6, 0.2),
    }),
    pieces: repeat(2, (index) => ({ style: centredDisc(0.45), ahead: index * 900 })),
  },
  chase: {
    sides: COMMON_SIDES,
    duration: 2000,
    movement: movement({
      '0%': orbit(0, 1.5, 1),
      '50%': orbit(225, 1.5, 0.4),
      '80%': orbit(360, 1.5, 1),
      '100%': orbit(360, 1.5, 1),
    }),
    pieces: repeat(6, (dot) => ({ style: centredDisc(0.25), ahead: dot * 100 })),
  },
  wave: {
    sides: { S: 18, M: 24, L: 30 },
    duration: 1200,
    movement: movement({
      '0%': { transform: [{ scaleY: 0.4 }] },
      '20%': { transform: [{ scaleY: 1 }] },
      '40%': { transform: [{ scaleY: 0.4 }] },
      '100%': { transform: [{ scaleY: 0.4 }] },
    }),
    pieces: repeat(5, (bar) => ({
      style: block(bar * 0.2125, 0, 0.15, 1),
      ahead: (4 - bar) * 100,
    })),
  },
  circle: {
    sides: COMMON_SIDES,
    duration: 1200,
    movement: movement({
      '0%': scaled(0),
      '40%': scaled(1),
      '80%': scaled(0),
      '100%': scaled(0),
    }),
    pieces: clock,
  },
  circleFade: {
    sides: COMMON_SIDES,
    duration: 1200,
    movement: movement({
      '0%': { opacity: 0.1 },
      '39%': { opacity: 0.1 },
      '40%': { opacity: 1 },
      '100%': { opacity: 0.1 },
    }),
    pieces: clock,
  },
  grid: {
    sides: { S: 12, M: 20, L: 28 },
    duration: 1300,
    movement: movement({
      '0%': scaled(1),
      '35%': scaled(0),
      '70%': scaled(1),
      '100%': scaled(1),
    }),
    pieces: repeat(9, (cell) => {
      // Cells are counted row by row: cell 5 is column 2 of row 1.
      const column = cell % 3;
      const row = Math.floor(cell / 3);
      // Comes to (2 - column + row) * 100: the bottom left cell is 400 ahead, the top right one 0,
      // so the wave crosses the grid diagonally between them.
      return { style: block(column / 3, row / 3, 1 / 3), ahead: (4 - column - (2 - row)) * 100 };
    }),
  },
  fold: {
    sides: { S: 10, M: 18, L: 26 },
    duration: 2400,
    easing: 'linear',
    movement: movement({
      '0%': folded(-180, 0, 0),
      '10%': folded(-180, 0, 0),
      '25%': folded(0, 0, 1),
      '75%': folded(0, 0, 1),
      '90%': folded(0, 180, 0),
      '100%': folded(0, 180, 0),
    }),
    pieces: [
      { style: { ...block(0, 0, 0.5), transformOrigin: '100% 100%' }, ahead: 900 },
      { style: { ...block(0.5, 0, 0.5), transformOrigin: '0% 100%' }, ahead: 600 },
      { style: { ...block(0.5, 0.5, 0.5), transformOrigin: '0% 0%' }, ahead: 300 },
      { style: { ...block(0, 0.5, 0.5), transformOrigin: '100% 0%' }, ahead: 0 },
    ],
  },
};
