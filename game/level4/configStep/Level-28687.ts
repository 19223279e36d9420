import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28687.scene.ts';

/** The founder's beard comes off his picture, and fits. */
export default class Level28687 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    6: { shows: ['huzi', 'area_7'] },
    7: { takes: ['huzi'] },
    9: { takes: [], does: () => this.change('mainSk', { hides: ['hat'] }) },
  } as const;

  protected override readonly boxes = { maozi: { id: 9, swipe: 'up' } } as const;
}
