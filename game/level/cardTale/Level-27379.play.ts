/*
 * Plays level 27379: six right cards, then home does the last two steps by hand, at the door and
 * the pocket. One wrong card is enough for lose.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27379.scene.ts';

type Level = Play<typeof scene>;

const home: Level = async player => {
  await player.doubleTap('men');
  await player.swipe('kou', 'up');
  await player.tap('ping');
};

export const win: Level = async player => {
  for (const card of ['wuge', 'tuoxie', 'banshou', 'longzi', 'diaotou', 'zhengkuai'] as const) await player.tap(card);
  await home(player);
};

/** He knows the way to her far too well. */
export const lose: Level = async player => {
  for (const card of ['wuge', 'ditu'] as const) await player.tap(card);
};
