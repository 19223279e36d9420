/*
 * Makes the boss angry and lets the woman wave, on top of the base class.
 */
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-25589.scene.ts';

export default class Level25589 extends GroupPhotoLevelBase<typeof scene> {
  protected override develop() {
    this.playAnimation('p1', 'qi');
    this.playAnimation('p3', 'zou');
  }
}
