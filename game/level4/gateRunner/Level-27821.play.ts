/*
 * Plays the level to a win, and to a loss in which one wrong pick at wall 3 is paid for after wall
 * 6.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27821.scene.ts';
import { meet } from './speedGate.play.ts';

type Level = Play<typeof scene>;

const cleans = async (player: Parameters<Level>[0], from: number) => {
  for (let i = from; i <= 6; i++) await meet(player, i === 6 ? 'both' : 'item1');
};

export const win: Level = player => cleans(player, 1);

/** She sweeps the weeds by hand. */
export const lose: Level = async player => {
  for (let i = 1; i <= 6; i++) await meet(player, i === 3 ? 'item2' : i === 6 ? 'both' : 'item1');
  await player.revive();
  // Play resumes at the wall that went wrong, so walls 3 to 6 are met again.
  await cleans(player, 3);
};
