/*
 * Joins the common rope rescue rules to this scene's type, adding nothing.
 */
import type scene from './Level-29041.scene.ts';
import { RopeRescueLevelBase } from './RopeRescueLevelBase.ts';

export default class Level29041 extends RopeRescueLevelBase<typeof scene> {}
