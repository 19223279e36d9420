/*
 * Plays the level through to its win, and through two losses, each followed by a revive and the
 * whole winning run.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28443.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('coconutBox', 'mainNode'); // no air in it
  for (const thing of ['plasticBagBox', 'flowerBox', 'bottleBox'] as const) await player.drag(thing, 'mainNode');
  await player.doubleTap('frogBox');
  await player.drag('frog2Box', 'mainNode');
  await player.swipe('leaveBox', 'up');
  await player.drag('sweetPotatoBox', 'mainNode');
  // The shovel is needed again for the soil; it returns after each use.
  await player.drag('shovelBox', 'chopNode');
  await player.drag('bambooBox', 'mainNode');
  await player.drag('shovelBox', 'digNode');
  await player.drag('soilBox', 'mainNode');
  await player.swipe('bagBox', 'down');
  await player.drag('cellBox', 'mainNode');
};

/** Worms tickle. */
export const lose: Level = async player => {
  // The win uses neither worm nor wire, so a loss spends nothing it needs.
  await player.drag('earthwormBox', 'mainNode');
  await player.revive();
  await win(player);
};

/** There is current in the wire. */
export const loseByWire: Level = async player => {
  await player.swipe('lineBox', 'down');
  await player.revive();
  await win(player);
};
