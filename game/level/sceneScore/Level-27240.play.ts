import type { Play } from '../../../player/player.ts';
import type scene from './Level-27240.scene.ts';
import { spend, unfairly } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = ['langan_left', 'chuan', 'bg_left', 'chuanmao', 'langan_right', 'huoche', 'bg_right', 'chegui'] as const;

const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await player.doubleTap('chuanmao_box');
  await spend(player, things);
  await player.tap('btnRight');
  await player.tap('btnLeft');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, unfairly(THINGS));
