import { RunStoryLevel } from './RunStoryLevel.ts';

/** The fewer weapons she carries, the more she is feared. */
export default class Level29958 extends RunStoryLevel {}
