import type scene from './Level-27986.scene.ts';
import { PackingLevelBase } from './PackingLevelBase.ts';

/** A fridge, and what a mother calls a little. */
export default class Level27986 extends PackingLevelBase<typeof scene> {}
