// Recipes of figures. They only name things, so that a scene can hold them without the drawings behind them.
import type { Drawing } from '../things/drawing.ts';
import type { Options as PropOptions } from '../things/row.ts';
import type { AnchorName, Body, Build, Skin } from './body.ts';
import type { OutfitName, ShoeName, ShoeOptions } from './clothes.ts';
import type { FaceOptions, Mood } from './face.ts';
import type { Colour, Cut, Garment } from './garments.ts';
import type { HairName, HairOptions } from './hair.ts';
import type { LookOptions } from './hats.ts';
import type { LookName } from './looks.ts';
import type { MotionName } from './motions.ts';
import type { PoseName, View } from './poses.ts';

/** An icon, a small prop ('draw:sword') or any drawing, carried or worn; everything but its name has a default. */
export interface HeldOptions {
  /** Of a drawn prop. */
  readonly color?: Colour;
  readonly drawn?: PropOptions;
  readonly at?: AnchorName;
  readonly size?: number;
  readonly dx?: number;
  readonly dy?: number;
  /** Degrees, clockwise. */
  readonly turn?: number;
  readonly flip?: boolean;
  /** Where it is held, as a share of the square that it fills. */
  readonly grip?: readonly [number, number];
  readonly z?: number;
}
/**
 * One slot of a figure shows exactly one kind of thing. Somebody who gains or loses weight has a body for each build among the
 * slots, and clothes cut for it: { body: 'fat' }, { wear: 'pyjamas', build: 'fat' }. Who changes colour has a body for each:
 * { body: 'normal', skin: 'green' }.
 */
export type Layer = { readonly hidden?: boolean; readonly build?: Build; readonly skin?: Skin } & (
  | { readonly body: Build }
  | ({ readonly hair: HairName } & HairOptions)
  | ({ readonly face: Mood } & FaceOptions)
  | ({ readonly wear: OutfitName | Garment } & Cut)
  | ({ readonly shoes: ShoeName } & ShoeOptions)
  | ({ readonly look: LookName } & LookOptions)
  | ({ readonly icon: string | Drawing } & HeldOptions)
);

/** An animation, and what the figure shows only while it runs. */
export interface Act<Slots extends string = string> {
  readonly motion?: MotionName;
  readonly seconds?: number;
  readonly loop?: boolean;
  readonly pose?: PoseName;
  readonly view?: View;
  /** Takes the place of every face that the figure has. */
  readonly mood?: Mood;
  readonly shows?: readonly Slots[];
  readonly hides?: readonly Slots[];
  /** People who point, offer or scold turn to the others by themselves; this one means something else. */
  readonly away?: true;
}

/** `Acts` and `Slots` are the names that a level may use. */
export interface Recipe<Acts extends string = string, Slots extends string = string, Who = Body> {
  readonly body: Who;
  readonly slots: { readonly [S in Slots]: Layer };
  readonly animations: { readonly [A in Acts]: Act<Slots> };
}

/** The slot that an animation's own mood is drawn in. */
export const moodSlot = (mood: Mood) => `face:${mood}`;

/** Which slots an animation shows (1) and hides (0); the others stay as they are. A figure never has two faces. */
export function shownBy({ mood, shows = [], hides = [] }: Act, slots: Recipe['slots']): Record<string, 0 | 1> {
  const faces = Object.keys(slots).filter(name => 'face' in slots[name]!);
  const face = mood ? moodSlot(mood) : shows.find(name => faces.includes(name));
  const all = (names: readonly string[], shown: 0 | 1) => Object.fromEntries(names.map(name => [name, shown]));
  return { ...all(hides, 0), ...all(shows, 1), ...(face && { ...all(faces, 0), [face]: 1 }) };
}
