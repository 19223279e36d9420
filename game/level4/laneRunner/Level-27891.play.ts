import { running } from './laneStory.play.ts';

export const { win, lose } = running(6, 'merge');
