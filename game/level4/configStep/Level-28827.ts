import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28827.scene.ts';

/** The drawers are turned out by hand. */
export default class Level28827 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 9: { takes: [] } } as const;
  protected override readonly boxes = { guizi: { id: 9, swipe: 'down', stays: true } } as const;
}
