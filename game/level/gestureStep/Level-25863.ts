import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25863.scene.ts';

const MUSHROOM = 2;
const WITHOUT_KETTLE = 7;
const SONG_SECONDS = 4;

/** Nine remedies. The kettle is two of them, and has to cook before it is given away. */
export default class Level25863 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    doubleClick1: { brings: ['cupboardOpen', 'move1', 'move2'], sound: 'e1' },
    move1: { onto: 'nv', id: 1, sound: '13' },
    move2: { onto: 'move9', hides: ['move9'], brings: ['shuihu', 'move22'], sound: 'e2' },
    move22: { onto: 'nv', id: 2, hides: ['shuihu'], brings: ['move9'], sound: '13' },
    doubleClick3: { brings: ['view3', 'move3', 'move5'], sound: 'e1' },
    move3: { onto: 'nv', id: 3, sound: '13' },
    move4: { onto: 'nv', id: 4, sound: '13' },
    move5: { onto: 'nv', id: 5, sound: '13' },
    move6: { onto: 'nv', id: 6, sound: '13' },
    doubleClick7: { brings: ['drawer', 'move7'], sound: 'e1' },
    move7: { onto: 'nv', id: 7, sound: '13' },
    USlide8: { brings: ['doubleClick8'] },
    doubleClick8: { id: 8, of: 2, brings: ['yinfu'], sound: '14', does: () => void this.#sing() },
    move9: [
      { onto: 'nv', id: 9, after: [2], sound: '13' },
      { onto: 'nv', id: 10, when: () => !this.completed.has(2), sound: '13' },
    ],
  } as const;

  /** A man who has drunk the water can't eat the mushroom, and has no kettle left to be given. */
  protected override get stepCount(): number {
    return this.isLostInTheEnd ? WITHOUT_KETTLE : super.stepCount;
  }

  /** Nobody offers a kettle that is empty. */
  protected override isWished(step: number): boolean {
    return step !== MUSHROOM || !this.isLostInTheEnd;
  }

  /** Given last of all, the kettle leaves nothing to be done. */
  protected override async used(...deed: Parameters<GestureStoryLevelBase<typeof scene>['used']>): Promise<void> {
    await super.used(...deed);
    if (this.isLostInTheEnd && this.state === 'waitTouch' && this.curStep >= WITHOUT_KETTLE) this.finish();
  }

  /** He sings on while she tries the next thing. */
  async #sing(): Promise<void> {
    this.complete(8);
    this.playAnimation('nan', 'animation2');
    this.speak('song');
    await this.wait(SONG_SECONDS);
    this.playAnimation('nan', 'animation');
    this.change('nan', { shows: ['nanshouji'] });
    this.hide('yinfu');
    this.playSound('13');
    this.finishCurStep();
  }
}
