import { CareContestLevelBase } from './CareContestLevelBase.ts';
import type scene from './Level-25749.scene.ts';

/** How far the hoop can be pulled before it springs back. */
const PULL_UNITS = 240;

/** The boy turns things for his grandmother. In the end she wants his hoop, too. */
export default class Level25749 extends CareContestLevelBase<typeof scene> {
  protected readonly forRight = [5, 6, 7, 8, 9, 11];
  protected readonly people = { left: 'didi', right: 'nainai' } as const;
  /** He is wound up in wool, and holds on to nothing. */
  protected isBall = false;
  protected hulahoopBack = false;

  protected override readonly boxes = {
    shiyifu: { id: 1, onto: 'didi_box', brings: ['ganyifu'] },
    maoxian: { id: 2, onto: 'didi_box', does: () => this.#wind() },
    tang: { id: 3, onto: 'didi_box', brings: ['mianhuatang'] },
    shanzi: { id: 4, onto: 'didi_box', does: () => this.#fan() },
    ganyifu: { id: 5, onto: 'nainai_box', does: () => this.#please('coat') },
    qiu: {
      id: 6,
      onto: 'nainai_box',
      lifted: () => void (this.isBall = false),
      putBack: () => void (this.isBall = true),
      does: () => this.#please('scarf'),
    },
    mianhuatang: { id: 7, onto: 'nainai_box', does: () => this.#please('tang') },
    yanjing: { id: 8, onto: 'nainai_box', does: () => this.#please('glasses') },
    hulahoop: {
      lifted: () => this.#hold(false),
      putBack: () => this.#hold(true),
      uses: [
        {
          swipe: 'any',
          past: PULL_UNITS,
          stays: true,
          when: () => !this.isBall && !this.hulahoopBack,
          does: () => this.#springBack(),
        },
        { id: 9, onto: 'nainai_box', brings: ['xiu'] },
      ],
    },
    kele: { id: 10, onto: 'didi' },
    shouji: { id: 11, onto: 'nainai' },
  } as const;

  #please(slot: 'coat' | 'scarf' | 'tang' | 'glasses') {
    this.change('nainai', { shows: [slot], ...(slot === 'coat' && { hides: ['clothes'] }) });
    this.playAnimation('nainai', 'happy');
  }

  #wind() {
    this.isBall = true;
    this.show('qiu');
  }

  #fan() {
    this.change('didi', { shows: ['shan1'] });
    this.show('wind');
  }

  /** Without the hoop he looks after it, and turns on. */
  #hold(hasHoop: boolean) {
    this.setShown('quanHou', hasHoop);
    this.playAnimation('didi', hasHoop ? 'animation' : 'animation3');
  }

  /** Her armchair is larger than her board, and he swings his fan beside his. */
  #clear() {
    this.hide('chair', 'nainai', 'didi', 'wind');
  }
  protected override winAnim() {
    this.#clear();
    return super.winAnim();
  }
  protected override loseAnim() {
    this.#clear();
    return super.loseAnim();
  }

  #springBack() {
    this.hulahoopBack = true;
    this.back(this.at('hulahoop'));
    this.speak('mine');
  }
}
