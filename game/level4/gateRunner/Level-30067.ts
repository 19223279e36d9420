import { RunStoryLevel } from './RunStoryLevel.ts';

/** The fish gets less and less salty, until it can turn over. */
export default class Level30067 extends RunStoryLevel {}
