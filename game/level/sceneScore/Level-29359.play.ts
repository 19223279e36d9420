import type { Play } from '../../../player/player.ts';
import type scene from './Level-29359.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('bow', 'b2'); // to the wrong girl
  await player.drag('bow', 'r2');
  await player.tap('r1_face');
  await player.drag('bag', 'b2');
  await player.swipe('b1_face', 'right');
  await player.swipe('shoe', 'down');
  await player.swipe('mask', 'down');
  await player.swipe('tie', 'up');
  await player.hold('r2_face');
  await player.drag('ball', 'b1');
  await player.tap('b2_face');
  await player.swipe('beard', 'down');
  await player.swipe('curlers', 'up');
};
