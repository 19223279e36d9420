import type scene from './Level-25237.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [SPRING, SIGN, LAMPS, WOODCUTTER] = [1, 3, 7, 8];

/** He has to let go of his axe before he can have a holiday, and then the tree keeps still. */
export default class Level25237 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    [SPRING]: { when: () => this.completed.has(SIGN) },
    [LAMPS]: { when: () => this.completed.has(WOODCUTTER) },
    9: { hides: ['pa_7', 'new_7', 'axe'] },
  } as const;

  protected override readonly boxes = {
    axe: { swipe: 'any', hides: ['area_9'], brings: ['area_8'] },
  } as const;
}
