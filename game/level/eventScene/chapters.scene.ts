// A story in chapters, or in two places at once, one above the other.

import { type Art, picture, type Step, type Thing, window } from '../../../workshop/kit/index.ts';

/** A step, and the number of its chapter. */
export interface ChapterStep<B extends string = string> extends Step<B> {
  readonly chapter?: number;
}

/** Steps that are possible together. */
export const chapter = <const S extends ChapterStep>(number: number, steps: readonly S[]) =>
  steps.map(step => ({ ...step, chapter: number }));

const WIDTH = 760;
/** Where the floor begins in backdrops, from the middle of the screen. */
const FLOOR = -263;

/** A place that fills the screen from one height to another. Its floor begins `ground` above its lower edge. */
export const storey = (wall: Art, [low, high]: readonly [number, number], ground = 130): Thing => {
  const middle = (low + high) / 2;
  return window(
    [WIDTH, high - low],
    { wall: picture(wall, { at: [0, low + ground - FLOOR - middle] }) },
    { at: [0, middle] },
  );
};
