import { swapping } from './pairStory.play.ts';

export const { win, lose } = swapping(['left', 'right', 'left', 'left', 'right', 'left', 'double, left', 'onto']);
