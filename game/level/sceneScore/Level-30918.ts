/*
 * Ties this scene's type to `SuitorsLevelBase` and adds no behaviour to it.
 */
import type scene from './Level-30918.scene.ts';
import { SuitorsLevelBase } from './SuitorsLevelBase.ts';

export default class Level30918 extends SuitorsLevelBase<typeof scene> {}
