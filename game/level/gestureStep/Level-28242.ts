import { GIVEN } from '../../../engine/figure/slot.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-28242.scene.ts';

/** Ten chores in any order. What she needs for three of them is hidden, and says so. */
export default class Level28242 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly holdSeconds = 1.5;
  protected override readonly boxes = {
    move1: {
      uses: [
        { id: 1, onto: 'nv' },
        { id: 1, onto: 'before_1' },
      ],
    },
    USlide2: { id: 2, hides: ['torn', 'USlide22'], brings: ['item2'] },
    USlide22: { id: 2, hides: ['torn', 'USlide2'], brings: ['item2'] },
    move3: { onto: 'bin', id: 3 },
    longClick4: { brings: ['move4'] },
    move4: { onto: 'nv', brings: ['order'] },
    click4: { id: 4, hides: ['order'], does: () => this.#repair() },
    doubleClick5: { brings: ['openWardrobe', 'move5', 'move10'] },
    move5: { onto: 'lamp', id: 5, hides: ['lamp'] },
    DSlide6: { brings: ['move6'] },
    move6: { onto: 'nv', id: 6, afterwards: () => this.at('nv').get(Skeleton)!.setSlot(GIVEN, 0) }, // she puts it down
    move7: { onto: 'plant', id: 7 },
    move8: { onto: 'stain', id: 8, hides: ['stain'] },
    moveRole: { onto: 'bin', id: 9, returns: true, afterwards: () => void this.playAnimation('nv', 'animation') }, // it is in the bin
    move10: { onto: 'window', id: 10, does: () => this.#throwOut() },
  } as const;

  /** They get smaller and smaller, and are gone. */
  async #throwOut(): Promise<void> {
    this.show('wazi');
    await tween(this.at('wazi')).to(0.6, { x: -60, y: 190, scale: 0.2, angle: 300 }).start().done();
    this.hide('wazi');
  }

  async #repair(): Promise<void> {
    await this.speak('call');
    this.playLevelSound('e2');
    this.show('worker');
    await this.wait(1.5);
    this.hide('worker', 'loushui');
  }
}
