import { running } from './laneStory.play.ts';

export const { win, loseForGood: lose } = running(6, 'merge');
