// What is still to do, and the way to it: the words of a tip, the hand that goes before, and the count beside the task.

import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import type { TipId, ZcTipHelper } from '../level3/ZcTipHelper.ts';
import { asksFor, type Gesture } from './gestures.ts';

/** What does a step, and how; while that is hidden, what may bring it to light. */
export interface WayTo {
  readonly thing: Node;
  readonly gesture: Gesture;
  readonly onto?: Node | undefined;
  readonly isInSight: boolean;
}

/** What tips ask of their level. */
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
/** What shows in other scenes how far the player is. */
const COUNTS =
  /^(progress|labProgress|countLabel|counts|counters|lblCount|lb_clue_count|scoreLabel|hearts|loveValueRoot|lblSubtitle)/;
/** Fewer steps need no count. */
const COUNTED = 4;

export class Tips {
  readonly #level: Advised;
  /** How the step of a tip can be done now. */
  readonly #wayOf: (tip: TipId) => WayTo | undefined;
  /** What the player had to find. */
  #hidden: ReadonlySet<Node> = new Set();
  /** What the task says of the steps done. */
  #counted = '';
  #signs = 0;

  constructor(level: Advised, wayOf: (tip: TipId) => WayTo | undefined) {
    this.#level = level;
    this.#wayOf = wayOf;
  }

  /** The level begins. */
  begin(): void {
    this.#hidden = new Set([...this.#level.dict.values()].filter(node => !node.active));
  }

  /** The first of these steps, or of all that are open, that can be done now. */
  next(among: readonly TipId[] = []): { readonly id: TipId; readonly way: WayTo } | undefined {
    const ids = among.length > 0 ? among : (this.#level.tipHelper?.openSteps ?? []);
    const ways = ids.flatMap(id => {
      const way = this.#wayOf(id);
      return way ? [{ id, way }] : [];
    });
    return ways.find(({ way }) => way.isInSight) ?? ways[0];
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

  /** "Open this, give that": what is open by now is not told, but all from the clause on that asks for what the hand does. */
  #withoutDone(text: string, { thing, onto, isInSight, gesture }: WayTo): string {
    const wasHidden = [thing, onto].some(node => node?.live && this.#hidden.has(node));
    if (!isInSight || !wasHidden) return text;
    const clauses = text.split('，');
    return clauses
      .slice(clauses.findLastIndex(clause => asksFor(clause, gesture)))
      .join('，')
      .replace(/^(再|随后|然后)/, '');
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
    label.text = this.#isCountedInScene() ? '' : count;
  }
  #isCountedInScene(): boolean {
    return [...this.#level.dict].some(
      ([name, node]) => COUNTS.test(name) || /\d\/\d/.test(node.get(Label)?.text ?? ''),
    );
  }
}
