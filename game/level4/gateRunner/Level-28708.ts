import { RunStoryLevel } from './RunStoryLevel.ts';

/** A boy hero picks up his armour on the way to the dragon. */
export default class Level28708 extends RunStoryLevel {}
