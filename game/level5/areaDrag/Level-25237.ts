import type scene from './Level-25237.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [SPRING, SIGN, TOAD, SWING, LAMPS, WOODCUTTER] = [1, 3, 4, 5, 7, 8];

/** It is cold because of the sign, and the moon quakes because of the woodcutter, who has to let go of his axe first. */
export default class Level25237 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    [SPRING]: { when: () => this.completed.has(SIGN) },
    [TOAD]: { when: () => this.completed.has(SIGN) },
    [SWING]: { when: () => this.completed.has(WOODCUTTER) },
    [LAMPS]: { when: () => this.completed.has(WOODCUTTER) },
    9: { hides: ['pa_7', 'new_7', 'axe'] },
  } as const;

  protected override readonly boxes = {
    axe: { swipe: 'any', hides: ['area_9'], brings: ['area_8'] },
  } as const;
}
