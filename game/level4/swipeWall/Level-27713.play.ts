/*
 * Turns eight moves, one a step, into winning and losing runs.
 */
import { swapping } from './pairStory.play.ts';

export const { win, lose } = swapping(['right', 'left', 'right', 'left', 'left', 'right', 'awayRight', 'right']);
