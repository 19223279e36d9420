import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29574.scene.ts';

/** The scarf is no fault: it has no end. */
export default class Level29574 extends GroupPhotoLevelBase<typeof scene> {
  protected override async develop() {
    await this.wait(0.4);
    this.show('nai');
    await this.glide('nai', { x: 190 }, 0.8);
  }
}
