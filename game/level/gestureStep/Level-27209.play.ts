/*
 * Plays the level to its win and to its loss. The win first drags move1 to man3, where no box
 * takes it, then gives her what all eight steps ask for; the loss gives move1, then the gold.
 */
import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-27209.scene.ts';

type Level = Play<typeof scene>;

const scares = async (player: Parameters<Level>[0]) => {
  await doing(player, ['move2', 'nv'], ['move3', 'nv'], ['move4', 'nv'], 'doubleClick5', ['move5', 'nv']);
  await doing(player, ['move6', 'nv'], ['move7', 'nv'], 'doubleClick8', ['move8', 'area8'], ['move88', 'nv']);
};

export const win: Level = async player => {
  await player.drag('move1', 'man3');
  await player.drag('move1', 'nv');
  await scares(player);
};

/** She shows them her gold. */
export const lose: Level = async player => {
  await player.drag('move1', 'nv');
  await player.drag('move9', 'nv');
};
