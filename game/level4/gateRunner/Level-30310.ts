import { RunLevelBase } from './RunLevelBase.ts';

/** A chick grows with all that it eats, and its mother has no doubts. */
export default class Level30310 extends RunLevelBase {}
