import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, SlotsOf } from '../../common/scene.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26793.scene.ts';

type Name = NodeName<typeof scene>;
interface Wish {
  /** The looks that are seen, one after the other, each for so many seconds. */
  readonly looks: readonly [string, string, string];
  readonly seconds: number;
  readonly right: 0 | 1 | 2;
}
const WISHES: readonly Wish[] = [
  { looks: ['举重冠军', '相扑冠军', '走秀冠军'], seconds: 0.6, right: 2 },
  { looks: ['女神刚醒', '女神出门', '女神触电'], seconds: 0.5, right: 1 },
  { looks: ['大眼歪嘴', '大眼转圈', '大眼小嘴'], seconds: 0.4, right: 2 },
  { looks: ['白雪', '白洗了', '白切鸡'], seconds: 0.3, right: 0 },
  { looks: ['金銮殿', '金矿', '金牌牢房'], seconds: 0.2, right: 0 },
  { looks: ['真金', '金字塔砖', '金枪鱼片'], seconds: 0.1, right: 0 },
];
type Slot = SlotsOf<typeof scene, 'nv'>;
type Looks = readonly [readonly Slot[], readonly Slot[], readonly Slot[]];
const BODIES: Looks = [
  ['ti0', 'yi0'],
  ['ti1', 'yi1'],
  ['ti2', 'yi2'],
];
/** The body of the first wish, in other colours. */
const COLOURS: readonly Looks[] = [
  [['se00', 'xue'], ['se01'], ['se02']],
  [['se10', 'xue'], ['se11'], ['se12']],
  [['se20', 'xue'], ['se21'], ['se22']],
];
const HAIR: Looks = [['fa0'], ['fa1'], ['fa2']];
const FACES: Looks = [['lian0'], ['lian1'], ['lian2']];
/** Nobody's thumb is faster than this: what was seen so long ago still counts. */
const GRACE = 0.15;

/** Six wishes go round and round, and a button stops them. Whatever is caught stays; the end judges it. */
export default class Level26793 extends ErrandLevelBase<typeof scene> {
  override readonly showsHow = false;
  wish = 0;
  /** Her body after the first wish. */
  body = 0;
  /** Seconds since this wish began to go round. */
  elapsed = 0;
  isTurning = false;
  isHeld = false;
  /** Whether the finger came down at the right moment. */
  isCaught = false;

  protected override readonly boxes = {
    longClick6: { hold: this.holdSeconds, stays: true, when: () => !this.isHeld, does: () => this.#holdOn() },
  } as const;

  protected override boxOf(thing: Node): Handling<Name> {
    if (thing.name !== 'btnClick') return super.boxOf(thing);
    return { id: this.wish, stays: true, tap: 200 };
  }

  protected override initNode() {
    super.initNode();
    this.at('btnClick').on('touchStart', () => (this.isCaught = this.#isRightAt(0) || this.#isRightAt(GRACE)), this);
  }

  protected override async opening() {
    this.#rise();
    await this.speak('10001', '10002');
    await this.#begin();
  }

  /** Out of the pot. */
  #rise() {
    const genie = this.at('shenxian');
    const { scale } = genie;
    genie.scale = 0;
    tween(genie).to(1, { scale }, 'backOut').start();
  }

  // ---- a wish ------------------------------------------------------------------------------------

  get #now(): Wish {
    return WISHES[this.wish - 1]!;
  }
  #lookAt(ago: number): number {
    return this.isHeld ? this.#now.right : Math.floor(Math.max(0, this.elapsed - ago) / this.#now.seconds) % 3;
  }
  /** Money that nobody holds slips away under the finger. */
  get #isLoose(): boolean {
    return this.wish === WISHES.length && !this.isHeld;
  }
  #isRightAt(ago: number): boolean {
    return this.isTurning && !this.#isLoose && this.#lookAt(ago) === this.#now.right;
  }

  async #begin() {
    this.wish++;
    this.elapsed = 0;
    this.state = 'checkWin';
    this.setShown('longClick6', this.wish === WISHES.length);
    await this.tell(`ask${this.wish}`, `ask${this.wish}_2`);
    this.playAnimation('nv', 'turns');
    this.setShown(`step${this.wish}`, true);
    this.isTurning = true;
    this.#showLook(0); // or the button would still name the last wish
    this.show('btnClick');
    this.state = 'waitTouch';
  }

  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    if (!this.isTurning) return;
    this.elapsed += seconds;
    this.#showLook(this.#lookAt(0));
  }

  #showLook(look: number) {
    this.setText('kanban', this.#now.looks[look]!);
    const [own, looks] = this.#onHer();
    if (looks) this.change('nv', { hides: [...own, ...looks.flat()], shows: looks[look]! });
    if (this.wish === 1) this.body = look;
    if (looks) return;
    for (const [i, one] of this.named(`step${this.wish}`).children.entries()) one.active = i === look;
  }

  /** The slots that a wish changes, and those whose place they take. */
  #onHer(): readonly [own: readonly Slot[], looks?: Looks] {
    if (this.wish === 1) return [['ti', 'clothes'], BODIES];
    if (this.wish === 2) return [['hair'], HAIR];
    if (this.wish === 3) return [['face'], FACES];
    return this.wish === 4 ? [[BODIES[this.body]![0]!], COLOURS[this.body]] : [[]];
  }

  #holdOn() {
    this.isHeld = true;
    this.tell('held');
  }

  // ---- caught ------------------------------------------------------------------------------------

  protected override using({ id }: Use<Name>, button: Node) {
    if (id === undefined) return;
    this.isTurning = false;
    this.#showLook(this.isCaught ? this.#now.right : this.#isLoose ? this.#lookAt(0) || 1 : this.#lookAt(0));
    if (this.wish < 3) this.verdict(this.isCaught, button);
    else this.mark(this.isCaught, button); // her face is one that she has wished for
    if (!this.isCaught) this.mistake(this.row(id)!.errorTips!);
  }

  protected override used(use: Use<Name>) {
    if (use.id === undefined) return super.used(use);
    this.hide('btnClick');
    if (this.isCaught) super.used(use);
    else this.takeStep(use.id);
  }

  protected override async sayStep(id: number): Promise<void> {
    if (this.isCaught) return super.sayStep(id);
    await this.tell(`bad${id}`);
    if (id < WISHES.length) await this.tellSpoilt();
  }

  protected override checkWin() {
    if (this.wish < WISHES.length) this.#begin();
    else super.checkWin();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (!this.#isLoose) return super.wayTo(step);
    const way = this.wayWith('longClick6');
    return way && { ...way, done: 0 };
  }
}
