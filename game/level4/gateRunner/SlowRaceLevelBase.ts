import type { NodeName, Scene } from '../../common/scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

type Runner<S extends Scene> = ('mainSk' | 'mainSk2') & NodeName<S>;

/** A race that is won by whoever is too slow for it. The last gate slows him twice as much. */
export abstract class SlowRaceLevelBase<S extends Scene> extends SpeedGateLevelBase<S, Runner<S>> {
  protected readonly answer = [1, 1, 1, 1, 1, 1, 1, 1, 3] as const;
  override curScore = 100;

  protected opening() {
    return this.tell('start', 'start1');
  }
  protected gain(step: number, pick: Pick) {
    if (pick === 9) return 0;
    if (pick !== this.answer[step - 1]) return 10;
    return step === 9 ? -20 : -10;
  }
  protected scoreText() {
    return `当前速度：${this.curScore}m/s`;
  }
}
