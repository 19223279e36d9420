// One direction of a scroll view.

import { clock } from '../clock.ts';
import { HAIR } from '../component.ts';
import type { Node } from '../node.ts';
import { type Tween, tween } from '../tween.ts';

/** A flick has run out after this time. */
const COAST_SECONDS = 1;
/** A flick is as fast as the finger was in the last milliseconds, and no flick is shorter. */
const FLICK_MS = { last: 60, least: 30 } as const;
/** A finger that moves no faster, in units a second, has stopped. */
const SLOWEST = 100;
/** How far the content follows a finger that pulls it over its edge. */
const STRETCH = 0.35;
/** Less than anybody sees. */
const SPECK = 0.01;

const MEASURES = {
  x: { size: 'width', scale: 'scaleX', sign: -1 },
  y: { size: 'height', scale: 'scaleY', sign: 1 },
} as const;

/** The content that scrolls, inside its parent. */
interface Scrolled {
  readonly content: Node;
  readonly elastic: boolean;
  moved(): void;
  settle(): void;
}

/** Offsets count from the left or upper edge of the content, whatever the anchors are. */
export class Axis {
  /** Whether the finger may move the content this way. */
  on = false;
  readonly #view: Scrolled;
  readonly #way: 'x' | 'y';
  /** Where the content stands at offset 0, and how far it goes, at the last look. */
  #home: number | undefined;
  #room = 0;
  #glide: Tween<Axis> | undefined;
  #coasting = false;
  /** The last movements of the finger, and when they were made. */
  #pulls: { readonly units: number; readonly made: number }[] = [];

  constructor(view: Scrolled, way: 'x' | 'y') {
    this.#view = view;
    this.#way = way;
  }

  get largest(): number {
    const { size, scale } = MEASURES[this.#way];
    const { content } = this.#view;
    return Math.max(0, content[size] * content[scale] - content.parent![size]);
  }

  get offset(): number {
    const [place, home] = [this.#view.content[this.#way], this.#homeNow()];
    return this.#way === 'x' ? home - place : place - home;
  }
  set offset(offset: number) {
    const { content } = this.#view;
    const place = this.#homeNow() + MEASURES[this.#way].sign * offset;
    if (Math.abs(content[this.#way] - place) < HAIR) return;
    content[this.#way] = place;
    this.#view.moved();
  }

  /** The finger moves this way and has something to move. */
  get loose(): boolean {
    return this.on && this.largest > 0;
  }
  /** It has moved this way at some time, so that its offset means something. */
  get used(): boolean {
    return this.#home !== undefined;
  }
  get gliding(): boolean {
    return this.#glide !== undefined;
  }
  /** Of the finger, in units a second. */
  get speed(): number {
    const now = clock.now();
    const last = this.#pulls.filter(({ made }) => now - made <= FLICK_MS.last);
    const units = last.reduce((sum, pull) => sum + pull.units, 0);
    const speed = (1000 * units) / Math.max(FLICK_MS.least, now - (last[0]?.made ?? now));
    return Math.abs(speed) < SLOWEST ? 0 : speed;
  }

  within(offset: number): number {
    return Math.min(this.largest, Math.max(0, offset));
  }

  /** Keeps the same part in sight when sizes have changed. True when they have. */
  fit(): boolean {
    const home = this.#homeNow();
    const room = this.largest;
    if (!this.on || (home === this.#home && room === this.#room)) return false;
    const { content } = this.#view;
    content[this.#way] = this.#home === undefined ? home : content[this.#way] + home - this.#home;
    this.#home = home;
    this.#room = room;
    return true;
  }

  /** Follows the finger by that much, in the content's parent. */
  pull(units: number): void {
    if (!this.loose) return;
    const before = this.offset;
    const after = before + MEASURES[this.#way].sign * units;
    if (after === this.within(after)) this.offset = after;
    else this.offset = this.#view.elastic ? before + (after - before) * STRETCH : this.within(after);
    const made = clock.now();
    this.#pulls = this.#pulls.filter(pull => made - pull.made <= FLICK_MS.last);
    this.#pulls.push({ units: this.offset - before, made });
  }

  glideTo(offset: number, seconds: number): void {
    this.stop();
    const goal = this.within(offset);
    if (seconds <= 0 || Math.abs(goal - this.offset) < SPECK) {
      this.offset = goal;
      return;
    }
    const arrive = () => {
      this.#glide = undefined;
      this.#view.settle();
    };
    this.#glide = tween<Axis>(this).to(seconds, { offset: goal }, 'cubicOut').call(arrive).start();
  }

  /** Runs on after a flick. At an edge it stops sooner and as softly. */
  coast(): void {
    const { speed, offset } = this;
    const way = this.within(offset + (speed * COAST_SECONDS) / 3) - offset;
    if (way * speed <= 0) return;
    this.glideTo(offset + way, (3 * way) / speed);
    this.#coasting = true;
  }

  /** A finger laid on it stops what a finger began; what code began goes on. */
  catch(): void {
    if (this.#coasting) this.stop();
  }

  stop(): void {
    this.#glide?.stop();
    this.#glide = undefined;
    this.#coasting = false;
    this.#pulls = [];
  }

  #homeNow(): number {
    const { content } = this.#view;
    return edgeOf(content.parent!, this.#way) - edgeOf(content, this.#way) * content[MEASURES[this.#way].scale];
  }
}

/** The left or upper edge of a node, from its anchor. */
function edgeOf(node: Node, way: 'x' | 'y'): number {
  return way === 'x' ? -node.anchorX * node.width : (1 - node.anchorY) * node.height;
}
