import type { Play } from '../../../player/player.ts';
import type scene from './Level-28063.scene.ts';

type Level = Play<typeof scene>;

const chase: Level = async player => {
  for (const thing of ['nuomi', 'jinggai', 'jian'] as const) await player.drag(thing, 'mainRole');
  await player.drag('laba', 'nvSk');
  await player.drag('hongshu', 'nvSk');
  await player.drag('pi', 'mainRole');
  await player.drag('shitou', 'nvSk');
  await player.doubleTap('chuang');
  for (const thing of ['you', 'chuifeng'] as const) await player.drag(thing, 'mainRole');
};

export const win: Level = chase;
export const lose: Level = async player => {
  await player.drag('shitou', 'mainRole');
  await player.revive();
  await chase(player);
};
export const loseByPotato: Level = async player => {
  await player.drag('hongshu', 'mainRole');
  await player.revive();
  await chase(player);
};
