import type { Node } from '../../../engine/node.ts';
import { usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-31553.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** An empty fridge doesn't stay so. */
export default class Level31553 extends StepGateListLevelBase<typeof scene> {
  /** All that was bought belongs into the fridge, and each thing on its own shelf. */
  protected override boxOf(thing: Node) {
    const box = super.boxOf(thing);
    const home = this.dict.get(`after_${thing.name}`);
    const isItsShelf = (name?: string) => !home || !name?.startsWith('shelf_') || isIn(home, this.named(name));
    return { ...box, uses: usesOf(box).filter(({ onto }) => isItsShelf(onto)) };
  }

  /** The shopping that still lies on the floor goes: all look at the smoke. */
  protected override async loseAnim() {
    for (const [name, thing] of this.dict) if (name.startsWith('new-')) thing.active = false;
    await super.loseAnim();
  }
}
const isIn = (thing: Node, shelf: Node) => Math.abs(thing.worldPosition.y - shelf.worldPosition.y) < shelf.height / 2;
