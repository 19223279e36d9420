import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-26974.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26974 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { toukui: { id: 8, onto: 'nan' } } as const;

  /** Dressed badly they make each other sick. Dressed well, but without a helmet, they land in the hay. */
  protected override get lastWords() {
    return this.myChoose.slice(0, -1).every(card => this.cards[card]?.isRight) ? 'fa' : 'lose';
  }
  protected override async loseAnim() {
    await super.loseAnim();
    if (this.lastWords === 'fa') this.playRemoteSound(AUDIO_URL.BOOM);
  }
}
