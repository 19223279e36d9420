import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-25838.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
type Person = 'nan' | 'nv';
const OTHER = { nan: 'nv', nv: 'nan' } as const;
const WRONG = { nan: 101, nv: 102 } as const;
const POINTS = 10;
const CLEANSER = 3;

/** Presents come one by one. Whoever gets a wrong one is hurt, and the evening ends badly. */
export default class Level25838 extends SceneScoreLevelBase<Scene> {
  declare protected readonly table: StepTable & {
    readonly gifts: Readonly<Record<string, { readonly id: number; readonly to: Person }>>;
  };
  wrong_score = 0;
  protected readonly gifts = new Map<string, Handling<NodeName<Scene>>>();

  protected override readonly boxes = {
    redLight: { stays: true, does: () => void this.#drive() },
  } as const;

  protected override readonly scenes = { 2: () => this.#offer() };

  get #rows() {
    return this.table.gifts;
  }

  protected override boxOf(node: Node): Handling<NodeName<Scene>> {
    const gift = this.#rows[node.name];
    if (!gift) return super.boxOf(node);
    const box = this.gifts.get(node.name) ?? this.#boxFor(gift.id, gift.to);
    this.gifts.set(node.name, box);
    return box;
  }
  #boxFor(id: number, to: Person): Handling<NodeName<Scene>> {
    const other = OTHER[to];
    return {
      uses: [
        { id, onto: to, does: () => this.#please(id, to) },
        {
          id: WRONG[other],
          onto: `${other}_body`,
          does: () => void this.playAnimation(other, 'huai'),
        },
      ],
    };
  }

  /** With the cleanser his sheet mask comes off. */
  #please(id: number, who: Person) {
    if (id === CLEANSER) this.change('nan', { hides: ['mianmo'] });
    this.playAnimation(who, 'hao');
  }

  /** The light changes by itself, sooner or later. */
  protected override async opening() {
    await this.tell('2001');
    if (this.#isOnRoad) await this.tell('first');
    await this.#drive();
  }
  get #isOnRoad() {
    return this.sceneIndex === 1 && this.state === 'waitTouch';
  }
  async #drive() {
    if (!this.#isOnRoad) return;
    this.hide('msg');
    await this.goTo(2);
    this.tell('2002', '2003');
  }

  /** Whoever can't wait crosses the road at once. */
  protected override get extraTip() {
    return this.#isOnRoad ? ({ thing: this.at('redLight'), gesture: 'tap', tip: '点击红灯' } as const) : undefined;
  }

  get #given() {
    return (this.curScore + this.wrong_score) / POINTS;
  }
  /** The first that nobody has got yet. */
  #offer() {
    for (const [i, gift] of Object.keys(this.#rows).entries()) this.setShown(gift, i === this.#given);
  }
  /** What is said is about the present that lies there, even if one before it went to the wrong one. */
  protected override isWished(step: number): boolean {
    return step === this.#given + 1;
  }

  protected override takeStep(id: number): void {
    if (this.row(id)?.trap) {
      this.wrong_score += POINTS;
      this.mistake(this.row(id)!.errorTips!);
      this.latest = id;
      this.sayStep(id).then(() => this.checkWin(id));
    } else super.takeStep(id);
    this.#offer();
  }

  protected override checkWin(told = this.latest): void {
    if (this.state === 'over' || told !== this.latest || this.curScore + this.wrong_score < this.totalScore) return;
    this.finish();
  }

  protected override async winAnim() {
    this.playAnimation('nan', 'ai');
    this.playAnimation('nv', 'ai');
    await this.tell('win', 'win2');
    await this.showTransition(() => {
      this.change('nan0', { hides: ['mianmo'] });
      this.sceneIndex = 1;
      this.updateScene();
    });
    await this.tell('win3');
    this.suc();
  }

  protected override async loseAnim() {
    this.playAnimation('nan', 'sheng');
    this.playAnimation('nv', 'sheng');
    await this.tell('lose');
  }
}
