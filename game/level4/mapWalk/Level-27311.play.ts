import { walking } from './walkStory.play.ts';

export const { win, lose } = walking([2, 1, 2, 2, 2], 3);
