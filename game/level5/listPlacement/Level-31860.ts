import type { Node } from '../../../engine/node.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-31860.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

const NEAR = 100;

/** Everybody has his own shadow, and there is a word for the one that is far behind. */
export default class Level31860 extends ListPlacementLevelBase<typeof scene> {
  #isFarOff: Fleeting = false;

  /** Takes him only at his shadow. They stand close together: near the middle of his own one nobody else is meant. */
  protected override boxOf(thing: Node) {
    const uses = usesOf(super.boxOf(thing));
    const his = uses.filter(({ id, onto }) => !onto || onto === `raw_${id}`);
    return { uses: his.flatMap(use => (use.onto ? [use, { ...use, within: NEAR }] : [use])) };
  }

  protected override back(thing: Node) {
    const there = [...this.named(`page${this.page}`).all()].filter(({ live }) => live);
    const isOver = (name: string) => there.some(one => one.name.startsWith(name) && isOn(thing, one));
    this.#isFarOff = isOver('stowaway') && !isOver('raw_') && !isOver('ren');
    super.back(thing);
  }

  protected override mistake(...told: Parameters<ListPlacementLevelBase['mistake']>) {
    if (this.#isFarOff) this.tell(`far${this.page}`);
    return super.mistake(...told);
  }
}
