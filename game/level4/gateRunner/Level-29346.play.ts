import type { Play } from '../../../player/player.ts';
import type scene from './Level-29346.scene.ts';
import { meet } from './speedGate.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function fromStep(player: Player, step: number, onto: 'roleCheckArea' | 'mainSk2') {
  for (let i = step; i <= 8; i++) await meet(player, 'item1');
  await player.drag('moveSunBox', onto);
}

export const win: Level = player => fromStep(player, 1, 'roleCheckArea');

export const winWithTrousers: Level = async player => {
  for (let i = 1; i <= 8; i++) await meet(player, 'item1');
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.drag('moveTrousers', 'moveSunBox');
};

/** She takes the pan, sleeps, and never sees the sun again. Then all goes well from the pan on. */
export const lose: Level = async player => {
  for (let i = 1; i <= 9; i++) await meet(player, i === 3 || i === 8 ? 'item2' : 'item1');
  await player.revive();
  await fromStep(player, 3, 'mainSk2');
};
