import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31577.scene.ts';

/** Twelve animals in each other's places. After a revive they all stay where they are. */
export default class Level31577 extends ChangePlacesLevelBase<typeof scene> {
  protected override changed() {
    this.mistakes.begins(this.moment());
    super.changed([]);
  }
}
