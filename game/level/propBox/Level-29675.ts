import type scene from './Level-29675.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Each of them has a reason to sit down, and a better one not to. */
export default class Level29675 extends VisitorLevelBase<typeof scene> {}
