import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25270.scene.ts';

const GIRLS = 11;
const DRESSES = ['pink', 'yellow', 'sky', 'green'] as const;
type Sister =
  'nvhai' | 'girl2' | 'after_3' | 'after_4' | 'girl6' | 'yisheng' | 'bingren' | 'after_8' | 'after_9' | 'after_10';
const QUILT = { hides: ['weiba'], brings: ['mao'], sound: 'e3' } as const;
const PATIENT = { onto: 'moveGirl', id: 7, of: 2, brings: ['bingren'] } as const;

/** The first of the heap is carried somewhere, or gets something and goes there by herself. */
export default class Level25270 extends GestureStoryLevelBase<typeof scene> {
  /** Still at the door. */
  left = GIRLS;

  protected override readonly boxes = {
    moveGirl: [
      { onto: 'area9', id: 9, needs: ['mao'], returns: true, sound: 'e3', does: () => this.#go('after_9') },
      {
        onto: 'area1',
        returns: true,
        when: () => !this.at('after_1').active,
        brings: ['after_1'],
        does: () => this.#go(),
      },
      {
        onto: 'area2',
        returns: true,
        when: () => !this.at('girl2').active,
        brings: ['girl2', 'area22'],
        sound: 'e2',
        does: () => this.#go('girl2'),
      },
      { onto: 'area3', id: 3, needs: ['screen'], returns: true, does: () => this.#go('after_3') },
      { onto: 'area4', id: 4, returns: true, does: () => this.#go('after_4') },
    ],
    move1: { onto: 'xiaoyi', id: 1, needs: ['after_1'], brings: ['shu'] },
    DSlide2: { brings: ['move2'], sound: 'e4' },
    move2: { onto: 'area22', id: 2, needs: ['girl2'] },
    click3: { brings: ['screen'] },
    move5: { onto: 'moveGirl', id: 5, does: () => this.#go() },
    RSlide6: { brings: ['move6'], sound: 'e1' },
    move6: { onto: 'moveGirl', id: 6, does: () => this.#go('girl6') },
    move7: { onto: 'moveGirl', id: 7, of: 2, brings: ['yisheng'], does: () => this.#go('yisheng'), says: 'next' },
    move77: [
      { ...PATIENT, when: () => this.at('yisheng').active, does: () => this.#go('bingren'), says: 'price' },
      { ...PATIENT, does: () => this.#go('bingren'), says: 'alone' },
    ],
    move8: { onto: 'moveGirl', id: 8, does: () => this.#go('after_8') },
    RSlide9: [
      { swipe: 'up', ...QUILT },
      { swipe: 'right', ...QUILT },
    ],
    move10: { onto: 'moveGirl', id: 10, does: () => this.#paint() },
  } as const;

  /** She stays there, and the next one steps forward at once. */
  protected override using(use: Use<NodeName<typeof scene>>, thing: Node): void {
    super.using(use, thing);
    if (thing.name === 'moveGirl') this.putBack('moveGirl');
  }

  #paint(): void {
    this.#go('after_10');
    this.change('xiaoyi', { shows: ['huzi'] });
  }

  /** The heap is one smaller, and she is seen there in her own dress. */
  #go(there?: Sister): void {
    if (there) this.#dress(there);
    this.left--;
    this.setShown(`wa${this.left}`, false);
    if (this.left === 0) this.hide('moveGirl');
    else this.#dress('nvhai');
  }
  #dress(who: Sister): void {
    this.change(who, { hides: DRESSES, shows: [DRESSES[(GIRLS - this.left) % DRESSES.length]!] });
  }
}
