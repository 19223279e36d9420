import type scene from './Level-30883.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { SteppingLevelBase } from './SteppingLevelBase.ts';

const [SHOES, BROKEN] = [8, 13];

/** Eleven things lie on top of each other, and heels on top of them. A carton without a bottom brings her down. */
export default class Level30883 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = Array.from({ length: 14 }, (_, i) => ({ x: i % 2 ? 12 : -12, y: -600 + i * 51 }));

  protected override readonly boxes = {
    dogBox: given(1),
    trashCanBox: given(2),
    airconditionalBox: given(3),
    paperBox: given(4),
    bushBox: given(5),
    bannerBox: given(6),
    eagleBox: given(7),
    shoesBox: given(SHOES),
    deskBox: given(9),
    basketballBox: given(10),
    bathtubBox: given(11),
    bodyWashBox: given(12),
    brokenBoxBox: given(BROKEN),
    curtain1Box: { swipe: 'right', brings: ['curtain12', 'bodyWashBox'] },
    curtain2Box: { swipe: 'right', brings: ['curtain22', 'bathtubBox'] },
    cloudBox: { doubleTap: 'cloud', brings: ['eagleBox'] },
  } as const;

  protected override async initSk() {
    await this.uncover();
    this.state = 'waitTouch'; // nobody has to wait for the line
    await this.tell('start');
  }

  protected override async stepsOnto(id: number) {
    if (id !== SHOES) await super.stepsOnto(id);
  }

  protected override async partAnim(id: number) {
    await super.partAnim(id);
    if (id !== BROKEN) await this.tell(`${id}_2`);
  }

  protected override async loseAnim(trap: number) {
    this.state = 'over';
    this.resultOf(trap)!.active = false;
    this.playAnimation('mainSk', 'falls');
    await this.glide('mainSk', this.at('downRef').position, 0.5);
  }

  protected override async winAnim() {
    await this.tell('win');
    await this.tell('win2');
    this.playAnimation('catSk', 'walks');
    await this.glide('catSk', { x: 150, y: -600 }, 1.2);
    await this.tell('win3');
    this.suc();
  }
}
