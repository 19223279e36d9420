/*
 * Plays the rope level through once to its win and once by way of the trap.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29041.scene.ts';
import { plan, tie } from './ropeRescue.play.ts';

type Level = Play<typeof scene>;

/**
 * Opens what hides ropes 11, 10 and 5, in this order, so it has to run before those three are
 * tied.
 */
const search: Level = async player => {
  await player.doubleTap('huaxiang');
  await player.doubleTap('mat');
  await player.swipe('ljt', 'left');
};

export const win: Level = async player => {
  await plan(player);
  await tie(player, 2, 6);
  await search(player);
  await tie(player, 3, 4, 5, 7, 8, 9, 10, 11);
};

/** The bell pull wakes him. What is tied to the rope stays there. */
export const lose: Level = async player => {
  await plan(player);
  await tie(player, 2, 3, 12);
  await player.revive();
  await search(player);
  await tie(player, 4, 5, 6, 7, 8, 9, 10, 11);
};
