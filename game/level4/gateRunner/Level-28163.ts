import { RunLevelBase } from './RunLevelBase.ts';

/** Two men on a raft catch what drifts by, and keep it. */
export default class Level28163 extends RunLevelBase {}
