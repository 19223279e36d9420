import type scene from './Level-27930.scene.ts';
import { PackingLevelBase } from './PackingLevelBase.ts';

/** One suitcase for three days. */
export default class Level27930 extends PackingLevelBase<typeof scene> {}
