import type scene from './Level-30680.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** A star takes every wish at its word. */
export default class Level30680 extends VisitorLevelBase<typeof scene> {}
