import type { Play } from '../../../player/player.ts';
import type scene from './Level-25679.scene.ts';

type Level = Play<typeof scene>;
const SIDES = ['rightNode', 'rightNode', 'leftNode', 'rightNode', 'leftNode', 'rightNode'] as const;

const takeAxe: Level = async player => {
  await player.swipe('chuanglian1', 'right');
  await player.drag('futou', 'roleArea');
};

export const win: Level = async player => {
  for (const [i, side] of SIDES.entries()) {
    await player.tap(side);
    if (i === 2) await takeAxe(player);
  }
};

/** In heels up the hill. */
export const lose: Level = async player => {
  await takeAxe(player);
  for (const side of SIDES.slice(0, 5)) await player.tap(side);
  await player.tap('leftNode');
};

/** Without a sword. */
export const loseUnarmed: Level = async player => {
  for (const side of SIDES) await player.tap(side);
};
