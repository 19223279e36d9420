import { RunStoryLevel } from './RunStoryLevel.ts';

/** Five thousand kilometres home for the Mid-Autumn festival. */
export default class Level28487 extends RunStoryLevel {}
