import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27249.scene.ts';

const SHOVEL = 11;

/** Nine portraits change frames, one of them wants his shovel, and the tenth comes out of the television. */
export default class Level27249 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;
  protected override readonly needs = { 1: [SHOVEL] };
  protected override readonly boxes = {
    dianshi_liang: { doubleTap: 'television', brings: ['waixingren'] },
    waixingren: { id: 10, onto: 'person10_area' },
    chanzi: { id: SHOVEL, onto: 'ren6' },
  } as const;
}
