/*
 * Holds the icons as plain SVG path data, all of one shared shape, and picks those that follow the
 * reading direction. Capital path commands take absolute coordinates and small ones relative, so a
 * change early in a run of small commands shifts what follows. Left and right drawings are
 * mirrored pairs, where x becomes 24 - x. The direction-aware constants at the end call
 * isRTLEnabled as the module loads and keep that choice; they must stay below the drawings they
 * pick from, since a const can't be read before its declaration has run.
 */
import { isRTLEnabled } from '@/design_system/theme';

/** An icon as drawn paths on a grid of 24 by 24: strokes with round ends, filled areas, or both. */
export interface IconDefinition {
  /**
   * Path to be stroked. A stroke of almost no length, such as v.01, shows as a dot because of the
   * round ends.
   */
  line?: string;
  /**
   * Path to be filled. An inner outline that runs the opposite way round to the outer one is a
   * hole under both SVG fill rules, so keep the directions when editing one.
   */
  area?: string;
  /** Width of the strokes; 2 unless given. */
  weight?: number;
}

export const anglesLeft: IconDefinition = { line: 'M19 5l-7 7 7 7M11 5l-7 7 7 7' };

/**
 * Exact mirror of anglesLeft: 19 becomes 5 and 11 becomes 13.
 */
export const anglesRight: IconDefinition = { line: 'M5 5l7 7-7 7M13 5l7 7-7 7' };

export const apple: IconDefinition = {
  area: 'M12.3 7.6c-1 0-2.1-.9-3.6-.9C6 6.7 4 9 4 12.3c0 4.4 3 9.2 5.2 9.2 1.2 0 1.7-.7 3.1-.7s1.8.7 3 .7c1.9 0 3.7-2.9 4.4-5.1-1.7-.8-2.7-2.2-2.7-4 0-1.6.8-2.9 2.1-3.7-.9-1.3-2.3-2-3.8-2-1.5 0-2.2.9-3 .9zM15.5 2c.1 2.2-1.6 4.1-3.7 4.1C11.6 4.1 13.4 2.1 15.5 2z',
};

/**
 * Shaft and head share the point 4,12, so both must change to move the tip.
 */
export const arrowLeft: IconDefinition = { line: 'M20 12H4M11 5l-7 7 7 7' };

/**
 * Mirrors arrowLeft, with the tip at 20,12.
 */
export const arrowRight: IconDefinition = { line: 'M4 12h16M13 5l7 7-7 7' };

/**
 * The second row of tick and dash repeats the first 7 units lower.
 */
export const ballotCheck: IconDefinition = {
  line: 'M6 3h12a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7.5 8.5 8.8 9.8 11 7.2M14 8.5h2.5M7.5 15.5l1.3 1.3 2.2-2.6M14 15.5h2.5',
};

/**
 * The bars lie 6 units apart, so a weight of 3 leaves gaps of 3.
 */
export const barsSolid: IconDefinition = { line: 'M4 6h16M4 12h16M4 18h16', weight: 3 };

/**
 * With a stroke of 2, the inside of the case runs from x 3 to 18. A full charge fills x 5 to 16,
 * which leaves 2 units free at either end. The charge is a share from 0 to 1 and isn't clamped:
 * 0.25 gives h2.75, a bar from x 5 to 7.75. At 0 there is no area, and only the case and its pole
 * are drawn.
 */
const battery = (charge: number): IconDefinition => ({
  line: 'M4 6h13a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM22 11v2',
  area: charge > 0 ? `M5 9h${11 * charge}v6H5z` : undefined,
});

export const batteryEmpty = battery(0);
export const batteryQuarter = battery(0.25);
/**
 * 11 * 0.5 = 5.5, so the bar ends at x 10.5.
 */
export const batteryHalf = battery(0.5);
export const batteryThreeQuarters = battery(0.75);
export const batteryFull = battery(1);

/**
 * The book's top edge stops at x 11 and its right edge at y 13, which leaves the corner free for
 * the large star.
 */
export const bookSparkles: IconDefinition = {
  line: 'M11 3H6.5A2.5 2.5 0 0 0 4 5.5v13A2.5 2.5 0 0 0 6.5 21H19v-8M4 18.5A2.5 2.5 0 0 1 6.5 16H19',
  area: 'M16.5 1.5l1.3 3.7 3.7 1.3-3.7 1.3-1.3 3.7-1.3-3.7-3.7-1.3 3.7-1.3z',
};

