import { distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { convertPosition, fisherYatesShuffle, follow, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { keepInside } from '../../stagecraft/talk.ts';
import type { TipRow } from '../../stagecraft/ZcTipHelper.ts';
import { type LevelTable, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

export interface WordRow extends TipRow {
  readonly id: string;
  readonly left: string;
  readonly right: string;
}
/** How halves of words are put together, where that is not as usual. */
export interface HalvesRules {
  /** Halves this close are tried as a word. */
  readonly near?: number;
  /** Somebody asks for each word. */
  readonly asks?: true;
}
export interface HalvesTable extends LevelTable, HalvesRules {
  readonly rows: readonly WordRow[];
}

/** Halves that lie closer together are tried as a word. */
const NEAR = 95;
const HOME_SECONDS = 0.2;
const PICTURE = { fades: 0.4, seen: 1.1, flies: 0.3 } as const;
/** From the lower edge of the screen to a picture that is shown large. */
const MARGIN = 12;
/** Until a finished word lies in its place. */
const SETTLED_SECONDS = 2.8;
/** A word is asked for until it is there. */
const ASKED_SECONDS = 600;
/** A word that turns into its picture is read first. */
const READ_SECONDS = 0.5;

const isLeft = (half: Node) => half.name.startsWith('left');
const textOf = (half: Node) => half.child('text')!.get(Label)!.text;

/**
 * Halves of words to push together. Two that are no word push each other away; nothing can be lost. With the option `asks`
 * what is said of a word comes before it: one after the other is asked for, and any other word may be found as well.
 */
export class WordHalvesLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: HalvesTable;
  override readonly showsHow = false;
  /** From the word to its number. */
  protected readonly tuConfig = new Map<string, string>();
  #touch: Fleeting<number | undefined>;
  protected found = 0;
  /** The word that is asked for, and how many lines there were: after the last one it is asked for again. */
  protected asked: string | undefined;
  protected lines = 0;

  get #reach(): number {
    return this.table.near ?? NEAR;
  }

  protected get rows(): readonly WordRow[] {
    return this.table.rows;
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.state = 'init';
    this.setTips(this.rows);
    for (const { id, left, right } of this.rows) this.tuConfig.set(left + right, id);
    this.#deal();
    for (const { id } of this.rows) {
      for (const half of [this.named(`left${id}`), this.named(`right${id}`)]) this.#listen(half);
      tween(this.named(`left${id}`).parent!)
        .to(0.3, { scaleX: 1, scaleY: 1 })
        .start();
    }
    this.#say('start');
    this.after(0.4, () => {
      this.state = 'waitTouch';
    });
  }

  /** In any order in which no word is finished before somebody touches it. */
  #deal(): void {
    const [lefts, rights] = [this.#halves('left'), this.#halves('right')];
    const isWord = (left: Node, right: Node) =>
      this.tuConfig.has(textOf(left) + textOf(right)) && this.getDistanceFromNode(left, right) < this.#reach;
    do {
      const dealt = fisherYatesShuffle(this.rows.map(({ right }) => right));
      for (const [i, right] of rights.entries()) right.child('text')!.get(Label)!.text = dealt[i]!;
    } while (lefts.some(left => rights.some(right => isWord(left, right))));
  }

  #listen(half: Node): void {
    const cell = half.parent!;
    const home = half.position;
    const isHeld = (touch: Touch) => this.#touch === touch.id;
    touchEvent(half, {
      sFunc: touch => {
        if (fingers.isDown(this.#touch) || !this.takesTouches) return;
        this.#touch = touch.id;
        this.playClickSound();
        half.stopTweens();
        const layer = this.named('itemTouchParentNode');
        const place = layer.toLocal(half.worldPosition);
        half.setParent(layer);
        half.position = place;
      },
      mFunc: touch => isHeld(touch) && follow(half, touch),
      eFunc: touch => {
        if (!isHeld(touch)) return;
        this.#touch = undefined;
        const place = cell.toLocal(half.worldPosition);
        half.setParent(cell);
        half.position = place;
        this.checkWinCai(half, touch.at);
        if (!half.active) return;
        if (distance(touch.at, touch.startAt) <= TAP_REACH) {
          this.#shake(half);
          this.guide({ thing: half, gesture: 'carry' });
          return;
        }
        this.#pushAway(half, touch.at);
        tween(half).to(HOME_SECONDS, home).start();
      },
    });
  }

  #halves(side: 'left' | 'right'): Node[] {
    return this.rows.map(({ id }) => this.named(`${side}${id}`)).filter(half => half.active);
  }

  /** A half is tried as a word with the one under the finger, and with all others that lie close to it, the nearest first. */
  protected checkWinCai(half: Node, finger: Point): void {
    for (const other of this.#near(half, finger)) {
      if (isLeft(other) === isLeft(half)) return;
      const [left, right] = isLeft(half) ? [half, other] : [other, half];
      const id = this.tuConfig.get(textOf(left) + textOf(right));
      if (id) return void this.#join(id, left, right);
    }
  }
  /** The halves that lie close to this one: first those with which it could be a word, and the nearest first. */
  #near(half: Node, finger: Point): readonly Node[] {
    const distanceTo = (other: Node) => (isAt(finger, other) ? 0 : this.getDistanceFromNode(other, half));
    const away = (other: Node) => distanceTo(other) + (isLeft(other) === isLeft(half) ? this.#reach : 0);
    const others = [...this.#halves('left'), ...this.#halves('right')];
    const near = others.filter(one => one !== half && distanceTo(one) < this.#reach);
    return near.toSorted((one, other) => away(one) - away(other));
  }

  protected getDistanceFromNode(one: Node, other: Node): number {
    return distance(one.worldPosition, other.worldPosition);
  }

  /** Pushes the half away from one that does not want it, and says so. A tempting pair has a line of its own, named like the two together. */
  #pushAway(half: Node, finger: Point): void {
    const [other] = this.#near(half, finger);
    if (!other) return;
    this.#shake(other);
    const pair = isLeft(half) ? textOf(half) + textOf(other) : textOf(other) + textOf(half);
    this.#say(this.table.lines?.[pair] ? pair : 'no');
  }
  async #say(line: string): Promise<void> {
    const mine = ++this.lines;
    await this.tell(line);
    if (mine === this.lines) this.#ask();
  }
  #ask(): void {
    const open = this.rows.filter(({ id }) => !this.named(id).active);
    if (!this.table.asks || open.length === 0) return;
    const next = open.find(({ id }) => id === this.asked) ?? fisherYatesShuffle([...open])[0]!;
    this.asked = next.id;
    this.showMsg(this.table.lines![next.id]!.text, next.id, ASKED_SECONDS);
  }
  #shake(half: Node): void {
    const { x } = half;
    tween(half)
      .to(0.06, { x: x + 14 })
      .to(0.08, { x: x - 12 })
      .to(0.06, { x })
      .start();
  }

  #join(id: string, left: Node, right: Node): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    const card = this.named(id);
    const slot = this.named(`slot${this.found + 1}`);
    const show = this.#showPlace(card, slot);
    const small = left.width / card.width;
    left.active = false;
    right.active = false;
    this.tipHelper!.delete(id);
    this.found++;
    Object.assign(card, { ...convertPosition(left, card), scale: small, zIndex: this.found }); // the newest lies on top
    const isLast = this.found === this.rows.length;
    const waits = PICTURE.flies + (card.child('effect') ? READ_SECONDS : 0);
    tween(card.child('picture')!).wait(waits).to(PICTURE.fades, { opacity: 255 }).start();
    this.#turn(card);
    const scale = slot.width / card.width;
    tween(card)
      .to(PICTURE.flies, { ...show, scaleX: 1, scaleY: 1 }, 'quadOut')
      .wait(waits - PICTURE.flies + PICTURE.fades + PICTURE.seen)
      .to(PICTURE.flies, { ...convertPosition(slot, card), scaleX: scale, scaleY: scale })
      .start();
    if (isLast) this.state = 'over';
    this.after(0.4, async () => {
      const isAnswer = id === this.asked;
      if (isAnswer && !isLast) await this.wait(READ_SECONDS);
      if (isAnswer) this.#ask();
      await Promise.all([!isAnswer && this.#say(id), isLast && this.wait(SETTLED_SECONDS)]);
      if (isLast) this.finish();
    });
  }

  /** Where a finished word is shown: over the finished ones, so that it hides no half, and whole. */
  #showPlace(card: Node, slot: Node): Point {
    const first = this.named('slot1');
    const top = convertPosition(first, card).y + first.height / 2;
    const { x, y } = convertPosition(slot, card);
    Object.assign(card, { active: true, x, y: Math.min(y, top - card.height / 2) });
    keepInside(card);
    const { x: middle, y: height } = card.worldPosition;
    card.worldPosition = { x: middle, y: height + Math.max(0, MARGIN - card.worldBox().y) };
    return card.position;
  }

  /** The word makes room for what it means. */
  #turn(card: Node): void {
    const effect = card.child('effect');
    if (!effect) return;
    effect.active = true;
    playSpineCallBack(effect, 'animation', false, () => void (effect.active = false));
    tween(card.child('name')!)
      .wait(PICTURE.flies + READ_SECONDS)
      .set({ active: false })
      .start();
  }

  protected override async winAnim(): Promise<void> {
    this.setShown('who', false);
    this.setShown('itemParentNode', false);
    this.setShown('msg', false);
    this.setShown('endPage', true);
    await this.tell('end');
    this.playRight(undefined, 1);
  }
}
