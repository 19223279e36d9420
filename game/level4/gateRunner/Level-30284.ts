import { RunLevelBase } from './RunLevelBase.ts';

/** The scales show far too much, and one passenger after the other gets off. */
export default class Level30284 extends RunLevelBase {}
