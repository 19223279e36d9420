// The uses of a thing: the gestures that do them, and what comes of that.

import type { Point } from '../../engine/geometry.ts';
import type { Gesture, Way } from './gestures.ts';

/** One use of a box: the gesture, what it does for the level, and what changes at once. */
export interface Use<Name extends string = string> {
  /** The part, step, prop or trap of the level that it stands for. Without one the use only changes the scene. */
  readonly id?: number;
  /** The steps that it prepares, where nothing that it brings or hides tells so. */
  readonly for?: number | readonly number[];
  /** Dropped on this. */
  readonly onto?: Name;
  /** For drops: not on its shape, but with the middles no further apart. Then it may be hidden. */
  readonly within?: number;
  /** A tap, whose finger may wander so many units. */
  readonly tap?: number;
  /** The tap counts as soon as the finger comes, the drop as soon as the thing is there. */
  readonly atOnce?: true;
  /** Two taps, however far apart. Boxes with the same word here share the first tap. */
  readonly doubleTap?: string;
  readonly swipe?: Way;
  /** The swipe counts as soon as the finger has gone so far, before it is lifted. */
  readonly past?: number;
  /** It goes so far from one moment to the next: what is slower moves the picture. */
  readonly quick?: true;
  /** The finger may go on and swipe another way. */
  readonly turns?: true;
  /** Held for so many seconds. */
  readonly hold?: number;
  /** Used only when it has been done so often; `each` is told every time. */
  readonly times?: number;
  readonly each?: (count: number) => void;
  /** It does nothing but harm, though no step of the level stands for it. */
  readonly harms?: true;
  /** Steps that come first. Until then the line "not_3" of its own step 3 refuses it, or "no_2" of the missing step 2. */
  readonly after?: readonly number[];
  /** Used whatever has been done before: traps, and steps that are no parts. */
  readonly unchecked?: true;
  /** Things that must be there by then, and others that must have gone. So tips know what comes first, as `when` can't tell them. */
  readonly needs?: readonly Name[];
  readonly behind?: readonly Name[];
  /** Any other condition of the level. */
  readonly when?: () => boolean;
  /** The finger must have moved further than this. For drops that only harm it is a `PUSH`. */
  readonly beyond?: number;
  /** The box stays where it is after its use. */
  readonly stays?: true;
  /** It flies home, and can be used again. */
  readonly returns?: true;
  /** Things that make way or come to light at once. So tips know where those are hidden. */
  readonly hides?: readonly Name[];
  readonly brings?: readonly Name[];
  /** Things that have come of it when `does` is over. */
  readonly makes?: readonly Name[];
  /** One of the scene's own sounds. */
  readonly sound?: string;
  /** Changes things at once. When it takes time, the level waits for it. */
  readonly does?: () => void | Promise<void>;
}

/**
 * How a box is handled: its uses, and how it follows the finger. The first of several uses that fits counts, and of several places
 * the one that `drops.ts` finds.
 */
export type Handling<Name extends string = string, One extends Use<Name> = Use<Name>> = (
  | One
  | { readonly uses: readonly One[] }
) & {
  /** The scene's own picture of the thing goes when it is lifted, and comes back with it. */
  readonly lifted?: () => void;
  readonly putBack?: () => void;
  /** How it follows the finger, where it is not free: by what the finger moved now, and since it came. Without an answer it is stuck. */
  readonly follows?: (by: Point, moved: Point) => Point | undefined;
};
/** What a level's table says of a box: how it is handled, or only its uses, one after the other. */
export type HandlingRow<Name extends string = string, One extends Use<Name> = Use<Name>> =
  Handling<Name, One> | readonly One[];

export const handlingFrom = <Name extends string, One extends Use<Name>>(
  row: HandlingRow<Name, One>,
): Handling<Name, One> => (Array.isArray(row) ? { uses: row } : (row as Handling<Name, One>));
export const usesOf = <Name extends string, One extends Use<Name> = Use<Name>>(
  row: HandlingRow<Name, One>,
): readonly One[] => {
  const handling = handlingFrom(row);
  return 'uses' in handling ? handling.uses : [handling];
};

export const gestureOf = ({ onto, doubleTap, hold, swipe }: Use): Gesture =>
  onto ? 'carry' : doubleTap !== undefined ? 'double' : hold !== undefined ? 'hold' : (swipe ?? 'tap');

/** Goes whichever way it is pulled. The hand of a tip shows the first one. */
export const anyWay = <const U extends object>(shown: Way, use: U) => ({
  uses: [
    { ...use, swipe: shown },
    { ...use, swipe: 'any' as const },
  ],
});
