import type scene from './Level-28875.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each picture of the film waits for its line. */
export default class Level28875 extends ReplyDuelLevel<typeof scene> {
  protected override async ask() {
    for (const [index, picture] of this.at('img').children.entries()) picture.active = index === this.curStep - 1;
    await super.ask();
  }
}
