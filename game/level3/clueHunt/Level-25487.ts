import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25487.scene.ts';

/** So many clues, and the clock's hand can be pushed to midnight. */
const HAND_AFTER = 7;
const TURN_SECONDS = 0.6;

/** A vampire gets up at midnight, for the sale. The clock that wakes him has been put forward. */
export default class Level25487 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      behind: { cart: ['zhizhen'] },
      taps: { coffin: () => this.speak('asleep') },
      pulls: { zhizhen: ['up', () => this.#strikeMidnight(), 15] },
      listed: () => this.clueCount === HAND_AFTER && this.#offerHand(),
    },
  } as const;

  #offerHand() {
    this.show('zhizhen');
    tween(this.at('zjobj')).to(0.15, { angle: 50 }).to(0.15, { angle: 60 }).repeat(3).start();
  }

  async #strikeMidnight() {
    this.follow('midnight');
    this.hide('zhizhen', 'baizhong');
    this.at('zjobj').stopTweens();
    await tween(this.at('zjobj')).to(TURN_SECONDS, { angle: 0 }).start().done();
    this.playSound('strike');
    this.hide('coffin');
    this.show('hbg', 'lying', 'cart', 'coupon', 'light');
  }

  protected override async ending() {
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    this.hide('light', 'lying', 'label', 'cart', 'cape');
    this.show('xixuegui');
    await this.playAnimation('xixuegui', 'animation3', false);
    this.playAnimation('xixuegui', 'animation2');
    await this.speak('win1');
    this.playAnimation('maid1', 'confess');
    await this.speak('win2');
    this.playAnimation('xixuegui', 'yawn');
    await this.speak('win3');
  }
}
