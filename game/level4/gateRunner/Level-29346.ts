import type scene from './Level-29346.scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

/** The last wall is a trap: by then the sun is so near that she can catch it. */
export default class Level29346 extends SpeedGateLevelBase<typeof scene, 'mainSk' | 'mainSk2' | 'mumWon' | 'mumLost'> {
  protected override readonly answer = [1, 1, 1, 1, 1, 1, 1, 1, 3] as const;
  protected override readonly dressed = ['mainSk', 'mainSk2', 'mumWon', 'mumLost'] as const;
  protected readonly looks = {
    1: { 1: { shows: ['yifu1'] }, 2: { shows: ['yifu2'], hides: ['clothes'] } },
    2: { 1: { shows: ['xie1'], hides: ['shoes'] }, 2: { shows: ['xie2'], hides: ['shoes'] }, 9: { hides: ['shoes'] } },
    3: { 1: { shows: ['chibang'] }, 2: { shows: ['guo'] } },
    4: { 1: { shows: ['biaoqing2'], hides: ['face'] }, 2: { shows: ['biaoqing1'], hides: ['face'] } },
    5: { 1: { shows: ['maozi2'] }, 2: { shows: ['maozi1'] } },
    6: { 2: { shows: ['shikuai'] } },
    7: { 1: { shows: ['cong'] } },
    9: { 3: { shows: ['faguang'] } },
  } as const;
  protected override readonly boxes = {
    // Either of her two may have it.
    moveSunBox: {
      uses: [
        { id: 9, onto: 'roleCheckArea', does: () => this.take(3) },
        { id: 9, onto: 'mainSk2', does: () => this.take(3) },
      ],
    },
    // Trousers hung on the sun dry as well, and come back.
    moveTrousers: { onto: 'moveSunBox', id: 9, returns: true, does: () => this.#hangUp() },
  } as const;
  override pace = 220;
  override curScore = 1;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.addBox(this.at('moveTrousers'));
  }
  protected override async opening() {
    this.show('baby');
    await this.glide('baby', { x: 205 }, 1);
    this.playAnimation('baby', 'animation2');
    await this.speak('start', 'start1');
  }

  protected override gain(step: number, pick: Pick) {
    if (pick === 3) return 19;
    return step < 9 && pick === 1 ? 10 : 5;
  }
  protected override scoreText() {
    return `裤子干了${this.curScore}%`;
  }

  protected override happens(step: number, pick: Pick) {
    if (step === 8 && pick === 1) {
      this.show('moveSunBox', 'moveTrousers');
      this.hide('trousers');
    }
    if (step === 8 && pick === 2) this.show('moon', 'bg2');
    if (step === 9 && pick === 1) this.show('xue');
    if (step === 9 && pick === 2) this.show('feng');
  }

  #hangUp(): Promise<void> {
    this.hide('moveSunBox');
    return this.take(3);
  }
}
