import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26270.scene.ts';

/** Each thing makes her braid so much longer. It begins at her neck. */
const PIECE = { width: 110, height: 53 } as const;
const BRAID = { x: -78, y: 100, z: 200 } as const;

/** Nine things make a braid, and a table the rest of the way. */
export default class Level26270 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: this.#braids(1, 'move1'),
    move2: this.#braids(2, 'move2'),
    move3: {
      ...this.#braids(3, 'move3'),
      lifted: () => this.change('nan', { hides: ['clothes'], shows: ['zheng'] }),
      putBack: () => this.change('nan', { hides: ['zheng'], shows: ['clothes'] }),
    },
    move4: this.#braids(4, 'move4'),
    move5: this.#braids(5, 'move5'),
    move6: this.#braids(6, 'move6'),
    click7: { does: () => this.show('move7') },
    move7: this.#braids(7, 'move7'),
    move8: this.#braids(8, 'move8'),
    LSlide9: { swipe: 'left', does: () => this.#findEel() },
    move9: this.#braids(9, 'move9'),
    RSlide10: { id: 10, swipe: 'right', stays: true, does: () => this.#climb() },
    move11: { ...this.#braids(11, 'move11') },
    move12: { ...this.#braids(12, 'move12') },
  } as const;

  #braids(id: number, name: NodeName<typeof scene>) {
    return { id, onto: 'nvBox', stays: true, does: () => this.#braid(name) } as const;
  }

  async #braid(name: NodeName<typeof scene>) {
    const thing = this.at(name);
    const count = [...this.completed].filter(id => id < 10).length;
    this.clearEvent(thing);
    thing.zIndex = BRAID.z + count;
    const scale = Math.min(PIECE.width / thing.width, (PIECE.height + 18) / thing.height);
    await tween(thing)
      .to(0.3, { x: BRAID.x, y: BRAID.y - count * PIECE.height, scale })
      .start()
      .done();
  }

  #findEel() {
    this.hide('tail');
    this.show('move9');
  }

  async #climb() {
    this.clearEvent(this.at('RSlide10'));
    await this.glide('RSlide10', { x: BRAID.x }, 0.4);
    await this.glide('kuaidi', { x: BRAID.x, y: -540 }, 0.4);
  }

  protected override async winAnim() {
    this.glide('nv', { x: -275 }, 0.8);
    await this.glide('kuaidi', { y: 10 }, 1.4);
    await this.glide('kuaidi', { x: -135 }, 0.3);
    await this.speak('win', 'win2');
    for (const piece of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) this.hide(`move${piece}`);
    await this.speak('win3');
    this.suc();
  }
}
