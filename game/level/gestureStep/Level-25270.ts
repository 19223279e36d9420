import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { Direction } from '../../stagecraft/NamedGestureLevelBase.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25270.scene.ts';

const GIRLS = 11;
const QUILT_REACH = 20;

/** Whoever stands in front of the heap is carried somewhere, or gets something and goes there by herself. */
export default class Level25270 extends GestureStoryLevelBase<typeof scene> {
  /** Still at the door. */
  left = GIRLS;

  protected override readonly deeds = {
    moveGirl: [
      { onto: 'area9', tip: 9, when: () => this.at('mao').active, returns: true, sound: 'e3', does: () => this.#go() },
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
        does: () => this.#go(),
      },
      { onto: 'area3', tip: 3, when: () => this.at('screen').active, returns: true, does: () => this.#go() },
      { onto: 'area4', tip: 4, returns: true, does: () => this.#go() },
    ],
    move1: { onto: 'xiaoyi', tip: 1, when: () => this.at('after_1').active },
    DSlide2: { brings: ['move2'], sound: 'e4' },
    move2: { onto: 'area22', tip: 2, when: () => this.at('girl2').active },
    click3: { brings: ['screen'] },
    move5: { onto: 'moveGirl', tip: 5, does: () => this.#go() },
    RSlide6: { brings: ['move6'], sound: 'e1' },
    move6: { onto: 'moveGirl', tip: 6, does: () => this.#go() },
    move7: { onto: 'moveGirl', tip: 7, of: 2, brings: ['yisheng'], does: () => this.#go() },
    move77: { onto: 'moveGirl', tip: 7, of: 2, brings: ['bingren'], does: () => this.#go() },
    move8: { onto: 'moveGirl', tip: 8, does: () => this.#go() },
    RSlide9: { hides: ['weiba'], brings: ['mao'], sound: 'e3' },
    move10: { onto: 'moveGirl', tip: 10, does: () => this.#go() },
  } as const;

  /** The quilt comes off upwards as well. */
  protected override slideWay(thing: Node, moved: Point): Direction | undefined {
    if (thing.name === 'RSlide9' && moved.y >= QUILT_REACH) return 'up';
    return super.slideWay(thing, moved);
  }
  override gestureOn(thing: Node): Gesture | undefined {
    const gesture = super.gestureOn(thing);
    return gesture && thing.name === 'RSlide9' ? 'up' : gesture;
  }

  /** The heap is one smaller. */
  #go(): void {
    this.left--;
    this.setShown(`wa${this.left}`, false);
    if (this.left === 0) this.hide('moveGirl');
  }
}
