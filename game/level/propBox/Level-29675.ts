import type scene from './Level-29675.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** All that makes the girl look bad, or her rival loud, drives a suitor away. Only the earphones make him blind. */
export default class Level29675 extends VisitorLevelBase<typeof scene> {}
