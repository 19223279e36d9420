import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31649.scene.ts';

/** Nine faces, and no way to lose. */
export default class Level31649 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;
  /** The photo on which the finger has let go, or -1. */
  #photo = -1;

  protected override handleTouchNode(box: Node, touch: Touch): void {
    this.#photo = this.at('faceRoot').children.findIndex(photo => isAt(touch.at, photo.children[0]!));
    super.handleTouchNode(box, touch);
  }

  /** A face is meant for the whole photo, down to the caption. */
  protected override placeNear(face: Node, from: number): number | undefined {
    if (this.#photo === from) return undefined;
    const spot = this.places[this.#photo]?.spot;
    return spot === undefined || this.isKept(spot) ? super.placeNear(face, from) : this.#photo;
  }
}
