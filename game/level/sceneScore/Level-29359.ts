import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29359.scene.ts';

/** One of the nine may stay as it is. */
export default class Level29359 extends GroupPhotoLevelBase<typeof scene> {
  override get totalScore() {
    return 80;
  }

  /** The photo shows whom nobody had seen in the dark. */
  protected override develop() {
    this.hide('fubiao', 'lang');
    this.show('zei');
  }
}
