/*
 * Plays the beam level to its win, and once by way of the knife on the sleeves.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29069.scene.ts';

type Level = Play<typeof scene>;

/**
 * Expects the medicine box to be open already, since the knife comes out of it. The knife then
 * yields the hair, the hole the mouse and the window the bird.
 */
const rest: Level = async player => {
  await player.drag('knifeBox', 'headNode');
  await player.drag('hairBox', 'mainNode');
  for (const thing of ['cobwebBox', 'tapeBox', 'liquorBox', 'foodBox', 'broomBox', 'laxativeBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.hold('holeNode');
  await player.drag('mouseBox', 'mainNode');
  await player.doubleTap('windowBox');
  await player.drag('birdBox', 'mainNode');
};

export const win: Level = async player => {
  // She refuses the cake, and `rest` still finds it in place.
  await player.drag('foodBox', 'nvSk');
  await player.doubleTap('medicineBox');
  await rest(player);
};

/** He hangs by his sleeves. */
export const lose: Level = async player => {
  await player.doubleTap('medicineBox');
  await player.drag('knifeBox', 'mainNode');
  await player.revive();
  await rest(player);
};
