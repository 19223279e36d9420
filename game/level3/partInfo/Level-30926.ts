import { ThawingLevelBase } from './ThawingLevelBase.ts';

/** He hopes for something else in the ice. */
export default class Level30926 extends ThawingLevelBase {}
