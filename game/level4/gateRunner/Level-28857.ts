import { RunLevelBase } from './RunLevelBase.ts';

/** A man carries all that his family needs for one night. */
export default class Level28857 extends RunLevelBase {}
