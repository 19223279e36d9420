import type { Node } from '../../../engine/node.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26135.scene.ts';

const [PEEP_SECONDS, LIGHT_SECONDS] = [0.5, 1] as const;

/** The tenant of the lamp looks out before he is seen, and only then it gets light. */
export default class Level26135 extends FindTargetsLevelBase<typeof scene> {
  protected override async find(area: Node): Promise<void> {
    if (area.name !== 'lampArea') return super.find(area);
    this.state = 'over';
    await this.playFadeInAnim('peep', PEEP_SECONDS);
    this.#light();
    await super.find(area);
  }

  async #light(): Promise<void> {
    await this.playFadeOutAnim('peep', PEEP_SECONDS);
    this.playFadeOutAnim('dark', LIGHT_SECONDS);
    await this.playFadeInAnim('bright', LIGHT_SECONDS);
  }
}
