import type scene from './Level-25690.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** They can't see each other, or they wouldn't quarrel. */
export default class Level25690 extends ReplyDuelLevel<typeof scene> {}
