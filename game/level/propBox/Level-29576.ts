import type scene from './Level-29576.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Whoever hears what a neighbour lacks knows what he is. */
export default class Level29576 extends VisitorLevelBase<typeof scene> {}
