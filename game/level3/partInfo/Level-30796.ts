import { ThawingLevelBase } from './ThawingLevelBase.ts';

/** She melts him for his own sake, and her floor pays for it. */
export default class Level30796 extends ThawingLevelBase {}
