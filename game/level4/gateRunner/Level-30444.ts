import { RunStoryLevel } from './RunStoryLevel.ts';

/** A boy trains for the fight of his life. */
export default class Level30444 extends RunStoryLevel {}
