/*
 * Draws the pictures of payment brands, and a plain one, on a shared canvas of 32 by 32 units.
 * CardPicture lays down the coloured card and each picture adds its mark as children; Mastercard
 * and Maestro go through TwoCirclesPicture on the way. The caller's props are handed down to Svg
 * and spread after the defaults, so a width and height of 48 enlarge the whole drawing while its
 * coordinates stay as they are.
 */
import { Circle, Path, Rect, Svg, type SvgProps } from '@/platform/drawing';

/** A card on a square canvas, with its brand's mark as children. The caller may change its size. */
const CardPicture = ({ color, children, ...rest }: SvgProps & { color: string }) => (
  <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...rest}>
    <Rect x={1} y={6} width={30} height={19.228} rx={2} fill={color} />
    {children}
  </Svg>
);

/**
 * The order of the paths counts, as the later one is painted on top: the accent lies within the
 * white lettering and would vanish under it.
 */
export const VisaPicture = (props: SvgProps) => (
  <CardPicture color="#1A1F71" {...props}>
    <Path fill="#FFFFFF" d={VISA} />
    <Path fill="#F7B600" d={VISA_ACCENT} />
  </CardPicture>
);

/**
 * The letters stand between y 12.61 and 18.61, apart from slight curves beyond. Their middle,
 * 15.61, is that of the card: 6 + 19.228 / 2 = 15.614.
 */
const VISA =
  'M13.69 12.61l-2.51 6h-1.64l-1.24-4.79c-.08-.29-.14-.4-.37-.53-.37-.2-.99-.39-1.53-.51l.04-.17h2.64c.35 0 .66 .26 .71 .61l.66 3.47 1.61-4.08h1.63zM20.12 16.65c0-1.58-2.19-1.67-2.18-2.38 .01-.21 .21-.44 .66-.5 .53-.05 1.05 .04 1.53 .27l.27-1.27c-.46-.18-.95-.27-1.45-.27-1.53 0-2.61 .82-2.62 1.98-.01 .87 .77 1.35 1.36 1.63 .6 .3 .81 .49 .8 .75 0 .4-.48 .58-.93 .59-.78 .01-1.23-.21-1.59-.38l-.28 1.31c.36 .17 1.03 .31 1.72 .32 1.63 0 2.7-.8 2.71-2.05zM24.16 18.61h1.44l-1.25-6h-1.33c-.29 0-.55 .17-.66 .44l-2.32 5.56h1.62l.33-.9h1.99l.18 .9zM22.43 16.48l.82-2.25 .47 2.25h-1.29zM15.91 12.61l-1.29 6h-1.55l1.29-6h1.55z';
/**
 * Follows the edge of VISA from 6.4, 12.78 to 10.45, 16.69 and closes with a curve of its own. If
 * one of the two moves, the other must move with it.
 */
const VISA_ACCENT =
  'M6.4 12.78l.04-.17h2.64c.35 0 .66 .26 .71 .61l.66 3.47c-.53-1.57-1.97-3.25-4.05-3.91z';

/**
 * The shape for middle is worked out from the circles: their centres lie 3.05 to either side of x
 * 16, and the root of 4.95² - 3.05² is about 3.9, so they cross at y 13.7 - 3.9 = 9.8 and at 17.6.
 * A new radius or centre needs a new path.
 */
interface TwoCirclesPictureProps extends SvgProps {
  /**
   * Fills the circle from x 8 to 17.9, which is painted first.
   */
  left: string;
  /**
   * Fills the circle from x 14.1 to 24. It covers part of the left one, until middle is painted
   * over the shared strip from 14.1 to 17.9.
   */
  right: string;
  /** Where the circles lie over each other. */
  middle: string;
  /** The brand's name, drawn in lines. */
  word: string;
}

/** Two brands of one house: their marks differ in colours and name. */
const TwoCirclesPicture = ({ left, right, middle, word, ...rest }: TwoCirclesPictureProps) => (
  <CardPicture color="#000000" {...rest}>
    <Circle cx={12.95} cy={13.7} r={4.95} fill={left} />
    <Circle cx={19.05} cy={13.7} r={4.95} fill={right} />
    <Path fill={middle} d="M16 9.8a4.95 4.95 0 0 1 0 7.8a4.95 4.95 0 0 1 0-7.8z" />
    <Path stroke="#FFFFFF" strokeWidth={0.45} d={word} />
  </CardPicture>
);

export const MastercardPicture = (props: SvgProps) => (
  <TwoCirclesPicture left="#EB001B" right="#F79E1B" middle="#FF5F00" word={MASTERCARD} {...props} />
);

/**
 * Single strokes, not outlines: they get their thickness from the strokeWidth in TwoCirclesPicture
 * and would not read as letters if filled. They keep to y 20.3 to 22.9, between the circles and
 * the card's lower edge at 25.228.
 */
const MASTERCARD =
  'M6.47 22.9v-1.7M6.47 21.8a.55.55 0 0 1 1.1 0V22.9M7.57 21.8a.55.55 0 0 1 1.1 0V22.9M10.92 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M10.92 21.2V22.9M12.57 21.35c-1.3-.5-1.4.6-.55.7s.8 1.2-.55.6M13.53 20.5V22.9M13.12 21.2h.9M14.57 22.05h1.7a.85.85 0 1 0-.35.7M16.82 22.9v-1.7M16.82 22q.1-.8.8-.8M19.68 21.45a.85.85 0 1 0 0 1.2M21.93 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M21.93 21.2V22.9M22.48 22.9v-1.7M22.48 22q.1-.8.8-.8M25.53 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M25.53 20.3V22.9';

