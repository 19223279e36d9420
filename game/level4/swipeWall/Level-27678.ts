import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27678.scene.ts';

const PARTS = ['1_2', '2_1', '3_2', '4_1', '5_2', '6_2', '7_1', '8_1', '10_1'] as const;

/** A bridge grows by what the walls bring, and lacks whatever the children were right about. */
export default class Level27678 extends DressUpLevel<typeof scene, 'gong'> {
  protected override readonly role = 'gong';
  protected override readonly roleSpine = 'gong';

  protected override showResult(): void {
    for (const part of PARTS) this.at(`xin_${part}`).active = this.at(`after_${part}`).active;
  }
}
