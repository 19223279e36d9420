import type { Opening } from '../../stagecraft/openings.ts';
import type { Option, WallTable } from '../../stagecraft/WallLevelBase.ts';
import type { Sums } from './formula.ts';

/** 0 the third one, 1 and 2 the two on the wall, 3 none. */
export type Taken = 0 | 1 | 2 | 3;

/** A stage: how much falls, and what stands on its wall. `left` may stand on either side. */
export interface BandRow {
  readonly state: string;
  readonly good: number;
  readonly bad: number;
  readonly left: Option & { readonly gives: string };
  readonly right: Option & { readonly gives: string };
  /** The thing that a gesture on the wall brings out. */
  readonly middle?: Option & { readonly gives: string };
  readonly opening?: Opening;
  readonly answers: readonly Taken[];
}

/** The way looks the same again after so many units. */
export const ROUND = 1050;

/** How the runner looks from a value on. */
interface RunLook {
  readonly at: number;
  readonly shows: readonly string[];
  readonly size: number;
  readonly lift: number;
}

/** Which look belongs to a value. */
export const lookAt = (looks: readonly { readonly at: number }[], value: number, isRising: boolean): number =>
  Math.max(
    0,
    looks.findLastIndex(({ at }) => (isRising ? value >= at : value <= at)),
  );

/** A run as the scene tells it. */
export interface Run {
  readonly from: number;
  readonly goal: number;
  readonly unit: number;
  /** The worth of a good thing in some steps. */
  readonly units: Readonly<Record<string, number>>;
  readonly sums: Sums;
  readonly steps: number;
  /** Things that each wall brings the runner to wear: "4_1" is the first thing of step 4. */
  readonly wears: Readonly<Record<string, { readonly shows: readonly string[]; readonly hides: readonly string[] }>>;
  readonly looks: readonly RunLook[];
  /** All looks are figures of their own, and not clothes. */
  readonly isSomebodyElse: boolean;
  readonly drops: Readonly<Record<string, readonly string[]>>;
  /** The change of the value for taking nothing, in some steps. */
  readonly idle: Readonly<Record<string, string>>;
  /** A wall waits until its line is said. Elsewhere it is said while the wall comes. */
  readonly hintsFirst: boolean;
  /** The run goes on while somebody still talks about what was taken. */
  readonly runsOn: boolean;
  readonly seconds: number;
  /** A runner who stands no further beside a thing on the wall takes it, if not as in other levels. */
  readonly reach?: number;
  readonly tool?: {
    readonly onto: string;
    readonly since: number;
    /** It puts the two things of the wall together, it adds this to the value, or it takes the third thing at once. */
    readonly use: 'opens' | 'takes' | number;
  };
}

export interface RunTable extends WallTable {
  readonly run: Run;
  readonly stateConfig: readonly BandRow[];
}
