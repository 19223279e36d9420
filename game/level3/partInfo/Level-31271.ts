import type scene from './Level-31271.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BRICK = 13;
/** From the middle of a thing to the top of it, as the stool stands on the ground. */
const SEAT = 75;
/** Where he sits on the uppermost board. */
const TOP = 581;
const FALL_SPEED = 1000;

/** Each thing has its board, and he sits on the one that was brought last. */
export default class Level31271 extends PartInfoLevelBase<typeof scene> {
  protected override readonly talksOn = true;
  protected override readonly boxes = {
    airconditionalBox: given(1),
    stoneDeskBox: given(2),
    chairBox: given(3),
    signBox: given(4),
    bicycleBox: given(5),
    bannerBox: given(6),
    tvBox: given(7),
    newspaperBox: given(8),
    deskBox: given(9),
    truckBox: { ...given(10), brings: ['trashCanBox'] },
    eagleBox: given(11),
    trashCanBox: given(12),
    brickBox: given(BRICK),
    cloudBox: { doubleTap: 'cover', stays: true, makes: ['eagleBox'], does: () => this.#drift() },
    curtain1Box: { swipe: 'right', brings: ['curtain12', 'windowBox'] },
    windowBox: { doubleTap: 'cover', brings: ['window2', 'deskBox'] },
    door1Box: { doubleTap: 'cover', brings: ['door2', 'tvBox'] },
    boxBox: { doubleTap: 'cover', brings: ['box2', 'newspaperBox'] },
  } as const;

  async #drift() {
    const cloud = this.at('cloudBox');
    await this.glide('cloudBox', { x: cloud.x + cloud.width }, 0.5);
    this.hide('cloudBox');
  }

  protected override act(id: number) {
    return this.#climb(id);
  }
  async #climb(id: number) {
    this.state = 'checkWin';
    await this.wait(0.1);
    this.at('riser').y = this.resultOf(id)!.y + SEAT;
    await this.wait(0.5);
    this.state = 'waitTouch';
  }

  protected override itemSound(id: number) {
    return this.tell(`${id}`);
  }

  /** The brick slips out from under the stool, and down he comes. */
  protected override async loseAnim() {
    this.resultOf(BRICK)!.active = false;
    this.playAnimation('mainSk', 'falls');
    await this.glide('riser', { y: 0 }, this.at('riser').y / FALL_SPEED);
    await this.wait(1);
  }

  protected override async winAnim() {
    await this.wait(1);
    await this.glide('riser', { y: TOP }, (TOP - this.at('riser').y) / FALL_SPEED);
    this.hide('catSk');
    this.change('mainSk', { shows: ['cat'] });
    this.playAnimation('mainSk', 'shengli');
    await this.tell('win');
    this.suc();
  }
}