/**
 * The same outline is filled and stroked, so the stroke of 1.5 thickens the bolt by 0.75 all
 * round. Change both paths together.
 */
export const boltSolid: IconDefinition = {
  area: 'M13.5 3 5.5 13.5h5.5L10.5 21l8-10.5H13z',
  line: 'M13.5 3 5.5 13.5h5.5L10.5 21l8-10.5H13z',
  weight: 1.5,
};

export const calendar: IconDefinition = {
  line: 'M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM4 10h16M8 3v4M16 3v4',
};

/**
 * The roof stops at x 10 and the right side begins at x 18, which makes room for the bolt. The
 * lamps are dots made by v.01.
 */
export const carBolt: IconDefinition = {
  line: 'M3 20v-5.5a2 2 0 0 1 1.5-1.9L6.2 8.3A2 2 0 0 1 8.1 7H10M18 12.6l1.5.05A2 2 0 0 1 21 14.5V20M3 18h18M4.5 12.6H13M6.7 15.3v.01M17.3 15.3v.01M16.5 2 14 6.5h4L15.5 11',
};

export const chargingStation: IconDefinition = {
  line: 'M4 21V5a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v16M2.5 21h13M9.7 7 7.3 11.5h3.4L8.3 16M14 13h1a2 2 0 0 1 2 2v2a2 2 0 0 0 4 0V9l-3.5-3.5',
};

/**
 * The hose is an open line and so a stroke. It starts at x 14, inside the body's edge at x 15, so
 * the two join without a gap.
 */
export const chargingStationSolid: IconDefinition = {
  area: 'M6 2a3 3 0 0 0-3 3v15h-.5a1 1 0 0 0 0 2h13a1 1 0 0 0 0-2H15V5a3 3 0 0 0-3-3zm4.6 4.5a.9.9 0 0 0-1.65-.4L6.3 10.9a.9.9 0 0 0 .8 1.35h2l-1.7 3.3a.9.9 0 0 0 1.6.8l2.8-5.1a.9.9 0 0 0-.8-1.3H9.1l1.4-2.6a.9.9 0 0 0 .1-.85z',
  line: 'M14 13h1a2 2 0 0 1 2 2v2a2 2 0 0 0 4 0V9l-3.5-3.5',
};

/**
 * The four bars stand on y 16, clear of the axis at y 20.
 */
export const chartBar: IconDefinition = {
  line: 'M3.5 3.5V18a2 2 0 0 0 2 2h15M8 16v-3M12 16V7M16 16v-6M20 16v-2',
};

export const check: IconDefinition = { line: 'M4.5 12.5l5 5 10-11', weight: 2.5 };

/**
 * Solid means a heavier stroke here, not a fill.
 */
export const chevronDownSolid: IconDefinition = { line: 'M5 8.5l7 7 7-7', weight: 3 };

export const chevronLeft: IconDefinition = { line: 'M15 5l-7 7 7 7' };

/**
 * Same path as chevronLeft, only thinner.
 */
export const chevronLeftLight: IconDefinition = { line: 'M15 5l-7 7 7 7', weight: 1.5 };

/**
 * Mirrors chevronLeft: the tip is at x 16 instead of 8.
 */
export const chevronRight: IconDefinition = { line: 'M9 5l7 7-7 7' };

export const chevronRightLight: IconDefinition = { line: 'M9 5l7 7-7 7', weight: 1.5 };

export const chevronUp: IconDefinition = { line: 'M5 15.5l7-7 7 7' };

/**
 * Same path as chevronUp, and chevronDownSolid turned over: 8.5 and 15.5 change places.
 */
export const chevronUpSolid: IconDefinition = { line: 'M5 15.5l7-7 7 7', weight: 3 };

/**
 * Two half arcs form the ring, since a single SVG arc can't end where it starts. With radius 9, a
 * stroke of 2 covers radius 8 to 10.
 */
export const circle: IconDefinition = { line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z' };

/**
 * The digit is drawn as strokes inside the ring of circle, so it needs no font.
 */
export const circle1: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM10 9.4 12.4 8v8',
};

export const circle2: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM9.7 9.6a2.3 2.3 0 1 1 4.1 1.8L9.6 16h4.9',
};

