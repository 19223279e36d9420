import type { Play } from '../../../player/player.ts';
import type scene from './Level-25682.scene.ts';
import { spend, spoiling } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = ['gouwo', 'gouwan', 'qiu', 'gutou', 'gou', 'maowo', 'maowan', 'maoxian', 'masha', 'mao'] as const;

const spendFrom = async (player: Parameters<Level>[0], first: number) => {
  await spend(player, THINGS, first);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendFrom(player, 0);
export const lose: Level = spoiling(['gouwo'], 'gouwo');
