import { RunLevelBase } from './RunLevelBase.ts';

/** He runs from a whole town of zombies, with what they are after in his bag. */
export default class Level28885 extends RunLevelBase {}
