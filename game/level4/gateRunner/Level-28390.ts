import { RunLevelBase } from './RunLevelBase.ts';

/** A lifeguard runs across the sea. */
export default class Level28390 extends RunLevelBase {}
