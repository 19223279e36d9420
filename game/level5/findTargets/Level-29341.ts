import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-29341.scene.ts';

const RUN_SECONDS = 0.4;
/** With each find the bush comes so much nearer, before the next one can be made. */
const [CREEP, CREEP_SECONDS] = [9, 0.18];
const BUSH = ['before_win', 'herselfDull', 'herselfArea', 'herselfTip'] as const;
/** So far beside and below what comes out the dog digs, and on the other side of what lies at the edge. */
const [BESIDE, BELOW, EDGE] = [70, 60, -200];

/** The dog runs to whatever is dug up, and somebody steals nearer behind a bush. In the end the man goes to her. */
export default class Level29341 extends FindTargetsLevelBase<typeof scene> {
  protected override found(name: NodeName<typeof scene>) {
    const { x, y } = this.at(name);
    if (this.dict.get('herselfArea')?.valid)
      for (const part of BUSH) tween(this.named(part)).by(CREEP_SECONDS, { x: -CREEP }).start();
    if (name !== 'herself') this.glide('dogSk', { x: x < EDGE ? x + BESIDE : x - BESIDE, y: y - BELOW }, RUN_SECONDS);
    return super.found(name);
  }

  protected override ending(): Promise<void> {
    this.glide('heSk', { x: 165 }, RUN_SECONDS);
    this.glide('dogSk', { x: 20, y: -450 }, RUN_SECONDS);
    return super.ending();
  }
}
