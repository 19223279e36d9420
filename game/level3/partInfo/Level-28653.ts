import type scene from './Level-28653.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Ten things warm her in the fridge. Cola and a wet quilt drive her out of it. */
export default class Level28653 extends PartInfoLevelBase<typeof scene> {
  protected override readonly goes = {
    win: [['nanSk', { x: 560 }, 3]],
    win2: [['mainSk', { x: 120, y: -500 }]],
    lose: [['mainSk', { x: -850, y: -470 }]],
  } as const;

  protected override readonly boxes = {
    lineBox: { id: 1, swipe: 'up' },
    cupBox: given(2),
    clothBox: given(3),
    warmPasteBox: given(4),
    mp3Box: given(5),
    foodBox: given(6),
    phoneBox: given(7),
    pictureBox: given(8),
    ipadBox: given(9),
    bodyBox: { id: 10, swipe: 'up', stays: true },
    colaBox: given(11),
    quiltBox: given(12),
    bagBox: { swipe: 'up', brings: ['bagOpen', 'warmPasteBox'] },
    pocketBox: { swipe: 'up', brings: ['phoneBox'] },
  } as const;

  /** She runs, and leaves what was too cold. */
  protected override loseAnim(trap: number) {
    this.hide('while_11', 'while_12');
    return super.loseAnim(trap);
  }

  /** He puts the plug back himself, and sees nothing but the plug. */
  protected override async tell(...names: string[]) {
    const isPlugging = names.includes('1_2');
    if (isPlugging) {
      this.hide('while_1');
      this.swap('nanSk', 'lineNanSk', 'lineBox');
    }
    await super.tell(...names);
    if (isPlugging) this.swap('lineNanSk', 'nanSk');
  }
}
