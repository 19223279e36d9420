import type scene from './Level-29479.scene.ts';
import { MarkingLevelBase } from './MarkingLevelBase.ts';

/** Some of the maddest answers are right. */
export default class Level29479 extends MarkingLevelBase<typeof scene> {}
