/*
 * Plays one win and two losses, each of which ties a trap rope, revives and then ties just the
 * ropes still left. `search` has to come before ropes 3, 8, 9 and 10, which lie behind the things
 * it opens or cuts.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29241.scene.ts';
import { plan, tie } from './ropeRescue.play.ts';

type Level = Play<typeof scene>;

/** The axe opens the box below the bed, and cuts her rope before it can sound the alarm. */
const search: Level = async player => {
  await player.tap('guizi');
  await player.tap('lajitong');
  // The quilt is still on the bed, and its box passes the double tap on to the bed.
  await player.doubleTap('ropei6');
  await player.drag('futou', 'area_20');
  await player.drag('futou', 'nvshengziTouch');
};

export const win: Level = async player => {
  await plan(player);
  await search(player);
  await tie(player, 2, 3, 4, 5, 6, 7, 8, 9, 10);
};

export const lose: Level = async player => {
  await plan(player);
  await tie(player, 2, 4, 12);
  await player.revive();
  await search(player);
  await tie(player, 3, 5, 6, 7, 8, 9, 10);
};
export const loseInTheDark: Level = async player => {
  await plan(player);
  await tie(player, 5, 11);
  await player.revive();
  await search(player);
  await tie(player, 2, 3, 4, 6, 7, 8, 9, 10);
};
