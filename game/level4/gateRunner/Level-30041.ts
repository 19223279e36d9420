import { RunStoryLevel } from './RunStoryLevel.ts';

/** She does everything as the man at the roadside wants it. */
export default class Level30041 extends RunStoryLevel {}
