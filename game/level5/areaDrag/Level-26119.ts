import { TrayLevelBase } from '../../level3/partInfo/TrayLevelBase.ts';
import type scene from './Level-26119.scene.ts';

/** Ten notes, one bag, and a door that should come last. */
export default class Level26119 extends TrayLevelBase<typeof scene> {
  protected override readonly door = 11;
  protected override readonly boxes = { qian: { id: 10, onto: 'matong' } } as const;

  /** He looks behind every door. */
  protected override comeIn(): Promise<void> {
    this.hide('gemen');
    this.show('after_gemen');
    return super.comeIn();
  }
}
