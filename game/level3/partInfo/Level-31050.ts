import type scene from './Level-31050.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** People with a badge are at work. The last badge goes on the door. */
export default class Level31050 extends TrayLevelBase<typeof scene> {
  protected override readonly door = 12;
  protected override readonly goals = { 8: { does: () => this.change('mainSk', { hides: ['belly'] }) } };
}
