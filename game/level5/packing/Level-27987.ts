import type scene from './Level-27987.scene.ts';
import { PackingLevelBase } from './PackingLevelBase.ts';

/** Ten in one bed. */
export default class Level27987 extends PackingLevelBase<typeof scene> {}
