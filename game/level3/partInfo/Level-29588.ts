import type scene from './Level-29588.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const [ROOF, BALLOON, HORN] = [10, 11, 12];
const forHim = (id: number) => ({ id, onto: 'mainNode' }) as const;

/** All that comforts him, and a balloon for her. Nobody should show her the horn. */
export default class Level29588 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, ROOF].map(id => [id, {}])),
    [BALLOON]: { precondition: [1, 2, 3, 4, 5, 6, 7, 8, 9, ROOF] },
  };

  protected override readonly boxes = {
    coffeeBox: {
      ...forHim(1),
      lifted: () => this.updataSlot('nvSk', 'before_1', 0),
      putBack: () => this.updataSlot('nvSk', 'before_1', 1),
    },
    rightSwitchBox: { id: 2, stays: true },
    soundBox: { id: 3, stays: true },
    foodBox: forHim(4),
    paperBox: forHim(5),
    teddyBox: forHim(6),
    welletBox: forHim(7),
    lollipopBox: { id: 8, onto: 'nvNode' },
    glassesBox: forHim(9),
    skylightBox: { id: ROOF, swipe: 'sideways' },
    balloon2Box: { id: BALLOON, onto: 'nvNode' },
    leftSwitchBox: { id: HORN, unchecked: true },
    garbage1Box: { swipe: 'up', does: () => this.show('foodBox') },
    trunkBox: { does: () => this.show('teddyBox') },
    handbagBox: { swipe: 'up', does: () => this.show('welletBox') },
  } as const;

  /** She goes up, and can still be heard. */
  protected override async winAnim() {
    await this.glide('nvSk', { y: 700 }, 1.5);
    await super.winAnim();
  }
}
