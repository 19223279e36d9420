import type scene from './Level-24992.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [BOY, HAIR, MOTHER, BARBER] = [4, 5, 7, 9];

/** The boy wants his hair back, and his mother waits for that. The barber can only be cut in the mirror, which is under a towel. */
export default class Level24992 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    [BOY]: { when: () => this.completed.has(HAIR), hides: ['new_5'] },
    [MOTHER]: { when: () => this.completed.has(BOY) },
    [BARBER]: { when: () => this.at('towel').active }, // whoever has found the mirror knows who can cut him
  } as const;

  protected override readonly boxes = {
    towel: { swipe: 'down', brings: ['area_8'] },
  } as const;
}
