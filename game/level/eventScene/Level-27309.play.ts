import type { Play } from '../../../player/player.ts';
import type scene from './Level-27309.scene.ts';

type Level = Play<typeof scene>;

const singAlong: Level = async player => {
  await player.swipe('s1_lian_box', 'right');
  await player.drag('s1_geshou_box', 'nv1_box');
};
const goOn: Level = async player => {
  await player.swipe('s4_daizi', 'up');
  await player.drag('zhong', 'nv5_box');
};

export const win: Level = async player => {
  await singAlong(player);
  await goOn(player);
};

/** Singing herself leads to a glazier's shop, and back to the stage. */
export const lose: Level = async player => {
  await player.tap('s1_left_btn');
  await player.drag('zhong_s2_2' as never, 'nv_s2_2' as never);
  await player.drag('zhong_s2_3' as never, 'nv_s2_3' as never);
  await player.revive();
  await singAlong(player);
  await goOn(player);
};

/** Three seconds pass, and she stands in the wet. */
export const loseByTime: Level = async player => {
  await singAlong(player);
  await player.wait(9);
  await player.drag('zhong_s4', 'nv4');
  await player.revive();
  await goOn(player);
};
