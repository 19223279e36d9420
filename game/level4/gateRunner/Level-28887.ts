import { RunLevelBase } from './RunLevelBase.ts';

/** She has to wake up on the way to work. */
export default class Level28887 extends RunLevelBase {}
