import { running } from './runStory.play.ts';

export const { win, lose } = running(6, 'split');
