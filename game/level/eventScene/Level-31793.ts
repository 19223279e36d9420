import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31793.scene.ts';

/** A change after which neither head is right costs a try. */
export default class Level31793 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;

  protected override changed() {
    this.mistake('您的错误次数已用完', ['wrong']);
  }
}
