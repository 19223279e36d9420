import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-30927.scene.ts';

/** Only a friend could answer. */
export default class Level30927 extends ChatReplyLevel<typeof scene> {
  protected override async showPrologue() {
    await this.tell('hello');
    await super.showPrologue();
  }
}
