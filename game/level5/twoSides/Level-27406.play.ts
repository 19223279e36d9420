/*
 * Wins by handing out the gifts in the right order of sides, and loses on the same path with two
 * of them swapped.
 */
import type { Play } from '../../../player/player.ts';
import { handOut } from './handOut.ts';
import type scene from './Level-27406.scene.ts';

type Level = Play<typeof scene>;

/**
 * One digit for each gift: odd ones have a number in their name and go left, even ones go right.
 */
const SIDES = '121212121212';
const ready = { 6: player => player.swipe('doorBox', 'left') } satisfies Record<number, Level>;

export const win: Level = player => handOut(player, SIDES, { ready });

export const lose: Level = async player => {
  await handOut(player, SIDES, { ready, swapped: [11, 12] });
};
