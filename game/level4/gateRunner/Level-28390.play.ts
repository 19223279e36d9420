/*
 * Plays the sea rescue through to a win and to a loss.
 */
import { runsOf, walls } from './run.play.ts';

/**
 * The 6 is the number of stages in the scene.
 */
export const { win, lose } = runsOf(walls(6, 'open'));
