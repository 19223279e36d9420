/*
 * Plays the level as two long steps, yard and inside, with a question after each. Winning confirms
 * both; losing cancels each one, revives and confirms before going on.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23969.scene.ts';

type Level = Play<typeof scene>;

const yard: Level = async player => {
  for (const clue of ['queue', 'stones', 'spider', 'ad'] as const) await player.tap(clue);
};

/**
 * The order matters wherever one touch prepares the next: the carpet is swiped up before the hole
 * is tapped, and the crowbar is used on the lid before the last five taps.
 */
const inside: Level = async player => {
  for (const thing of ['dollmask', 'showdoll'] as const) await player.tap(thing);
  await player.swipe('carpet_close', 'up');
  for (const clue of ['hole_close', 'rope', 'stamp', 'timetable', 'camera', 'fog'] as const) await player.tap(clue);
  // This confirmation lies in the middle of the shared path, so the losing run gives the right
  // answer here too and fails only at the two questions outside.
  await player.tap('btnConfirm');
  // Five taps, on and off in turn, which begin and end with "swichon".
  for (const switched of ['swichon', 'swichoff', 'swichon', 'swichoff', 'swichon'] as const) await player.tap(switched);
  // The crowbar is touched twice: first a tap, then the drag to the lid.
  await player.tap('crowbar');
  await player.drag('crowbar', 'boxlidclose');
  for (const clue of ['blood', 'girlevil', 'card', 'wig', 'money'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  await yard(player);
  await player.tap('btnConfirm');
  await inside(player);
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await yard(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await inside(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
