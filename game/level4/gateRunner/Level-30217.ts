import { RunLevelBase } from './RunLevelBase.ts';

/** A clerk puts down all that is on her shoulders, and signs the contract of her life. */
export default class Level30217 extends RunLevelBase {}
