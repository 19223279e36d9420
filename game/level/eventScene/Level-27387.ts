import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27387.scene.ts';

const FLUTE = 7;

/** Six couples, on whatever bench. Costumes tell nothing, and one of the girls only knows her friend when he plays. */
export default class Level27387 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly boxes = {
    drawerBox: { hold: 1, brings: ['drawerOpen', 'fluteBox'] },
    fluteBox: { id: FLUTE, onto: 'nan5' },
  } as const;
}
