// Many people at once. Each row stands lower and larger than the one behind it, and looks through its gaps.

import { group, rect } from '../../art/draw.ts';
import { drawing, standing } from '../../art/index.ts';
import type { Art } from './art.ts';
import { type Actor, drawActor, figureBox } from './figure.ts';
import { figure, group as inFront, type Place, picture, type Thing } from './scene.ts';
import { voiceOf } from './voices.ts';

export interface Standee {
  readonly who: Art;
  /** Between the feet. */
  readonly at: readonly [x: number, y: number];
  /** Somebody's body without the arms. */
  readonly size: readonly [width: number, height: number];
}

/** A still person or animal as a picture in that scale, on its shadow. */
export const standee = (who: Actor, scale = 1): Art => ({
  ...drawing(() => group(`scale(${scale}) translate(0 -560)`, standing(drawActor(who)))),
  person: scale,
  voice: voiceOf(who),
});

interface Ground {
  /** Where the row at the back stands and where the one in front, and how large people are there. */
  readonly back: readonly [y: number, scale: number];
  readonly front: readonly [y: number, scale: number];
  readonly width?: number;
}

/** Places for everybody by name, the row at the back first. */
export function crowd<const Names extends string>(
  rows: readonly { readonly [N in Names]?: Actor }[],
  { back, front, width = 700 }: Ground,
): { readonly [N in Names]: Standee } {
  const longest = Math.max(...rows.map(row => Object.keys(row).length));
  const places = rows.flatMap((row, r) => {
    const depth = rows.length > 1 ? r / (rows.length - 1) : 1;
    const [y, scale] = [0, 1].map(i => back[i]! + (front[i]! - back[i]!) * depth) as [number, number];
    const people = Object.entries(row) as [Names, Actor][];
    const gap = width / longest;
    const left = (-gap * (people.length - 1)) / 2 + (people.length === longest ? (r % 2 ? 0.2 : -0.2) * gap : 0);
    return people.map(([name, who], i): [Names, Standee] => [
      name,
      {
        who: standee(who, scale),
        // A crowd does not stand in line as soldiers do.
        at: [left + i * gap, y + (((i * 7 + r * 3) % 5) - 2) * 6],
        size: [150 * scale, figureBox(who).height * scale],
      },
    ]);
  });
  return Object.fromEntries(places) as { [N in Names]: Standee };
}

/** People who take turns: "role1" is the first one, and stands above the others. */
export const queue = (people: readonly Actor[], placeOf: (i: number) => Place): Thing =>
  inFront(Object.fromEntries(people.map((who, i) => [`role${i + 1}`, figure(who, placeOf(i))] as const).toReversed()));

/** What the row at the back stands on, to look over the others: its upper edge at that height, and how high it is. */
export const grandstand = (y: number, height = 220): Thing => {
  const steps = drawing(
    () => rect(0, 0, 760, height, '#c99a6b') + rect(0, 0, 760, 18, '#e6bf8f') + rect(0, height / 2, 760, 10, '#b58657'),
    () => ({ x: 0, y: 0, width: 760, height }),
  );
  return picture(steps, { at: [0, y - height / 2 + 6] });
};
