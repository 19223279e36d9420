import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';
import { write } from '../../stagecraft/talk.ts';
import type scene from './Level-23168.scene.ts';

/** Thirteen lines of a duet, sung in turn. Thunder follows a wrong one, and the song goes on all the same. */
export default class Level23168 extends ReplyLevel<typeof scene> {
  protected override readonly acts: Acts = { idle: 'animation', talk: 'animation3', hit: 'animation2' };

  /** The line to follow is still to be read; only the first one is sung for it. */
  protected override async ask(): Promise<void> {
    if (this.curStep === 1) return super.ask();
    const { by, text } = this.table.lines![this.curStep]!;
    write(this.named(by!), text);
  }

  protected override async chooseRight(): Promise<void> {}
}
