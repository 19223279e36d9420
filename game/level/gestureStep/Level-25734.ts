import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25734.scene.ts';

/** She takes whatever comes out of his game. What only a man alone could think of, she warns of, and doesn't forgive. */
export default class Level25734 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    RSlide6: { brings: ['move1', 'move6', 'move7', 'move8', 'move10'], sound: 'e1' },
    LSlide9: { brings: ['move9'], sound: 'e1' },
    move1: { onto: 'nv', id: 1, sound: 'e2', afterwards: () => this.#rinse() },
    move2: { onto: 'nv', id: 2, does: () => this.change('nv', { shows: ['tuer'] }) },
    move3: { onto: 'nv', id: 3, does: () => this.change('nv', { hides: ['hair', 'shun'], shows: ['toufahong'] }) },
    move4: { onto: 'nv', id: 4, does: () => this.change('nv', { shows: ['huazhuang'] }) },
    move5: { onto: 'nv', id: 5, does: () => this.change('nv', { hides: ['maomao'] }) },
    move6: { onto: 'nv', id: 6, does: () => this.#dress('yifu1') },
    move7: { onto: 'nv', id: 7, does: () => this.#dress('yifu2') },
    move8: { onto: 'nv', id: 8, does: () => this.#dress('yifu3') },
    move9: { onto: 'nv', id: 9, does: () => this.#rise() },
    move10: {
      onto: 'nv',
      id: 10,
      sound: 'e3',
      does: () => this.change('nv', { shows: ['xianka'] }),
      afterwards: () => void this.playAnimation('nan', 'animation'),
    },
    move11: { onto: 'nv', id: 11 },
    move12: { onto: 'nv', id: 12 },
    move13: { onto: 'nv', id: 13, does: () => this.slip() },
  } as const;

  /** Her own hair is smooth by then. */
  #rinse(): void {
    this.change('nv', { hides: ['paopao'] });
    if (!this.completed.has(3)) this.change('nv', { hides: ['hair'], shows: ['shun'] });
  }

  /** On her heels she is taller than he is. */
  #rise(): void {
    this.change('nv', { hides: ['shoes'], shows: ['gaogenxie'] });
    this.at('nv').scale = 1.04;
  }

  #dress(clothes: 'yifu1' | 'yifu2' | 'yifu3'): void {
    this.change('nv', { hides: ['clothes', 'maoyi', 'yifu1', 'yifu2', 'yifu3'], shows: [clothes] });
    if (clothes !== 'yifu2') this.change('nv', { shows: ['maoyi'] });
  }
}
