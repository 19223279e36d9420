import { RunStoryLevel } from './RunStoryLevel.ts';

/** A runner comes from the last place to the first. */
export default class Level29360 extends RunStoryLevel {}
