import type { Play } from '../../../player/player.ts';
import type scene from './Level-25807.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function play(player: Player) {
  for (const id of [1, 2, 3, 4, 5] as const) await player.drag(`gold2_${id}`, `area_${id}`);
}
async function work(player: Player) {
  for (const job of ['mao', 'yi', 'diba'] as const) await player.drag(job, 'mama');
}

export const win: Level = async player => {
  await player.drag('gold_1', 'nver');
  await player.drag('mao', 'mama');
  await play(player);
  await player.drag('guanjun', 'mama');
};
/** A hat for a pig, and he can't pay for the tournament any more. */
export const lose: Level = async player => {
  await player.drag('gold2_5', 'area_7');
  for (const id of [1, 2, 3, 4] as const) await player.drag(`gold2_${id}`, `area_${id}`);
  await player.drag('gold_1', 'area_8');
  await player.drag('gold_2', 'area_9');
  for (const id of [3, 4, 5] as const) await player.drag(`gold_${id}`, 'nver');
  await work(player);
  for (const id of [6, 7] as const) await player.drag(`gold_${id}`, id === 6 ? 'nver' : 'ny');
};
/** Both have somebody who loves their money. */
export const loseByLove: Level = async player => {
  await play(player);
  await player.drag('gold2_6', 'guanjun');
  await player.drag('gold2_7', 'xs');
  for (const id of [1, 2, 3, 4] as const) await player.drag(`gold_${id}`, 'nver');
  await player.drag('gold_5', 'ny');
  await work(player);
};
