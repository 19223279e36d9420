import type scene from './Level-30924.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Any treasure hides the aura. A weapon brings it out. */
export default class Level30924 extends VisitorLevelBase<typeof scene> {}
