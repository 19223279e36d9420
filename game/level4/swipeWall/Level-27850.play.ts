/*
 * Builds the winning and losing plays from one list of sides.
 */
import { swapping } from './pairStory.play.ts';

/**
 * Must match `first` in the scene's nine steps, in order.
 */
export const { win, lose } = swapping(['left', 'right', 'right', 'left', 'right', 'right', 'left', 'right', 'right']);
