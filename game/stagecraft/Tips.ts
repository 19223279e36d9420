// Tips for the steps that are still to do: the words of a tip, the hand that goes before, and the count beside the task.

import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Counter } from './Counter.ts';
import type { Gesture } from './gestures.ts';
import { Hearts } from './Hearts.ts';
import { hurdlesOn, shortest, UNKNOWN, type WayTo } from './ways.ts';
import type { TipId, ZcTipHelper } from './ZcTipHelper.ts';

/** The questions that tips ask their level. */
export interface Advised {
  /** The nodes of the scene by name. */
  readonly dict: ReadonlyMap<string, Node>;
  readonly titleNode: Node | undefined;
  readonly tipHelper: ZcTipHelper | undefined;
  readonly takesTouches: boolean;
  readonly isDecided: boolean;
}

/** Below the task, at its right end. */
const COUNT = { x: 196, y: -44 } as const;
const COUNT_LETTERS = { fontSize: 28, outline: { color: '#4a3558', width: 6 } };
/** Fewer steps need no count. */
const COUNTED = 4;

/** The beginning of a clause that says what to do. Any other one belongs to the clause before it. */
const DEED = /^(再|随后|然后|先|最后|拖|点|双击|长按|按|[上下左右]*[滑划]|选|使用|打开|把(?!它)|出现|看到)/;
/** The words of a tip from its clause `first` on, or its last ones. */
export function fromClause(text: string, first: number): string {
  const clauses = text.split('，');
  let from = Math.max(0, first < 0 ? clauses.length + first : first);
  while (from > 0 && !DEED.test(clauses[from]!)) from--;
  return clauses
    .slice(from)
    .join('，')
    .replace(/^(再|随后|然后|(出现|看到).+?，)/, '');
}
/** A clause of a tip tells what another step does, in its words or by the thing that it is done to. */
export const isAbout = (clause: string, step: string) =>
  /[给到]/.test(clause) ? step.endsWith(clause.replace(/^拖动/, '')) : step.includes(clause.slice(-2));

export class Tips {
  readonly #level: Advised;
  /** How the step of a tip can be done now. */
  readonly #wayOf: (tip: TipId) => WayTo | undefined;
  /** All that can be done without being a step. */
  readonly #besides: () => readonly WayTo[];
  readonly #shown = new Set<string>();
  /** Things that had to be opened or made for those that the player has found. */
  readonly #openers = new Map<Node, ReadonlySet<Node>>();
  /** The task's count of the steps done. */
  #counted = '';
  #signs = 0;

  constructor(level: Advised, wayOf: (tip: TipId) => WayTo | undefined, besides: () => readonly WayTo[] = () => []) {
    this.#level = level;
    this.#wayOf = wayOf;
    this.#besides = besides;
  }

  /** These things were brought to light by another one, perhaps with the help of a place. */
  opened(things: readonly Node[], by: Node, place?: Node): void {
    const openers = new Set([...this.#openersOf(by), ...this.#openersOf(place), by]);
    for (const thing of things) this.#openers.set(thing, openers);
  }
  #openersOf(thing: Node | undefined): Iterable<Node> {
    return thing ? (this.#openers.get(thing) ?? this.#openersOf(thing.parent)) : [];
  }

  /** The first of these steps, or of all that are open, that can be done now. */
  next(among: readonly TipId[] = []): { readonly id: TipId; readonly way: WayTo } | undefined {
    const ids = among.length > 0 ? among : (this.#level.tipHelper?.openSteps ?? []);
    const ways = new Map(ids.map(id => [id, this.#wayOf(id)]));
    const way = shortest([...ways.values()].filter(one => one !== undefined));
    const id = way ? ids.find(one => ways.get(one) === way) : ids[0];
    if (id === undefined) return undefined;
    if (way && hurdlesOn(way) < UNKNOWN) return { id, way };
    const other = this.#level.tipHelper?.isFailTips ? undefined : this.#nextBeside();
    return other ? { id, way: other } : way && { id, way };
  }

  /** Deeds that are no steps may lead on: each in turn. */
  #nextBeside(): WayTo | undefined {
    const ways = this.#besides().filter(one => hurdlesOn(one) === 0);
    const nameOf = ({ thing, onto }: WayTo) => `${thing.name} ${onto?.name}`;
    if (ways.every(one => this.#shown.has(nameOf(one)))) this.#shown.clear();
    const next = ways.find(one => !this.#shown.has(nameOf(one)));
    if (next) this.#shown.add(nameOf(next));
    return next;
  }

  /** For whoever is stuck: the thing that can be used now, and the next time its place. */
  nextSign(): { readonly thing: Node; readonly gesture?: Gesture } | undefined {
    const way = this.next()?.way;
    return way?.onto && this.#signs++ % 2 === 1 ? { thing: way.onto } : way;
  }

  /** The tip for the first step that can be done now, and the way to it. After a mistake it tells that one, but the way goes on. */
  tell(): { readonly text: string; readonly way?: WayTo } {
    const helper = this.#level.tipHelper;
    if (!helper) return { text: '' };
    const next = this.next(helper.isRinging ? helper.idList.slice(0, 1) : []);
    if (helper.isFailTips) return { text: helper.show(1), ...(next && { way: next.way }) };
    const id = next?.id ?? helper.idList[0];
    if (id === undefined) return { text: '' };
    const text = helper.isRinging ? helper.show(1) : helper.get([id]);
    return next ? { text: this.#withoutDone(text, next.way), way: next.way } : { text };
  }

  /** "Open this, give that": of what must be done before, each thing has its clause, and what is done is not told. */
  #withoutDone(text: string, way: WayTo): string {
    const opened = new Set([...this.#openersOf(way.thing), ...this.#openersOf(way.onto)]).size;
    const clauses = text.split('，').length;
    return fromClause(text, Math.max(0, Math.min(Math.max(opened, way.done ?? 0), clauses - 1 - hurdlesOn(way))));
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
