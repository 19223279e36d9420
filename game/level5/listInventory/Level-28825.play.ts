/*
 * Plays the level by handing `work` strings that pair a thing with a girl, once straight to the
 * end and once through five mistakes, a revival and the same full win.
 */
import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

const SHARES = {
  girl1: ['snacks', 'rope', 'racket', 'mat'],
  girl2: ['noodles', 'hotpot', 'sauce', 'dumbbell'],
  girl3: ['pillow', 'mask', 'bear', 'books'],
  girl4: ['quilt', 'lamp', 'notes', 'photo'],
};

/**
 * The photo comes last of the sixteen, since the cat waits for it.
 */
export const win = (player: Player) =>
  work(
    player,
    ...Object.entries(SHARES).flatMap(([girl, things]) => things.map(thing => `${thing} ${girl}`)),
    'cat girl2',
    'key girl1',
  );

/** The one who sleeps gets the dumbbell, and the cat comes too early. */
export const lose = async (player: Player) => {
  // Five wrong drops reach the scene's `loses` limit.
  await work(player, 'dumbbell girl3', 'dumbbell girl3', 'dumbbell girl1', 'cat girl2', 'cat girl2');
  await player.revive();
  await win(player);
};
