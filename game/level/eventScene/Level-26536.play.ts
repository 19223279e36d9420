import type { Play } from '../../../player/player.ts';
import type scene from './Level-26536.scene.ts';

type Level = Play<typeof scene>;

const learnAll: Level = async player => {
  await player.doubleTap('s2_l_chuang_close');
  await player.swipe('chouti_box', 'down');
  for (const thing of [
    's2_l_shachognji',
    's2_l_bingshu',
    's2_l_bi',
    's2_l_guochan',
    's2_l_tignzhenqi',
    's2_l_zhengshu2',
    's2_l_dieqiuyi',
    's2_l_quangtao',
  ] as const)
    await player.drag(thing, 's2_l_nan');
  await player.hold('s2_l_diannao', 2.3);
  await player.drag('s2_l_diannao', 's2_l_nan');
};

export const win: Level = learnAll;

export const lose: Level = async player => {
  await player.drag('s2_l_wugui', 's2_l_nan');
};

/** The computer comes last. */
export const loseEarly: Level = async player => {
  await player.hold('s2_l_diannao', 2.3);
  await player.drag('s2_l_diannao', 's2_l_nan');
};
