import type scene from './Level-31576.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Praise has to be about something that can be seen on them. */
export default class Level31576 extends ReplyDuelLevel<typeof scene> {}
