import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { SceneScoreLevelBase } from '../sceneScore/SceneScoreLevelBase.ts';
import type scene from './Level-28884.scene.ts';

type Name = NodeName<typeof scene>;

/** From here on the small things in the photo can be made out. */
const NEAR = 1.7;

/** Two fingers bring the photo near, or two taps where there is a mouse. Then a tap says what is wrong there. */
export default class Level28884 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    c1: this.#clue(1),
    c2: this.#clue(2),
    c3: this.#clue(3),
    c4: this.#clue(4),
    c5: this.#clue(5),
    dian: { doubleTap: 'dian', stays: true, does: () => void this.#photo.zoomTo(1) },
    fenshou: { tap: 30, stays: true, does: () => this.#breakUp() },
    menBox: { tap: 40, stays: true, does: () => this.finish() },
  } as const;

  get #photo(): doubleFingerScaleCtl {
    return this.at('kuang').get(doubleFingerScaleCtl)!;
  }
  get #isNear(): boolean {
    return this.#photo.map!.scale >= NEAR;
  }

  #clue(id: number): Handling<Name> {
    return {
      uses: [
        { id, tap: 30, when: () => this.#isNear, does: () => this.setShown(`q${id}`, true) },
        {
          doubleTap: `c${id}`,
          stays: true,
          when: () => !this.#isNear,
          does: () => void this.#photo.zoomTo(2, this.named(`c${id}`)),
        },
      ],
    };
  }

  protected override initLevelNode(): void {
    this.#photo.map = this.at('imgNode');
    for (const things of ['hong', 'guodao']) this.initNodeEvent(this.named(things));
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const thing = this.dict.get(`c${step}`);
    return thing?.active ? { thing, gesture: this.#isNear ? 'tap' : 'double', done: Number(this.#isNear) } : undefined;
  }

  /** The photo has been seen, and only the door is left. */
  protected override get extraTip() {
    const thing = this.at('menBox');
    return thing.live ? ({ thing, gesture: 'tap', tip: '点击门' } as const) : undefined;
  }

  // ---- behind the door ---------------------------------------------------------------------------

  /** All is seen: she puts the phone away. */
  protected override checkWin(told = this.latest): void {
    if (this.state !== 'over' && told === this.latest && super.isComplete) this.#putAway();
  }
  /** There is still the door. */
  protected override get isComplete(): boolean {
    return false;
  }
  async #putAway(): Promise<void> {
    this.state = 'checkWin';
    await this.showTransition(() => {
      this.hide('shouji');
      this.show('guodao');
    });
    this.state = 'waitTouch';
    await this.tell('start2');
  }

  protected override async winAnim(): Promise<void> {
    await this.showTransition(() => this.show('jingxi'), 0.8);
    await this.tell('win', 'win2');
    this.suc();
  }

  async #breakUp(): Promise<void> {
    this.saveDeed();
    this.setShown('msg', false);
    this.show('zao');
    await this.mistake('您已游戏失败，不能点击分手');
  }
}
