/*
 * Plays the level to its end: taps 26 people, then lifts the basket lid and taps the son under it.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-24866.scene.ts';

type Level = Play<typeof scene>;

/** The people, those in front first. */
const PEOPLE = [
  ...(['girl', 'sporty', 'aunt', 'ghost', 'boy'] as const),
  ...(['emperor', 'beauty', 'boss', 'granny', 'prisoner'] as const),
  ...(['santaArea', 'doctor', 'consort', 'builder', 'teacher', 'pupil'] as const),
  ...(['grandpa', 'cook', 'officer', 'bride', 'farmer', 'nurse'] as const),
  ...(['baby', 'thief', 'scholar', 'flyer'] as const),
];

export const win: Level = async player => {
  for (const name of PEOPLE) {
    await player.tap(name);
    await player.wait(0.3);
  }
  // The lid gives way only after the aunt was found, so the loop comes first.
  await player.swipe('gaizishanghua', 'up');
  await player.tap('son');
};
