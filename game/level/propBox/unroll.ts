import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';

const FALL_SECONDS = 0.5;

/** A cloth falls from its upper edge to its whole length. */
export function unroll(cloth: Node): Promise<void> {
  const { y, height, scaleY } = cloth;
  Object.assign(cloth, { y: y + height / 2, scaleY: 0 });
  return tween(cloth).to(FALL_SECONDS, { y, scaleY }, 'quadIn').start().done();
}
