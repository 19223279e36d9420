import type { Play } from '../../../player/player.ts';
import type scene from './Level-29574.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('pot', 'up');
  await player.tap('a_face');
  await player.hold('cat');
  await player.swipe('potato', 'down');
  await player.tap('socks');
  await player.tap('b_face');
  await player.swipe('quilt', 'down');
  await player.hold('c_face');
  await player.swipe('snow', 'left');
  await player.tap('kettle');
  await player.swipe('d_face', 'right');
  await player.swipe('snowman', 'left');
};
