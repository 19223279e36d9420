import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-30884.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';
import { unroll } from './unroll.ts';

type Name = NodeName<typeof scene>;

const RUB = 5;
/** The hand of a tip shows one way to empty them, and any other will do. */
const SLEEVES = ['zuoxiu', 'youxiu'];

/** Her head may be rubbed where it itches: each turn of the finger counts like a tap. */
export default class Level30884 extends PropBoxLevelBase<typeof scene> {
  /** The cloth falls out of the umbrella, and over the dragon. */
  protected override readonly deeds = { 4: () => void unroll(this.named('cloth')) };

  protected override boxOf(node: Node): Handling<Name> {
    const box = super.boxOf(node);
    if (SLEEVES.includes(node.name))
      return { ...box, uses: usesOf(box).flatMap(use => [use, { ...use, swipe: 'any' }]) };
    if (node.name !== 'tou') return box;
    const rubs = (['left', 'right'] as const).map(swipe => ({ swipe, past: RUB, quick: true, turns: true }) as const);
    return { ...box, uses: usesOf(box).flatMap(use => [use, ...rubs.map(rub => ({ ...use, ...rub }))]) };
  }
}
