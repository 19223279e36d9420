import { walking } from './walkStory.play.ts';

export const { win, lose } = walking([2, 2, 2, 2, 2, 2], 2, async () => {});
export const { lose: loseMakeUp } = walking([2, 2, 2, 2, 2, 2], 6, async () => {});