export const circle3: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM9.7 8h4.5l-2.6 3a2.5 2.5 0 1 1-2.1 3.9',
};

/**
 * The bolt runs clockwise and the disc counterclockwise, so the bolt is a hole that shows the
 * background.
 */
export const circleBoltSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM13.6 5.5 12.7 10.7h3.8L10.4 18.5l.9-5.2H7.5z',
};

/**
 * After z the current point is the disc's start, 12,2, so m-4.2 8.9 starts the tick at 7.8,10.9.
 * The tick is a hole.
 */
export const circleCheckSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm-4.2 8.9 2.9 2.9 5.5-5.9 1.6 1.5-7 7.5-4.5-4.5z',
};

/**
 * The ring's stroke reaches inwards to radius 8 and the dot has radius 5, so a gap of 3 remains.
 */
export const circleDot: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z',
  area: 'M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10z',
};

export const circleInfo: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 11.5V16M12 8v.01',
};

/**
 * Dot and stem are holes placed by relative moves: the dot starts at y 2 + 3.9 = 5.9, and the stem
 * 4.6 lower, at 10.5.
 */
export const circleInfoSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm0 3.9a1.5 1.5 0 1 1 0 3 1.5 1.5 0 0 1 0-3zm0 4.6a1.3 1.3 0 0 1 1.3 1.3v4.7a1.3 1.3 0 0 1-2.6 0v-4.7a1.3 1.3 0 0 1 1.3-1.3z',
};

export const circleQuestion: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM9.5 9.7a2.5 2.5 0 1 1 3.7 2.2c-.8.4-1.2.9-1.2 1.8M12 16.8v.01',
};

/**
 * Radius 10 equals the outer edge of circle, 9 plus half its stroke of 2, so both look the same
 * size.
 */
export const circleSolid: IconDefinition = { area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z' };

/**
 * The shoulders end at 6.3,18.6 and 17.7,18.6, within the width of the ring's stroke.
 */
export const circleUser: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 6.5a3 3 0 1 0 0 6 3 3 0 0 0 0-6zM6.3 18.6c1-2.1 3-3.1 5.7-3.1s4.7 1 5.7 3.1',
};

/**
 * The cross is one outline of twelve corners, not two bars, so nothing overlaps in its middle and
 * it forms a single hole.
 */
export const circleXmarkSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM8.9 7.4 12 10.5l3.1-3.1 1.5 1.5-3.1 3.1 3.1 3.1-1.5 1.5-3.1-3.1-3.1 3.1-1.5-1.5 3.1-3.1-3.1-3.1z',
};

/**
 * The board's top edge is left out between x 9 and 15, where the clip sits.
 */
export const clipboardCheck: IconDefinition = {
  line: 'M9 4.5H7a2 2 0 0 0-2 2V19a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V6.5a2 2 0 0 0-2-2h-2M10 3h4a1 1 0 0 1 1 1v1.5a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM8.8 13.8l2.2 2.2 4.2-4.5',
};

export const clock: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7v5l3.5 2',
};

/**
 * The cloud is open at the bottom from x 7 to 17.5, so the arrow can rise into it.
 */
export const cloudArrowUp: IconDefinition = {
  line: 'M7 19a4.5 4.5 0 0 1-.6-8.96 6 6 0 0 1 11.5 1.200A3.9 3.9 0 0 1 17.5 19M12 20v-8M8.8 14.7 12 11.500l3.2 3.2',
};

/**
 * The back stack's edges end near x 16, where the front stack begins, because strokes hide nothing
 * behind them.
 */
export const coins: IconDefinition = {
  line: 'M14.5 4c-3.6 0-6.5 1.3-6.5 3s2.9 3 6.5 3S21 8.7 21 7s-2.9-3-6.5-3zM21 7v8c0 1.7-2.2 3-5 3.2M21 11c0 1.5-1.9 2.7-4.5 3M9.5 12C5.9 12 3 13.3 3 15s2.9 3 6.5 3 6.5-1.3 6.5-3-2.9-3-6.5-3zM3 15v3c0 1.7 2.9 3 6.5 3s6.5-1.3 6.5-3v-3',
};

/**
 * The back sheet is an open line that stops short of the front one, since a stroke doesn't cover
 * what lies behind it.
 */
