import { RunLevelBase } from './RunLevelBase.ts';

/** The lower the price, the lovelier she feels. */
export default class Level30039 extends RunLevelBase {}
