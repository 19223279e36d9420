import type { Node } from '../../../engine/node.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26135.scene.ts';

const PEEP_SECONDS = 0.5;

/** The tenant of the lamp looks out before he is seen. */
export default class Level26135 extends FindTargetsLevelBase<typeof scene> {
  protected override find(area: Node): Promise<void> {
    if (area.name === 'lampArea') this.#peep();
    return super.find(area);
  }

  async #peep(): Promise<void> {
    await this.playFadeInAnim('peep', PEEP_SECONDS);
    await this.playFadeOutAnim('peep', PEEP_SECONDS);
  }
}
