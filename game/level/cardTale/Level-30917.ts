import type { Node } from '../../../engine/node.ts';
import type scene from './Level-30917.scene.ts';
import { UpgradeLevelBase } from './UpgradeLevelBase.ts';

const RUN = { way: 1480, seconds: 5 } as const;
const LAND = ['scene1', 'ding'] as const;
const LOOK_SECONDS = 1;
const SLAP_SECONDS = 0.3;
/** Small things that she slaps away without knowing him, and their nodes. */
const SLAPPED = { wenzi: 'wen', qingwa: 'wa', tangquan: 'tang' } as const;

/** Nezha hides from a girl, in one shape after the other. */
export default class Level30917 extends UpgradeLevelBase<typeof scene> {
  get #slapped(): (typeof SLAPPED)[keyof typeof SLAPPED] | undefined {
    return SLAPPED[this.myChoose.at(-1) as keyof typeof SLAPPED];
  }

  override onLevelReady(): void {
    super.onLevelReady();
    for (const land of LAND) this.at(land).x += RUN.way;
  }
  /** The land goes by until they are at the pond. */
  protected override async opening(): Promise<void> {
    for (const land of LAND) this.glide(land, { x: this.at(land).x - RUN.way }, RUN.seconds);
    await super.opening();
  }

  protected override async atWork(picture: Node): Promise<void> {
    const thing = this.#slapped;
    if (!thing) return;
    picture.opacity = 0;
    this.hide('zha');
    for (const look of this.partsOf(thing)) this.show(look);
    await this.wait(LOOK_SECONDS);
    this.playAnimation('nv', 'pai', false);
    await this.wait(SLAP_SECONDS);
  }

  /** She has found him, unless she has just slapped him away. */
  protected override async loseAnim(): Promise<void> {
    if (!this.#slapped) await super.loseAnim();
  }
}
