import type scene from './Level-29904.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Eight people and eight ways out, four of which have to be opened. */
export default class Level29904 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['chimney', 'window', 'broom', 'pipe', 'balloon', 'hat', 'hole', 'bath'] as const;
  protected override readonly boxes = {
    fireBox: { id: 9, swipe: 'any' },
    closet: { id: 10, doubleTap: 'closet' },
    rugBox: { id: 11, swipe: 'any' },
    pumpBox: { id: 12, onto: 'balloon' },
  } as const;
}
