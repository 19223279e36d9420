/*
 * Two runs against the fish: one wins and calls the dragon on the way, the other loses on the
 * third step and goes on from there.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30885.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // The biscuit is hidden until this swipe brings it out of the pocket.
  await player.swipe('koudai', 'up');
  await player.drag('binggan', 'liefeng');
  for (const card of ['shitou', 'suliao', 'suliaoxian', 'hanbao', 'xiangji'] as const) await player.tap(card);
};

/** Of grass the line is eaten. */
export const lose: Level = async player => {
  for (const card of ['shitou', 'suliao', 'caoxian'] as const) await player.tap(card);
  // The scene goes back one step, so the three remaining cards are enough.
  await player.revive();
  for (const card of ['suliaoxian', 'hanbao', 'xiangji'] as const) await player.tap(card);
};
