import type scene from './Level-24646.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const HOURS = ['hour1', 'hour2', 'hour3', 'hour4'] as const;
const takesTime = { takes: HOURS } as const;

/** Some of it has to be bought before time can help: a son needs a road, a bridge and a bus, and quarrelling neighbours water. */
const ROAD_HOME = [1, 2, 5] as const;
const WELL = 4;

/** A village gets money, and time. Not everything can be bought. */
export default class Level24646 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    6: takesTime,
    7: takesTime,
    8: { ...takesTime, when: () => this.completed.has(WELL) },
    9: { ...takesTime, when: () => ROAD_HOME.every(id => this.completed.has(id)) },
  } as const;

  override onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initNodeEvent(this.at('clocks'));
    return super.onAssetLoadedAllFinishHandle();
  }
}
