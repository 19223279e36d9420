import { RunLevelBase } from './RunLevelBase.ts';

/** A boy hero picks up his armour on the way to the dragon. */
export default class Level28708 extends RunLevelBase {}
