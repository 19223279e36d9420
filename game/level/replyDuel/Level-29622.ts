import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-29622.scene.ts';

/** What keeps the talk alive is what a mother likes to hear. */
export default class Level29622 extends ChatReplyLevel<typeof scene> {}
