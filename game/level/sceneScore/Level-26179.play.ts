import type { Play } from '../../../player/player.ts';
import type scene from './Level-26179.scene.ts';
import { spend, unfairly } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
const THINGS = ['baowo', 'baowan', 'baowanju', 'baoshu', 'bao', 'huwo', 'huwan', 'huwanju', 'hushu', 'huli'] as const;

const takeBoth = async (player: Player) => {
  await player.drag('btn1', 'btn3');
  await player.tap('btn2');
};
const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await takeBoth(player);
  await spend(player, things);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, unfairly(THINGS));
/** The other one would be out in the rain. */
export const loseOne: Level = player => player.tap('btn1');
