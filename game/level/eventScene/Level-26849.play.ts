import type { Play } from '../../../player/player.ts';
import type scene from './Level-26849.scene.ts';

type Level = Play<typeof scene>;

const toRoom5: Level = async player => {
  await player.drag('pifeng', 'nv_box');
  await player.drag('san', 'nv_box');
  await player.drag('bao', 'nv_box');
  await player.swipe('gui3', 'left');
  await player.drag('zhentou', 'b3');
  await player.drag('bao', 'nv_box');
  await player.drag('xie', 'nv_box');
};
const toTheEnd: Level = async player => {
  await player.drag('zhen', 'b5');
  await player.drag('weijin', 'nv_box');
  await player.swipe('gui6', 'left');
  await player.drag('toukui', 'nv_box');
  await player.drag('wawa', 'nv_box');
  await player.drag('tihuan', 'yizi_box');
};

export const win: Level = async player => {
  await toRoom5(player);
  await toTheEnd(player);
};

/** The scarf is taken before the injection. */
export const lose: Level = async player => {
  await toRoom5(player);
  await player.drag('weijin', 'nv_box');
};
