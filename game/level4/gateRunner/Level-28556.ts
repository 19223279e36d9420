import { RunLevelBase } from './RunLevelBase.ts';

/** An old woman runs back through the years. */
export default class Level28556 extends RunLevelBase {}
