import type scene from './Level-29676.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Each child has another reason, and the big syringe sends all of them home. */
export default class Level29676 extends VisitorLevelBase<typeof scene> {}
