// The rows of a scene that tell how steps are done: what is opened, found and carried, and in which order. `StepLevel` reads
// them. Scenes write them in a shorter way, which `workshop/kit/deeds.ts` explains word by word.

import type { Drawn, Gesture } from './gestures.ts';
import type { ToolMotion } from './toolWork.ts';

/** The number of a step that is done, or the name of an opener that is open. */
export type Cue = number | string;
/** With "any" a finger has only been there, wherever it went. */
export type Hand = Exclude<Gesture, 'carry' | Drawn> | 'any';

interface Hidden {
  /** Nothing of it is seen before all of these. */
  readonly behind?: readonly Cue[];
}
/** The deed of a step, as its row tells it. */
export interface DeedRow extends Hidden {
  readonly id: number;
  /** Things to carry, or groups of them: any one does the step, when it is dropped `onto` one of those places ("area_3"). */
  readonly takes?: readonly string[];
  readonly onto?: readonly string[];
  /** The gesture that does it, on any of the things `of` ("old_3"), so many `times`. */
  readonly by?: Hand;
  readonly times?: number;
  readonly of?: readonly string[];
  /** It is seen, but can't be done before all of these. */
  readonly after?: readonly Cue[];
  /** Steps that can't be done any more afterwards, and things that are gone. */
  readonly ends?: readonly Cue[];
  /** Only the last of its things does the step. */
  readonly all?: true;
  /** What was dropped flies home, and can be used again. */
  readonly returns?: true;
  /** How the tool is seen at work before anything comes of it. */
  readonly works?: ToolMotion;
}
/** Something to open, such as a drawer: no step, but steps and things may be `behind` it. */
export interface OpenerRow extends Hidden {
  readonly name: string;
  readonly by: Hand | 'carry';
  readonly onto?: string;
  readonly after?: readonly Cue[];
  readonly ends?: readonly Cue[];
  /** It is still there afterwards. */
  readonly stays?: true;
  readonly works?: ToolMotion;
}
/** Something to carry that lies in the scene. */
export interface FindRow extends Hidden {
  readonly name: string;
}
/** Where people, things and bubbles go with a step, an opener or a line. The angle turns them as well, counter-clockwise. */
export type Goes = {
  readonly [cue: string]: { readonly [who: string]: readonly [x: number, y: number, angle?: number] };
};
/** The speaker of each bubble: one person, or the pictures of one. */
export type Speakers = { readonly [bubble: string]: readonly string[] };
/** The speaker's name in bubbles of whoever is served, asked or driven at that moment. */
export const ANYBODY = 'anybody';

/** All that must come before something can be done: `after` and `behind`. */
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
  /** Where a reply sends them, and how much smaller or larger they are there. Otherwise they go back to where they came from. */
  readonly to?: Spot;
  /** Where those go who were answered wrongly. */
  readonly past?: Spot;
  /** Where a "chaser" runs when a wrong answer to his companion loses. */
  readonly catches?: Spot;
  /**
   * The group in which they stand, where they don't come by themselves: it slides until the next one is at that spot, or until
   * his place fills the screen.
   */
  readonly road?: readonly [group: string, meets?: Spot];
}
