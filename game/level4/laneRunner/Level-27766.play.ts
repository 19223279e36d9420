import { running } from './runStory.play.ts';

export const { win, lose } = running(8, 'merge');
