import type { Play } from '../../../player/player.ts';
import type scene from './Level-25682.scene.ts';
import { spend, unfairly } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = ['gouwo', 'gouwan', 'qiu', 'gutou', 'gou', 'maowo', 'maowan', 'maoxian', 'masha', 'mao'] as const;

const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await spend(player, things);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, unfairly(THINGS));
