// What players touch in a scene: things to carry, and things to tap, swipe or hold.

import type { PropName } from '../art/index.ts';
import type { Art } from './art.ts';
import { area, type Place, picture, type Thing } from './scene.ts';
import type { Said } from './story.ts';

type None = Record<never, never>;

/** A thing to carry. `inHand` is what the finger carries when the thing itself is drawn as part of the scene. */
export const carried = (
  what: Art | PropName | undefined,
  place: Place & { readonly inHand?: Art | PropName } = {},
): Thing<None> => {
  const { inHand, ...rest } = place;
  const parts = { move: area([0, 0]), ...(inHand && { sp: picture(inHand, { hidden: true }) }) };
  return (what ? picture(what, rest, parts) : { parts, place: rest }) as Thing<None>;
};

/** A thing to tap, swipe or hold. Without a picture it is a place on something that is drawn already. */
export const touched = (
  what: Art | PropName | readonly [width: number, height: number],
  place: Place = {},
): Thing<None> => {
  const parts = { click: area([0, 0]) };
  return (
    Array.isArray(what) ? area(what as [number, number], place, parts) : picture(what as Art | PropName, place, parts)
  ) as Thing<None>;
};

/** What a step says: a line, or several, one after the other. */
export type Says<B extends string> = Said<B> | readonly Said<B>[];

/** A numbered step of a level, or a trap: its tip, and what is said. */
export interface Step<B extends string = string> {
  readonly id: number;
  readonly tips?: string;
  /** What was wrong: for traps, and for mistakes that lose in the end. */
  readonly errorTips?: string;
  /** Loses at once. */
  readonly trap?: true;
  /** Possible, but not one of the steps that finish the level. */
  readonly extra?: true;
  readonly says?: Says<B>;
}

/** The rows that the level's code reads, and the lines by the steps' ids: "3", then "3_2", "3_3" … */
export function tableOf<B extends string>(steps: readonly Step<B>[]) {
  const lines = steps.flatMap(({ id, says = [] }) => {
    const all = (typeof says[0] === 'string' ? [says] : says) as readonly Said<B>[];
    return all.map((said, i) => [i === 0 ? `${id}` : `${id}_${i + 1}`, said] as const);
  });
  return {
    rows: steps.map(({ says: _, tips = '', ...row }) => ({ ...row, tips })),
    lines: Object.fromEntries(lines) as Record<string, Said<B>>,
  };
}
