import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27302.scene.ts';

const RULER = 11;

/** Nine pupils who look alike but for their faces, and a master without his ruler. */
export default class Level27302 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly reach = 150;
  protected override readonly boxes = {
    door: { hold: 1, brings: ['rulerBox', 'openDoor'] },
    rulerBox: { id: RULER, onto: 'master' },
  } as const;
}
