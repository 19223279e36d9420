/*
 * Scripted run-throughs of the level: win closes all four rooms without a slip, while lose is
 * caught once in each room before it gets through. Each attempt at a room ends with a tap on
 * excapeBtnBox, and after a catch revive comes before the retry. A retry does just what was left
 * out, because steps done before the catch still count.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28389.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function closeLivingRoom(player: Player) {
  await player.drag('barBox', 'door1Box');
  await player.drag('paperBox', 'window1Box');
  await player.tap('excapeBtnBox');
}
async function closeBathroom(player: Player) {
  await player.swipe('lineBox', 'down');
  await player.drag('brickBox', 'door2Box');
  await player.hold('switchBox');
  await player.tap('excapeBtnBox');
}

export const win: Level = async player => {
  await closeLivingRoom(player);
  await closeBathroom(player);
  await player.drag('clothBox', 'glassBox');
  await player.swipe('refrigeratorBox', 'right');
  await player.tap('excapeBtnBox');
  await player.drag('plankBox', 'door4Box');
  await player.swipe('drawerBox', 'down');
  // clewBox starts hidden and the swipe on the drawer brings it out, so this drag has to come
  // after that swipe.
  await player.drag('clewBox', 'window4Box');
  await player.tap('excapeBtnBox');
};

/** A window without paper, a rope under current, a window without a quilt, and a door without a plank. */
export const lose: Level = async player => {
  await player.drag('barBox', 'door1Box');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('paperBox', 'window1Box');
  await player.tap('excapeBtnBox');
  await player.swipe('lineBox', 'down');
  // Steps 22 and 23 are both open here. The level answers to the last open step unless the rope
  // itself is missing, so the line told is gap23.
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('brickBox', 'door2Box');
  await player.hold('switchBox');
  await player.tap('excapeBtnBox');
  // The broom has no step id, so step 32 stays open although something was dragged to the window.
  await player.drag('broomBox', 'glassBox');
  await player.swipe('refrigeratorBox', 'right');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('clothBox', 'glassBox');
  await player.tap('excapeBtnBox');
  await player.drag('axeBox', 'door4Box');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('plankBox', 'door4Box');
  await player.swipe('drawerBox', 'down');
  await player.drag('clewBox', 'window4Box');
  await player.tap('excapeBtnBox');
};
