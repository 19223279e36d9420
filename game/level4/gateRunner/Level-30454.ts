import { RunLevelBase } from './RunLevelBase.ts';

/** A little bun grows up, and finds out what it lacks. */
export default class Level30454 extends RunLevelBase {}
