// The row `loses` of a scene, which says how its level is lost. `Mistakes` counts them by that rule, and keeps the moments to
// which a revive leads back.

import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { switches } from '../common/switches.ts';
import { Hearts } from './Hearts.ts';

/** `loses: { at: 3, back: 'step' }` in a scene. Where it says nothing, the family has a rule. */
export interface Losing {
  /**
   * The mistake that loses at once: 1 is the first one. With "end" any mistake loses, but only at the end; with "score" the end
   * counts points. Without it no mistake loses.
   */
  readonly at?: number | 'end' | 'score';
  /** The level is played to its end, though `at` mistakes have lost it. */
  readonly inTheEnd?: true;
  /** Nothing tells right from wrong before the end: wrong steps count as progress, too. */
  readonly silent?: true;
  /** The time for it all. When it is over, the level is lost for good. */
  readonly seconds?: number;
  /** When the time is over there is a revive: it goes on from there, with all the time again. */
  readonly lateToo?: true;
  /** A revive after a mistake gives no new time. */
  readonly keepsTime?: true;
  /**
   * Where a revive leads: "mistake" before the mistake that decided, "first" before the first one since the last revive,
   * "veryFirst" before the first one of the whole play, "step" to the beginning of its step, "start" to the beginning of the play.
   * Without it there is no revive.
   */
  readonly back?: 'mistake' | 'first' | 'veryFirst' | 'step' | 'start';
  /** After several mistakes the tip tells the last one. If nothing is said, the first one stays. */
  readonly tells?: 'last';
  /** A revive gives no hearts back: each further mistake loses. */
  readonly keeps?: true;
  /** The text of the offer, if not the usual words. */
  readonly offer?: string;
  /** The offer comes without the wrong mark. */
  readonly unmarked?: true;
  /** The rule instead of this one while `switches.isStrict`: the player wants a wrong step to lose at once. */
  readonly strictly?: Losing;
}

/** The part of the tip helper that hears of deeds and mistakes: the steps of a wrong deed are no progress. */
interface Steps {
  begins(): void;
  spoil(): void;
}

/** The names of rows of hearts. */
export const HEARTS = ['hearts', 'loveValueRoot'] as const;

/** Brings an earlier moment of the play back. */
type GoBack = () => void;
type Moments = { readonly [back in NonNullable<Losing['back']>]?: GoBack };

/** The mistakes so far, and the moments that a revive may lead to. */
export class Mistakes {
  made = 0;
  /** The reason for the loss, as the player reads it. */
  tip = '';
  /** The moments to which a revive would lead if the deed of now were the mistake that decides. */
  #now: Moments = {};
  /**
   * The moments to which a revive leads. They are those of the mistake that decided: the last one where `at` is a number, otherwise
   * the first.
   */
  #decisive: Moments = {};

  constructor(
    readonly usual: Losing,
    readonly scenery: ReadonlyMap<string, Node>,
    readonly steps: () => Steps | undefined,
  ) {}

  get rule(): Losing {
    return (switches.isStrict && this.usual.strictly) || this.usual;
  }

  /** A deed begins, or with `isStep` a step: `moment` leads back to now. */
  begins(moment: GoBack, isStep = false): void {
    this.#now = { start: moment, ...this.#now, mistake: moment, ...(isStep && { step: moment }) };
    this.steps()?.begins();
  }

  /** Counts a mistake, of which `tip` tells the player. True when it loses the level at once. */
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

  /** The mistakes so far lose the level when it comes to its end. */
  get areToldInTheEnd(): boolean {
    const { at, inTheEnd } = this.rule;
    return at === 'end' ? this.made > 0 : inTheEnd === true && this.made >= Number(at);
  }

  /** Leads back to where the rule says, with all tries unless the rule `keeps` them. Nothing where there is no revive. */
  get wayBack(): GoBack | undefined {
    const { back } = this.rule;
    if (!back) return undefined;
    const way = this.#decisive[back];
    if (!way) throw new Error(`a revive should lead back to the "${back}", but nobody has remembered it`);
    return this.#with(way);
  }
  /** The same when the time is over: `now` leads back to this moment. */
  lateWayBack(now: GoBack): GoBack | undefined {
    return this.rule.lateToo && this.#with(now);
  }
  #with(way: GoBack): GoBack {
    return () => {
      way();
      if (!this.rule.keeps) this.made = 0;
      const { veryFirst } = this.#decisive;
      this.#decisive = veryFirst ? { veryFirst } : {};
      this.#show();
    };
  }

  /** Shows the tries that are left, in hearts or as a number, whichever the scene has. */
  #show(): void {
    if (typeof this.rule.at !== 'number') return;
    const left = this.rule.at - this.made;
    for (const name of HEARTS) this.scenery.get(name)?.get(Hearts)?.leave(left);
    const label = this.scenery.get('remainLbl')?.get(Label);
    if (label) label.text = `${left}`;
  }
}
