import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26239.scene.ts';

export default class Level26239 extends GroupPhotoLevelBase<typeof scene> {
  /** The bride goes to the groom, and the others make room. */
  protected override mended(fault: string) {
    if (fault !== 'xn_move') return;
    const [second, third, last] = (['bn', 'ap', 'xn'] as const).map(who => this.at(who).position);
    this.move('xn', second!);
    this.move('bn', third!);
    this.move('ap', last!);
  }

  /** Somebody has looked for her in every hall. */
  protected override async develop() {
    await this.wait(0.4);
    this.show('xl2');
    await this.glide('xl2', { x: 185 }, 0.6);
    this.playAnimation('xl', 'jing');
    this.playAnimation('xn', 'xiao');
  }
}
