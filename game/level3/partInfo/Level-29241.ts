import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-29241.scene.ts';
import { RopeRescueLevelBase } from './RopeRescueLevelBase.ts';

/** Gives the rope that is wired to the alarm. */
const ALARM = 12;

export default class Level29241 extends RopeRescueLevelBase<typeof scene> {
  /** The alarm goes on until it has woken somebody. */
  protected override act(id: number) {
    if (id === ALARM) this.playLevelSound('alarm', true);
  }
  protected override follow(cue: string) {
    super.follow(cue);
    if (cue === 'lose2') this.stopLevelSound('alarm');
  }

  /** Two taps on the quilt are two taps on the bed beneath it. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (node.name !== 'ropei6') return box;
    const bed = usesOf(super.boxOf(this.at('chuang'))).map(use => ({ ...use, stays: true as const }));
    return { ...box, uses: [...usesOf(box), ...bed] };
  }
}
