// A picture in pieces is put together: where each belongs, and the pieces as they lie about.

import { area, group, type Thing, window } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried } from './partInfo.scene.ts';

type Pair = readonly [number, number];
interface Jigsaw {
  /** What is on it, around its middle. */
  readonly what: Items;
  readonly size: Pair;
  readonly grid: readonly [columns: number, rows: number];
  readonly at: Pair;
  /** Where the pieces lie. */
  readonly heap: readonly Pair[];
}
export type JigsawParts<Name extends string> = { readonly [piece in `${Name}${number}`]: Thing<Record<never, never>> };

/** Piece 3 is "pian3" and belongs on "kong3"; there it is seen after part 3. */
export function jigsaw({ what, size: [width, height], grid: [columns, rows], at, heap }: Jigsaw) {
  const [w, h] = [width / columns, height / rows];
  const pieces = Array.from({ length: columns * rows }, (_, i) => {
    const middle = [((i % columns) + 0.5) * w - width / 2, height / 2 - (Math.floor(i / columns) + 0.5) * h] as const;
    const place = [at[0] + middle[0], at[1] + middle[1]] as const;
    const look = (more: Parameters<typeof window>[2]) =>
      window([w - 3, h - 3], { tu: group(what, { at: [-middle[0], -middle[1]] }) }, more);
    return { id: i + 1, place, look, lies: heap[i]! };
  });
  return {
    board: group({
      ...Object.fromEntries(pieces.map(({ id, place }) => [`kong${id}`, area([w, h], { at: place })])),
      ...Object.fromEntries(pieces.map(({ id, place, look }) => [`after_${id}`, look({ at: place, hidden: true })])),
    }) as unknown as Thing<JigsawParts<'kong'>>,
    pieces: group(
      Object.fromEntries(
        pieces.map(({ id, look, lies }) => [
          `pian${id}`,
          carried(undefined, { at: lies, size: [w, h] }, { look: look({}) }),
        ]),
      ),
    ) as unknown as Thing<JigsawParts<'pian'>>,
  };
}
