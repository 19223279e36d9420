import type scene from './Level-30068.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Any excuse will do. Whoever falls asleep stays. */
export default class Level30068 extends VisitorLevelBase<typeof scene> {}
