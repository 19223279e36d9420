import { RunLevelBase } from './RunLevelBase.ts';

/** A sheep is wrung out until it is slim. */
export default class Level30143 extends RunLevelBase {}
