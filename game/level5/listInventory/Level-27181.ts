import type { ItemCard } from '../../stagecraft/ItemList.ts';
import type scene from './Level-27181.scene.ts';
import { ListInventoryLevelBase, type ToolRow } from './ListInventoryLevelBase.ts';

/** From his hands to the tent above him. */
const LEASH = 380;
/** What has to be there before these: a hook for the socks, and the bag of stones, which needs the room. */
const NEEDS: Readonly<Record<number, number>> = { 9: 8, 10: 12, 11: 12, 13: 12 };
const [HAMMER, PILLOW] = [7, 15];

/** With the pillow everybody goes to bed, and the wind looks at what has been forgotten. */
export default class Level27181 extends ListInventoryLevelBase<typeof scene> {
  protected override readonly compound = { of: [10, 11], makes: 12 } as const;
  protected override readonly onlooker = { is: 'father', whenWrong: 'hurt' } as const;
  protected override readonly errorTips = '您已操作错误步骤,请重新开始游戏';
  protected override readonly partInfo = {
    1: {
      tool: 'show_1',
      fadeOut: ['hide_1'],
      looks: 'greets',
      obstacle: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15],
    },
    2: { fadeIn: ['show_2'], looks: 'lazy' },
    3: { fadeOut: ['show_2'], fadeIn: ['gan1', 'gan2', 'show_3'], looks: 'amazed', precondition: [2] },
    4: { fadeOut: ['show_3'], fadeIn: ['show_4_1', 'show_4'], looks: 'proud', precondition: [3] },
    5: { fadeIn: ['show_5'], looks: 'lazy', precondition: [4], obstacle: [6] },
    6: { fadeIn: ['show_6'], looks: 'proud', precondition: [5] },
    7: { fadeIn: ['show_7'], looks: 'hurt', precondition: [6] },
    8: { tool: 'gouzi', fadeIn: ['show_8'], looks: 'amazed', precondition: [7], obstacle: [9] },
    9: { fadeIn: ['show_9'], fadeOut: ['wind2'], looks: 'proud', precondition: [7] },
    // A bag without stones, or stones without a bag.
    10: { fadeIn: ['show_10'], does: () => this.show('show_10_1'), precondition: [7] },
    11: { fadeIn: ['show_11'], does: () => this.show('show_10_1') },
    12: {
      fadeIn: ['show_12'],
      does: () => this.show('show_10_1'),
      completes: [10, 11],
      precondition: [7],
      obstacle: [13],
    },
    13: { fadeIn: ['show_13'], does: () => this.show('show_10_1'), looks: 'proud' },
    14: { fadeIn: ['show_14'], looks: 'glad', precondition: [4] },
    15: { fadeIn: ['show_15'], looks: 'lazy', precondition: [4], delay: 1.8 },
  } as const;

  protected readonly warned = new Set<number>();
  protected override initList(): void {
    super.initList();
    this.list.carried = ({ row: { id } }) => {
      const needed = id === PILLOW && this.completed.has(HAMMER) ? this.missing(id) : NEEDS[id];
      if (!needed || this.completed.has(needed) || this.warned.has(id)) return;
      this.warned.add(id);
      this.remark(`lift_${id}`);
    };
  }

  protected override checkIsCanSet(card: ItemCard<ToolRow>): boolean {
    const isUsed = super.checkIsCanSet(card);
    const { id } = card.row;
    if (isUsed && this.compound.of.some(part => part === id) && !this.completed.has(id)) this.tell('bagged');
    return isUsed;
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
