/*
 * Plays both endings, each closed by the telephone. The losing run misses twice, and after each
 * revive it takes up the same step again.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29604.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/**
 * The swipe has to come first, as the phone is hidden until the drawer shows it.
 */
async function ringUp(player: Player) {
  await player.swipe('drawerBox', 'down');
  await player.tap('phoneBox');
}

export const win: Level = async player => {
  for (let step = 1; step <= 5; step++) await player.tap('c1');
  await ringUp(player);
};

/** A parcel with somebody in it, and parents who might be anybody. */
export const lose: Level = async player => {
  await player.tap('c2');
  await player.revive();
  for (let step = 1; step <= 5; step++) await player.tap('c1');
  // The sixth step has no right reply, so even the first one fails here.
  await player.tap('c1');
  await player.revive();
  await ringUp(player);
};
