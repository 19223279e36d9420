import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27117.scene.ts';

const CROWN = 11;
const GEM = 12;

/** Ten people and ten seats. Without his crown an emperor is nobody, and a princess wants her stone back. */
export default class Level27117 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly reach = 60;
  protected override readonly boxes = {
    crownBox: { id: CROWN, onto: 'emperor' },
    doll: { hold: 1, brings: ['gemBox', 'smallDolls'] },
    gemBox: { id: GEM, onto: 'princess' },
  } as const;
}
