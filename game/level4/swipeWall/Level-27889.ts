import type { Node } from '../../../engine/node.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { LineName } from '../../common/scene.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { fillCard } from '../../stagecraft/pictures.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type scene from './Level-27889.scene.ts';

const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const ROOM = { width: 92, height: 84 };
const GOAL = 100;
/** Bags: at first, for her poster, and after a revive. */
const [FIRST, FOR_A_FAN, ONCE_MORE] = [18, 90, 10];
/** Three of a kind bring as many, two, an empty board, and one that is full of different ones. */
const BONUS = { three: 3, two: 1, empty: 5, different: 5 };
/** She says something when she has torn open so many. */
const REMARKS = [10, 25, 40, 55, 70, 85] as const;
/** From one bag to the next, and on the way from the seller to its place. */
const [DEAL_SECONDS, FLIGHT_SECONDS, TEAR_SECONDS] = [0.31, 0.3, 0.2];
const SELLER = { x: -180, y: -400, scale: 0.35 } as const;
const THANKS_SECONDS = 1.5;
const LOW = 5;

/** Nobody gets to a hundred with eighteen bags, unless the seller sees what a fan she is. */
export default class Level27889 extends NamedGestureLevelBase<typeof scene> {
  declare protected readonly table: StepTable & { readonly kinds: readonly string[] };
  override readonly showsHow = false;
  protected override readonly boxes = {
    longClick1: { brings: ['move1'] },
    move1: { onto: 'ban', id: 1, does: () => this.#gain(FOR_A_FAN) },
  } as const;
  /** The kind in each slot of the board, by its name. */
  readonly board = new Map<number, string>();
  /** Slots whose lucky card has been paid for. */
  protected readonly paid = new Set<number>();
  wish = '';
  bags = 0;
  tornOpen = 0;
  protected isWarned = false;

  private get kinds(): readonly string[] {
    return this.table.kinds;
  }
  #slot(slot: number): Node {
    return this.named(`slot${slot}`);
  }

