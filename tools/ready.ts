// One core's share of a first start: what a page will ask for at once is read and drawn, and kept.

import { firstFiles, make } from '../workshop/index.ts';
import { outlines } from '../workshop/outlines.ts';

export interface Share {
  readonly levels: readonly number[];
  /** The first of so many shares is 0. */
  readonly share: number;
  readonly shares: number;
}

export async function readAndDraw({ levels, share, shares }: Share): Promise<void> {
  await outlines(levels);
  for (const [i, path] of (await firstFiles()).entries()) if (i % shares === share) await make(path);
}
