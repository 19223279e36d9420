import type { Play } from '../../../player/player.ts';
import type scene from './Level-28279.scene.ts';

type Level = Play<typeof scene>;

const coverUp: Level = async player => {
  await player.doubleTap('nv_baobao_box');
  for (const thing of ['xiangshui', 'gongwenbao_s', 'hua', 'ad', 'shoupa', 'tuoba'] as const)
    await player.drag(thing, 'nv_box');
  await player.drag('chongdianbao', 'choufengji_box');
  await player.drag('miehuoqi', 'xiaohai');
  await player.hold('nv_top_box');
  await player.swipe('deng_box', 'right');
};

export const win: Level = async player => {
  await player.drag('hua', 'xiaohai');
  await coverUp(player);
};

/** Children say what they hear. */
export const lose: Level = async player => {
  await player.drag('erji', 'nan');
  await player.revive();
  await coverUp(player);
};
