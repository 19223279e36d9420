/*
 * Plays the level to its win, and to a loss by the straw, then a revive and the same win.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28489.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('swimRingBox', 'mainNode');
  // `as const` keeps the exact box names, which a plain list of strings would lose.
  for (const thing of ['broomBox', 'walkingStickBox', 'pipeBox', 'foodBox', 'clothBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.swipe('umbrellaBox', 'down');
  for (const thing of ['umbrella2Box', 'cloudBox', 'plantBox'] as const) await player.drag(thing, 'mainNode');
  await player.drag('gunBox', 'zombie2Node');
  await player.drag('zombie2Box', 'mainNode');
};

/** Fire is no good step, whatever lies below it. */
export const lose: Level = async player => {
  // The win never uses strawBox, so it can still run whole.
  await player.drag('strawBox', 'mainNode');
  await player.revive();
  await win(player);
};
