import type { NodeName } from '../../common/scene.ts';
import { RunLevelBase } from './RunLevelBase.ts';

/** All zombies of the town run after him. The last one has brought the sauce. */
export default class Level28885 extends RunLevelBase {
  protected override async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await super.close(map);
    if (map === 'lostMap') await this.glide('z6' as NodeName<never>, { x: 230 }, 2);
  }
}
