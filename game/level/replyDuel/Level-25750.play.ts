import type { Play } from '../../../player/player.ts';
import type scene from './Level-25750.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function judge(player: Player, ...buttons: readonly ('fang' | 'zhua')[]) {
  for (const button of buttons) {
    await player.tap('guan');
    await player.tap(button);
  }
}

export const win: Level = async player => {
  await judge(player, 'zhua', 'fang');
  await player.tap('guan');
  await player.tap('ziliao'); // once more
  await judge(player, 'fang');
  await player.tap('guan');
  await player.drag('tang', 'muyu');
};
/** He believes whoever wears a skirt. */
export const lose: Level = async player => {
  await judge(player, 'fang', 'fang', 'fang');
  await player.tap('guan');
  await player.drag('tang', 'muyu');
};
export const loseByArrests: Level = async player => {
  await judge(player, 'zhua', 'zhua', 'fang');
  await player.tap('guan');
  await player.drag('tang', 'muyu');
};
/** She falls asleep before she has shown her papers. */
export const winEarly: Level = async player => {
  await judge(player, 'zhua', 'fang', 'fang');
  await player.until(() => player.sees('tang'), 'nobody has a lollipop');
  await player.drag('tang', 'muyu');
};
export const loseAtOnce: Level = player => judge(player, 'zhua', 'fang', 'fang', 'zhua');
