import { RunLevelBase } from './RunLevelBase.ts';

/** A boy eats until he is tall enough for the roller coaster. */
export default class Level30396 extends RunLevelBase {}
