import type scene from './Level-29830.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Whatever she is given makes her think of something at home. With wine she stays, and sings. */
export default class Level29830 extends VisitorLevelBase<typeof scene> {}
