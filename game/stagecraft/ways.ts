// Finds the way to a step: the deed that can be done for it now. Where its thing is still hidden, that is the deed that brings the
// thing to light, and so on, one behind the other.

import type { Node } from '../../engine/node.ts';
import type { Gesture } from './gestures.ts';
import type { TipId } from './ZcTipHelper.ts';

/** A deed that leads to a step: a gesture on a thing, which may be carried `onto` a place. */
export interface WayTo {
  readonly thing: Node;
  readonly gesture: Gesture;
  readonly onto?: Node | undefined;
  /** Hidden things that must be seen before, besides the thing and the place. */
  readonly needs?: readonly Node[];
  /** Things that must go away before. */
  readonly behind?: readonly Node[];
  /**
   * How many deeds are left between this one and the end of the step. 0 is the step itself. Where nothing is said, what is hidden
   * is counted.
   */
  readonly before?: number;
  /** How many of the deeds that the step's tip tells are done, where `before` can't say it. */
  readonly done?: number;
  /** Nothing has to be done, as all stands right already: the tip says this instead. */
  readonly waits?: string;
}

/** A deed that no step stands for, and the words of its tip. */
export interface ExtraTip extends WayTo {
  readonly tip: string;
}

/** A deed that is possible now, or will be when what hides it has gone. It does a step, or only brings or hides things. */
export interface Move extends WayTo {
  readonly step?: TipId | undefined;
  /** Steps that it prepares. */
  readonly for?: readonly TipId[];
  readonly brings: readonly Node[];
  readonly hides: readonly Node[];
}

/** Hidden things without which the deed can't be done. The place comes first, as tips speak of it first. */
const missingOn = ({ thing, onto, needs = [] }: WayTo) =>
  [...[onto, thing].filter(node => node?.live === false), ...needs] as Node[];

/** How much has to be done before a step can be finished this way; 0 where the deed does it. */
export const hurdlesOn = (way: WayTo): number => way.before ?? missingOn(way).length + (way.behind?.length ?? 0);

/** Those of the ways that have the fewest hurdles. */
export function shortest(ways: readonly WayTo[]): readonly WayTo[] {
  const least = Math.min(...ways.map(hurdlesOn));
  return ways.filter(way => hurdlesOn(way) === least);
}

/** The same way, for a step to which it only leads: so many deeds come after it. */
export const beforehand = (way: WayTo | undefined, deeds = 1): WayTo | undefined =>
  way && { ...way, before: hurdlesOn(way) + deeds };

/**
 * The way to the nearest of the moves that are meant. None while something is missing that no other move brings: it may still come
 * by itself.
 */
export function wayAmong(moves: readonly Move[], isMeant: (move: Move) => boolean): WayTo | undefined {
  const others = moves.filter(move => !isMeant(move));
  const ways = moves.filter(isMeant).flatMap((way): readonly WayTo[] => {
    const bring = missingOn(way).map(node => (move: Move) => move.brings.some(one => node.isWithin(one)));
    const clear = (way.behind ?? []).map(node => (move: Move) => move.hides.includes(node));
    const openers = new Map<Node, WayTo>(); // one may bring both the thing and its place
    for (const isOpener of way.before === undefined ? [...bring, ...clear] : []) {
      const opener = wayAmong(others, isOpener);
      if (!opener) return [];
      openers.set(opener.thing, opener);
    }
    const [first] = openers.values();
    const before = [...openers.values()].reduce((sum, opener) => sum + hurdlesOn(opener) + 1, 0);
    return [first ? { ...first, before } : way];
  });
  return shortest(ways)[0];
}
