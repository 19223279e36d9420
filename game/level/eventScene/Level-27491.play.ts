import type { Play } from '../../../player/player.ts';
import type scene from './Level-27491.scene.ts';

type Level = Play<typeof scene>;

const rest: Level = async player => {
  await player.drag('zhulin', 'nv_box');
  await player.doubleTap('fanhe_close');
  await player.drag('shala', 'nv_box');
  await player.drag('she_box', 'di_box');
  await player.swipe('nvpu_xiuzi', 'up');
  for (const thing of ['xiandan', 'qingcao', 'canshu_box', 'yueliang'] as const) await player.drag(thing, 'nv_box');
  await player.drag('tie_chan', 'nv_box');
};

export const win: Level = async player => {
  await player.drag('zhulin', 'di_box'); // he has air enough
  await rest(player);
};

/** The snake would keep her company. */
export const lose: Level = async player => {
  await player.drag('she_box', 'nv_box');
  await player.revive();
  await rest(player);
};
