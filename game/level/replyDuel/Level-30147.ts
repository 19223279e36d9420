import type scene from './Level-30147.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever frightens him has the same troubles as he. */
export default class Level30147 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    men_box: { id: 4, tap: 30 },
  } as const;

  protected override async ask() {
    this.playLevelSound('lei');
    await super.ask();
  }
}
