import type scene from './Level-30068.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Every excuse needs something to be believed. */
export default class Level30068 extends VisitorLevelBase<typeof scene> {}
