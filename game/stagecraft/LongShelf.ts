// Things side by side, more than the screen has room for. A finger that goes along them scrolls; any other one takes a thing out.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { TOUCH_KINDS, type Touch } from '../../engine/touch.ts';
import { Layout, ScrollView } from '../../engine/widgets/index.ts';
import { fisherYatesShuffle } from '../common/LevelUtil.ts';
import { Attention } from './Attention.ts';

/** A finger that rises by this share of its way along the shelf wants the thing. */
const SLOPE = 0.35;
/** Less than that left to scroll to is nothing to scroll to. */
const REST = 30;
/** A finger that trembles less than this still taps. */
const TREMBLE_UNITS = 8;
/** A finger that comes so far so soon only wants to scroll. */
const FLING = { units: 30, ms: 80 } as const;
/** Shelves longer than their window are seen from the end to the beginning first. */
const PEEK = { waits: 0.3, lasts: 0.9 } as const;
/** A tap on a sign at the end goes on by this share of the window. */
const TURN = { share: 0.7, reach: 45, lasts: 0.4 } as const;

/** So long the others close up. */
const CLOSING_SECONDS = 0.15;
/** Whoever reaches for a card so soon after that may get the next one. */
const SLID_SECONDS = 0.35;
/** Higher than any number of cards. */
const BEFORE_ALL = 1000;

/** The thing on a card. A finger on the plate, or on the name, means that. */
export const thingOn = (plate: Node): Node | undefined =>
  plate.name === 'cardPlate' ? plate.parent?.child('thing')?.children[0] : undefined;

/** Lies on the window. "moreLeft" and "moreRight" beside it, where there are any, show that it goes on. */
export class LongShelf extends ScrollView {
  /** How far a finger must go to take a thing out. */
  reach = 5;
  /** Things hang from the finger by their middle, wherever they were taken. */
  centres = false;
  /** The cards had just closed up when the last finger came down: it may have got another one than it meant. */
  hasSlid = false;
  #closedAt = Number.NEGATIVE_INFINITY;
  /** The cards close up, or nobody can have seen yet where they lie now. */
  get isSliding(): boolean {
    return clock.now() < this.#closedAt + SLID_SECONDS * 1000;
  }
  readonly #eyes = { of: 'LongShelf' };
  #hasPeeked = false;
  #isTouched = false;
  #touchedAt = 0;
  #isFlung = false;
  #isSeen = false;

  constructor() {
    super();
    this.horizontal = true;
  }

