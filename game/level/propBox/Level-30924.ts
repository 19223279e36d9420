import type scene from './Level-30924.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Each of them is full of something, and one thing takes it away. */
export default class Level30924 extends VisitorLevelBase<typeof scene> {}
