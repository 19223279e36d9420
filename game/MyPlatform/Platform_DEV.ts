import { switches } from '../common/switches.ts';
import { type Answer, Host, REWARD, type RewardCode, SHARE, type ShareCode } from './Host.ts';

/** A developer's own machine: whoever wants a reward has it, and advertisements are lines in the console. */
export class Platform_DEV extends Host {
  override showRewardAds(answer: Answer<RewardCode>): void {
    switches.level_gamePause = false;
    answer(REWARD.watched);
  }
  override share(answer?: Answer<ShareCode>): void {
    answer?.(SHARE.shared);
  }
}
