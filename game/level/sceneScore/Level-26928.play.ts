import type { Play } from '../../../player/player.ts';
import type scene from './Level-26928.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('p1_hair', 'down');
  await player.drag('boy1', 'p1');
  await player.wait(0.6);
  await player.swipe('p1_hand', 'left');
  await player.tap('p2_face');
  await player.swipe('p2_hand', 'down');
  await player.swipe('p3_hand', 'down');
  await player.hold('p3_dz');
  await player.drag('p3_shoe', 'p2');
  await player.hold('p3_face');
  await player.swipe('p4_head', 'right');
  await player.tap('p4_bowtie');
  await player.swipe('p4_hand', 'down');
  await player.swipe('p2_tixudao_box', 'up');
  await player.drag('p2_tixudao', 'p4');
};