export const copy: IconDefinition = {
  line: 'M10 8h9a1 1 0 0 1 1 1v11a1 1 0 0 1-1 1h-9a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1zM15 5V4a1 1 0 0 0-1-1H5a1 1 0 0 0-1 1v11a1 1 0 0 0 1 1h1',
};

export const creditCard: IconDefinition = {
  line: 'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3 10h18M7 15h3',
};

export const creditCardLight: IconDefinition = {
  line: 'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3 10h18M7 15h3',
  weight: 1.5,
};

/**
 * Uses the same frame as creditCard, with the fold meeting at 12,13.5.
 */
export const envelope: IconDefinition = {
  line: 'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3.5 7.5l8.5 6 8.5-6',
};

export const eye: IconDefinition = {
  line: 'M2 12c2.4-4.9 5.8-7.3 10-7.3s7.6 2.4 10 7.3c-2.4 4.9-5.8 7.3-10 7.3S4.4 16.9 2 12z',
  area: 'M12 8.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7z',
};

/**
 * The lids are broken where the slash passes. Only the half of the pupil below the slash is
 * filled; z closes it along the slash, from 14.5,14.5 back to 9.5,9.5.
 */
export const eyeSlash: IconDefinition = {
  line: 'M9 5.1c1-.3 2-.4 3-.4 4.2 0 7.6 2.4 10 7.3-.7 1.4-1.4 2.6-2.3 3.5M6.3 6.5C4.7 7.7 3.2 9.5 2 12c2.4 4.9 5.8 7.3 10 7.3 2.1 0 4-.6 5.7-1.8M3.5 3.5l17 17',
  area: 'M9.5 9.5a3.5 3.5 0 0 0 5 5z',
};

/**
 * The letter is a hole whose foot ends at y 21.9, on the disc's rim.
 */
export const facebook: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM10.6 21.9v-7H8v-2.8h2.6V9.9c0-2.5 1.5-3.9 3.7-3.9 1.1 0 2.1.2 2.1.2v2.4h-1.2c-1.2 0-1.6.8-1.6 1.5v2h2.7l-.4 2.8h-2.3v7z',
};

/**
 * z draws the cut corner from 20,9 to 14,3; the second stroke adds the folded flap.
 */
export const fileArrowDown: IconDefinition = {
  line: 'M14 3H6a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2V9zM14 3v6h6M12 11.5v6M9.2 15l2.8 2.8 2.8-2.8',
};

/**
 * The page's right edge is open between y 10 and 18, where the arrow leaves at y 14.
 */
export const fileExport: IconDefinition = {
  line: 'M18 18v1a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7l5 5v2M13 3v5h5M10 14h11M18 11l3 3-3 3',
};

export const filterSolid: IconDefinition = {
  area: 'M4 4h16a1 1 0 0 1 .8 1.6L14.5 13.4v6a1 1 0 0 1-1.5.9l-3-1.8a1 1 0 0 1-.5-.9v-4.2L3.2 5.6A1 1 0 0 1 4 4z',
};

/**
 * The funnel is that of filterSolid, with one line written as relative: 20.8 - 6.3 = 14.5.
 */
export const filterXmark: IconDefinition = {
  area: 'M4 4h16a1 1 0 0 1 .8 1.6l-6.3 7.8v6a1 1 0 0 1-1.5.9l-3-1.8a1 1 0 0 1-.5-.9v-4.2L3.2 5.6A1 1 0 0 1 4 4z',
  line: 'M16.5 16.5l5 5M21.5 16.5l-5 5',
};

export const flashlight: IconDefinition = {
  line: 'M7 3h10v4l-2.5 3.5V20a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-9.5L7 7zM7 7h10M12 13v2',
};

/**
 * A gap of 1.8, from y 5.5 to 7.3, parts the head from the body, and the switch is a hole.
 */
export const flashlightSolid: IconDefinition = {
  area: 'M7 2a1 1 0 0 0-1 1v2.5h12V3a1 1 0 0 0-1-1zM6 7.3l2.5 3.5V20a2 2 0 0 0 2 2h3a2 2 0 0 0 2-2v-9.2L18 7.3zM12 11.5a1 1 0 0 1 1 1v2.5a1 1 0 0 1-2 0v-2.5a1 1 0 0 1 1-1z',
};

export const floppyDisk: IconDefinition = {
  line: 'M5 3h11l5 5v11a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM8 3v5h7V3M7 21v-7h10v7',
};

