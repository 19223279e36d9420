/*
 * Plays the matching twice: once with a single mistake that mustn't cost the win, once into defeat
 * and on after a revive.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29628.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('question1', 'answer2');
  for (const line of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const)
    await player.drag(`question${line}`, `answer${line}`);
  // The last pair is dragged from the answer to the question, which has to count as well.
  await player.drag('answer12', 'question12');
};

/** Linked pairs stay linked. */
export const lose: Level = async player => {
  await player.drag('question12', 'answer12');
  for (const wrong of ['answer2', 'answer3', 'answer4'] as const) await player.drag('question1', wrong);
  await player.revive();
  for (const line of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const)
    await player.drag(`question${line}`, `answer${line}`);
};
