import { RunLevelBase } from './RunLevelBase.ts';

/** A woman is having a baby, and runs to the hospital herself. */
export default class Level28880 extends RunLevelBase {}
