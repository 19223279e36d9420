import type scene from './Level-27181.scene.ts';
import { ListInventoryLevelBase } from './ListInventoryLevelBase.ts';

/** From his hands to the tent above him. */
const LEASH = 380;

/** With the pillow everybody goes to bed, and the wind looks at what has been forgotten. */
export default class Level27181 extends ListInventoryLevelBase<typeof scene> {
  protected override readonly sideBySide = [['item10', 'item12', 'item11']];
  protected override readonly boxes = {
    item10: { onto: 'item11', hides: ['item11'], brings: ['item12'], does: () => void this.tell('bagged') },
    item11: { onto: 'item10', hides: ['item10'], brings: ['item12'], does: () => void this.tell('bagged') },
  } as const;
  protected override readonly onlooker = { is: 'father', whenWrong: 'hurt' } as const;
  protected override readonly errorTips = '您已操作错误步骤,请重新开始游戏';
  protected override readonly partInfo = {
    1: { tool: 'show_1', fadeOut: ['hide_1'], looks: 'greets' },
    2: { fadeIn: ['show_2'], looks: 'lazy' },
    3: { fadeOut: ['show_2'], fadeIn: ['gan1', 'gan2', 'show_3'], looks: 'amazed' },
    4: { fadeOut: ['show_3'], fadeIn: ['show_4_1', 'show_4'], looks: 'proud' },
    5: { fadeIn: ['show_5'], looks: 'lazy' },
    6: { fadeIn: ['show_6'], looks: 'proud' },
    7: { fadeIn: ['show_7'], looks: 'hurt' },
    8: { tool: 'gouzi', fadeIn: ['show_8'], looks: 'amazed' },
    9: { fadeIn: ['show_9'], fadeOut: ['wind2'], looks: 'proud' },
    // A bag without stones, or stones without a bag.
    10: { fadeIn: ['show_10'], does: () => this.show('show_10_1') },
    11: { fadeIn: ['show_11'], does: () => this.show('show_10_1') },
    12: { fadeIn: ['show_12'], does: () => this.#layFullBag() },
    13: { fadeIn: ['show_13'], does: () => this.show('show_10_1'), looks: 'proud' },
    14: { fadeIn: ['show_14'], looks: 'glad' },
    15: { fadeIn: ['show_15'], looks: 'lazy', delay: 1.8 },
  } as const;

  /** Neither the bag nor the stones are missed any more. */
  #layFullBag() {
    this.show('show_10_1');
    for (const part of [10, 11]) this.completed.add(part);
  }

  protected override async loseAnim() {
    await this.settle('page2');
    this.show('feng');
    this.playSound('17');
    await this.playAnimation('feng', 'animation', false);
    this.playAnimation('feng', 'animation2', false).then(() => this.hide('feng'));
    this.playAnimation('flyer', 'hangs');
    this.glide('kite', { y: this.at('kite').y + LEASH }, 0.4);
    this.glide('flight', { y: 150 }, 6);
    await this.showTipNode('1_17', false);
  }
}
