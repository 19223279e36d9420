import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25744.scene.ts';

/** A week's mishaps come off him piece by piece. Three things would bring it all back. */
export default class Level25744 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: { onto: 'baba', id: 1, sound: 'e1', afterwards: () => this.change('baba', { hides: ['paopao'] }) },
    move2: { onto: 'baba', id: 2, does: () => this.change('baba', { hides: ['hair'], shows: ['jiafa'] }) },
    move3: { onto: 'baba', id: 3, does: () => this.change('baba', { hides: ['xiong', 'tuimao'] }) },
    DSlide4: { hides: ['gang'], brings: ['move4'], sound: 'e3' },
    move4: {
      onto: 'baba',
      id: 4,
      does: () => this.change('baba', { hides: ['baozhen'] }),
      afterwards: () => this.change('baba', { hides: ['yaling'] }),
    },
    move105: {
      onto: 'bin',
      id: 5,
      of: 2,
      lifted: () => this.change('baba', { hides: ['hanbao'] }),
      putBack: () => this.change('baba', { shows: ['hanbao'] }),
    },
    move55: { onto: 'bin', id: 5, of: 2 },
    move6: { onto: 'baba', id: 6, stays: true, does: () => this.glide('move6', { x: 245, y: -335 }) },
    move7: { onto: 'window', id: 7, sound: 'e2' },
    move8: {
      onto: 'window',
      id: 8,
      sound: 'e2',
      lifted: () => this.#wearSocks(false),
      putBack: () => this.#wearSocks(true),
    },
    move9: { onto: 'child', after: [6], brings: ['click9'] },
    click9: { brings: ['click999'] },
    click999: { brings: ['click99'] },
    click99: { id: 9 },
    move10: {
      onto: 'baba',
      id: 10,
      does: () => this.change('baba', { hides: ['clothes', 'kuzi', 'xiong', 'tuimao'], shows: ['xifu', 'xie'] }),
    },
    move11: { onto: 'baba', id: 11, does: () => this.change('baba', { shows: ['xiong', 'tuimao', 'huzi'] }) },
    move12: { onto: 'baba', id: 12, does: () => this.change('baba', { shows: ['xiong', 'tuimao'] }) },
    move13: { onto: 'baba', id: 13, does: () => this.change('baba', { shows: ['kuzi'] }) },
  } as const;

  #wearSocks(isOn: boolean): void {
    this.change('baba', isOn ? { shows: ['wazi'] } : { hides: ['wazi'] });
    this.setShown('smell', isOn);
  }

  protected override async startGame(): Promise<void> {
    await this.speak('101', 'start2');
    this.state = 'waitTouch';
  }

  /** A week's fur and belly come back at once. */
  protected override loseAnim(): Promise<void> {
    this.hide('after_4'); // the pillow is his belly again
    this.change('baba', { shows: ['clothes', 'hair', 'xiong', 'tuimao', 'baozhen'], hides: ['xifu', 'xie', 'jiafa'] });
    if (!this.at('move13').active) this.change('baba', { shows: ['kuzi'] });
    return super.loseAnim();
  }
}