/**
 * The eight teeth use absolute coordinates, so one corner can move without shifting the others.
 */
export const gear: IconDefinition = {
  line: 'M12 8.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7zM10.1 5.1L10.5 2.5L13.5 2.5L13.9 5.1L15.5 5.7L17.6 4.2L19.8 6.4L18.3 8.5L18.9 10.1L21.5 10.5L21.5 13.5L18.9 13.9L18.3 15.5L19.8 17.6L17.6 19.8L15.5 18.3L13.9 18.9L13.5 21.5L10.5 21.5L10.1 18.9L8.5 18.3L6.4 19.8L4.2 17.6L5.7 15.5L5.1 13.9L2.5 13.5L2.5 10.5L5.1 10.1L5.7 8.5L4.2 6.4L6.4 4.2L8.5 5.7z',
};

export const globe: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM3 12h18M12 3c2.6 2.4 3.9 5.4 3.9 9s-1.3 6.6-3.9 9c-2.6-2.4-3.9-5.4-3.9-9S9.4 5.4 12 3z',
  weight: 1.75,
};

/**
 * The outer arc has radius 10 and the inner one 6, which makes a band 4 wide, like the bar from y
 * 10 to 14.
 */
export const google: IconDefinition = {
  area: 'M19.43 5.31A10 10 0 1 0 21.8 10H12v4h5.66A6 6 0 1 1 16.46 7.99z',
};

export const handHoldingDollar: IconDefinition = {
  line: 'M12.5 2.5a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM12.5 5v3M2.5 13.5h3.2l2.1-1h5.4a1.7 1.7 0 0 1 0 3.4H10M14.7 15l4.4-2.6a1.7 1.7 0 0 1 1.8 2.9L14.6 20.5H2.5',
};

export const heart: IconDefinition = {
  line: 'M12 20.5C6 16 3 12.4 3 8.9A4.9 4.9 0 0 1 7.9 4c1.7 0 3.2.9 4.1 2.3C12.9 4.9 14.4 4 16.1 4A4.9 4.9 0 0 1 21 8.9c0 3.5-3 7.1-9 11.6z',
};

/**
 * Both paths repeat the one in heart, so the filled heart has the same outer edge as the outlined
 * one. Keep the three strings equal.
 */
export const heartSolid: IconDefinition = {
  area: 'M12 20.5C6 16 3 12.4 3 8.9A4.9 4.9 0 0 1 7.9 4c1.7 0 3.2.9 4.1 2.3C12.9 4.9 14.4 4 16.1 4A4.9 4.9 0 0 1 21 8.9c0 3.5-3 7.1-9 11.6z',
  line: 'M12 20.5C6 16 3 12.4 3 8.9A4.9 4.9 0 0 1 7.9 4c1.7 0 3.2.9 4.1 2.3C12.9 4.9 14.4 4 16.1 4A4.9 4.9 0 0 1 21 8.9c0 3.5-3 7.1-9 11.6z',
};

export const house: IconDefinition = {
  line: 'M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1zM9 20v-6h6v6',
};

/**
 * Same path as house; houseThin repeats it too, so change all three together.
 */
export const houseLight: IconDefinition = {
  line: 'M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1zM9 20v-6h6v6',
  weight: 1.5,
};

/**
 * The doorway is a notch in the outline rather than a hole, so it doesn't depend on a fill rule.
 * It is 7 wide, from x 8.5 to 15.5.
 */
export const houseSolid: IconDefinition = {
  area: 'M11.37 3.2a1 1 0 0 1 1.26 0l8 6.5a1 1 0 0 1 .37.78V19a2 2 0 0 1-2 2h-3.5v-7h-7v7H5a2 2 0 0 1-2-2v-8.52a1 1 0 0 1 .37-.78z',
};

export const houseThin: IconDefinition = {
  line: 'M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1zM9 20v-6h6v6',
  weight: 1,
};

export const locationPinLight: IconDefinition = {
  line: 'M12 21.5c-4.7-5.2-7-9.1-7-11.9a7 7 0 0 1 14 0c0 2.8-2.3 6.7-7 11.9zM12 7a2.6 2.6 0 1 0 0 5.2A2.6 2.6 0 0 0 12 7z',
  weight: 1.5,
};

/**
 * The handle starts at 15.5,15.5, which the lens's stroke covers: the rim lies at about 10.5 + 6.5
 * * 0.707 = 15.1.
 */
