/*
 * Plays the exercise book once to a win and once to a loss, each as a string of marks for mark().
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29479.scene.ts';
import { mark } from './marking.play.ts';

type Level = Play<typeof scene>;

/**
 * Eight ticks at 10 points are the eighty that the teacher speaks of.
 */
export const win: Level = player => mark(player, '√×√√×√√×√√×√×');

/**
 * The first answer in the book is right, so a cross is a mistake from the start.
 */
export const lose: Level = player => mark(player, '×××××');
