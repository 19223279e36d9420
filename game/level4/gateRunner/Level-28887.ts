import { RunLevelBase } from './RunLevelBase.ts';

/** A zombie becomes his girlfriend again, dose by dose. */
export default class Level28887 extends RunLevelBase {}
