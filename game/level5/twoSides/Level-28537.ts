import type scene from './Level-28537.scene.ts';
import { TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const WALNUT = 11;

/** Only a champion cracks a nut with two fingers. */
export default class Level28537 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly isReady: Record<number, boolean> = { [WALNUT]: false };
  protected override readonly boxes = {
    item11Box: { hold: 1, stays: true, when: () => !this.isReady[WALNUT], does: () => this.prepare(WALNUT) },
  } as const;
}
