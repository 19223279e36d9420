import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29885.scene.ts';

/** A dog has paws, and does some of it without things. */
export default class Level29885 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    3: { takes: [] },
    4: { takes: [] },
    7: { takes: [], shows: ['area_6'] },
  } as const;
  protected override readonly boxes = {
    chuanglian: { id: 3, swipe: 'left' },
    dianshi: { id: 4, hold: 1 },
    tanzi: { id: 7, swipe: 'down' },
  } as const;
}
