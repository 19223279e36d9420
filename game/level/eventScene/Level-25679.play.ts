import type { Play } from '../../../player/player.ts';
import type scene from './Level-25679.scene.ts';

type Level = Play<typeof scene>;
const SIDES = ['rightNode', 'rightNode', 'leftNode', 'rightNode', 'leftNode', 'rightNode'] as const;

export const win: Level = async player => {
  await player.tap('door');
  for (const side of SIDES) await player.tap(side);
  await player.swipe('chuanglian1', 'right');
  await player.drag('futou', 'roleArea');
  await player.tap('door');
};

/** In heels up the hill. */
export const lose: Level = async player => {
  await player.swipe('chuanglian1', 'right');
  await player.drag('futou', 'roleArea');
  for (const side of SIDES.slice(0, 5)) await player.tap(side);
  await player.tap('leftNode');
  await player.tap('door');
};

/** Without an axe. */
export const loseUnarmed: Level = async player => {
  for (const side of SIDES) await player.tap(side);
  await player.tap('door');
};