export const magnifyingGlass: IconDefinition = {
  line: 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13zM15.5 15.5L20.5 20.5',
};

export const mapLocation: IconDefinition = {
  area: 'M12 5.2a1.9 1.9 0 1 0 0 3.8 1.9 1.9 0 0 0 0-3.8z',
  line: 'M12 15.5c-3.3-3.5-5-6.2-5-8.4a5 5 0 0 1 10 0c0 2.2-1.7 4.9-5 8.4zM6 12.3l-3 1.2V21l6-2 6 2 6-2v-7.5l-3 1',
};

/**
 * The dot is a hole around y 7.3, the centre of the pin's round head. The map is a separate
 * outline that bends around the pin's point.
 */
export const mapLocationSolid: IconDefinition = {
  area: 'M12 1.5a5.8 5.8 0 0 0-5.8 5.8c0 2.6 1.9 5.6 5.8 9.2 3.9-3.6 5.8-6.6 5.8-9.2A5.8 5.8 0 0 0 12 1.5zm0 3.7a2.1 2.1 0 1 1 0 4.2 2.1 2.1 0 0 1 0-4.2zM5.6 11.6 2.7 12.7a1 1 0 0 0-.7.94V21a1 1 0 0 0 1.3.95L9 20.05l5.7 1.9a1 1 0 0 0 .63 0l6-2a1 1 0 0 0 .67-.95v-7.5a1 1 0 0 0-1.3-.95l-2.1.7c-1.1 2.2-3 4.5-5.8 7.05a1.2 1.2 0 0 1-1.6 0C8.4 15.9 6.6 13.7 5.6 11.6z',
};

export const medalLight: IconDefinition = {
  line: 'M9.2 10.2 4.5 2.5h5l2.5 4.3 2.5-4.3h5l-4.7 7.7M12 9.5a6 6 0 1 0 0 12 6 6 0 0 0 0-12z',
  weight: 1.5,
};

export const message: IconDefinition = {
  line: 'M5 4h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-6.5L8 21v-4H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2zM8 10.5v.01M12 10.5v.01M16 10.5v.01',
};

export const moneyCheck: IconDefinition = {
  line: 'M4 6h16a1.5 1.5 0 0 1 1.5 1.5v9A1.5 1.5 0 0 1 20 18H4a1.5 1.5 0 0 1-1.5-1.5v-9A1.5 1.5 0 0 1 4 6zM6.5 10.5h5M6.5 14h3M14 14h3.5M17 9.5v1',
};

/**
 * Each arc is symmetric about y 12, and they grow taller to the right.
 */
export const nfcSignal: IconDefinition = {
  line: 'M6 9.5c1 1.6 1 3.4 0 5M10 7c2 3.2 2 6.8 0 10M14 4.5c3 4.8 3 10.2 0 15M18 2.5c3.7 6 3.7 13 0 19',
};

/**
 * The box is open from 11,4 to 20,13, where the pen lies.
 */
export const penToSquare: IconDefinition = {
  line: 'M11 4H5a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2h13a2 2 0 0 0 2-2v-6M17.4 3.3a1.8 1.8 0 0 1 2.6 0l.7.7a1.8 1.8 0 0 1 0 2.6L13 14.3 9 15l.7-4z',
};

export const phone: IconDefinition = {
  line: 'M5 3h4l2 5-2.6 1.8a12 12 0 0 0 5.8 5.8L16 13l5 2v4a2 2 0 0 1-2 2A16 16 0 0 1 3 5a2 2 0 0 1 2-2z',
};

export const plugBolt: IconDefinition = {
  line: 'M8 3v4M14 3v4M5 7h12M6.5 7v4a4.5 4.5 0 0 0 5 4.5M11 15.5V21M18.5 11.5 15.5 16h5L17.5 20.5',
};

/**
 * The plug is drawn as in plugBolt, with a cross in place of the bolt.
 */
export const plugXmark: IconDefinition = {
  line: 'M8 3v4M14 3v4M5 7h12M6.5 7v4a4.5 4.5 0 0 0 5 4.5M11 15.5V21M15.5 13.5l5.5 5.5M21 13.5l-5.5 5.5',
};

export const plus: IconDefinition = { line: 'M12 5v14M5 12h14' };

