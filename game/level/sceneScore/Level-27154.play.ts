import type { Play } from '../../../player/player.ts';
import type scene from './Level-27154.scene.ts';
import { spend, unfairly } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = ['yilaguan', 'grass', 'cai', 'sun', 'gui', 'shuipen', 'zangshui', 'qipao', 'fish_food', 'yu'] as const;

const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await spend(player, things);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, unfairly(THINGS));
