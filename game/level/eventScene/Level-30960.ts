import type scene from './Level-30960.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Seven dishes for four people. What somebody has eaten decides what he needs next. */
export default class Level30960 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['girl1Box', 'girl2Box', 'girl3Box', 'girl4Box'] as const;
}
