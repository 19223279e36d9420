import { RunStoryLevel } from './RunStoryLevel.ts';

/** A genie has to fit into his lamp again. */
export default class Level29603 extends RunStoryLevel {}
