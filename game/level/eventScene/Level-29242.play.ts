/*
 * Two scripted runs: `win` answers all eight questions, while `lose` gets past the first and then
 * spends its three hearts on `c3`.
 */
import type { Play } from '../../../player/player.ts';
import { answering } from './answers.play.ts';
import type scene from './Level-29242.scene.ts';

type Level = Play<typeof scene>;

export const { win }: { readonly win: Level } = answering(8);

/** Three wrong answers, on whichever pages. */
export const lose: Level = async player => {
  await player.tap('c1');
  for (let hearts = 3; hearts > 0; hearts--) await player.tap('c3');
};
