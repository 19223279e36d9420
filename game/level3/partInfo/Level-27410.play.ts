import type { Play } from '../../../player/player.ts';
import type scene from './Level-27410.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('thief5Box');
  await player.drag('bookBox', 'thief5Box'); // once is forgiven
  await player.drag('bookBox', 'thief1Box');
  await player.drag('shoseBox', 'thief2Box');
  await player.drag('laptopBox', 'thief3Box');
  await player.drag('brushBox', 'thief4Box');
  await player.drag('glassBox', 'thief5Box');
  await player.drag('fluteBox', 'thief6Box');
  await player.drag('bottle1Box', 'waterNode');
  await player.drag('bottle2Box', 'thief7Box');
};

/** Twice the wrong thing for the same girl. */
export const lose: Level = async player => {
  await player.drag('bookBox', 'thief2Box');
  await player.drag('fluteBox', 'thief2Box');
};

/** It is empty, and that is nothing to give to anybody. */
export const loseByBottle: Level = async player => {
  await player.drag('bottle1Box', 'thief7Box');
  await player.wait(1); // it flies home
  await player.drag('bottle1Box', 'thief7Box');
};
