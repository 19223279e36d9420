import type { Play } from '../../../player/player.ts';
import type scene from './Level-27453.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** He gets his first, and she gets hers. */
const chooses = async (player: Player, things: readonly string[], from = 0) => {
  for (const [i, thing] of things.entries())
    if (i < from) continue;
    else if (thing === 'guan') await player.doubleTap('guan' as never);
    else await player.drag(thing as never, i % 2 === 0 ? 'nan' : 'nv');
};
const RIGHT = 'limao kouzhao fengyi changqun hua weijin yumi shala runhou guan xin1 xin2'.split(' ');

export const win: Level = player => chooses(player, RIGHT);
/** Of two hearts either will do. */
export const winWithTheOtherHeart: Level = player => chooses(player, [...RIGHT.slice(0, -2), 'xin2', 'xin1']);
export const lose: Level = async player => {
  await chooses(player, RIGHT.with(7, 'kaoji'));
  await player.revive();
  await chooses(player, RIGHT, 7);
};
/** The last choice is a wrong one, though he still speaks of his heart. */
export const loseAtLast: Level = async player => {
  await chooses(player, RIGHT.with(11, 'mianju2'));
  await player.revive();
  await chooses(player, RIGHT, 11);
};
