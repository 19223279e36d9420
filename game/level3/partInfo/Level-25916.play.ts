import type { Play } from '../../../player/player.ts';
import type scene from './Level-25916.scene.ts';

type Level = Play<typeof scene>;

const cross: Level = async player => {
  await player.drag('sockBox', 'sniffed');
  await player.drag('deadEyuBox', 'mainNode');
  await player.drag('sockBox', 'mainNode');
  await player.drag('axeBox', 'tree');
  await player.drag('treePlankBox', 'mainNode');
  await player.drag('axeBox', 'boatNode');
  for (const thing of ['boatPlankBox', 'paddle1Box', 'paddle2Box', 'snakeBox'] as const)
    await player.drag(thing, 'mainNode');
  for (const thing of ['walkingStickBox', 'umbrallaBox', 'grandmaBox'] as const) await player.drag(thing, 'mainNode');
};

export const win: Level = cross;

/** The axe was meant for wood, and the bridge is made of wood. */
export const lose: Level = player => player.drag('axeBox', 'normalBridge');

/** Without the sock nobody stops the crocodile, and it waits until she is nearly over. */
export const loseBySock: Level = async player => {
  await player.drag('sockBox', 'mainNode');
  await player.drag('axeBox', 'tree');
  await player.drag('axeBox', 'boatNode');
  for (const thing of ['treePlankBox', 'boatPlankBox', 'paddle1Box', 'paddle2Box', 'snakeBox'] as const)
    await player.drag(thing, 'mainNode');
  for (const thing of ['walkingStickBox', 'umbrallaBox'] as const) await player.drag(thing, 'mainNode');
};