  protected async startGame(): Promise<void> {
    for (const [i, kind] of this.kinds.entries()) {
      const card = this.named(`choose${i + 1}`);
      fillCard(card, kind, this.named('iconSpriteNodes').child(kind), '', ROOM);
      onClickEvent(card, () => this.#choose(i));
    }
    onClickEvent(this.at('queding'), () => this.#confirm());
    onClickEvent(this.at('deal'), () => this.#deal());
    await this.speak('start', 'start_2');
    await this.changeScene(() => this.setShown('page_start', false));
    await this.speak('rule');
    this.show('chooser');
    this.state = 'waitTouch';
    this.tell('wish');
  }

  override isQuestion(line: string): boolean {
    return line === 'wish';
  }
  /** The wish is hers to choose; then there is only one button. */
  protected override get extraTip() {
    if (this.tipHelper!.idList.length > 0) return undefined;
    const [name, tip] = this.at('deal').live
      ? (['deal', '点击【拆】'] as const)
      : this.at('queding').live
        ? (['queding', '点击【就它了】'] as const)
        : (['choose1', '选一个想要的'] as const);
    return { thing: this.named(name), gesture: 'tap', tip } as const;
  }

  // ---- the board ---------------------------------------------------------------------------------

  #lay(slot: number, kind: string): void {
    const card = this.#slot(slot);
    this.board.set(slot, kind);
    fillCard(card, kind, this.named('iconSpriteNodes').child(kind), '', ROOM);
    Object.assign(card, { scale: 0.3, active: true, opacity: 255 });
    tween(card).to(0.15, { scale: 1 }, 'backOut').start();
  }
  /** A bag flies there, and its strip is torn off. */
  async #open(slot: number, kind: string): Promise<void> {
    const bag = this.named(`bag${slot}`);
    const strip = bag.child('strip')!;
    const { x, y } = this.#slot(slot);
    const closed = { ...strip.position, angle: 0 };
    Object.assign(bag, { ...SELLER, opacity: 255, active: true });
    await tween(bag).to(FLIGHT_SECONDS, { x, y, scale: 1 }).start().done();
    this.playLevelSound('tear');
    await tween(strip)
      .to(TEAR_SECONDS, { x: closed.x + 60, y: closed.y + 30, angle: -50 })
      .start()
      .done();
    this.#lay(slot, kind);
    Object.assign(bag, { active: false });
    Object.assign(strip, closed);
  }
  #clear(slots: readonly number[]): void {
    for (const slot of slots) {
      this.board.delete(slot);
      this.paid.delete(slot);
      tween(this.#slot(slot))
        .to(0.15, { scale: 1.2 })
        .to(0.2, { scale: 0.2, opacity: 0 })
        .set({ active: false })
        .start();
    }
  }

  /** She may think again until she says so. */
  #choose(i: number): void {
    if (this.state !== 'waitTouch') return;
    this.wish = this.kinds[i]!;
    const { x, y } = this.named(`choose${i + 1}`);
    Object.assign(this.at('gou'), { x: x + 46, y: y + 46 });
    this.show('gou', 'queding');
  }
  #confirm(): void {
    if (this.state !== 'waitTouch') return;
    this.hide('msg', 'chooser');
    this.playAnimation('ban', 'pai');
    this.change('ban', { shows: [`pai${this.kinds.indexOf(this.wish) + 1}`] });
    this.show('deal');
    this.#gain(FIRST);
    this.tell('wished');
  }

  // ---- bags --------------------------------------------------------------------------------------

  #gain(more: number): void {
    this.bags += more;
    this.playLevelSound('bonus');
    this.#count();
  }
  /** Ten more, after a revive or for a video: the game has a button for levels that can do this. */
  func_addBundleTen(): void {
    this.#gain(ONCE_MORE);
  }
  #count(): void {
    this.setText('bags', `还有${this.bags}袋`);
    this.setText('cards', `${Math.min(GOAL, this.tornOpen)}/${GOAL}张`);
  }

  /** A card for every empty slot, as long as there are bags. */
  async #deal(): Promise<void> {
    if (this.state !== 'waitTouch' || this.bags === 0) return;
    this.state = 'checkWin';
    this.playAnimation('nv', 'chai');
    const before = this.tornOpen;
    const opened: Promise<void>[] = [];
    for (const slot of SLOTS) {
      if (this.board.has(slot) || this.bags === 0) continue;
      this.bags--;
      this.tornOpen++;
      opened.push(this.#open(slot, this.kinds[Math.floor(random() * this.kinds.length)]!));
      this.#count();
      await this.wait(DEAL_SECONDS);
    }
    await Promise.all(opened);
    await this.wait(0.3);
    await this.#thank();
    await this.#sweep();
    this.playAnimation('nv', 'animation');
    if (this.tornOpen >= GOAL) return this.finish();
    if (this.bags === 0) return this.#runOut();
    const remark = REMARKS.find(number => before < number && this.tornOpen >= number);
    if (remark) this.tell(`fan${remark}` as LineName<typeof scene>);
    this.state = 'waitTouch';
    if (this.bags > LOW || this.isWarned) return;
    this.isWarned = true;
    this.tell('low');
  }

  /** Each lucky card brings a bag, once. A single one goes; the others are still counted as a pair. */
  async #thank(): Promise<void> {
    const lucky = SLOTS.filter(slot => this.board.get(slot) === this.wish && !this.paid.has(slot));
    if (lucky.length === 0) return;
    for (const slot of lucky) {
      this.paid.add(slot);
      tween(this.#slot(slot)).to(0.3, { scale: 1.2 }).wait(0.6).to(0.3, { scale: 1 }).start();
    }
    this.#gain(lucky.length);
    await this.showTalk('ban_talk', `欧中许愿加${lucky.length}包`, '', THANKS_SECONDS);
    if (lucky.length === 1) this.#clear(lucky);
  }

  /** Up to three alike go together, from the first slot on. Then an empty board counts, or one with nothing twice. */
  async #sweep(): Promise<void> {
    for (const slot of SLOTS) {
      const kind = this.board.get(slot);
      const alike = kind
        ? [slot, ...SLOTS.filter(one => one !== slot && this.board.get(one) === kind)].slice(0, 3)
        : [];
      if (alike.length < 2) continue;
      const found = alike.length === 3 ? 'three' : 'two';
      this.#clear(alike);
      this.#gain(BONUS[found]);
      await this.speak(found);
    }
    const isFull = this.board.size === SLOTS.length;
    if (!isFull && this.board.size > 0) return;
    const found = isFull ? 'different' : 'empty';
    this.#clear(SLOTS);
    await this.speak(found);
    this.#gain(BONUS[found]);
  }

  /** The poster is worth bags, and wins nothing by itself. */
  protected override get isComplete(): boolean {
    return this.tornOpen >= GOAL;
  }
  protected override finishCurStep(): void {
    this.state = 'waitTouch';
  }

  // ---- endings -----------------------------------------------------------------------------------

  async #runOut(): Promise<void> {
    this.saveDeed();
    await this.wrong(1);
    await this.lose();
  }
  protected override async loseAnim(): Promise<void> {
    await this.speak('short');
    this.#clear(SLOTS);
    await this.cut('map1', 'map3', () => this.hide('scene'), '又借了闺蜜的名额\n还是没中');
    await this.speak('lost');
  }
  protected override resume(): void {
    super.resume();
    this.#clear(SLOTS);
    this.func_addBundleTen();
  }

  protected override async winAnim(): Promise<void> {
    this.hide('deal');
    this.#clear(SLOTS);
    await this.speak('enough');
    await this.cut('map1', 'map2', () => this.hide('scene'));
    await this.speak('won', 'won_2', 'won_3', 'won_4');
    this.suc(0.5);
  }
}
