import type { Play } from '../../../player/player.ts';
import type scene from './Level-28386.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function answers(player: Player, from: number, to = 7) {
  for (let step = from; step <= to; step++) await player.tap('c1');
}

/** He can't see the empty chairs. */
export const win: Level = async player => {
  await answers(player, 1);
  await player.hold('kaiguan_box');
};

/** Or he sees tears. */
export const winWithTears: Level = async player => {
  await answers(player, 1);
  await player.drag('ping_box', 'mei');
};

/** Things that make him curious turn him round. */
export const lose: Level = async player => {
  await answers(player, 1, 2);
  await player.tap('c2');
  await player.revive();
  await answers(player, 3);
  await player.tap('c1');
  await player.revive();
  await player.hold('kaiguan_box');
};
