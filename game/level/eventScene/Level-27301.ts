import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27301.scene.ts';

const DOLL = 11;
const SCISSORS = 12;

/** Ten hammocks. The captain needs his doll, and somebody's beard is caught. */
export default class Level27301 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly reach = 60;
  protected override readonly boxes = {
    cupboard: { hold: 1, brings: ['dollBox', 'openCupboard'] },
    dollBox: { id: DOLL, onto: 'captain' },
    scissorsBox: { id: SCISSORS, onto: 'beard' },
  } as const;
}
