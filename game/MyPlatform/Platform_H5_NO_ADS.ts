import { type Answer, Host, REWARD, type RewardCode } from './Host.ts';

/** A web page without advertisements: a reward costs nothing. */
export class Platform_H5_NO_ADS extends Host {
  override showRewardAds(answer: Answer<RewardCode>): void {
    answer(REWARD.watched);
  }
}
