/*
 * Plays the scene by taps and drags, once to a win and three times to a loss. The helpers answer
 * the questions that a reply can settle, and the exports add what decides the outcome. The seventh
 * and tenth questions need the drawer and the quilt, so the way to a win taps replies for 1 to 6
 * and 8 to 9.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26492.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function answers(player: Player, from: number, to: number) {
  // Both ends are included, so 8 to 9 makes two taps. The step number is not passed on.
  for (let step = from; step <= to; step++) await player.tap('c1');
}

async function becomesCats(player: Player) {
  await answers(player, 1, 6);
  await player.swipe('chouti_box', 'down');
  await player.drag('maoer_box', 'nan');
}

export const win: Level = async player => {
  await becomesCats(player);
  await answers(player, 8, 9);
  await player.swipe('beizi_box', 'up');
  await player.drag('mao_box', 'nv');
};

/** There is one heart, and no way back. */
export const lose: Level = async player => {
  await answers(player, 1, 2);
  await player.tap('c2');
};

/** Somebody else meows, whatever she says. */
export const loseAtTheMeow: Level = async player => {
  await answers(player, 1, 6);
  await player.tap('c1');
};

/** He lies down on it. */
export const loseAtBedtime: Level = async player => {
  await becomesCats(player);
  await answers(player, 8, 10);
};
