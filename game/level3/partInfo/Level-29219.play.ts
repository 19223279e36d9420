/*
 * Plays the interview to its win, and once by way of the money.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29219.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // She refuses the pen, which is needed again below.
  await player.drag('penBox', 'mainSk');
  await player.doubleTap('switchBox');
  for (const thing of [
    'sliceBox',
    'barbellBox',
    'penBox',
    'hamburgerBox',
    'bitterGourdBox',
    'bookBox',
    'hatBox',
  ] as const)
    await player.drag(thing, 'mainNode');
};

/** Everybody is the boss of money. Whoever was sent away stays away. */
export const lose: Level = async player => {
  await player.drag('bookBox', 'mainNode');
  // The money is hidden until the drawer is open.
  await player.tap('drawerBox');
  await player.drag('moneyBox', 'mainNode');
  await player.revive();
  await player.doubleTap('switchBox');
  // No book here: its crab left before the money came out.
  for (const thing of ['sliceBox', 'barbellBox', 'penBox', 'hamburgerBox', 'bitterGourdBox', 'hatBox'] as const)
    await player.drag(thing, 'mainNode');
};
