/*
 * Two scripted runs through the blackboard level: one circles the phrases out of order and answers
 * each of them rightly, the other picks the second reply for all seven.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27087.scene.ts';

type Level = Play<typeof scene>;

/** In whatever order. */
export const win: Level = async player => {
  for (const phrase of ['phrase_3', 'phrase_1', 'phrase_6', 'phrase_2'] as const) {
    await player.tap(phrase);
    await player.tap('c1');
  }
  // The swipe settles phrase 7 and leads to a further question with a single reply, hence the c1
  // after it.
  await player.tap('phrase_7');
  await player.swipe('border', 'right');
  await player.tap('c1');
  await player.tap('phrase_4');
  await player.tap('potato');
  await player.tap('c1');
  // Phrase 5 is not on the board until the question after the potato is done.
  await player.tap('phrase_5');
  await player.tap('c1');
};

/** Nothing but excuses. */
export const lose: Level = async player => {
  for (const phrase of ['phrase_1', 'phrase_2', 'phrase_3', 'phrase_4', 'phrase_5', 'phrase_6', 'phrase_7'] as const) {
    await player.tap(phrase);
    await player.tap('c2');
  }
};
