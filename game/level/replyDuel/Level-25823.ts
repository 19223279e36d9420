import type scene from './Level-25823.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each has to hold her half, and nobody gets the middle. */
export default class Level25823 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    gou_box: { id: 5, onto: 'zhongjian', does: () => this.#sitBetween() },
  } as const;

  #sitBetween(): void {
    this.hide('line');
    this.show('gou');
  }
}
