import type scene from './Level-30923.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Her soul listens to nothing but figures. */
export default class Level30923 extends ReplyDuelLevel<typeof scene> {}
