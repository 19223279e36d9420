/*
 * Two runs of the umbrella level, a won one and a lost one, sharing the meeting with the woman.
 * The lost run pulls a fifth time, revives, and needs four pulls again because he is back in the
 * well.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30541.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/**
 * The first umbrella is a wrong one, and the five taps are spread over three horns.
 */
async function meet(player: Player) {
  await player.drag('san22', 'nvren');
  await player.drag('san21', 'nvren');
  await player.swipe('old_2', 'right');
  for (const horn of ['jiao1', 'jiao1', 'jiao3', 'jiao2', 'jiao3'] as const) await player.tap(horn);
}
async function pull(player: Player, times: number) {
  for (let i = 0; i < times; i++) await player.swipe('shenti', 'up');
}
async function join(player: Player) {
  await pull(player, 4);
  await player.swipe('old_5', 'up');
  for (let i = 0; i < 5; i++) await player.swipe('shou', 'left');
}

export const win: Level = async player => {
  await meet(player);
  await join(player);
};
export const lose: Level = async player => {
  await meet(player);
  await pull(player, 5);
  await player.revive();
  await join(player);
};
