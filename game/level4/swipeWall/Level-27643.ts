import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27643.scene.ts';

const PARTS = ['1_1', '2_1', '3_1', '4_2', '5_2', '6_2', '7_1', '8_1', '9_1'] as const;

/** A house grows by what the walls bring, and has holes where they brought something else. */
export default class Level27643 extends DressUpLevel<typeof scene, 'ye'> {
  protected override readonly role = 'ye';
  protected override readonly roleSpine = 'ye';

  protected override showResult(): void {
    for (const part of PARTS) this.at(`xin_${part}`).active = this.at(`after_${part}`).active;
  }
}
