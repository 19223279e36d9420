import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-30146.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const SECONDS = 1;
/** The two servants, and how far each comes towards his master. */
const PACES = { zuoSk: 70, youSk: -70 } as const;

/** These open at any touch, however far the finger slides. */
const LOOSE = ['chouti', 'gan', 'qunzi'];
const ANY_WAY = 2000;

/** Two servants pace beside their master, and stand still whenever something comes down. */
export default class Level30146 extends PropBoxLevelBase<typeof scene> {
  protected override async startGame(): Promise<void> {
    await super.startGame();
    for (const who of ['zuoSk', 'youSk'] as const) this.#pace(who);
  }

  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    return LOOSE.includes(node.name) ? { uses: usesOf(box).map(use => ({ ...use, tap: ANY_WAY })) } : box;
  }

  async #pace(who: keyof typeof PACES): Promise<void> {
    const { x } = this.at(who);
    const figure = this.at(who).get(Skeleton)!;
    for (let isAway = true; this.state !== 'over'; isAway = !isAway) {
      if (this.state !== 'waitTouch') {
        await this.wait(SECONDS / 2);
        isAway = !isAway;
        continue;
      }
      if (isAway) figure.play('walk');
      await this.glide(who, { x: isAway ? x + PACES[who] : x }, SECONDS);
      if (figure.current?.name === 'walk') figure.play('animation');
    }
  }
}
