import type scene from './Level-31270.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A demon of five hundred years has to sound like a child of eight. */
export default class Level31270 extends ReplyDuelLevel<typeof scene> {
  /** One stands on the other's shoulders as long as they are carried. */
  protected override readonly boxes = {
    luoluo: { uses: [], lifted: () => this.hide('xiao'), putBack: () => this.show('xiao') },
  } as const;

  /** Nobody sees through the coat. */
  protected override async loseAnim(): Promise<void> {
    if (!this.at('after_704').active) await super.loseAnim();
  }
}
