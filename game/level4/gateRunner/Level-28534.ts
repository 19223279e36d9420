import { RunStoryLevel } from './RunStoryLevel.ts';

/** Two weeks of drill, and she comes out another person. */
export default class Level28534 extends RunStoryLevel {}
