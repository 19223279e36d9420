import type scene from './Level-31183.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Ten colleagues in any order. Four of them have to be tested first. */
export default class Level31183 extends TurnsLevelBase<typeof scene> {
  protected override readonly shuffles = true;
  protected readonly places = ['leftBox', 'rightBox'] as const;

  protected override readonly boxes = {
    waterBox: { id: 14, onto: 'come4' },
    flexibleRuleBox: { id: 15, onto: 'come5' },
    foodBox: { id: 18, onto: 'come8' },
    clockBox: { id: 19, onto: 'come9' },
  } as const;
}
