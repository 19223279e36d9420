/*
 * Plays the level to its win and to its loss. Both take item1 wall by wall, but the win ends with
 * a swipe up at the ninth; the loss takes item2 at wall 5, and after the revival the run goes on
 * from there.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28808.scene.ts';
import { meet } from './speedGate.play.ts';

type Level = Play<typeof scene>;

const runs = async (player: Parameters<Level>[0], from: number) => {
  for (let i = from; i <= 8; i++) await meet(player, 'item1');
  await player.until(() => player.sees('USlideTiao'), 'he cannot jump');
  await player.swipe('USlideTiao', 'up');
};

export const win: Level = player => runs(player, 1);

/** He drinks the soup, and beats the emperor. */
export const lose: Level = async player => {
  for (let i = 1; i <= 9; i++) await meet(player, i === 5 ? 'item2' : 'item1');
  await player.revive();
  await runs(player, 5);
};
