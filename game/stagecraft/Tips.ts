// Chooses the step that the next tip is about, its words, and the deed that a hand shows. Writes the count of steps beside the task.

import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Counter } from './Counter.ts';
import type { Gesture } from './gestures.ts';
import { Hearts } from './Hearts.ts';
import { isCovered, isInReach } from './reach.ts';
import { wordsFrom } from './tipWords.ts';
import { type ExtraTip, hurdlesOn, shortest, type WayTo } from './ways.ts';
import type { TipId, ZcTipHelper } from './ZcTipHelper.ts';

/** The part of a level that its tips need. */
interface Advised {
  /** The nodes of the scene by name. */
  readonly dict: ReadonlyMap<string, Node>;
  readonly titleNode: Node | undefined;
  readonly tipHelper: ZcTipHelper | undefined;
  readonly takesTouches: boolean;
  readonly isDecided: boolean;
  /** A mistake has lost it for good, though it is played to its end. */
  readonly isLostForGood: boolean;
  /** The number of the deed that comes next in a tip, where its way doesn't tell: from 0, or from the last one, which is -1. */
  doneInTip(tip: TipId): number | undefined;
}

/** Below the task, at its right end. */
const COUNT = { x: 196, y: -44 } as const;
const COUNT_LETTERS = { fontSize: 28, outline: { color: '#4a3558', width: 6 } };
/** The count is shown for so many steps or more. */
const COUNTED = 4;
/** With these words a tip sends the player back to the beginning. */
const BEGIN_ANEW = '重新开始';
/** Seconds between two looks whether something can be done for an awaited step. */
const ASKED_AGAIN_SECONDS = 0.5;

/**
 * The number of the deed that comes next, among those that a tip tells one after the other: from 0, or from the last one, which is
 * -1. What has to be done before the last deed of a way are the deeds before it in the tip.
 */
const deedOn = (way: WayTo): number => way.done ?? -1 - hurdlesOn(way);

export class Tips {
  readonly #level: Advised;
  /** How the step of a tip can be done now. */
  readonly #wayOf: (tip: TipId) => WayTo | undefined;
  /** The step of the last tip while nothing can be done for it, and the seconds until that is looked at again. */
  #awaited: { readonly id: TipId; seconds: number } | undefined;
  /** The count as it is written beside the task: "2/5". */
  #counted = '';
  /** How many signs were given. */
  #signs = 0;

  constructor(level: Advised, wayOf: (tip: TipId) => WayTo | undefined) {
    this.#level = level;
    this.#wayOf = wayOf;
  }

  /**
   * The step that comes next among these, or among all open ones, and the way to it: the first of those for which least has to be
   * done before. A thing that others cover comes after those that can be touched.
   */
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

  /** The thing that gives a sign to a player who is stuck: what can be used now, and every second time the place where it goes. */
  nextSign(first?: ExtraTip): { readonly thing: Node; readonly gesture?: Gesture } | undefined {
    const way = first ?? this.next()?.way;
    if (way?.waits) return undefined;
    return way?.onto && this.#signs++ % 2 === 1 ? { thing: way.onto } : way;
  }

  /**
   * The words of a tip, and the deed that a hand shows. They are about the next step, or about `first` if something comes before all
   * steps. After a mistake the words tell what was wrong, but the hand shows the next step, unless all is lost and they say
   * to begin anew.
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
    if (helper.isFailTips) {
      const text = helper.show(1);
      const isOver = this.#level.isLostForGood && text.includes(BEGIN_ANEW);
      return { text, way: isOver ? undefined : shown };
    }
    const id = next?.id ?? helper.idList[0];
    if (id === undefined) return { text: '' };
    helper.told = id;
    if (!way) this.#awaited = { id, seconds: ASKED_AGAIN_SECONDS };
    const deed = this.#level.doneInTip(id) ?? (way && deedOn(way));
    const text = helper.isRinging ? helper.show(1, deed) : helper.get([id], deed);
    return { text: way?.waits ?? text, way: shown };
  }

  /** Every frame: the way to the step of the last tip, as soon as something can be done for it. */
  wayAfterAll(seconds: number): WayTo | undefined {
    const awaited = this.#awaited;
    if (!awaited || !this.#level.takesTouches || (awaited.seconds -= seconds) > 0) return undefined;
    const way = this.#level.tipHelper?.openSteps.includes(awaited.id) ? this.next([awaited.id])?.way : undefined;
    this.#awaited = way ? undefined : { ...awaited, seconds: ASKED_AGAIN_SECONDS };
    return way?.waits ? undefined : way;
  }

  /** Every frame: writes beside the task how many steps are done, unless the scene has a counter or hearts. */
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
