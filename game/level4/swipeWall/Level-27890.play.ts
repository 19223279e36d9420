import { swapping } from './pairStory.play.ts';

export const { win, lose } = swapping(['left', 'right', 'left', 'right', 'left', 'right', 'doubleRight, push']);
