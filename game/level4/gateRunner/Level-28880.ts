import { RunLevelBase } from './RunLevelBase.ts';

/** A hen looks for something soft, in a hurry. */
export default class Level28880 extends RunLevelBase {}
