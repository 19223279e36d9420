import type { Node } from '../../../engine/node.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26534.scene.ts';

/** Nobody knows how long the list will be: each thing makes her think of another one, and only that may go into the cart. */
export default class Level26534 extends FindTargetsLevelBase<typeof scene> {
  #refusals = 0;

  get #wanted() {
    return this.tipsConfig[this.findCount]?.name ?? '';
  }

  protected override updatePeopleCount() {
    this.setText('lblCount', `${this.findCount}/${Math.min(this.findCount + 1, this.tipsConfig.length)}`);
    for (const [i, { name }] of this.tipsConfig.entries()) this.named(`slot${name}`).active = i <= this.findCount;
  }

  protected override async find(area: Node) {
    if (area.name === `${this.#wanted}Area`) return super.find(area);
    await this.tell((['other', 'other_2', 'other_3'] as const)[this.#refusals++ % 3]!);
  }
}
