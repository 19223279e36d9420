import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-26974.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const APART = 500;
/** From the road to the saddle, and how far they get before the hay. */
const [SADDLE, RIDE, RIDE_SECONDS] = [15, 260, 2.5];
const RIDERS = { che: 130, nan: 172, nv_1: 242 } as const;
const IN_HAY = { nan: -60, nv_1: -175 } as const;
const CRASH_SECONDS = 0.4;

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
    this.hide('haibao');
    this.show('jie');
    this.at('nan').x = his + APART;
    this.at('nv_1').x = hers - APART;
    this.glide('nan', { x: his });
    await this.glide('nv_1', { x: hers });
  }
  protected override cue(line: string) {
    super.cue(line);
    if (line === 'fa') this.#ride();
    if (line === 'fa2') this.#crash();
  }
  #ride() {
    for (const [name, x] of Object.entries(RIDERS) as [keyof typeof RIDERS, number][]) {
      const one = this.at(name);
      one.x = x;
      if (name !== 'che') one.y += SADDLE;
      this.glide(name, { x: x - RIDE }, RIDE_SECONDS);
    }
  }
  #crash() {
    for (const [name, x] of Object.entries(IN_HAY) as [keyof typeof IN_HAY, number][]) {
      const one = this.at(name);
      one.stopTweens();
      one.position = { x, y: one.y - SADDLE };
    }
    this.after(CRASH_SECONDS, () => this.playRemoteSound(AUDIO_URL.BOOM));
  }
  protected override async loseAnim() {
    if (this.lastWords === 'lose') await this.#meet();
    await super.loseAnim();
  }
}
