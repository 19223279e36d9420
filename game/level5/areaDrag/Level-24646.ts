import type scene from './Level-24646.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const HOURS = ['hour1', 'hour2', 'hour3', 'hour4'] as const;
const takesTime = { takes: HOURS } as const;

/** A village gets money, and time. Not everything can be bought. */
export default class Level24646 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = { 6: takesTime, 7: takesTime, 8: takesTime, 9: takesTime } as const;

  override onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initNodeEvent(this.at('clocks'));
    return super.onAssetLoadedAllFinishHandle();
  }
}
