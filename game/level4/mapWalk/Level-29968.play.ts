import { walking } from './walkStory.play.ts';

export const { win, lose } = walking([2, 2, 5, 2], 2);
export const { lose: loseOneShadow } = walking([2, 2, 5, 2], 4);
