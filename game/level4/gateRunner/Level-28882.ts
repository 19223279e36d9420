import { RunStoryLevel } from './RunStoryLevel.ts';

/** Two of them stare at each other, and one can't blink. */
export default class Level28882 extends RunStoryLevel {}
