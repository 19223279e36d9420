// How a level is lost: its scene says it in one row, and only this file counts, decides and finds the way back.

import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { switches } from '../common/switches.ts';
import { Hearts } from './Hearts.ts';

/** `loses: { at: 3, back: 'step' }` in a scene. Where it says nothing, the family has a rule. */
export interface Losing {
  /**
   * The mistake that loses: 1 is the first one. With "end" all are noted, and the end tells; with "score" the end counts points.
   * Without it no mistake loses.
   */
  readonly at?: number | 'end' | 'score';
  /** So many mistakes lose, but not before the end. */
  readonly inTheEnd?: true;
  /** Nothing tells right from wrong before the end: every step counts. */
  readonly silent?: true;
  /** The time for it all. When it is over, the level is lost for good. */
  readonly seconds?: number;
  /** Whoever is late may go on, too: from there, with all the time again. */
  readonly lateToo?: true;
  /** After a mistake the time goes on where it was, not from the beginning. */
  readonly keepsTime?: true;
  /**
   * Where a revive leads: before the last mistake, before the first one since the last revive or of the whole play, to the
   * beginning of its step, or to the start of it all. Without it there is none.
   */
  readonly back?: 'mistake' | 'first' | 'veryFirst' | 'step' | 'start';
  /** After several mistakes the tip tells the last one. If nothing is said, the first one stays. */
  readonly tells?: 'last';
  /** Hearts that are broken stay so after a revive. */
  readonly keeps?: true;
  /** The text of the offer, if not the usual words. */
  readonly offer?: string;
  /** The offer comes without the wrong mark. */
  readonly unmarked?: true;
  /** The rule instead, while the player wants a wrong step to lose at once. */
  readonly strictly?: Losing;
}

/** Keeps count of the steps: what a wrong deed does is no progress. */
interface Steps {
  begins(): void;
  spoil(): void;
}

/** The names of rows of hearts. */
export const HEARTS = ['hearts', 'loveValueRoot'] as const;

type Way = () => void;
type Moments = { readonly [back in NonNullable<Losing['back']>]?: Way };

/** The mistakes so far, and the moments that a revive may lead to. */
export class Mistakes {
  made = 0;
  /** The player hears this of the last one. */
  tip = '';
  /** The moments before the deed and the step of now. */
  #now: Moments = {};
  /** The same before the mistake that a revive undoes: the last one where tries are counted, otherwise the first. */
  #decisive: Moments = {};

  constructor(
    readonly usual: Losing,
    readonly scenery: ReadonlyMap<string, Node>,
    readonly steps: () => Steps | undefined,
  ) {}

  get rule(): Losing {
    return (switches.isStrict && this.usual.strictly) || this.usual;
  }

  /** A step begins, or a deed in it. */
  begins(moment: Way, isStep = false): void {
    this.#now = { start: moment, ...this.#now, mistake: moment, ...(isStep && { step: moment }) };
    this.steps()?.begins();
  }

  /** One more. True when the level is lost by it. */
  add(tip: string): boolean {
    const first = this.#decisive.first ?? this.#now.mistake;
    const veryFirst = this.#decisive.veryFirst ?? first;
    const { nextLoses } = this;
    this.made++;
    const { at, keeps, silent } = this.rule;
    if (!silent) this.steps()?.spoil();
    const isSpent = keeps === true && this.made > Number(at);
    const isTried = typeof at === 'number' ? this.made <= at : at === undefined;
    const isDecisive = this.made === 1 || isTried || isSpent;
    if (isDecisive || this.rule.tells === 'last') this.tip = tip;
    if (isDecisive) {
      this.#decisive = { ...this.#now, ...(first && { first, veryFirst }) };
    }
    this.#show();
    return nextLoses;
  }

  /** The next mistake loses at once. */
  get nextLoses(): boolean {
    const { at, inTheEnd, keeps } = this.rule;
    const made = this.made + 1;
    return !inTheEnd && (made === at || (keeps === true && made > Number(at)));
  }

  get areToldInTheEnd(): boolean {
    const { at, inTheEnd } = this.rule;
    return at === 'end' ? this.made > 0 : inTheEnd === true && this.made >= Number(at);
  }

  /** Back, with all tries unless the rule keeps them; nothing where the rule has no way back. */
  get wayBack(): Way | undefined {
    const { back } = this.rule;
    if (!back) return undefined;
    const way = this.#decisive[back];
    if (!way) throw new Error(`a revive should lead back to the "${back}", but nobody has remembered it`);
    return this.#with(way);
  }
  /** The same for who is late, though nobody made a mistake: `now` brings this moment back. */
  lateWayBack(now: Way): Way | undefined {
    return this.rule.lateToo && this.#with(now);
  }
  #with(way: Way): Way {
    return () => {
      way();
      if (!this.rule.keeps) this.made = 0;
      const { veryFirst } = this.#decisive;
      this.#decisive = veryFirst ? { veryFirst } : {};
      this.#show();
    };
  }

  /** Hearts, or the number of tries that are left, whichever the scene has. */
  #show(): void {
    if (typeof this.rule.at !== 'number') return;
    const left = this.rule.at - this.made;
    for (const name of HEARTS) this.scenery.get(name)?.get(Hearts)?.leave(left);
    const label = this.scenery.get('remainLbl')?.get(Label);
    if (label) label.text = `${left}`;
  }
}