  override onEnable(): void {
    this.node.on('touchStart', () => this.#notice(true), this.#eyes);
    this.node.on('touchEnd', (touch: Touch) => this.#goOn(touch), this.#eyes);
    this.node.on('touchCancel', () => this.#notice(false), this.#eyes);
    this.#isSeen = false;
    super.onEnable();
  }
  override onDisable(): void {
    for (const kind of TOUCH_KINDS) this.node.off(kind, undefined, this.#eyes);
    this.#showMore(0, 0);
    super.onDisable();
  }

  override lateUpdate(seconds = 0): void {
    this.#closeUp(this.#isSeen ? seconds : CLOSING_SECONDS);
    this.#isSeen = true;
    super.lateUpdate();
    const { x: left } = this.offset;
    const right = this.x.largest - left;
    this.#showMore(left, right);
    if (!this.#hasPeeked && right > REST) this.#peek();
  }

  /** A card whose thing is used up goes, and comes with it again. What has been taken out is seen before all cards. */
  #closeUp(seconds: number): void {
    let isOut = false;
    for (const card of [...this.content.children]) {
      const thing = card.child('thing')?.children[0];
      if (!thing) continue;
      const isTaken = thing.active && thing.zIndex > 0;
      if (isTaken !== card.zIndex > BEFORE_ALL / 2) card.zIndex += isTaken ? BEFORE_ALL : -BEFORE_ALL;
      isOut ||= isTaken;
      const { width } = card.child('cardPlate')!;
      if (thing.active && !(card.active && card.width === width))
        Object.assign(card, { active: true, opacity: 255, width });
      if (thing.active || !card.active) continue;
      this.#closedAt = clock.now();
      const room = Math.max(0, card.width - (width * seconds) / CLOSING_SECONDS);
      Object.assign(card, { active: room > 0, opacity: 0, width: room });
    }
    const row = this.content.get(Layout);
    if (row) row.enabled = !isOut; // it goes by the drawing order
  }
  /**
   * The cards lie in another order each time. Things that belong `together` lie side by side, wherever that is: nobody can
   * scroll with something in his hand.
   */
  mix(together: readonly (readonly string[])[] = []): void {
    const cards = fisherYatesShuffle([...this.content.children]);
    for (const [first, ...others] of together.map(names => names.map(name => `card_${name}`)))
      for (const other of others.toReversed()) {
        const [card] = cards.splice(
          cards.findIndex(({ name }) => name === other),
          1,
        );
        cards.splice(cards.findIndex(({ name }) => name === first) + 1, 0, card!);
      }
    for (const [i, card] of cards.entries()) card.zIndex = i;
  }

  #notice(isTouched: boolean): void {
    this.#isTouched = isTouched;
    if (!isTouched) return;
    this.#touchedAt = clock.now();
    this.hasSlid = this.isSliding;
    this.#isFlung = false;
    this.#hasPeeked = true;
    this.x.stop();
  }

  #showMore(left: number, right: number): void {
    for (const [name, more] of [['moreLeft', left] as const, ['moreRight', right] as const]) {
      const sign = this.node.parent?.child(name);
      if (sign) sign.active = more > REST;
    }
  }

  #peek(): void {
    this.#hasPeeked = true;
    this.scrollToEnd();
    this.after(PEEK.waits, () => !this.#isTouched && this.scrollToStart(PEEK.lasts));
  }

  isAbove(at: Point): boolean {
    return this.node.toLocal(at).y > this.node.box.y + this.node.height;
  }

  /**
   * Up, or anywhere when there is nothing to scroll to on that side. Whoever scrolls takes the thing when he leaves the shelf.
   * So does whoever goes slowly towards a thing of the shelf with which it can be joined.
   */
  gives({ at, startAt }: Touch, partners: readonly Node[] = []): boolean {
    const [across, up] = [at.x - startAt.x, at.y - startAt.y];
    if (this.isAbove(at)) return true;
    const isWayTo = ({ live, worldMiddle }: Node) =>
      live && this.node.holds(worldMiddle) && (worldMiddle.x - at.x) * across > 0;
    const way = Math.hypot(across, up);
    const isEarly = clock.now() - this.#touchedAt < FLING.ms;
    if (way > FLING.units && isEarly) this.#isFlung = true;
    if (way > TREMBLE_UNITS && !isEarly && !this.#isFlung && partners.some(isWayTo)) return true;
    if (this.scrolling) return false;
    if (up > this.reach && up > SLOPE * Math.abs(across)) return true;
    if (this.#isFlung && this.x.largest > REST) return false; // the shelf has come to its end, as he sees now
    const left = across > 0 ? this.offset.x : this.x.largest - this.offset.x;
    return way > Math.max(this.reach, TREMBLE_UNITS) && left < REST;
  }

  /** Which way the sign leads that lies there, over the cards. */
  turnAt(at: Point): -1 | 0 | 1 {
    const isMeant = (name: string) => {
      const sign = this.node.parent?.child(name);
      return sign?.live === true && distance(at, sign.worldMiddle) < TURN.reach;
    };
    return isMeant('moreLeft') ? -1 : isMeant('moreRight') ? 1 : 0;
  }

  /** A tap on the sign that there is more. */
  #goOn({ at, startAt }: Touch): void {
    this.#notice(false);
    if (distance(at, startAt) > TREMBLE_UNITS) return;
    const way = this.turnAt(at);
    if (way === 0) return;
    this.node.closest(Attention)?.answered();
    this.scrollTo({ x: this.offset.x + way * TURN.share * this.node.width }, TURN.lasts);
  }
}
