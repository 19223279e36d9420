import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-29263.scene.ts';

/** Each message turns the first one round. */
export default class Level29263 extends ChatReplyLevel<typeof scene> {
  protected override async showPrologue() {
    await this.tell('hello');
    await super.showPrologue();
  }
}
