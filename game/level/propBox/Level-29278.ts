import type scene from './Level-29278.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Each owner says what is wrong with the dog. Chocolate is bad for all of them. */
export default class Level29278 extends VisitorLevelBase<typeof scene> {}
