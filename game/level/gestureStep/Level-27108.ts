import type { Node } from '../../../engine/node.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27108.scene.ts';

/** Eighteen guests, and a place for each. Three of them have to change first. */
export default class Level27108 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    yifu: { id: 21, onto: 'move1' },
    move1: { id: 1, onto: 'xiongdi', beyond: 40 },
    move2: { id: 2, onto: 'xiongdi', beyond: 40 },
    USlide2: { swipe: 'up', brings: ['move2'] },
    move3: { id: 3, onto: 'jiashu' },
    move4: {
      uses: [
        { id: 24, onto: 'menkou', stays: true, does: () => this.putBack('move4') },
        { id: 4, onto: 'jiashu' },
      ],
    },
    move5: {
      uses: [
        { id: 25, onto: 'menkou', stays: true, does: () => this.putBack('move5') },
        { id: 5, onto: 'jiashu' },
      ],
    },
    move6: { id: 6, onto: 'menkou' },
    longClick7: { hold: this.holdSeconds, hides: ['feet'], brings: ['move7'] },
    move7: { id: 7, onto: 'qianren' },
    move8: { id: 8, onto: 'qianren' },
    move9: { id: 9, onto: 'qianren' },
    move10: { id: 10, onto: 'xiaohai' },
    move11: { id: 11, onto: 'xiaohai' },
    move12: { id: 12, onto: 'xiaohai' },
    move13: { id: 13, onto: 'xiaohai' },
    move14: { id: 14, onto: 'qianren' },
    move15: { id: 15, onto: 'xiongdi' },
    move16: { id: 16, onto: 'qianren' },
    move17: { id: 17, onto: 'bandeng' },
    move18: { id: 18, onto: 'xiaohai' },
  } as const;

  /** People who are only tapped say who they are. */
  override gestureOn(thing: Node): Gesture | undefined {
    return thing.name.startsWith('move') ? undefined : super.gestureOn(thing);
  }
}
