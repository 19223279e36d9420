import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29583.scene.ts';

const PLATE = -208;
const LAYERS = [1, 2, 3, 4, 5, 6, 7];
/** They sink into each other a little. */
const SINKS = 0.85;

/** Whatever comes next lies on top. */
export default class Level29583 extends DoorCheckLevelBase<typeof scene> {
  #top = PLATE;

  protected override finishArea(id: number, thing?: Parameters<typeof this.at>[0]): void {
    if (LAYERS.includes(id)) {
      const layer = this.named(`new_${id}`);
      layer.zIndex = this._finishSteps.length;
      layer.y = this.#top + layer.height / 2;
      this.#top += layer.height * SINKS;
    }
    super.finishArea(id, thing);
  }
}
