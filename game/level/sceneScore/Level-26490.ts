import { tween } from '../../../engine/tween.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26490.scene.ts';

const STROKE = { length: 34, seconds: 1 };
const TEAM = ['p1', 'p2', 'p3', 'p4', 'p5'] as const;

export default class Level26490 extends GroupPhotoLevelBase<typeof scene> {
  /** The last stroke is written before the photo is taken. */
  protected override async pose() {
    const [stroke, brush] = [this.at('yibi'), this.at('bi')];
    this.show('yibi', 'bi');
    this.playLevelSound('writes');
    const { scaleY } = stroke;
    stroke.scaleY = 0;
    tween(stroke)
      .to(STROKE.seconds, { scaleY, y: stroke.y - STROKE.length / 2 })
      .start();
    await this.glide('bi', { y: brush.y - STROKE.length }, STROKE.seconds);
    this.hide('san', 'yibi', 'bi');
    this.show('shu');
    for (const who of TEAM) this.playAnimation(who, 'ying');
  }

  protected override async develop() {
    await this.wait(3);
    for (const who of TEAM) this.playAnimation(who, 'han');
  }
}
