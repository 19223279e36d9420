import type { NodeName } from '../../common/scene.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** All zombies of the town run after him. The last one has brought the sauce. */
export default class Level28885 extends GateRunnerLevelBase {
  protected override async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await super.close(map);
    if (map === 'lostMap') await this.glide('z6' as NodeName<never>, { x: 230 }, 2);
  }
}
