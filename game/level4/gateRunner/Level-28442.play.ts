/*
 * Plays the doctor's run through to a win and to a loss.
 */
import { runsOf, walls } from './run.play.ts';

/**
 * The 5 is the number of stages in the scene.
 */
export const { win, lose } = runsOf(walls(5, 'open'));
