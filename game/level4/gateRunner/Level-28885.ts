import type { NodeName } from '../../common/scene.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

const [CLOSE, PER_METRE] = [-760, 0.3];

/** All zombies of the town run after him. The last one has brought the sauce. */
export default class Level28885 extends GateRunnerLevelBase {
  /** They fall back. */
  protected override updateValue(delta: number): void {
    super.updateValue(delta);
    for (const name of ['zuo', 'you']) this.named(name).y = CLOSE - Math.max(0, this._curValue) * PER_METRE;
  }

  protected override async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await super.close(map);
    if (map === 'lostMap') await this.glide('z6' as NodeName<never>, { x: 230 }, 2);
  }
}
