import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';
import type { thawing } from './thawing.scene.ts';

const HUG = 7;
/** How near the finder comes for it, as a share of the way from the middle. */
const CLOSE = 0.3;

/** With each of nine ideas one lump of the ice melts. The hammer would be too much. */
export class ThawingLevelBase extends PartInfoLevelBase<ReturnType<typeof thawing>> {
  protected override readonly pauseSeconds = 0;

  protected override readonly boxes = {
    electricDrillBox: given(1),
    shovelBox: given(2),
    cup1Box: { onto: 'cupNode', brings: ['cup2', 'switchBox'] },
    switchBox: { makes: ['cup2Box'], does: () => this.#fill() },
    cup2Box: given(3),
    deskBox: { swipe: 'up', brings: ['boxBox'] },
    boxBox: { brings: ['boxOpen', 'awlBox'] },
    awlBox: given(4),
    fanheaterBox: { id: 5, stays: true },
    carbinetBox: { swipe: 'right', brings: ['carbinet2', 'saltBox'] },
    saltBox: given(6),
    nvBox: { ...given(HUG), ...this.drawn('nvSk'), brings: ['nvSk'] },
    sandpaperBox: given(8),
    windowBox: { doubleTap: 'window', brings: ['curtain2', 'rays'] },
    mirrorBox: { ...given(9), needs: ['curtain2'] },
    hammerBox: given(10),
  } as const;

  protected override async initSk() {
    this.hide('she');
    await this.uncover();
    await this.comesIn('she', this.at('she').x < 0 ? 'left' : 'right', 1.5);
    await this.playFadeOutAnim('frost', 0.5);
    await this.tell('found');
    await this.showTransition(() => this.hide('startNode'));
    await this.tell('start');
    this.state = 'waitTouch';
  }

  async #fill() {
    this.show('switch2');
    await this.wait(0.8);
    this.hide('switch2', 'cup2');
  }

  protected override async partAnim(id: number) {
    if (id !== HUG) return super.partAnim(id);
    const { x } = this.at('nvSk');
    await this.glide('nvSk', { x: x * CLOSE }, 0.4);
    await super.partAnim(id);
    this.glide('nvSk', { x }, 0.4);
  }

  /** The blow is over, and only the shards are left. */
  protected override loseAnim(trap: number) {
    this.hide('while_10', 'bang');
    return super.loseAnim(trap);
  }

  protected override async act(id: number) {
    await this.wait(1.2);
    const lump = this.at('iceRoot').children.find(({ active }) => active);
    if (this.partIds.includes(id)) await this.playFadeOutAnim(lump!.name as 'iceRoot', 0.5);
  }
}
