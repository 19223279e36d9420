import type scene from './Level-27240.scene.ts';
import { type End, type Side, UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** The anchor lies in a crate. In the end nobody gets away. */
export default class Level27240 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    chuanmao_box: { doubleTap: 'crate', brings: ['chuanmao'] },
  } as const;

  /** It stays what it has become. */
  protected override readonly changes = {
    6: () => this.show('zuoming'),
    4: () => {
      this.hide('huoche2');
      this.show('huoche3');
    },
  };

  /** One can for each thing, or the fire brigade comes. */
  protected override endOf(side: Side): End {
    const isOily = this.overdone.some(name => this.at(`mask_${side}`).child(name));
    return isOily ? 'lost' : super.endOf(side);
  }

  /** Boat and train are heard once that has been said. */
  protected override async tellFor(name: string, more?: number) {
    await super.tellFor(name, more);
    if (name === 'won_left') this.playLevelSound('win_left');
    if (name === 'won_right') this.playLevelSound('win_right');
  }

  protected override async winAnim() {
    await this.wait(0.5);
    this.playFadeInAnim('js1');
    await this.playFadeInAnim('js2');
    await super.winAnim();
  }
}
