import type { Play } from '../../../player/player.ts';
import type scene from './Level-26179.scene.ts';
import { spend, spoiling } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
const THINGS = ['baowo', 'baowan', 'baowanju', 'baoshu', 'bao', 'huwo', 'huwan', 'huwanju', 'hushu', 'huli'] as const;

const takeBoth = async (player: Player) => {
  await player.tap('btn1'); // the other one would cry
  await player.drag('btn1', 'btn3');
  await player.tap('btn2');
};
const spendFrom = async (player: Player, first: number) => {
  await spend(player, THINGS, first);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
const spoilt = spoiling(['baowo'], 'baowo');

export const win: Level = async player => {
  await takeBoth(player);
  await spendFrom(player, 0);
};
export const lose: Level = async player => {
  await takeBoth(player);
  await spoilt(player);
};
