import type scene from './Level-29572.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Two cupboards and a sofa, and somebody in each who knows what he wants. */
export default class Level29572 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['leftBox', 'rightBox', 'sofaBox'] as const;
}
