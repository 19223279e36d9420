import { RunLevelBase } from './RunLevelBase.ts';

/** The fish gets less and less salty, until it can turn over. */
export default class Level30067 extends RunLevelBase {}
