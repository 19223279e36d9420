import type scene from './Level-30183.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Every child can do something, with the right thing. */
export default class Level30183 extends VisitorLevelBase<typeof scene> {}