export const MaestroPicture = (props: SvgProps) => (
  <TwoCirclesPicture left="#EB001B" right="#00A2E5" middle="#7375CF" word={MAESTRO} {...props} />
);

/**
 * Runs from x 9.3 to 22.7, so its middle is at 16, that of the canvas. A changed word has to be
 * centred again by hand, as nothing measures it.
 */
const MAESTRO =
  'M9.3 22.9v-1.7M9.3 21.8a.55.55 0 0 1 1.1 0V22.9M10.4 21.8a.55.55 0 0 1 1.1 0V22.9M13.75 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M13.75 21.2V22.9M14.3 22.05h1.7a.85.85 0 1 0-.35.7M17.65 21.35c-1.3-.5-1.4.6-.55.7s.8 1.2-.55.6M18.6 20.5V22.9M18.2 21.2h.9M19.65 22.9v-1.7M19.65 22q.1-.8.8-.8M22.7 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0';

/**
 * Splits one word over two paths because each part has its own colour.
 */
export const PayPalPicture = (props: SvgProps) => (
  <CardPicture color="#FFFFFF" {...props}>
    <Path fill="#253B80" d={PAY} />
    <Path fill="#179BD7" d={PAL} />
  </CardPicture>
);

/**
 * Filled outlines, unlike the stroked names above. The inner shapes of the letters are part of the
 * same path and stay open as holes.
 */
const PAY =
  'M4.5 17.4l.83-5.01h2.05q.57 0 .94 .22 .37 .22 .53 .61 .16 .39 .07 .9-.08 .52-.37 .9-.29 .39-.75 .6-.45 .22-1.02 .22h-1.28l.16-.94h1.05q.28 0 .49-.1 .2-.1 .33-.27 .12-.18 .16-.41 .04-.23-.03-.41-.06-.17-.24-.26-.17-.1-.45-.1h-.61l-.67 4.05h-1.19zM10.14 17.45q-.42 0-.73-.21-.3-.22-.43-.65-.14-.43-.03-1.07 .11-.66 .39-1.08 .28-.43 .66-.64 .38-.2 .77-.2 .3 0 .49 .1 .2 .1 .31 .26 .11 .16 .15 .33h.03l.1-.65h1.17l-.62 3.76h-1.16l.1-.61h-.04q-.1 .17-.26 .32-.17 .16-.39 .25-.23 .09-.51 .09zM10.69 16.54q.22 0 .4-.13 .18-.13 .3-.35 .12-.23 .17-.54 .06-.31 .01-.53-.05-.23-.18-.35-.14-.13-.37-.13-.22 0-.4 .13-.18 .12-.3 .35-.12 .23-.17 .53-.05 .31 0 .54 .04 .23 .18 .35 .13 .13 .36 .13zM12.74 18.72l.41-.86 .14 .04q.2 .05 .37 .03 .16-.03 .26-.12 .11-.09 .12-.25l.02-.15-.78-3.77h1.21l.26 1.84q.05 .38 .05 .76 .01 .38 .03 .81h-.25q.16-.43 .32-.82 .15-.38 .34-.75l.9-1.84h1.25l-2.26 4.16q-.17 .3-.39 .53-.23 .24-.54 .37-.31 .13-.73 .13-.21 0-.41-.03-.19-.03-.32-.08z';
/**
 * Goes on at x 17.03 in the same units as PAY. Together they reach from 4.5 to 27.5, with the
 * middle at 16; shift both by the same amount or the word comes apart.
 */
const PAL =
  'M17.03 17.4l.83-5.01h2.05q.56 0 .94 .22 .37 .22 .53 .61 .15 .39 .07 .9-.09 .52-.38 .9-.29 .39-.74 .6-.45 .22-1.03 .22h-1.27l.16-.94h1.05q.28 0 .49-.1 .2-.1 .33-.27 .12-.18 .16-.41 .03-.23-.03-.41-.07-.17-.24-.26-.17-.1-.46-.1h-.61l-.67 4.05h-1.18zM22.66 17.45q-.41 0-.72-.21-.31-.22-.44-.65-.13-.43-.03-1.07 .11-.66 .4-1.08 .28-.43 .65-.64 .38-.2 .78-.2 .29 0 .49 .1 .19 .1 .31 .26 .11 .16 .15 .33h.02l.11-.65h1.17l-.62 3.76h-1.16l.1-.61h-.04q-.1 .17-.27 .32-.16 .16-.39 .25-.22 .09-.51 .09zM23.21 16.54q.23 0 .41-.13 .18-.13 .3-.35 .12-.23 .17-.54 .05-.31 .01-.53-.05-.23-.19-.35-.13-.13-.36-.13-.23 0-.4 .13-.18 .12-.3 .35-.12 .23-.17 .53-.05 .31-.01 .54 .05 .23 .18 .35 .14 .13 .36 .13zM27.5 12.39l-.83 5.01h-1.17l.83-5.01h1.17z';

/** A card of any other brand. */
export const GenericCardPicture = (props: SvgProps) => (
  <CardPicture color="#8EC5F4" {...props}>
    <Path fill="#5FA3DC" d="M31 14.5v8.728a2 2 0 0 1-2 2H5C16 24.5 25.5 21 31 14.5z" />
    <Rect x={4} y={9} width={5.5} height={4} rx={1} fill="#F3F9FF" />
    <Rect x={4} y={16} width={16} height={1.8} rx={0.9} fill="#F3F9FF" />
    <Rect x={4} y={20} width={9} height={1.8} rx={0.9} fill="#F3F9FF" />
  </CardPicture>
);
