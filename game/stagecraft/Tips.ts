// Tips for the steps that are still to do: the words of a tip, the hand that goes before, and the count beside the task.

import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Counter } from './Counter.ts';
import type { Gesture } from './gestures.ts';
import { Hearts } from './Hearts.ts';
import { isCovered, isInReach } from './reach.ts';
import { wordsFrom } from './tipWords.ts';
import { type ExtraTip, hurdlesOn, shortest, type WayTo } from './ways.ts';
import type { TipId, ZcTipHelper } from './ZcTipHelper.ts';

/** The questions that tips ask their level. */
export interface Advised {
  /** The nodes of the scene by name. */
  readonly dict: ReadonlyMap<string, Node>;
  readonly titleNode: Node | undefined;
  readonly tipHelper: ZcTipHelper | undefined;
  readonly takesTouches: boolean;
  readonly isDecided: boolean;
  /** So many deeds of a tip are done, where its way doesn't tell; below zero it counts from the last one. */
  doneInTip(tip: TipId): number | undefined;
}

/** Below the task, at its right end. */
const COUNT = { x: 196, y: -44 } as const;
const COUNT_LETTERS = { fontSize: 28, outline: { color: '#4a3558', width: 6 } };
/** Fewer steps need no count. */
const COUNTED = 4;
const ASKED_AGAIN_SECONDS = 0.5;

/** Which of a tip's deeds comes next on a way; counted from the end, unless the way knows better. */
const deedOn = (way: WayTo): number => way.done ?? -1 - hurdlesOn(way);

export class Tips {
  readonly #level: Advised;
  /** How the step of a tip can be done now. */
  readonly #wayOf: (tip: TipId) => WayTo | undefined;
  /** The step of the last tip, as long as nothing can be done for it, and the time until that is asked again. */
  #awaited: { readonly id: TipId; seconds: number } | undefined;
  /** The task's count of the steps done. */
  #counted = '';
  #signs = 0;

  constructor(level: Advised, wayOf: (tip: TipId) => WayTo | undefined) {
    this.#level = level;
    this.#wayOf = wayOf;
  }

  /** The first of these steps, or of all open ones, that can be done now. What lies under another thing waits for that. */
  next(among: readonly TipId[] = []): { readonly id: TipId; readonly way: WayTo } | undefined {
    const ids = among.length > 0 ? among : (this.#level.tipHelper?.openSteps ?? []);
    const ways = ids.flatMap(id => {
      const way = this.#wayOf(id);
      return way && isInReach(way.thing) ? [{ id, way }] : [];
    });
    const nearest = shortest(ways.map(({ way }) => way));
    const next = nearest.find(({ waits, thing }) => waits || !isCovered(thing)) ?? nearest[0];
    return ways.find(({ way }) => way === next);
  }

  /** For whoever is stuck: the thing that can be used now, and the next time its place. */
  nextSign(first?: ExtraTip): { readonly thing: Node; readonly gesture?: Gesture } | undefined {
    const way = first ?? this.next()?.way;
    if (way?.waits) return undefined;
    return way?.onto && this.#signs++ % 2 === 1 ? { thing: way.onto } : way;
  }

  /**
   * The tip for the first step that can be done now, unless something else comes first: its words, and the deed that leads to it.
   * After a mistake it tells that one, but the way goes on.
   */
  tell(first?: ExtraTip): { readonly text: string; readonly way?: WayTo | undefined } {
    const helper = this.#level.tipHelper;
    if (helper) helper.told = undefined;
    this.#awaited = undefined;
    if (first && !helper?.isFailTips) return { text: wordsFrom(first.tip, deedOn(first)), way: first };
    if (!helper) return { text: '' };
    const next = this.next(helper.isRinging ? helper.openSteps.slice(0, 1) : []);
    const way = first ?? next?.way;
    const shown = way?.waits ? undefined : way;
    if (helper.isFailTips) return { text: helper.show(1), way: shown };
    const id = next?.id ?? helper.idList[0];
    if (id === undefined) return { text: '' };
    helper.told = id;
    if (!way) this.#awaited = { id, seconds: ASKED_AGAIN_SECONDS };
    const deed = this.#level.doneInTip(id) ?? (way && deedOn(way));
    const text = helper.isRinging ? helper.show(1, deed) : helper.get([id], deed);
    return { text: way?.waits ?? text, way: shown };
  }

  /** Every frame: what the last tip is about may be possible only now. */
  wayAfterAll(seconds: number): WayTo | undefined {
    const awaited = this.#awaited;
    if (!awaited || !this.#level.takesTouches || (awaited.seconds -= seconds) > 0) return undefined;
    const way = this.#level.tipHelper?.openSteps.includes(awaited.id) ? this.next([awaited.id])?.way : undefined;
    this.#awaited = way ? undefined : { ...awaited, seconds: ASKED_AGAIN_SECONDS };
    return way?.waits ? undefined : way;
  }

  /** Every frame: where the scene doesn't show it, the task says how many steps are done. */
  count(): void {
    const { tipHelper, isDecided, takesTouches, titleNode } = this.#level;
    if (tipHelper && takesTouches) tipHelper.isSpoilt = false; // what comes now is another deed
    const { done, all } = tipHelper?.progress ?? { done: 0, all: 0 };
    const count = isDecided || all < COUNTED ? '' : `${done}/${all}`;
    if (!titleNode || count === this.#counted || !(this.#counted || takesTouches)) return;
    this.#counted = count;
    const label =
      titleNode.child('count')?.get(Label) ?? titleNode.add(new Node('count'), COUNT).put(new Label(), COUNT_LETTERS);
    const isCounted = [...this.#level.dict.values()].some(node => node.get(Counter) ?? node.get(Hearts));
    label.text = isCounted ? '' : count;
  }
}
