import type { Play } from '../../../player/player.ts';
import type scene from './Level-27449.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('jinhulu', 'up');
  await player.tap('mm_face');
  await player.hold('mm_hand');
  await player.drag('mm_hua', 'xn_body_box');
  await player.swipe('xl_face', 'right');
  await player.swipe('xl_koudai', 'up');
  await player.drag('pen', 'yusan');
  await player.tap('redword');
  await player.tap('xn_face');
  await player.swipe('xiantou_box', 'down');
  await player.drag('xiantou', 'xn_body_box');
  await player.swipe('mm_cloth_box', 'down');
  await player.drag('mm_move', 'xn_body_box');
  await player.swipe('bukuai', 'up');
  await player.swipe('hongdaizi', 'up');
};

/** Players who change the seats first find everything else with the people whom it concerns. */
export const seatsFirst: Level = async player => {
  await player.drag('mm_move', 'xn_body_box');
  await player.drag('mm_hua', 'xn_body_box');
  await player.swipe('xiantou_box', 'down');
  await player.drag('xiantou', 'xn_body_box');
  await player.tap('xn_face');
  await player.tap('mm_face');
  await player.hold('mm_hand');
  await player.swipe('mm_cloth_box', 'down');
  await player.swipe('jinhulu', 'up');
  await player.swipe('xl_face', 'left');
  await player.swipe('xl_koudai', 'up');
  await player.drag('pen', 'yusan');
  await player.tap('redword');
  await player.swipe('bukuai', 'up');
  await player.swipe('hongdaizi', 'up');
};

/** Things for the wrong person are answered and come back. */
export const toTheGroom: Level = async player => {
  await player.drag('mm_move', 'xl_face');
  await player.until(() => player.reads('msg').startsWith('妹妹：不下'), 'the sister lets herself be carried about');
  await player.drag('mm_hua', 'xl_face');
  await player.until(() => player.reads('msg').startsWith('新郎：别找我'), 'the groom takes the flower');
  await win(player);
};
