import type scene from './Level-29980.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

export default class Level29980 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 11;
}
