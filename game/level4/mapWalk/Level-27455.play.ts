import { walking } from './walkStory.play.ts';

export const { win, lose } = walking([2, 2, 2, 4, 1], 2);
