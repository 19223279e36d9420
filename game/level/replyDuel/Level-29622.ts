import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-29622.scene.ts';

/** Only a question about dinner keeps the talk alive. */
export default class Level29622 extends ChatReplyLevel<typeof scene> {
  protected override async showPrologue() {
    await this.tell('hello');
    await super.showPrologue();
  }
}
