/*
 * Plays the clue hunt through twice, once straight to the win and once by way of the other
 * answers. Both runs go through home, bus and shop in that order, because each leg touches things
 * that exist in its own scene. They differ in what is answered after the bus and after the shop.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23976.scene.ts';

type Level = Play<typeof scene>;

const home: Level = async player => {
  for (const clue of ['lottery', 'beach', 'beachWindow', 'ring', 'wallet', 'leave', 'shoujidBtn'] as const) {
    await player.tap(clue);
  }
  for (let i = 0; i < 2; i++) await player.tap('fasongBtn');
};
const bus: Level = async player => {
  // Abacus and badge start hidden; this swipe and the next bring them out for the taps below.
  await player.swipe('ldaizi1', 'up');
  await player.swipe('shouyao1', 'left');
  for (const clue of ['plan', 'sea', 'compass', 'group', 'groupWindow', 'abacus', 'horn', 'bangle', 'badge'] as const) {
    await player.tap(clue);
  }
};
const shop: Level = async player => {
  await player.tap('daizi31');
  await player.drag('yaoshiDrag3', 'shoutidai3Rect');
  for (const clue of ['jade', 'pillow', 'old', 'oldWindow', 'clock', 'banner', 'phone', 'fare', 'exit'] as const) {
    await player.tap(clue);
  }
  // The exit sign was tapped before this, since opening the wardrobe hides it and brings out the
  // suitcase.
  for (const thing of ['baoxiangui3Btn', 'packed', 'stool'] as const) await player.tap(thing);
  // Until the question is up, tapping the vent gets no more than a spoken line.
  await player.until(() => player.sees('btnLayer'), 'nobody asks');
};

export const win: Level = async player => {
  await home(player);
  await bus(player);
  await player.tap('btnConfirm');
  await shop(player);
  for (let i = 0; i < 2; i++) await player.tap('tongfengkouBtn');
  await player.tap('btnConfirm');
};

/** The long way: off the bus, into a purchase, and suspicious of the guide. */
export const lose: Level = async player => {
  await home(player);
  await bus(player);
  for (let i = 0; i < 2; i++) await player.tap('btnCancel');
  await shop(player);
  // Buying and hiding under the bed both lose, so each is followed by a revive.
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  for (let i = 0; i < 2; i++) await player.tap('tongfengkouBtn');
  await player.tap('btnCancel');
  await player.tap('btnConfirm');
};
