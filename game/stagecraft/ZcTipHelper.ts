// The tips for a player who is stuck: one tip for each step that is not done yet.

import { assets } from '../../engine/assets.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { tween } from '../../engine/tween.ts';
import { deepCopy, fisherYatesShuffle } from '../common/LevelUtil.ts';
import { levelEvents } from '../common/levelEvents.ts';
import { wordsFrom } from './tipWords.ts';

export type TipId = number | string;

export interface TipRow {
  readonly id: TipId;
  /** The tip. A mark ("|") stands before each deed after the first. */
  readonly tips?: string;
  /** The tip when this step has lost the level. */
  readonly errorTips?: string;
  /** The steps and openers that come first. */
  readonly after?: readonly (number | string)[];
}

/** The id of the only tip of a level in which something went wrong. */
export const FAIL_TIP = '1024';

const RING_PICTURE = 'resources/vulko_qiv/level/tip_ring.png';
/** Wider than the thing that it shows, and never too small to be seen. */
const RING_MARGIN = 50;
const SMALLEST_RING = 130;

/** Where rings are drawn, if not beside their things: for all of them, or for each. */
export type RingLayer = Node | ((thing: Node) => Node | undefined);

/** The helper of the level that is played now, for the screens around it. */
export const current: { ZcTipsHelper: ZcTipHelper | undefined } = { ZcTipsHelper: undefined };

export class ZcTipHelper extends Component {
  /** The rows as the level gave them, in a copy. */
  readonly data: TipRow[] = [];
  /** Steps still to do that have a tip; the first one is the current step. */
  readonly idList: TipId[] = [];
  /** Steps done, in the order in which they were done. */
  readonly delete_ids: TipId[] = [];
  readonly tips: string[] = [];
  readonly tips_record: string[] = [];
  readonly tips_record_id: TipId[] = [];
  /** The only tip tells what went wrong. */
  isFailTips = false;
  isRandom = false;
  type: '文字提示' | '绿圈提示' = '文字提示';
  /** A node that is to be ringed carries its tip under this key. */
  readonly tipKey = 'zcTip';
  readonly unfinishDefaultTips = '还没完成';
  /** The nodes to be ringed; their places in this list are the ids of their tips. */
  #ringed: readonly Node[] = [];
  #layer: RingLayer | undefined;
  /** All steps that had a tip in the beginning, and their rows. A mistake takes their tips away, but not these. */
  #steps: readonly TipId[] = [];
  #rows: readonly TipRow[] = [];
  #done = new Set<string>();
  /** Steps that were done, but wrongly: they are no progress. */
  #wrong = new Set<string>();
  /** Steps that were done by the deed of now. */
  #deed: string[] = [];
  /** The deed of now is wrong: all steps that it does are done wrongly. */
  isSpoilt = false;
  readonly #rings = new Map<TipId, Node>();
  /** What a ring lies round: the thing that the tip is for, unless a family knows better. Without an answer there is no ring. */
  pointsAt: (thing: Node) => Node | undefined = thing => thing;
  /** The step that the last tip was about. */
  told: TipId | undefined;

  override onEnable(): void {
    current.ZcTipsHelper = this;
  }
  override onDisable(): void {
    if (current.ZcTipsHelper === this) current.ZcTipsHelper = undefined;
  }

