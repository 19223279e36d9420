import { RunLevelBase } from './RunLevelBase.ts';

/** A girl pays back a hundred sweets, and signs the contract of her life. */
export default class Level30217 extends RunLevelBase {}
