/*
 * Gives the shared level class the type of the roll-call scene.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-27028.scene.ts';

export default class Level27028 extends FindTargetsLevelBase<typeof scene> {}
