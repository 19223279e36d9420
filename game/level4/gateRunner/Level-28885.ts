import { RunStoryLevel } from './RunStoryLevel.ts';

/** He runs from a whole town of zombies, with what they are after in his bag. */
export default class Level28885 extends RunStoryLevel {}
