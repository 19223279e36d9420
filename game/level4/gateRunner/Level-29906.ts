import { RunStoryLevel } from './RunStoryLevel.ts';

/** He leads her past every shop on the way to the cinema. */
export default class Level29906 extends RunStoryLevel {}
