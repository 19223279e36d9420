import type { Play } from '../../../player/player.ts';
import type scene from './Level-29001.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** The last of them, at which the two things become one. */
const WALLS = 6;

async function stand(player: Player, under: 'item1' | 'item2') {
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.drag('moveRole', under, () => !player.sees('wall'));
}

export const win: Level = async player => {
  for (let i = 1; i < WALLS; i++) await stand(player, 'item1');
  await player.until(() => player.sees('RSlideWall'), 'the last wall does not come');
  await player.swipe('RSlideWall', 'right');
};

/** He chooses the long underwear once, and the cat comes down by itself. */
export const lose: Level = async player => {
  for (let i = 1; i <= WALLS; i++) await stand(player, i === 2 ? 'item2' : 'item1');
};
