import type scene from './Level-28217.scene.ts';
import { PackingLevelBase } from './PackingLevelBase.ts';

/** Rooms without a gap. */
export default class Level28217 extends PackingLevelBase<typeof scene> {}
