import { RunLevelBase } from './RunLevelBase.ts';

/** A girl runs until she fits into her mirror. */
export default class Level30284 extends RunLevelBase {}
