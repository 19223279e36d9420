import { TrayLevelBase } from '../../level3/partInfo/TrayLevelBase.ts';
import type scene from './Level-26119.scene.ts';

const LOOK_SECONDS = 1;

/** Ten notes, one bag, and a door that should come last. */
export default class Level26119 extends TrayLevelBase<typeof scene> {
  protected override readonly door = 11;
  protected override readonly boxes = { qian: { id: 10, onto: 'matong' } } as const;

  /** He looks behind every door. */
  protected override async comeIn(): Promise<void> {
    this.hide('gemen');
    this.show('after_gemen');
    await super.comeIn();
    await this.wait(LOOK_SECONDS);
  }
}
