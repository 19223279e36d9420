// How steps are done, where the scene tells it in rows: what is opened, found, carried and made, and in which order.

import type { Drawn, Gesture } from './gestures.ts';
import type { ToolMotion } from './toolWork.ts';

/** A step that is done, or an opener that is open. */
export type Cue = number | string;
/** With "any" a finger has only been there, wherever it went. */
export type Hand = Exclude<Gesture, 'carry' | Drawn> | 'any';

interface Hidden {
  readonly behind?: readonly Cue[];
}
/** The deed of a step, as its row tells it. */
export interface DeedRow extends Hidden {
  readonly id: number;
  readonly takes?: readonly string[];
  readonly onto?: readonly string[];
  readonly by?: Hand;
  readonly times?: number;
  readonly of?: readonly string[];
  readonly after?: readonly Cue[];
  readonly ends?: readonly Cue[];
  readonly all?: true;
  readonly returns?: true;
  readonly works?: ToolMotion;
}
export interface OpenerRow extends Hidden {
  readonly name: string;
  readonly by: Hand | 'carry';
  readonly onto?: string;
  readonly after?: readonly Cue[];
  readonly ends?: readonly Cue[];
  readonly stays?: true;
  readonly works?: ToolMotion;
}
export interface FindRow extends Hidden {
  readonly name: string;
}
/** Moves of people, things and bubbles, with a step, an opener or a line. What falls over is turned as well, counter-clockwise. */
export type Goes = {
  readonly [cue: string]: { readonly [who: string]: readonly [x: number, y: number, angle?: number] };
};
/** Who speaks in which bubble: one person, or the pictures of one. */
export type Speakers = { readonly [bubble: string]: readonly string[] };
/** Speaks for whoever is served, asked or driven at that moment. */
export const ANYBODY = 'anybody';

/** Steps and openers that must come before something can be done, and before it is seen. */
export const cuesOf = ({ after = [], behind = [] }: Pick<DeedRow, 'after' | 'behind'>): readonly Cue[] => [
  ...after,
  ...behind,
];

type Spot = readonly [x: number, y: number, size?: number];
/**
 * How those in the group "visitors" come and go, one for each step.
 * Visitors who are seen from the start wait in a queue, and move up.
 */
export interface Visits {
  /** There a reply sends them, and so much smaller or larger; otherwise back. */
  readonly to?: Spot;
  /** There those go who were answered wrongly. */
  readonly past?: Spot;
  /** A "chaser" runs to there when a wrong answer to his companion loses. */
  readonly catches?: Spot;
  /** They don't come: this group, in which they stand, slides until the next one is at that spot, or until his place fills the screen. */
  readonly road?: readonly [group: string, meets?: Spot];
}
