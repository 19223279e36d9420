import type scene from './Level-29587.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Eight things for a family that stands in the water. */
export default class Level29587 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['dadBox', 'babyBox', 'grannyBox', 'grandpaBox', 'mumBox', 'catBox'] as const;
}
