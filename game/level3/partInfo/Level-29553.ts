import type scene from './Level-29553.scene.ts';
import { given, TableauLevelBase } from './TableauLevelBase.ts';

const [COAT, PHONE, BIRD, FAN, RICE, HELMET] = [1, 4, 5, 6, 7, 8];
/** Up the road, with each part. */
const START = { x: -190, y: -215 };
const STEP = { x: 34, y: 18 };

/** Nine parts, and nine steps up the hill. The tyres have had enough air. */
export default class Level29553 extends TableauLevelBase<typeof scene> {
  protected override readonly talksOn = true;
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
    this.playAnimation('mainSk', 'animation'); // whatever he still holds
    if (id === COAT) this.updataSlot('mainSk', 'coat', 0);
    if (id === BIRD) this.updataSlot('mainSk', 'bird', 1);
    if (id === HELMET) this.updataSlot('mainSk', 'helmet', 1);
    if (id === PHONE) this.after(3, () => this.show('newRoad'));
    if (this.isDone(FAN, RICE) && (id === FAN || id === RICE)) this.swap('house2', 'house3');
    if (!this.partIds.includes(id)) return;
    const { size } = this.completed;
    this.glide('riderNode', { x: START.x + size * STEP.x, y: START.y + size * STEP.y }, 1);
  }

  protected override itemSound(id: number) {
    return this.tell(`${id}`);
  }

  /** His words ride along. */
  protected override async tell(...names: string[]) {
    for (const name of names) {
      if (this.table.lines?.[name]?.by === 'talk1') await this.speakAt(this.at('mainNode'), 'talk1', name);
      else await super.tell(name);
    }
  }
}
