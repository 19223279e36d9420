import { RunLevelBase } from './RunLevelBase.ts';

/** A woman runs until her trousers close. */
export default class Level28692 extends RunLevelBase {}
