import type scene from './Level-24646.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const HOURS = ['hour1', 'hour2', 'hour3', 'hour4'] as const;
const takesTime = { takes: HOURS } as const;

/** Time is no help to quarrelling neighbours before they have water. */
const WELL = 4;
/** Her son takes no time for himself before everybody else has some. */
const OTHERS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** A village gets money, and time. Not everything can be bought. */
export default class Level24646 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    5: takesTime,
    6: takesTime,
    8: { ...takesTime, when: () => this.completed.has(WELL) },
    9: {
      ...takesTime,
      when: () => OTHERS.every(id => this.completed.has(id)),
      does: () => void this.glide('headSk', { x: -150 }, 0.8),
    },
  } as const;

  override onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initNodeEvent(this.at('clocks'));
    return super.onAssetLoadedAllFinishHandle();
  }
}