  /** A deed begins. */
  begins(): void {
    this.#deed = [];
    this.isSpoilt = false;
  }
  /** The deed of now turns out to be wrong. */
  spoil(): void {
    this.isSpoilt = true;
    for (const id of this.#deed) this.#wrong.add(id);
  }

  /** Whether a step was done, but wrongly. */
  wentWrong(step: TipId | Node): boolean {
    return this.#wrong.has(String(step instanceof Node ? this.getID(step) : step));
  }

  /** How many of `all` steps were done rightly (`done`) and wrongly. */
  get progress(): { readonly done: number; readonly wrong: number; readonly all: number } {
    let done = 0;
    let wrong = 0;
    for (const step of this.#steps) {
      const id = String(step);
      if (this.#done.has(id)) this.#wrong.has(id) ? wrong++ : done++;
    }
    return { done, wrong, all: this.#steps.length };
  }

  /** Steps still to do, also when the tip only tells what went wrong. */
  get openSteps(): readonly TipId[] {
    return this.isFailTips ? this.#steps.filter(id => !this.#done.has(String(id))) : this.idList;
  }

  /** Remembers what is to do and what is done. Returns a function that brings that back. */
  remember(): () => void {
    const lists = this.#lists.map(list => [list, [...list]] as const);
    const { isFailTips, isRandom, type } = this;
    const [ringed, layer, steps, rows] = [this.#ringed, this.#layer, this.#steps, this.#rows];
    const [done, wrong] = [new Set(this.#done), new Set(this.#wrong)];
    return () => {
      this.#hideRings();
      for (const [list, before] of lists) list.splice(0, list.length, ...before);
      Object.assign(this, { isFailTips, isRandom, type });
      [this.#ringed, this.#layer, this.#steps, this.#rows] = [ringed, layer, steps, rows];
      [this.#done, this.#wrong] = [new Set(done), new Set(wrong)];
    };
  }
  get #lists(): unknown[][] {
    return [this.data, this.idList, this.delete_ids, this.tips, this.tips_record, this.tips_record_id];
  }

  /** Sets the tips, in the order of the rows, or in any if `random`. Rows without a text have no tip. */
  initWordTip(rows: readonly TipRow[], random = false): void {
    const copy = deepCopy(rows); // the rows may be this helper's own
    for (const list of this.#lists) list.length = 0;
    this.data.push(...copy);
    for (const { id, tips: text } of copy) {
      if (text === '' || text === undefined) continue;
      this.idList.push(id);
      this.tips.push(wordsFrom(text));
      this.tips_record.push(this.unfinishDefaultTips);
      this.tips_record_id.push(id);
    }
    if (!this.isFailTips) {
      this.#steps = [...this.idList];
      this.#rows = copy;
      this.#done.clear();
      this.#wrong.clear();
    }
    if (random) fisherYatesShuffle(this.idList);
    this.isRandom = random;
    this.type = '文字提示';
    this.#ringed = [];
    this.#hideRings();
  }

  /** Tips that also ring a node on `layer`. Each node carries its text under `tipKey`. */
  initGreenCircle(nodes: readonly Node[], layer?: RingLayer, random = false): void {
    this.initWordTip(
      nodes.map((node, id) => ({ id, tips: this.getGreenTip(node) })),
      random,
    );
    this.type = '绿圈提示';
    this.#ringed = [...nodes];
    this.#layer = layer;
  }

  /** Whether the tips also ring their things. */
  get isRinging(): boolean {
    return this.type === '绿圈提示';
  }

  getGreenTip(node: Node): string | undefined {
    const text = (node as unknown as Record<string, string | undefined>)[this.tipKey];
    return text || undefined;
  }

  /** From now on the tip says what went wrong. */
  setFailTips(text: string): void {
    this.isFailTips = true;
    this.initWordTip([{ id: FAIL_TIP, tips: text }]);
    levelEvents.emit('level_setFailTips', wordsFrom(text));
  }

  /** The tips of the next `count` steps, a line each, from the given `deed` on. Rings their things. */
  show(count: number, deed?: number): string {
    const ids = this.idList.slice(0, count);
    for (const id of ids) this.#ring(id);
    return this.get(ids, deed);
  }

  get(ids: readonly TipId[], deed?: number): string {
    return ids.map(id => wordsFrom(this.getData(id)?.tips ?? '', deed)).join('\n');
  }

  /** The row of a step. Of several the one with its tip counts. */
  getData(id: TipId): TipRow | undefined {
    const rows = [...this.data, ...this.#rows].filter(row => String(row.id) === String(id));
    return rows.find(({ tips }) => tips) ?? rows[0];
  }

  /** The id of a ringed node's tip. */
  getID(node: Node): TipId | undefined {
    const index = this.#ringed.indexOf(node);
    return index < 0 ? undefined : index;
  }

  /** The step is done: its tip is not needed any more. A ringed node stands for its step. */
  delete(step: TipId | Node): void {
    const id = step instanceof Node ? this.getID(step) : step;
    if (id === undefined || this.delete_ids.some(done => String(done) === String(id))) return;
    this.delete_ids.push(id);
    this.#deed.push(String(id));
    this.#done.add(String(id));
    if (this.isSpoilt) this.#wrong.add(String(id));
    levelEvents.emit('zc_tips_delete', this.told === undefined || String(this.told) === String(id));
    const index = this.idList.findIndex(open => String(open) === String(id));
    if (index < 0) return; // a step without a tip
    this.idList.splice(index, 1);
    this.#rings.get(id)?.destroy();
    this.#rings.delete(id);
  }

  /** A step that the player took back is the next one to do. */
  undo(step: TipId): void {
    const index = this.delete_ids.findIndex(done => String(done) === String(step));
    if (index < 0) return;
    this.idList.unshift(...this.delete_ids.splice(index, 1));
    for (const steps of [this.#done, this.#wrong]) steps.delete(String(step));
  }

  updateRecordTip(index: number, text: string): void {
    this.tips_record[index] = text;
    console.log('提示信息:', this.tips_record);
  }

  clearRecordTip(): void {
    this.tips_record.length = 0;
  }

  // ---- rings ---------------------------------------------------------------------------------------

  #ring(id: TipId): void {
    const node = this.#pointedAt(id);
    const layer = (typeof this.#layer === 'function' ? node && this.#layer(node) : this.#layer) ?? node?.parent;
    if (this.type !== '绿圈提示' || !node?.valid || !layer?.valid) return;
    if (this.#rings.has(id)) return;
    const ring = Object.assign(layer.add(new Node('tipRing')), { zIndex: 999, opacity: 0 });
    this.#lay(ring, node);
    const picture = ring.put(new Sprite());
    assets.texture(RING_PICTURE).then(
      texture => void (picture.frame = { texture }),
      error => console.warn('a tip goes without its ring:', error),
    );
    tween(ring).to(0.3, { opacity: 255 }).start();
    tween(ring).to(0.6, { scale: 1.1 }, 'sineInOut').to(0.6, { scale: 1 }, 'sineInOut').forever().start();
    this.#rings.set(id, ring);
  }
  #pointedAt(id: TipId): Node | undefined {
    const thing = this.#ringed[Number(id)];
    return thing && this.pointsAt(thing);
  }
  #lay(ring: Node, { worldMiddle, width, height }: Node): void {
    const [wide, high] = [width, height].map(size => Math.max(SMALLEST_RING, size + RING_MARGIN));
    Object.assign(ring, { position: ring.parent!.toLocal(worldMiddle), width: wide, height: high });
  }

  /** Every frame: a ring follows its thing, as two answers may change places under it. */
  override update(): void {
    for (const [id, ring] of this.#rings) {
      const thing = this.#pointedAt(id);
      ring.active = thing !== undefined;
      if (thing?.valid && ring.parent) this.#lay(ring, thing);
    }
  }

  #hideRings(): void {
    for (const ring of this.#rings.values()) ring.destroy();
    this.#rings.clear();
  }
}
