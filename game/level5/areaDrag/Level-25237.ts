import type scene from './Level-25237.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** He has to let go of his axe before he can have a holiday. */
export default class Level25237 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = { 9: { hides: ['pa_7', 'new_7', 'axe'] } } as const;

  protected override readonly boxes = {
    axe: { swipe: 'any', hides: ['area_9'], brings: ['area_8'] },
  } as const;
}
