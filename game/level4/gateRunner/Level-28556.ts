import type { Node } from '../../../engine/node.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** Nobody has to get younger than that. */
const YOUNG = 25;

/** She runs back through the years, and he follows her. */
export default class Level28556 extends GateRunnerLevelBase {
  protected override missItem(item: Node): void {
    if (this._curValue > YOUNG) super.missItem(item);
  }

  protected override async winAnim(): Promise<void> {
    await this.close('wonMap');
    await this.tell('won', 'won_2');
    await this.wait(1);
    await this.changeScene(() => void (this.named('young').active = true));
    await this.tell('won_3');
    return this.suc(0.5);
  }
}
