import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31793.scene.ts';

/** A change after which neither head is right costs a try. */
export default class Level31793 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;
}
