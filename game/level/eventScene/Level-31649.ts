import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31649.scene.ts';

/** Nine faces, and no way to lose. */
export default class Level31649 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;
}
