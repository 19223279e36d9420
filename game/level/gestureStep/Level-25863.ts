import { GIVEN } from '../../../engine/figure/slot.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25863.scene.ts';

const MUSHROOM = 2;
const WITHOUT_KETTLE = 7;
const SONG_SECONDS = 4;
const PUSH_SECONDS = 1;

/** Nine remedies. The kettle is two of them, and has to cook before it is given away. */
export default class Level25863 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    doubleClick1: { brings: ['cupboardOpen', 'move1', 'move2'], sound: 'e1' },
    move1: this.#helps(1),
    move2: { onto: 'move9', hides: ['move9'], brings: ['shuihu', 'move22'], sound: 'e2' },
    move22: { ...this.#helps(2), hides: ['shuihu'], brings: ['move9'] },
    doubleClick3: { brings: ['view3', 'move3', 'move5'], sound: 'e1' },
    move3: this.#helps(3),
    move4: this.#helps(4),
    move5: this.#helps(5),
    move6: this.#helps(6),
    doubleClick7: { brings: ['drawer', 'move7'], sound: 'e1' },
    move7: this.#helps(7),
    USlide8: { brings: ['doubleClick8'] },
    doubleClick8: { id: 8, of: 2, brings: ['yinfu'], sound: '14', does: () => void this.#sing() },
    move9: [
      { ...this.#helps(9), after: [2] },
      { onto: 'nv', id: 10, when: () => !this.completed.has(2), sound: '13' },
    ],
  } as const;

  #helps<Id extends number>(id: Id) {
    return { onto: 'nv', id, sound: '13', afterwards: () => this.#push() } as const;
  }
  /** After each remedy she tries again. */
  async #push(): Promise<void> {
    const her = this.figure('nv');
    her.setSlot(GIVEN, 0);
    her.play('pushes', false);
    her.queue('pushes', false);
    her.queue('animation');
    await this.wait(PUSH_SECONDS);
  }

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
