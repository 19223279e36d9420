import type scene from './Level-31917.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { QueueLevelBase } from './QueueLevelBase.ts';

const SOCKS = 4;
/** Nine things that send a monster home. Her trouser legs slip down again on the way, until the socks are gone. */
export default class Level31917 extends QueueLevelBase<typeof scene> {
  protected override readonly leader = 'nvSk';
  protected override readonly boxes = {
    lighterBox: { ...given(1), ...this.drawn('nvSk', 'denglong1') },
    birdBox: given(2),
    charmBox: given(3),
    suitStockingBox: { ...given(SOCKS), ...this.drawn('nvSk', 'siwa') },
    axeBox: given(5),
    bugBox: given(6),
    cloudBox: given(7),
    leftBox: given(8),
    quiltBox: given(9),
    ...this.byTheRoad(10),
    bodyBox: { swipe: 'up', brings: ['suitStockingBox'], does: () => this.#rollUp(true) },
  } as const;

  #rollUp(isUp: boolean) {
    const long = isUp ? 0 : 1;
    this.updataSlot('nvSk', 'nv1', long);
    for (const slot of ['nv2', 'siwa'] as const) this.updataSlot('nvSk', slot, isUp ? 1 : 0);
    this.setShown('suitStockingBox', isUp);
  }

  protected override arrives() {
    this.#rollUp(false);
    this.setShown('bodyBox', !this.completed.has(SOCKS));
  }

  protected override async winAnim() {
    await this.speak('win');
    await this.comesIn('mother', 'left');
    await this.speak('win2', 'win3');
    this.suc();
  }
}
