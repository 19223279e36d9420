/*
 * Wins by giving the seven tests in another order than their ids and the mirror last, since its
 * chest waits for all seven. The lost run simply hands her the raw fish.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30612.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('fengshan', 'nanSk');
  for (const box of ['gui1', 'gui2', 'gui4'] as const) await player.tap(box);
  await player.drag('yu', 'zhenglong');
  const things = ['laoying', 'zhengyu', 'jiu', 'wenxiang', 'zhentou', 'fengshan'] as const;
  for (const thing of things) await player.drag(thing, 'area_role');
  await player.drag('dizi', 'nanSk');
  await player.doubleTap('jia');
  await player.drag('jingzi', 'area_role');
};

export const lose: Level = player => player.drag('yu', 'area_role');
