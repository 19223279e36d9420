import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-25431.scene.ts';

type Name = NodeName<typeof scene>;
interface Sign {
  readonly text: string;
  readonly allows: readonly string[];
}

const [HUNG, FALLEN, GAP] = [235, -340, 92];
/** Things that come with each press. */
const BRINGS: readonly (readonly Name[])[] = [['deng'], ['feng'], ['yin'], ['men'], []];

/** Characters can be taken off the sign, and hung up again. What is left is the law. */
export default class Level25431 extends StepLevel<typeof scene> {
  declare protected readonly table: StepTable & { readonly signs: readonly Sign[] };
  round = 0;
  /** How often the button was pressed against the sign. */
  vainly = 0;
  /** Which characters still hang. */
  readonly hangs: boolean[] = [];

  get #sign(): Sign {
    return this.table.signs[this.round]!;
  }
  get #says(): string {
    return [...this.#sign.text].filter((_, i) => this.hangs[i]).join('');
  }

  override onLevelReady(): void {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('hit'));
    this.#begin();
  }

  async #begin(): Promise<void> {
    this.#hang();
    await this.tell('start');
    this.state = 'waitTouch';
  }

  #letter(i: number): Node {
    return this.named(`zi${i + 1}`);
  }

  #hang(): void {
    const letters = [...this.#sign.text];
    for (let i = 0; this.dict.has(`zi${i + 1}`); i++) {
      const isUsed = i < letters.length;
      const x = (i - (letters.length - 1) / 2) * GAP;
      Object.assign(this.#letter(i), { active: isUsed, x, y: HUNG, angle: 0 });
      this.setText(`zi${i + 1}_z`, letters[i] ?? '');
      this.hangs[i] = isUsed;
    }
  }

  protected override boxOf(box: Node): Handling<Name> {
    if (box.name === 'anniu') return { tap: 30, stays: true, does: () => this.#press() };
    const flip = { stays: true, does: () => this.#flip(Number(box.name.slice(2)) - 1) } as const;
    return {
      uses: [
        { tap: 30, ...flip },
        { swipe: 'any', past: 30, ...flip }, // many drag it off
      ],
    };
  }

  #flip(i: number): void {
    this.hangs[i] = !this.hangs[i];
    const to = this.hangs[i] ? { y: HUNG, angle: 0 } : { y: FALLEN - (i % 2) * 30, angle: i % 2 ? 24 : -18 };
    tween(this.#letter(i))
      .to(0.35, to, this.hangs[i] ? 'backOut' : 'quadIn')
      .start();
  }

  async #press(): Promise<void> {
    if (!this.#sign.allows.includes(this.#says)) return this.#forbid();
    const step = this.round + 1;
    if (step === BRINGS.length) this.state = 'over';
    this.verdict(true, this.at('anniu'));
    this.tipHelper!.delete(step);
    this.show(...BRINGS[this.round]!);
    this.playAnimation('wei', 'hao');
    await this.tell(`${step}`);
    if (step === BRINGS.length) return this.finish();
    this.round = step;
    this.#hang();
    this.playAnimation('wei', 'kan');
  }

  /** He sits on the button until he has said why. Nothing is lost by it: everybody tries. The second time a hand shows what to do. */
  async #forbid(): Promise<void> {
    this.hide('wei');
    this.show('zuo');
    await this.tell('sits');
    this.hide('zuo');
    this.show('wei');
    if (this.vainly++ > 0) this.showWay(this.#wanted, 'tap');
  }

  protected override winAnim(): Promise<void> {
    this.show('winNode');
    return super.winAnim();
  }

  protected override used(): void {
    if (this.state === 'checkWin') this.state = 'waitTouch';
  }

  /** The first character that has to go, or to come back. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const thing = this.#wanted;
    const done = Number(thing === this.at('anniu'));
    return Number(step) === this.round + 1 ? { thing, gesture: 'tap', done } : undefined;
  }
  get #wanted(): Node {
    const wanted = this.#sign.allows[0]!;
    const wrong = [...this.#sign.text].findIndex((letter, i) => wanted.includes(letter) !== this.hangs[i]);
    return wrong < 0 ? this.at('anniu') : this.#letter(wrong);
  }
}
