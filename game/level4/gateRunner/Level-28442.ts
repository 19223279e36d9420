import { RunStoryLevel } from './RunStoryLevel.ts';

/** A doctor runs to a patient who has swallowed something. */
export default class Level28442 extends RunStoryLevel {}
