import type scene from './Level-29947.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Ten times she is sent round the block. Only in the dark she shows who she is, so the lamp has to go out before. */
export default class Level29947 extends VisitorLevelBase<typeof scene> {}
