import type { NodeName } from '../../common/scene.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

const AWAY = 600;

/** A boy trains, and his master keeps out of it. */
export default class Level30444 extends GateRunnerLevelBase {
  protected override async opening(): Promise<void> {
    await super.opening();
    await this.#rush('pang', AWAY, 0.4);
  }
  protected override async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await super.close(map);
    if (map === 'lostMap') await this.#rush('pang3', -AWAY, 0.5);
  }
  #rush(who: string, x: number, seconds: number): Promise<void> {
    return this.glide(who as NodeName<never>, { x: this.named(who).x + x }, seconds);
  }
}
