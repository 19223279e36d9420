import type { Play } from '../../../player/player.ts';
import type scene from './Level-29675.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('chuanghu');
  await player.tap('yigui');
  await player.hold('nvhai');
  const things = ['piku', 'bao', 'hua', 'guanggao', 'dengpao', 'shoupa', 'tuoba', 'mojing', 'zhangdan'] as const;
  for (const thing of things) await player.drag(thing, 'girlSk');
  await player.drag('laba', 'rivalSk');
  await player.doubleTap('old_3');
};

export const lose: Level = player => player.drag('erji', 'rivalSk');
