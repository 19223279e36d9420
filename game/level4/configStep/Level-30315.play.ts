/*
 * Plays the song level by spelling its lines on the grid, once straight to the win and once
 * through a loss and a revival.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30315.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
/**
 * Must match the words of the scene's steps, in the same order.
 */
const LINES = ['两只老虎', '跑得快', '没有耳朵', '没有尾巴', '真奇怪'] as const;

/**
 * The 7 is the number of columns in the scene's grid.
 */
export const win: Level = player => spell(player, 7, ...LINES);

/** Three times the last line at the beginning. */
export const lose: Level = async player => {
  // The last line is wrong while the first is asked for, and the scene loses at three mistakes.
  await spell(player, 7, LINES[4], LINES[4], LINES[4]);
  await player.revive();
  // None of the tries was the line asked for, so all five are still to be spelled.
  await spell(player, 7, ...LINES);
};
