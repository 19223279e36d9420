import type { Play } from '../../../player/player.ts';
import type scene from './Level-25754.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function goesOn(player: Player, from: number) {
  for (let step = from; step <= 4; step++) await player.tap('c1');
}

export const win: Level = async player => {
  await goesOn(player, 1);
  await player.drag('shou_box', 'xiaohuo');
};

/** She praises three of them, and the hand comes too late. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
  await player.tap('c1');
  await player.drag('xiaohuo', 'shou_box'); // the other way round will do as well
};
