// How a step can be done now. Where it is still hidden, the way leads to what brings it to light, one thing behind the other.

import type { Node } from '../../engine/node.ts';
import type { Gesture } from './gestures.ts';
import type { TipId } from './ZcTipHelper.ts';

export interface WayTo {
  readonly thing: Node;
  readonly gesture: Gesture;
  readonly onto?: Node | undefined;
  /** Besides thing and place: what is still missing, and what still lies over it. */
  readonly needs?: readonly Node[];
  readonly behind?: readonly Node[];
  /** So much has to be opened or prepared before, and this first. If nothing is said, what can be seen can be done. */
  readonly before?: number;
  /** So many deeds of the step's tip are done, where neither the gesture nor what comes before tells which one it is. */
  readonly done?: number;
  /** Nothing is to be done, as all stands right already, and the tip says this. */
  readonly waits?: string;
}

/** A deed that no step stands for, and the words of its tip. */
export interface ExtraTip extends WayTo {
  readonly tip: string;
}

/** Something that can be done, for a step or only to get at something. */
export interface Move extends WayTo {
  readonly step?: TipId | undefined;
  /** It prepares these. */
  readonly for?: readonly TipId[];
  readonly brings: readonly Node[];
  readonly hides: readonly Node[];
}

/** Tips speak of the place first. */
const missingOn = ({ thing, onto, needs = [] }: WayTo) =>
  [...[onto, thing].filter(node => node?.live === false), ...needs] as Node[];

export const hurdlesOn = (way: WayTo): number => way.before ?? missingOn(way).length + (way.behind?.length ?? 0);

/** The ways on which least has to be done before. */
export function shortest(ways: readonly WayTo[]): readonly WayTo[] {
  const least = Math.min(...ways.map(hurdlesOn));
  return ways.filter(way => hurdlesOn(way) === least);
}

/** A way that only prepares what is meant: so many deeds come after it. */
export const beforehand = (way: WayTo | undefined, deeds = 1): WayTo | undefined =>
  way && { ...way, before: hurdlesOn(way) + deeds };

/** The way to one of the moves that are meant; none while something is missing that nobody can bring. It may still come by itself. */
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
