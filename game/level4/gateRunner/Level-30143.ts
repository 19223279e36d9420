import { RunLevelBase } from './RunLevelBase.ts';

/** A beauty has thirty coats on, and takes one after the other off. */
export default class Level30143 extends RunLevelBase {}
