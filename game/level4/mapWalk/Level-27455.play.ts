import { walking } from './walkStory.play.ts';

export const { win, lose } = walking([1, 2, 2, 2, 1], 2);
