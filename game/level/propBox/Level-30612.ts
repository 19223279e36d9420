import type scene from './Level-30612.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Whatever is tried on the first bride shows what she is, and she sinks into the ground. Only the eighth looks the same in the mirror. */
export default class Level30612 extends VisitorLevelBase<typeof scene> {}
