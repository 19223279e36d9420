import type { Point } from '../../../engine/geometry.ts';
import { tween } from '../../../engine/tween.ts';
import { missed } from '../../stagecraft/tipWords.ts';
import type scene from './Level-27241.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const onBoy = { onto: 'juren_box' } as const;
const DONE = 9;
/** He grows by this, up to the height of the others. */
const GROWTH = 1.12;
/** Where the floor is free. */
const ACROSS = 250;
const DEEP = [-520, -380] as const;

/** Step by step he grows. Only the button asks what the giants think of it. */
export default class Level27241 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    juren_dun_box: { id: 1, swipe: 'up', past: 8, does: () => void this.playAnimation('juren_sk', 'stands') },
    /** As a giant he goes wherever he is pulled. */
    juren_zhan_box: {
      tap: 15,
      stays: true,
      does: () => this.remark('ready'),
      follows: (by: Point) => this.#pull(by),
    },
    jiandao: {
      uses: [
        { id: 2, ...onBoy, stays: true, when: () => this.completed.has(1), does: () => this.#cutClothes() },
        { id: 7, ...onBoy, when: () => this.completed.has(6), does: () => this.#wear('trimmed', 'mop') },
      ],
    },
    chouti_box: { swipe: 'down', past: 5, brings: ['chouti', 'danbaifen'] },
    danbaifen: { id: 3, ...onBoy, when: () => this.completed.has(1) },
    yaling: { id: 4, ...onBoy, when: () => this.completed.has(3), does: () => this.#train() },
    guizi: { doubleTap: 'cupboard', brings: ['guizi_open', 'chuizi'] },
    chuizi: {
      uses: [
        { onto: 'dimian', hides: ['dimian'], brings: ['niba'], does: () => this.playSound('crack') },
        { id: 11, ...onBoy },
      ],
    },
    niba: {
      id: 5,
      ...onBoy,
      when: () => this.completed.has(1),
      does: () => this.change('juren_sk', { shows: ['mud'] }),
    },
    tuoba: { id: 6, ...onBoy, when: () => this.completed.has(1), does: () => this.#wear('mop', 'hair') },
    huabi: {
      id: 8,
      ...onBoy,
      when: () => this.completed.has(1),
      does: () => this.change('juren_sk', { shows: ['paint', 'brows'] }),
    },
    ningmeng: { id: 10, ...onBoy, does: () => this.change('juren_sk', { shows: ['sour'] }) },
    wancheng: {
      uses: [
        { id: DONE, tap: 50, stays: true, when: () => this.#isDisguised && !this.#isSpoilt },
        { id: DONE, tap: 50, stays: true, when: () => this.#isDisguised && this.#isSpoilt, harms: true },
        { tap: 50, stays: true, when: () => !this.completed.has(DONE), does: () => this.#showEarly() },
      ],
    },
  } as const;

  get #isDisguised() {
    return [...this.completed].filter(id => id < DONE).length === DONE - 1;
  }

  /** He has taken what no giant takes, and no tip sends him to be looked at. */
  get #isSpoilt() {
    return [...this.completed].some(id => id > DONE);
  }

  /** Saying that he is ready has him looked at, ready or not. */
  async #showEarly() {
    this.saveDeed();
    this.state = 'over';
    const { tips } = this.rows.find(({ id, trap }) => !trap && !this.completed.has(Number(id)))!;
    await this.mistake(missed(tips), ['early']);
    await this.finish();
  }
  #pull({ x, y }: Point): Point {
    const boy = this.at('juren');
    boy.position = {
      x: Math.min(Math.max(boy.x + x * boy.scaleX, -ACROSS), ACROSS),
      y: Math.min(Math.max(boy.y + y * boy.scaleY, DEEP[0]), DEEP[1]),
    };
    return { x: 0, y: 0 };
  }
  #wear(hair: 'mop' | 'trimmed', before: 'hair' | 'mop') {
    this.change('juren_sk', { shows: [hair], hides: [before] });
  }

  #cutClothes() {
    this.putBack('jiandao');
    this.change('juren_sk', { shows: ['rags'], hides: ['clothes'] });
  }

  async #train() {
    this.playAnimation('juren_sk', 'trains');
    await this.wait(1.2);
    this.playAnimation('juren_sk', 'proud');
  }

  protected override async sayStep(id: number) {
    const isStep = !this.row(id)?.trap && id !== DONE;
    if (isStep)
      tween(this.at('juren'))
        .to(0.3, { scale: this.at('juren').scaleX * GROWTH })
        .start();
    this.setShown('juren_zhan_box', this.#isDisguised && !this.#isSpoilt);
    await super.sayStep(id);
    if (!isStep || !this.#isDisguised || this.#isSpoilt) return;
    this.sign(this.at('wancheng'), 'tap');
    await this.speak('ready');
  }

  protected override async winAnim() {
    for (const one of ['ju1', 'ju2', 'ju3'] as const) this.playAnimation(one, 'humble');
    await this.speak('win');
    await this.glide('juren', { x: 620 }, 0.8);
    await this.speak('win2', 'win3', 'win4');
    this.suc();
  }
}
