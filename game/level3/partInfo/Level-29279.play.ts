import type { Play } from '../../../player/player.ts';
import type scene from './Level-29279.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Everybody is found, and the rolls are handed out in this order. */
async function share(player: Player, ...areas: readonly (1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12)[]) {
  await player.swipe('chouti', 'down');
  await player.drag('nailao', 'dong');
  await player.doubleTap('men');
  await player.doubleTap('shu');
  await player.doubleTap('chuanghu');
  await player.swipe('bingxiang', 'right');
  for (const [i, area] of areas.entries()) await player.drag(`gold${11 - i}`, `area_${area}`);
}

export const win: Level = player => share(player, 2, 1, 3, 8, 9, 6, 11, 5, 4, 7, 10);
export const winByMother: Level = async player => {
  for (let i = 11; i > 0; i--) await player.drag(`gold${i}`, 'area_2');
};

/** One lies in the fridge, and somebody gets none. */
export const lose: Level = player => share(player, 12, 2, 1, 3, 8, 9, 6, 11, 5, 4, 7);
/** A second one for her leaves none for the last. */
export const loseHalfway: Level = player => share(player, 2, 2, 1, 3, 8, 9, 6, 11, 5, 4, 7);
export const loseWithoutMother: Level = player => share(player, 12, 1, 3, 8, 9, 6, 11, 5, 4, 7, 10);
/** The last one lies in the fridge, though somebody still speaks of his. */
export const loseAtLast: Level = player => share(player, 2, 1, 3, 8, 9, 6, 11, 5, 4, 7, 12);
