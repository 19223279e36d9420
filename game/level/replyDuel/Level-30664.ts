import type scene from './Level-30664.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** With each right word he rises. */
export default class Level30664 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    ba: { id: 4, onto: 'wuding', stays: true, does: () => this.glide('ba', { x: 70, y: -225 }, 0.3) },
  } as const;

  protected override async chooseRight(index: number) {
    await super.chooseRight(index);
    await this.glide('ba', { y: this.at('ba').y + 95 }, 0.8);
    this.playAnimation('ba', 'piao');
  }

  protected override async winAnim() {
    await this.tell('10003');
    this.show('last');
    await this.tell('10003_2');
    await this.glide('ba', { x: 185, y: -465 }, 0.4);
    await this.tell('10003_3');
    this.suc();
  }
}
