import { RunStoryLevel } from './RunStoryLevel.ts';

/** A cart gets faster with every odd thing, and a child is in a hurry. */
export default class Level28047 extends RunStoryLevel {}
