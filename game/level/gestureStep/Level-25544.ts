import { tween } from '../../../engine/tween.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25544.scene.ts';

/** Nothing gets her up but the magazine. The spray and the broom are needed twice. */
export default class Level25544 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    click1: { brings: ['order'] },
    click11: { id: 1, hides: ['order'], does: () => this.#repair() },
    RSlide2: { id: 2, brings: ['openBox'], does: () => this.#getUp() },
    move31: { onto: 'bin', id: 3, of: 2 },
    move32: { onto: 'bin', id: 3, of: 2 },
    move4: [
      { onto: 'nv', id: 4, after: [2], returns: true, ...this.#putsDown() },
      { onto: 'move5', after: [4, 5], brings: ['move6'], hides: ['move5'] },
    ],
    move5: [this.#mops('nv'), this.#mops('floor')],
    move6: [
      { onto: 'nv', id: 6, ...this.#putsDown() },
      { onto: 'web', id: 6, ...this.#putsDown() },
    ],
    move7: { onto: 'sink', id: 7 },
    move8: [
      { onto: 'floor', when: () => !this.completed.has(5), hides: ['stain'], brings: ['foam'], returns: true },
      { onto: 'window', when: () => !this.completed.has(8), brings: ['foamWindow'], returns: true },
    ],
    move88: [this.#wipes('nv'), this.#wipes('window')],
    move91: { onto: 'books', id: 9, of: 3, brings: ['book1'] },
    move92: { onto: 'books', id: 9, of: 3, brings: ['book2'] },
    move93: { onto: 'books', id: 9, of: 3, brings: ['book3'] },
    click5: { brings: ['doorOpen', 'printer', 'move5'] },
    USlide10: { id: 10, after: [2] },
  } as const;

  /** She takes the mop, or sees where it is wanted. */
  #mops<Place extends 'nv' | 'floor'>(onto: Place) {
    return { onto, id: 5, after: [2], needs: ['foam'], hides: ['foam'], returns: true, ...this.#putsDown() } as const;
  }
  /** … and so with the rag. */
  #wipes<Place extends 'nv' | 'window'>(onto: Place) {
    return { onto, id: 8, after: [2], needs: ['foamWindow'], hides: ['foamWindow'], ...this.#putsDown() } as const;
  }

  /** The floor is sprayed before the mop is fetched, as its tip says. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const way = super.wayTo(step);
    const isDry = way?.thing === this.at('click5') && !this.at('foam').active;
    return isDry ? { thing: this.at('move8'), gesture: 'carry', onto: this.at('floor'), before: 2 } : way;
  }

  /** What she has worked with is back in its place, and no longer in her hand. */
  #putsDown() {
    return { afterwards: () => void this.playAnimation('after_2', 'at_2') } as const;
  }

  async #repair(): Promise<void> {
    await this.speak('call');
    this.playLevelSound('e2');
    this.show('nan');
    await this.wait(2);
    this.hide('nan', 'break1', 'break2');
  }

  /** His picture whirls out of the box, and she is on her feet. */
  async #getUp(): Promise<void> {
    const magazine = this.at('magazine');
    Object.assign(magazine, { active: true, scale: 0, position: { x: -15, y: -250 } });
    this.playLevelSound('e1');
    await tween(magazine).to(1, { scale: 1, angle: 1080, x: 0, y: 0 }).wait(1).to(0.5, { scale: 0 }).start().done();
    this.hide('magazine', 'openBox');
    Object.assign(this.at('nv'), { x: -30, y: -265 });
    this.at('nodeTalk').position = { x: 0, y: 35 };
  }
}
