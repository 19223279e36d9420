import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-26974.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const APART = 500;

export default class Level26974 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    toukui: { id: 8, onto: 'nan', does: () => this.change('nv_1', { shows: ['toukui2'] }) },
  } as const;

  /** Dressed badly they make each other sick. Dressed well, but without a helmet, they land in the hay. */
  protected override get lastWords() {
    return this.myChoose.slice(0, -1).every(card => this.cards[card]?.isRight) ? 'fa' : 'lose';
  }
  /** They see each other in the street, each coming from another side. */
  async #meet() {
    const [his, hers] = [this.at('nan').x, this.at('nv_1').x];
    this.show('jie');
    this.at('nan').x = his + APART;
    this.at('nv_1').x = hers - APART;
    this.glide('nan', { x: his });
    await this.glide('nv_1', { x: hers });
  }
  protected override async loseAnim() {
    if (this.lastWords === 'lose') await this.#meet();
    await super.loseAnim();
    if (this.lastWords === 'fa') this.playRemoteSound(AUDIO_URL.BOOM);
  }
}
