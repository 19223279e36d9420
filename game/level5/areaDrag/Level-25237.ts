import type scene from './Level-25237.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [SPRING, SIGN, TOAD, SWING, LAMPS] = [1, 3, 4, 5, 7];

/** It is cold because of the sign, and the moon quakes because of the woodcutter's axe. */
export default class Level25237 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    [SPRING]: { when: () => this.completed.has(SIGN) },
    [TOAD]: { when: () => this.completed.has(SIGN) },
    [SWING]: { behind: ['axe'] },
    [LAMPS]: { behind: ['axe'] },
    9: { hides: ['pa_5', 'pa_7', 'new_7', 'axe'] },
  } as const;

  protected override readonly boxes = {
    axe: { swipe: 'any', hides: ['area_9'], brings: ['area_8'], does: () => this.tell('noAxe') },
  } as const;
}
