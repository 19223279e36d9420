import type scene from './Level-31512.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const TOWEL = 3;
const OUTSIDE = 560;

/** The towel is only for somebody wet: the shower has to run just before it, however often. */
export default class Level31512 extends VisitorLevelBase<typeof scene> {
  protected isWet = false;

  /** She comes in when she has been heard. */
  protected override async startGame(): Promise<void> {
    const { x, y } = this.at('mainRole');
    this.at('mainRole').x = OUTSIDE;
    await this.tell('start', 'start2');
    const figure = this.figure('mainRole');
    figure.play('walk');
    await this.glide('mainRole', { x, y }, 1);
    figure.play('animation');
    await this.tell('start3');
    this.ask();
    this.state = 'waitTouch';
  }

  protected override readonly deeds = {
    1: () => this.works('pours_1'),
    2: () => this.works('pours_2'),
    4: () => this.works('pours_4'),
    6: () => this.works('pours_6'),
  };

  protected override readonly boxes = {
    huasha: { doubleTap: 'shower', stays: true, does: () => this.#wet() },
    maojin: { id: TOWEL, onto: 'mainRole', when: () => this.isWet, does: () => this.works('pours_3') },
  } as const;

  #wet(): void {
    this.#setWet(true);
    this.show('runs');
    this.tell('shower').then(() => this.hide('runs'));
  }
  #setWet(isWet: boolean): void {
    this.isWet = isWet;
    this.updataSlot('mainRole', 'wet' as never, isWet ? 1 : 0);
  }

  protected override react(id: number): Promise<void> {
    this.#setWet(false);
    return super.react(id);
  }
}
