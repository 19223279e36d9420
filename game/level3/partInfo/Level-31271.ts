import { tween } from '../../../engine/tween.ts';
import type scene from './Level-31271.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BRICK = 13;
const STOREY = 46;
const LIFT_SECONDS = 0.4;
const under = (id: number) => ({ id, onto: 'mainNode' }) as const;

/** Each thing goes below all others, and lifts them, the stool and whoever sits on it. */
export default class Level31271 extends PartInfoLevelBase<typeof scene> {
  protected override readonly speaksOver = { talk1: 'mainSk', talk2: 'catSk' } as const;
  protected override readonly boxes = {
    airconditionalBox: under(1),
    stoneBox: under(2),
    chairBox: under(3),
    signBox: under(4),
    bicycleBox: under(5),
    bannerBox: under(6),
    tvBox: under(7),
    newspaperBox: under(8),
    deskBox: under(9),
    truckBox: { ...under(10), brings: ['trashCanBox'] },
    eagleBox: under(11),
    trashCanBox: under(12),
    brickBox: under(BRICK),
    cloudBox: { doubleTap: 'cover', stays: true, does: () => this.#drift() },
    curtain1Box: { swipe: 'right', brings: ['curtain12', 'windowBox'] },
    windowBox: { doubleTap: 'cover', brings: ['window2', 'deskBox'] },
    door1Box: { doubleTap: 'cover', brings: ['tvBox'] },
    boxBox: { doubleTap: 'cover', brings: ['newspaperBox'] },
  } as const;

  async #drift() {
    const cloud = this.at('cloudBox');
    await this.glide('cloudBox', { x: cloud.x + cloud.width }, 0.5);
    this.swap('cloudBox', 'eagleBox');
  }

  protected override async partAnim(id: number) {
    const heap = this.at('itemRoot').children.filter(thing => thing.active && thing.name !== `${id}`);
    for (const thing of [...heap, this.at('riser')])
      tween(thing)
        .to(LIFT_SECONDS, { y: thing.y + STOREY })
        .start();
    await this.wait(LIFT_SECONDS);
    if (id === BRICK) this.playAnimation('mainSk', 'falls');
    await super.partAnim(id);
  }

  /** The brick slips out from under the stool, and down he comes. */
  protected override async loseAnim() {
    this.resultOf(BRICK)!.active = false;
    await this.glide('riser', { y: 0 }, 0.4);
    await this.wait(0.6);
  }

  protected override async winAnim() {
    await this.tell('win');
    const said = this.tell('win2');
    await this.glide('catSk', { x: -180, y: -560 }, 1.6);
    await said;
    await this.tell('win3');
    this.suc();
  }
}
