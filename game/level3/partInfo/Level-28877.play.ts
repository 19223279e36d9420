import type { Play } from '../../../player/player.ts';
import type scene from './Level-28877.scene.ts';

type Level = Play<typeof scene>;

/** The key is refused until she can reach the lid. */
export const win: Level = async player => {
  await player.drag('keyBox', 'mainNode');
  for (const thing of ['plasticBagBox', 'woodBox', 'seaTurtleBox'] as const) await player.drag(thing, 'mainNode');
  await player.drag('keyBox', 'mainNode');
  await player.hold('balloon1');
  await player.drag('balloon2Box', 'mainNode');
  await player.doubleTap('pufferBox');
  await player.drag('puffer2Box', 'mainNode');
  await player.drag('flowerBox', 'mainNode');
  await player.drag('aex1Box', 'mainNode');
  await player.drag('axe2Box', 'bambooNode');
  for (const thing of ['bambooBox', 'birdBox', 'duckBox'] as const) await player.drag(thing, 'mainNode');
  await player.swipe('bodyBox', 'down');
};

/** She is no friend of snakes. */
export const lose: Level = async player => {
  await player.drag('snakeBox', 'mainNode');
  await player.revive();
  await win(player);
};
