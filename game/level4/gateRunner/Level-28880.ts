import { RunStoryLevel } from './RunStoryLevel.ts';

/** A hen looks for something soft, in a hurry. */
export default class Level28880 extends RunStoryLevel {}
