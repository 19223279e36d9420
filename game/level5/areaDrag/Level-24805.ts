import type scene from './Level-24805.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [BED, ROOF] = [1, 3];

/** The guest who matters sits on the floor, and gets his noodles when there is soup. No bed stays dry below the leak. */
export default class Level24805 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    [BED]: { when: () => this.completed.has(ROOF) },
    2: { brings: ['area_8'] },
  } as const;
}
