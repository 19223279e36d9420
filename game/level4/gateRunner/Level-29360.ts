import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

const HORIZON = 225;
const SIDES = [-1, 1] as const;
const PER_SECOND = 0.35;

/** The road is seen in depth: whatever comes out of the distance grows, and the lanes lead apart. */
export default class Level29360 extends GateRunnerLevelBase {
  override readonly _rolePosX = [0, -110, 110] as const;
  protected override readonly far = { y: 190, scale: 0.1, lanes: [0, -30, 30] };
  protected override readonly arrivalScale = 0.8;
  override readonly _wallFarScale = 0.1;
  protected way = 0;

  /** Things beside the road come nearer, too. */
  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    this.way += seconds * PER_SECOND;
    for (let i = 0; i < 6; i++) {
      const near = ((this.way + i / 6) % 1) ** 2;
      const x = SIDES[i % 2]! * (60 + near * 560);
      Object.assign(this.named(`shu${i}`), { active: true, x, y: HORIZON - near * 1000, scale: 0.05 + near * 1.1 });
    }
  }
}
