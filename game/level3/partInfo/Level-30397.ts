import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30397.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const STONE = 10;
const FOREHEAD = { x: -10, y: -165 };
const LOCKS = ['lock1', 'lock2', 'lock3', 'lock4', 'lock5', 'lock6', 'lock7', 'lock8', 'lock9'] as const;

/** Nine locks, and each gives way to something that isn't a key. */
export default class Level30397 extends PartInfoLevelBase<typeof scene> {
  protected override readonly pauseSeconds = 0.2;
  protected override readonly goes = {
    win3: [
      ['badManSk', { x: 130 }, 2],
      ['mainSk', { x: -130 }, 2],
    ],
  } as const;

  protected override readonly boxes = {
    fireBox: { id: 1, onto: 'lock1' },
    phoneBox: { id: 2, onto: 'lock2', ...this.drawn('badManSk', 'shouji') },
    posterBox: { id: 3, onto: 'lock3' },
    shoesBox: { id: 4, onto: 'lock4', ...this.drawn('badManSk', 'shoes') },
    lipPrintBox: { id: 5, onto: 'lock5' },
    paperKeyBox: { id: 6, onto: 'lock6' },
    mouseBox: { id: 7, onto: 'lock7' },
    pineapple2Box: { id: 8, onto: 'lock8' },
    shitBox: { id: 9, onto: 'lock9' },
    stoneBox: { uses: LOCKS.map(lock => ({ id: STONE, onto: lock, does: () => void (this.struck = lock) })) },
    soilBox: {
      onto: 'newspaperNode',
      hides: ['newspaperNode'],
      brings: ['paperKeyBox'],
      does: () => this.follow('forged'),
    },
    pineapple1Box: { onto: 'manNode', makes: ['pineapple2Box'], does: () => this.#eats() },
    cheeseBox: { onto: 'holeNode', hides: ['holeNode'], brings: ['mouseBox'] },
    handleBox: {
      stays: true,
      when: () => !this.completed.has(9) && !this.at('shitBox').active,
      brings: ['water', 'shitBox'],
    },
    pocketBox: { swipe: 'up', brings: ['phoneBox'], does: () => this.change('badManSk', { shows: ['shouji'] }) },
  } as const;

  async #eats() {
    this.playAnimation('manNode', 'eats');
    await this.wait(1);
    this.playAnimation('manNode', 'animation');
  }

  /** Onto his forehead. */
  async #rebounds(lock: Node) {
    const stone = this.at('stoneSk');
    stone.active = true;
    stone.worldPosition = lock.worldPosition;
    await this.glide('stoneSk', FOREHEAD, 0.4);
  }

  struck: (typeof LOCKS)[number] = 'lock1';

  protected override async act(id: number) {
    const isStone = id === STONE;
    const lock = isStone ? this.at(this.struck) : this.named(`lock${id}`);
    lock.zIndex = 1; // before those that it falls past
    for (const by of [16, -32, 28, -12]) await tween(lock).by(0.09, { angle: by }).start().done();
    if (isStone) return this.#rebounds(lock);
    await tween(lock).by(0.5, { y: -130 }, 'quadIn').start().done();
    lock.active = false;
  }
}
