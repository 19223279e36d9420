import type scene from './Level-30171.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { QueueLevelBase } from './QueueLevelBase.ts';

/** Eight things that somebody can't stand. The fan is for the tree: a ghost enjoys it. */
export default class Level30171 extends QueueLevelBase<typeof scene> {
  protected override readonly leader = 'nvSk';
  protected override readonly boxes = {
    lighterBox: given(1),
    birdBox: { ...given(2), ...this.drawn('birdSk') },
    charmBox: given(3),
    suitStockingBox: { ...given(4), ...this.drawn('nvSk', 'siwa') },
    axeBox: given(5),
    bugBox: given(6),
    cloudBox: given(7),
    leftBox: given(8),
    fanBox: {
      uses: [
        { ...given(9), unchecked: true },
        { onto: 'treeNode', hides: ['left'], brings: ['leftBox'] },
      ],
    },
    grassBox: {
      swipe: 'right',
      stays: true,
      when: () => !this.at('bugBox').active,
      brings: ['bugBox'],
      does: () => this.glide('grassBox', { x: this.at('grass2').x }, 0.5),
    },
    bagBox: {
      swipe: 'up',
      brings: ['lighterBox'],
      does: () => this.change('nvSk', { hides: ['bag'], shows: ['bagOpen'] }),
    },
  } as const;

  protected override arrives() {
    this.setText('rounds', `第${this.curStep}圈`);
  }

  protected override async winAnim() {
    await this.speak('win');
    await this.comesIn('guard', 'left');
    await this.speak('win2', 'win3');
    this.suc();
  }
}
