import type scene from './Level-28809.scene.ts';
import { MarkingLevelBase } from './MarkingLevelBase.ts';

/** The pupil has the red pen. */
export default class Level28809 extends MarkingLevelBase<typeof scene> {}
