// One core's share of a first start: what the first page asks for is drawn, and then the levels are read, and kept.

import { make } from '../workshop/index.ts';
import { outlines } from '../workshop/outlines.ts';

export interface Share {
  readonly paths?: readonly string[];
  readonly levels?: readonly number[];
}

delete process.env.LEVELS_ARE_BEING_READ; // here

export async function readAndDraw({ paths = [], levels = [] }: Share): Promise<void> {
  for (const path of paths) await make(path);
  await outlines(levels);
}
