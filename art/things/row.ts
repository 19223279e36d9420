// How a prop is written down: one row with its colour and what draws it.
import type { Hex, Svg } from '../draw.ts';
import type { Colour } from '../people/garments.ts';
import type { Put } from './forms.ts';

/** Options that a prop can be asked for. Rows take those that they know and ignore the rest. */
export interface Options {
  /** Doors, lids, drawers: `2` is the second drawer from the top. */
  readonly open?: boolean | number;
  /** Switched on, lit, running. A traffic light takes the colour that shines. */
  readonly on?: boolean | number | 'red' | 'yellow' | 'green';
  readonly full?: boolean | number;
  readonly empty?: boolean | number;
  /** The right one of a pair. */
  readonly right?: boolean;
  /** Pictures by any word: what lies in a cupboard, on a plate, hangs in a tree. */
  readonly inside?: readonly string[];
  /** The picture on a screen, sign, poster or card. */
  readonly show?: string;
  /** What is written on a sign, a sheet, a poster, a certificate, a banner, a board. "/" begins a new line. */
  readonly text?: string;
  /** The colour of a screen that is on. */
  readonly screen?: Hex;
  /** A screen without a picture: which of the moments of its snow. */
  readonly snow?: number;
  /** A phone's messages: -1 for the other's, 1 for one's own. Message i starts at y −420 + 80 i. */
  readonly chat?: readonly (-1 | 1)[];
  /** The caller. */
  readonly call?: string;
  /** A bed's headboard. */
  readonly kind?: 'plain' | 'heart' | 'palace' | 'hospital';
  readonly wood?: Hex;
  readonly single?: boolean | number;
  readonly quilt?: boolean;
  /** A tablecloth's colour. */
  readonly cloth?: Hex;
  /** The colour that shows through an open door. */
  readonly beyond?: Hex;
  /** Hour and minute of a clock. */
  readonly time?: readonly [hour: number, minute: number];
  /** A rope hanging straight down. */
  readonly length?: number;
  /** The people on a photo: a hair colour each. */
  readonly people?: readonly Hex[];
  readonly plain?: boolean | number;
  readonly night?: boolean | number;
  /** The sun shines through a window. */
  readonly sunny?: boolean | number;
  /** A night whose moon the scene has itself. */
  readonly moonless?: boolean | number;
  readonly dark?: boolean | number;
  readonly dead?: boolean | number;
  readonly bare?: boolean | number;
  readonly rolled?: boolean | number;
  readonly folded?: boolean | number;
  readonly tipped?: boolean | number;
  readonly hot?: boolean | number;
  readonly bubbles?: boolean;
  readonly sand?: boolean | number;
  readonly stinky?: boolean | number;
  readonly wedding?: boolean | number;
  readonly divorce?: boolean | number;
  readonly broken?: boolean | number;
}

/** Draws in the colour in use. */
export type Draw = (c: Hex, o: Options, put: Put) => Svg;
/** Where the neck of somebody comes who sits or lies in it, and how large he is. */
export type Seat = readonly [x: number, y: number, scale: number];
/** Its usual colour, what is drawn, what lies behind people in it, and their place. */
export type Row = readonly [usual: Colour, front: Draw, behind?: Draw, seat?: Seat];
export type Rows = Readonly<Record<string, Row>>;
