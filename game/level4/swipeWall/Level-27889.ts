import type { Node } from '../../../engine/node.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { LineName } from '../../common/scene.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import type scene from './Level-27889.scene.ts';

const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const GOAL = 100;
/** Bags: at first, for her poster, and after a revive. */
const [FIRST, FOR_A_FAN, ONCE_MORE] = [18, 90, 10];
/** What three of a kind bring, two, an empty board, and nine that are all different. */
const BONUS = { three: 3, two: 1, empty: 5, different: 5 };
/** She says something when she has opened so many. */
const REMARKS = [10, 25, 40, 55, 70, 85] as const;
const DEAL_SECONDS = 0.07;
const LOW = 5;

/** Nobody gets to a hundred with eighteen bags, unless the seller sees what a fan she is. */
export default class Level27889 extends NamedGestureLevelBase<typeof scene> {
  protected override readonly holdSeconds = 1;
  protected override readonly suitW = 92;
  protected override readonly suitH = 84;
  protected override readonly deeds = {
    longClick1: { shows: ['move1'] },
    move1: { onto: 'ban', tip: 1, does: () => this.#gain(FOR_A_FAN) },
  } as const;
  /** The kind in each slot of the board, by its name. */
  readonly board = new Map<number, string>();
  wish = '';
  bags = 0;
  opened = 0;
  protected isWarned = false;

  private get kinds(): readonly string[] {
    return this.table.kinds as readonly string[];
  }
  #slot(slot: number): Node {
    return this.named(`slot${slot}`);
  }

  protected async startGame(): Promise<void> {
    this.playLevelSound('bgm', true);
    for (const slot of SLOTS) onClickEvent(this.#slot(slot), () => this.#choose(slot));
    onClickEvent(this.at('deal'), () => this.#deal());
    await this.speak('start', 'start_2');
    for (const slot of SLOTS) this.#lay(slot, this.kinds[slot - 1]!);
    this.state = 'waitTouch';
    this.tell('wish');
  }

  override isQuestion(line: string): boolean {
    return line === 'wish';
  }
  protected override showTalk(
    ...[bubble, text, sound, hold]: Parameters<NamedGestureLevelBase<typeof scene>['showTalk']>
  ) {
    return super.showTalk(bubble, text, sound, hold);
  }

  // ---- the board ---------------------------------------------------------------------------------

  #lay(slot: number, kind: string): void {
    const card = this.#slot(slot);
    this.board.set(slot, kind);
    this.fillCard(card, kind, this.getSpriteFrame(kind));
    Object.assign(card, { scale: 0.3, active: true, opacity: 255 });
    tween(card).to(0.15, { scale: 1 }, 'backOut').start();
  }
  #clear(slots: readonly number[]): void {
    for (const slot of slots) {
      this.board.delete(slot);
      tween(this.#slot(slot)).to(0.2, { scale: 0.2, opacity: 0 }).set({ active: false }).start();
    }
  }

  #choose(slot: number): void {
    if (this.state !== 'waitTouch' || this.wish !== '') return;
    this.wish = this.board.get(slot)!;
    this.hide('msg');
    this.#clear(SLOTS);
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
    this.setText('cards', `${Math.min(GOAL, this.opened)}/${GOAL}张`);
  }

  /** A card for every empty slot, as long as there are bags. */
  async #deal(): Promise<void> {
    if (this.state !== 'waitTouch' || this.wish === '') return;
    this.state = 'checkWin';
    this.playAnimation('nv', 'chai');
    const before = this.opened;
    let lucky = 0;
    for (const slot of SLOTS) {
      if (this.board.has(slot) || this.bags === 0 || this.opened === GOAL) continue;
      const kind = this.kinds[Math.floor(random() * this.kinds.length)]!;
      this.bags--;
      this.opened++;
      if (kind === this.wish) lucky++;
      this.playLevelSound('tear');
      this.#lay(slot, kind);
      this.#count();
      await this.wait(DEAL_SECONDS);
    }
    await this.wait(0.3);
    const bonus = lucky + this.#settle();
    if (bonus > 0) this.#gain(bonus);
    this.playAnimation('nv', 'animation');
    if (this.opened >= GOAL) return this.#meet();
    const remark = REMARKS.find(number => before < number && this.opened >= number);
    if (remark) this.tell(`fan${remark}` as LineName<typeof scene>);
    if (this.bags === 0) return this.#runOut();
    this.state = 'waitTouch';
    if (this.bags > LOW || this.isWarned) return;
    this.isWarned = true;
    this.tell('low');
  }

  /** Whatever lies there more than once goes, and brings new bags. */
  #settle(): number {
    const groups = this.kinds.map(kind => SLOTS.filter(slot => this.board.get(slot) === kind));
    if (groups.every(({ length }) => length === 1)) {
      this.#clear(SLOTS);
      return BONUS.different;
    }
    const alike = groups.filter(({ length }) => length > 1);
    for (const slots of alike) this.#clear(slots);
    const bonus = alike.reduce((sum, { length }) => sum + (length > 2 ? BONUS.three : BONUS.two), 0);
    return bonus + (this.board.size === 0 ? BONUS.empty : 0);
  }

  /** The poster is worth bags, and wins nothing by itself. */
  protected override finishCurStep(): void {
    this.state = 'waitTouch';
  }

  // ---- endings -----------------------------------------------------------------------------------

  async #runOut(): Promise<void> {
    this.saveDeed();
    await this.wrong(1);
    await this.lose();
  }
  protected override loseAnim(): Promise<void> {
    return this.speak('lost');
  }
  protected override resume(): void {
    super.resume();
    this.func_addBundleTen();
  }

  async #meet(): Promise<void> {
    await this.cut('map1', 'map2', () => this.hide('scene'));
    await this.speak('won', 'won_2', 'won_3', 'won_4');
    this.win(0.5);
  }
}
