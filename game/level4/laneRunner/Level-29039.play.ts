import { running } from './laneStory.play.ts';

export const { win, lose } = running(7, 'merge');
