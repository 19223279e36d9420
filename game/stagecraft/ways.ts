// How a step can be done now. Where it is still hidden, the way leads to what brings it to light, one thing behind the other.

import type { Node } from '../../engine/node.ts';
import type { Gesture } from './gestures.ts';
import type { TipId } from './ZcTipHelper.ts';

export interface WayTo {
  readonly thing: Node;
  readonly gesture: Gesture;
  readonly onto?: Node | undefined;
  /** So much has to be opened or prepared before, and this first. If nothing is said, what can be seen can be done. */
  readonly before?: number;
  /** So much of what the step's tip asks for is done. What was found on the way needs not be counted. */
  readonly done?: number;
}

/** Something that can be done, for a step or only to get at something. */
export interface Move extends WayTo {
  readonly step?: TipId | undefined;
  readonly brings: readonly Node[];
}

/** Things that nothing brings to light may still come by themselves. */
export const UNKNOWN = 99;

/** Tips speak of the place first. */
const hiddenOn = ({ thing, onto }: WayTo) => [onto, thing].filter(node => node?.live === false) as Node[];

export const hurdlesOn = (way: WayTo): number => way.before ?? hiddenOn(way).length;

/** The way on which least has to be done before. */
export function shortest<Way extends WayTo>(ways: readonly Way[]): Way | undefined {
  const least = Math.min(...ways.map(hurdlesOn));
  return ways.find(way => hurdlesOn(way) === least);
}

/** The way to one of the moves that are meant. */
export function wayAmong(moves: readonly Move[], isMeant: (move: Move) => boolean): WayTo | undefined {
  const others = moves.filter(move => !isMeant(move));
  const ways = moves.filter(isMeant).map((way): WayTo => {
    if (hurdlesOn(way) === 0) return way;
    const openers = new Map<Node, WayTo>(); // one may bring both the thing and its place
    let before = 0;
    for (const node of hiddenOn(way)) {
      const opener = wayAmong(others, ({ brings }) => brings.some(one => node.isWithin(one)));
      if (!opener || !openers.has(opener.thing)) before += opener ? hurdlesOn(opener) + 1 : UNKNOWN;
      if (opener) openers.set(opener.thing, opener);
    }
    const [first = way] = openers.values();
    return { ...first, before };
  });
  return shortest(ways);
}
