/*
 * Runs on the host object `mgtv` and turns interstitials and analytics events into calls that do
 * nothing.
 */
import type { HostRecord } from '../SdkConfig.ts';
import { MiniGame } from './MiniGame.ts';

/** Has videos, and nothing else. */
export class Platform_MangoTV extends MiniGame {
  protected override readonly ways = { silenceIsWatched: true };

  constructor(config?: HostRecord) {
    super(config, 'mgtv');
  }

  override sendEventShuShu(): void {}
  override showInsert(): void {}
}