/**
 * The large-arc flag takes the arc the long way, round the bottom, which leaves the gap at the top
 * for the bar.
 */
export const power: IconDefinition = {
  line: 'M12 3v9M7.1 6.1a8 8 0 1 0 9.8 0',
};

export const qrcode: IconDefinition = {
  line: 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5v2.5M20 14v.01M14 20v.01M17.5 20H20v-2.5',
};

/**
 * Each corner square is a 9 by 9 frame with a 3 by 3 hole, wound the other way. The small marks
 * are strokes.
 */
export const qrcodeSolid: IconDefinition = {
  area: 'M4 2.5A1.5 1.5 0 0 0 2.5 4v6A1.5 1.5 0 0 0 4 11.5h6a1.5 1.5 0 0 0 1.5-1.5V4A1.5 1.5 0 0 0 10 2.5zm1.5 3h3v3h-3zM14 2.5A1.5 1.5 0 0 0 12.5 4v6a1.5 1.5 0 0 0 1.5 1.5h6a1.5 1.5 0 0 0 1.5-1.5V4A1.5 1.5 0 0 0 20 2.5zm1.5 3h3v3h-3zM4 12.5A1.5 1.5 0 0 0 2.5 14v6A1.5 1.5 0 0 0 4 21.5h6a1.5 1.5 0 0 0 1.5-1.5v-6a1.5 1.5 0 0 0-1.5-1.5zm1.5 3h3v3h-3z',
  line: 'M14.5 14.5H17V17M20.5 14.5v.01M14.5 20.5v.01M17.5 20.5h3V18',
};

/**
 * The second arrow is the first one turned by half a circle about 12,12.
 */
export const repeat: IconDefinition = {
  line: 'M4 11V9a3 3 0 0 1 3-3h13M17 3l3 3-3 3M20 13v2a3 3 0 0 1-3 3H4M7 15l-3 3 3 3',
};

/**
 * The path runs from x 8 to x 16, exactly the edges of the two end dots of radius 2.5.
 */
export const route: IconDefinition = {
  area: 'M5.5 16.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5zM18.5 2.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5z',
  line: 'M8 19h7.5a3.5 3.5 0 0 0 0-7h-7a3.5 3.5 0 0 1 0-7H16',
};

/**
 * The arrow's tip, at x 9.5, lies within the frame, which is open on the right.
 */
export const signInLeft: IconDefinition = {
  line: 'M10 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4M20 12H9.5M13.5 8l-4 4 4 4',
};

export const signInRight: IconDefinition = {
  line: 'M14 4h4a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-4M4 12h10.5M10.5 8l4 4-4 4',
};

/**
 * The arrow starts at x 14.5 within the frame and points out of its open left side.
 */
export const signOutLeft: IconDefinition = {
  line: 'M14 4h4a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-4M14.5 12H4M8 8l-4 4 4 4',
};

export const signOutRight: IconDefinition = {
  line: 'M10 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4M9.5 12H20M16 8l4 4-4 4',
};

export const square: IconDefinition = {
  line: 'M7 4h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z',
};

/**
 * Covers the same 18 by 18 units as square does with its stroke; the tick is a hole.
 */
export const squareCheckSolid: IconDefinition = {
  area: 'M7 3a4 4 0 0 0-4 4v10a4 4 0 0 0 4 4h10a4 4 0 0 0 4-4V7a4 4 0 0 0-4-4zM8.5 11.3l2.15 2.15 4.8-5.3 1.7 1.55-6.4 7.1-3.85-3.9z',
};

/**
 * Here the outer outline runs clockwise, so the eyelet runs counterclockwise to be a hole.
 */
export const tagSolid: IconDefinition = {
  area: 'M3 4.5A1.5 1.5 0 0 1 4.5 3h6.7a2 2 0 0 1 1.4.6l7.8 7.8a2 2 0 0 1 0 2.8l-6.2 6.2a2 2 0 0 1-2.8 0l-7.8-7.8A2 2 0 0 1 3 11.2zM7.7 6.1a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2z',
};

/**
 * The side notches are arcs of radius 2 that bend inwards.
 */
export const ticket: IconDefinition = {
  line: 'M4 6h16a1 1 0 0 1 1 1v3a2 2 0 0 0 0 4v3a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-3a2 2 0 0 0 0-4V7a1 1 0 0 1 1-1zM14 10v4',
};

