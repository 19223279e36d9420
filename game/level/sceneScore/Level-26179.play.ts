import type { Play } from '../../../player/player.ts';
import type scene from './Level-26179.scene.ts';
import { spend } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
const BAO = ['baowo', 'baowan', 'baowan', 'baowanju', 'bao', 'bao'] as const;
const HU = ['huwo', 'huwan', 'huwanju', 'huwanju', 'huli', 'huqiang'] as const;

async function bringUp(player: Player, things: readonly ((typeof BAO | typeof HU)[number] | 'baoqiang')[]) {
  await player.drag('btn1', 'btn3');
  await player.tap('btn2');
  await spend(player, things);
  await player.until(() => player.sees('btnLeft'), 'nobody wants to repay anything');
}

export const win: Level = async player => {
  await bringUp(player, [...BAO, ...HU]);
  await player.drag('baoTuo', 'chuang');
  await player.drag('huTuo', 'chuang');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
/** They are hungry. */
export const lose: Level = async player => {
  await bringUp(player, [...BAO, ...HU]);
  await player.tap('btnRight');
};
export const loseByFavour: Level = async player => {
  await bringUp(player, [...BAO, 'baoqiang', ...HU.slice(1)]);
  await player.tap('btnRight');
  await player.tap('btnLeft');
};
/** The other one would be out in the rain. */
export const loseOne: Level = player => player.tap('btn1');
