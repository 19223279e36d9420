import type { Node } from '../../../engine/node.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27249.scene.ts';

const SHOVEL = 11;

/** Nine portraits change frames, one of them wants his shovel, and the tenth comes out of the television. */
export default class Level27249 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;
  protected override readonly locks = true;
  protected override readonly boxes = {
    dianshi_liang: { doubleTap: 'television', brings: ['waixingren'] },
    waixingren: { id: 10, onto: 'person10_area' },
    chanzi: { id: SHOVEL, onto: 'ren6' },
  } as const;

  /** On several frames at once, he is meant for his own, or else for the first. */
  protected override placeNear(box: Node, from: number): number | undefined {
    const { pair } = this.people[box.name]!;
    const met = [...this.places.keys()].filter(i => i !== from && isOn(box, this.named(`place${i}`)));
    const to = met.find(i => this.places[i]!.spot === pair) ?? met[0];
    return to === undefined || this.isKept(this.places[to]!.spot) ? undefined : to;
  }
}
