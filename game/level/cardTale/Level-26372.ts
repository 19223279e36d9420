import type { Node } from '../../../engine/node.ts';
import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-26372.scene.ts';

const WORK_SECONDS = 1.5;
/** From outside the picture. */
const COMES_FROM = 300;
/** Under her eye. */
const FACE = { x: -30, y: -100 } as const;

/** A tear wakes it. Every part that it gets stays on, and in the end she sees them all. */
export default class Level26372 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { lei: { id: 20, onto: 'ren' } } as const;

  protected override async opening(): Promise<void> {
    this.state = 'checkWin';
    this.playAnimation('ren', 'shui');
    await this.tell('10001');
    await this.#dropTear();
    await this.changeScene(
      () => {
        this.hide('zuo');
        this.tipFirst(20);
      },
      0.8,
      '第二天',
    );
    this.state = 'waitTouch';
    this.tell('xiang');
  }

  /** It lies there until the next day. */
  async #dropTear(): Promise<void> {
    const { x, y } = this.at('lei');
    this.at('lei').position = FACE;
    this.show('lei');
    await this.glide('lei', { x, y }, 0.5);
  }

  /** It has tasted the tear, and wants to be a man. */
  protected override takeStep(id: number): void {
    if (id === 20) this.#wake();
    else super.takeStep(id);
  }

  async #wake(): Promise<void> {
    this.state = 'checkWin';
    this.complete(20);
    await this.tell('20', '20_2');
    this.nextStep();
  }

  /** Glue, sandpaper and water are seen at work. */
  protected override async atWork(picture: Node): Promise<void> {
    const tool = this.figure('gongju').animations.find(name => name === this.myChoose.at(-1));
    if (!tool) return;
    picture.opacity = 0;
    this.show('gongju');
    this.figure('gongju').play(tool, true);
    await this.wait(WORK_SECONDS);
    this.hide('gongju');
  }

  /** Turns all that it is made of so far blue. */
  protected override dress(name: string): void {
    super.dress(name);
    if (name !== 'lanqi') return;
    const robot = this.figure('ren');
    for (const slot of robot.slots) {
      if (!robot.slots.includes(`lan_${slot}`) || robot.shownAlpha(slot) === 0) continue;
      robot.setSlot(slot, 0);
      robot.setSlot(`lan_${slot}`, 1);
    }
  }

  /** She walks in, and sees it. */
  protected override async finish(): Promise<void> {
    const { x } = this.at('nv');
    this.at('nv').x = x + COMES_FROM;
    this.show('nv');
    await this.glide('nv', { x }, 0.6);
    await super.finish();
  }
}
