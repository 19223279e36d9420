import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26488.scene.ts';

/** Thirteen things against the cold. The clock, where there is one, starts with the first that is touched. */
export default class Level26488 extends ErrandLevelBase<typeof scene> {}
