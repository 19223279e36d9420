/*
 * Plays the level through to its win, packing each loose thing into its container before handing
 * the filled one to the boy.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30212.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('bedBox', 'mainNode');
  await player.drag('bedBox', 'bag1');
  // The quilt is not on his back yet and step 2 is marked `after: 1`, so this drag comes too
  // early; it is repeated once the sack has been given.
  await player.drag('bag2Box', 'mainNode');
  await player.drag('quiltBox', 'sack1');
  await player.drag('sack2Box', 'mainNode');
  await player.drag('bag2Box', 'mainNode');
  await player.doubleTap('closetBox');
  await player.drag('clothBox', 'trunk1');
  await player.drag('trunk2Box', 'mainNode');
  await player.doubleTap('refrigeratorBox');
  await player.drag('fruitBox', 'plasticBag1');
  await player.drag('plasticBag2Box', 'mainNode');
  await player.doubleTap('carbinetBox');
  await player.drag('gasCylinderBox', 'mainNode');
  await player.doubleTap('hangingCarbinetBox');
  await player.drag('cockroachBox', 'mainNode');
  await player.swipe('doorBox', 'right');
  // Swiping the door brought out the towel, plunger and basin; the pot and the router are in view
  // from the start.
  for (const thing of ['towelBox', 'plungerBox', 'potBox', 'routerBox', 'washBox'] as const)
    await player.drag(thing, 'mainNode');
};
