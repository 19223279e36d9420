import type { Play } from '../../../player/player.ts';
import type scene from './Level-27405.scene.ts';

type Level = Play<typeof scene>;

const findAll: Level = async player => {
  await player.swipe('chuanglian', 'right');
  await player.drag('xixuegui', 'weiren_box');
  await player.swipe('guizi_box', 'down');
  await player.drag('zupu', 'w9');
  await player.doubleTap('dianshiji_box');
  for (const thing of ['dianshiji', 'jingzi', 'guopan', 'siwa', 'hulu', 'xicengqi'] as const)
    await player.drag(thing, 'weiren_box');
  await player.drag('chuizi', 'liefeng');
  await player.drag('mujian', 'weiren_box');
};

export const win: Level = findAll;

/** The police take everybody who looks like her. */
export const lose: Level = async player => {
  await player.drag('phone', 'weiren_box');
};
/** They take it for Christmas. */
export const loseByCross: Level = async player => {
  await player.drag('shizijia', 'weiren_box');
};
