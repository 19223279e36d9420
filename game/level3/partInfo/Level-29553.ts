import type scene from './Level-29553.scene.ts';
import { given, TableauLevelBase } from './TableauLevelBase.ts';

const COAT = 1;
const BIRD = 5;
const HELMET = 8;
/** Up the road, with each part. */
const STEP = { x: 34, y: 18 };

/** Nine parts, and nine steps up the hill. The tyres have had enough air. */
export default class Level29553 extends TableauLevelBase<typeof scene> {
  protected override readonly goes = { '9': [['cloudBox', { x: 150 }, 0.6]] } as const;
  protected override readonly boxes = {
    clothBox: { id: COAT, swipe: 'down' },
    dogBox: { id: 2, onto: 'dogNode' },
    chocolateBox: given(3),
    phoneBox: given(4),
    birdBox: given(BIRD),
    electricalMachineryBox: { id: 6, onto: 'electricalMachineryNode' },
    foodBox: given(7),
    hatBox: given(HELMET),
    cloudBox: { id: 9, swipe: 'right', stays: true },
    pumpBox: { id: 10, onto: 'electricalMachineryNode' },
    backpackBox: {
      swipe: 'up',
      stays: true,
      when: () => !this.isOpen,
      brings: ['chocolateBox'],
      does: () => this.#open(),
    },
    pocketBox: { swipe: 'up', brings: ['phoneBox'] },
    doorBox: { doubleTap: 'door', brings: ['house2', 'foodBox', 'electricalMachineryBox'] },
  } as const;
  /** The backpack. */
  isOpen = false;

  #open() {
    this.isOpen = true;
  }

  protected override act(id: number) {
    if (id === COAT) this.updataSlot('mainSk', 'coat', 0);
    if (id === BIRD) this.updataSlot('mainSk', 'bird', 1);
    if (id === HELMET) this.updataSlot('mainSk', 'helmet', 1);
    if (!this.partIds.includes(id)) return;
    const { x, y } = this.at('riderNode');
    this.glide('riderNode', { x: x + STEP.x, y: y + STEP.y }, 1);
  }

  /** His words ride along. */
  protected override async tell(...names: string[]) {
    for (const name of names) {
      if (this.table.lines?.[name]?.by === 'talk1') await this.speakAt(this.at('mainNode'), 'talk1', name);
      else await super.tell(name);
    }
  }
}
