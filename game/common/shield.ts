import { Node } from '../../engine/node.ts';
import { BlockInput } from '../../engine/touch.ts';

/** Above whatever a level puts on top of itself. */
export const TOPMOST = 10_000;

/** Keeps all fingers off a level or a popup, until the answer is destroyed. */
export function shield(level: Node): Node {
  const cover = level.add(new Node('ended'));
  Object.assign(cover, { width: 4000, height: 4000, zIndex: TOPMOST });
  cover.put(new BlockInput());
  return cover;
}
