import type { Player } from '../../../player/player.ts';

const FIRST = {
  girl1: ['dumbbell', 'rope', 'racket', 'mat'],
  girl2: ['noodles', 'hotpot', 'sauce', 'snacks'],
  girl3: ['pillow'],
};
const THEN = { girl3: ['mask', 'bear', 'quilt'], girl4: ['books', 'lamp', 'notes'] };

export const win = async (player: Player) => {
  for (const share of [FIRST, THEN])
    for (const [girl, things] of Object.entries(share)) for (const thing of things) await player.drag(thing, girl);
  await player.drag('halves', 'tape');
  await player.drag('photo', 'girl4');
  await player.drag('cat', 'girl2');
  await player.drag('key', 'girl1');
};

/** The one who sleeps gets the dumbbell, again and again. */
export const lose = async (player: Player) => {
  for (let i = 0; i < 5; i++) await player.drag('dumbbell', 'girl3');
  await player.revive();
  await win(player);
};
