import type scene from './Level-28659.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Whatever wears a tie belongs to a man with a job. */
export default class Level28659 extends TrayLevelBase<typeof scene> {
  protected override readonly partInfo = 12;
  protected override readonly door = 12;
}
