import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-27375.scene.ts';

export default class Level27375 extends GroupPhotoLevelBase<typeof scene> {
  /** The bride and the bridesmaid change places. */
  protected override mended(fault: string) {
    if (fault !== 'xn_move') return;
    const [second, third] = (['bn', 'xn'] as const).map(who => this.at(who).position);
    this.move('xn', second!);
    this.move('bn', third!);
  }
}
