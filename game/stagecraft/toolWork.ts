// A tool at work: it strikes, rubs or pours where it was brought, and is gone when that is done.

import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';
import { lower, raise } from './inHand.ts';

/** The places of a tool, from the middle of where it works, and its angle there. */
const MOTIONS = {
  rub: [
    [-50, -10, 12],
    [50, 10, -12],
    [-50, -10, 12],
    [50, 10, -12],
  ],
  dab: [
    [0, 34, 0],
    [0, -12, -8],
    [0, 34, 0],
    [0, -12, -8],
  ],
  hit: [
    [30, 40, -40],
    [0, 0, 20],
    [30, 40, -40],
    [0, 0, 20],
  ],
  pour: [
    [20, 60, 70],
    [20, 60, 84],
    [20, 60, 70],
    [20, 60, 84],
  ],
  blow: [
    [100, 10, -6],
    [100, 10, 6],
    [100, 10, -6],
    [100, 10, 6],
  ],
  shake: [
    [-14, 0, -10],
    [14, 0, 10],
    [-14, 0, -10],
    [14, 0, 10],
  ],
} as const;
export type ToolMotion = keyof typeof MOTIONS;

export interface Work {
  readonly seconds: number;
  /** The tool's size at work: 1 is that in the scene. */
  readonly scale: number;
}

/** Moves the tool in the middle of `place`. */
export async function seeAtWork(tool: Node, place: Node, motion: ToolMotion, { seconds, scale }: Work): Promise<void> {
  const strokes = MOTIONS[motion];
  const stroke = seconds / (strokes.length + 1);
  const { x, y } = tool.parent!.toLocal(place.worldMiddle);
  tool.active = true;
  raise(tool);
  const work = tween(tool).to(stroke, { x, y, scaleX: scale, scaleY: scale }, 'quadOut');
  for (const [right, up, angle] of strokes) work.to(stroke, { x: x + right, y: y + up, angle });
  await work.start().done();
  lower(tool);
  Object.assign(tool, { scaleX: 1, scaleY: 1, angle: 0, active: false });
}