export const timer: IconDefinition = {
  line: 'M12 6.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15zM12 10v4M10 2.5h4M12 2.5v4M18 6.5l1.5 1.5',
};

/**
 * The hand is a hole; the crown's stem ends at y 5.5, the top of the disc.
 */
export const timerSolid: IconDefinition = {
  area: 'M12 5.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17zm0 3.3a1.2 1.2 0 0 1 1.2 1.2v4a1.2 1.2 0 0 1-2.4 0v-4A1.2 1.2 0 0 1 12 8.8z',
  line: 'M10 2.5h4M12 2.5v3M18.3 5.7l1.7 1.7',
};

export const trash: IconDefinition = {
  line: 'M4 7h16M9 7V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M6 7l1 12a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1l1-12M10 11v5M14 11v5',
};

/**
 * Same path as trash and trashThin, so change all three together.
 */
export const trashLight: IconDefinition = {
  line: 'M4 7h16M9 7V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M6 7l1 12a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1l1-12M10 11v5M14 11v5',
  weight: 1.5,
};

/**
 * A gap of 1.5 parts the lid from the bin, and the two slots are holes.
 */
export const trashSolid: IconDefinition = {
  area: 'M9 2.5a1.5 1.5 0 0 0-1.4 1L7 5H4a1 1 0 0 0 0 2h16a1 1 0 1 0 0-2h-3l-.6-1.5a1.5 1.5 0 0 0-1.4-1zM5 8.5l.9 11.6A2 2 0 0 0 7.9 22h8.2a2 2 0 0 0 2-1.9L19 8.5zM9.1 11a.9.9 0 0 1 1.8 0v7.5a.9.9 0 0 1-1.8 0zM13.1 11a.9.9 0 0 1 1.8 0v7.5a.9.9 0 0 1-1.8 0z',
};

export const trashThin: IconDefinition = {
  line: 'M4 7h16M9 7V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M6 7l1 12a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1l1-12M10 11v5M14 11v5',
  weight: 1,
};

/**
 * The dot is placed from the bar's start: 8 + 7.7 = 15.7. Both are holes.
 */
export const triangleExclamationSolid: IconDefinition = {
  area: 'M10.3 3.2a2 2 0 0 1 3.4 0l8.5 14.9a2 2 0 0 1-1.7 3H3.5a2 2 0 0 1-1.7-3zM12 8a1.3 1.3 0 0 0-1.3 1.3v4.2a1.3 1.3 0 0 0 2.6 0V9.3A1.3 1.3 0 0 0 12 8zm0 7.7a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8z',
};

/**
 * The shoulder line stops at x 11.5 to make room for the lock.
 */
export const userLock: IconDefinition = {
  line: 'M9.5 4a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7zM3 20c.5-3.7 2.9-5.5 6.5-5.5q1.1 0 2 .2M15 16h6v5h-6zM16.2 16v-1.8a1.8 1.8 0 0 1 3.6 0V16',
};

export const userPlus: IconDefinition = {
  line: 'M9.5 4a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7zM3 20c.5-3.7 2.9-5.5 6.5-5.5S15.5 16.3 16 20M19 8v6M16 11h6',
};

export const userSlash: IconDefinition = {
  line: 'M9.2 5.4a3.5 3.5 0 1 1 4.9 4.9M5 20c.5-3.7 2.9-5.5 6.5-5.5M15.5 15.5c1.7.9 2.8 2.4 3.1 4.5M3 3l18 18',
};

export const xmark: IconDefinition = { line: 'M6 6l12 12M18 6L6 18' };

// These follow the reading direction. A change of direction restarts the app.

/** Far forward. */
export const rtlAnglesRightIcon = isRTLEnabled() ? anglesLeft : anglesRight;
/** The way back. */
export const rtlArrowLeftIcon = isRTLEnabled() ? arrowRight : arrowLeft;
/** Forward. */
export const rtlChevronIcon = isRTLEnabled() ? chevronLeft : chevronRight;
/** Back. */
export const rtlChevronLeftIcon = isRTLEnabled() ? chevronRight : chevronLeft;
/** Leads in. */
export const rtlSignInIcon = isRTLEnabled() ? signInLeft : signInRight;
/** Leads out. */
export const rtlSignOutIcon = isRTLEnabled() ? signOutLeft : signOutRight;
