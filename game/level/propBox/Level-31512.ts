/*
 * Brings the woman in and ties the towel to the shower. A double tap on huasha sets one flag,
 * which lets the towel through allows and shows on her as the wet slot. The reaction to a step
 * clears it again, so a shower serves for the next step and no further.
 */
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-31512.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/**
 * Has to equal the id of the towel's step in the scene.
 */
const TOWEL = 3;

/** The towel is only for somebody wet: the shower has to run just before it, however often. */
export default class Level31512 extends VisitorLevelBase<typeof scene> {
  protected isWet = false;

  /** She comes in when she has been heard. */
  protected override async startGame(): Promise<void> {
    this.hide('mainRole');
    await this.tell('start', 'start2');
    const figure = this.figure('mainRole');
    figure.play('walk');
    await this.comesIn('mainRole', 'right', 1);
    figure.play('animation');
    await this.tell('start3');
    this.ask();
    this.state = 'waitTouch';
  }

  protected override readonly boxes = {
    huasha: { for: TOWEL, doubleTap: 'shower', stays: true, does: () => this.#wet() },
  } as const;

  protected override allows(use: Use<NodeName<typeof scene>>): boolean {
    return super.allows(use) && (use.id !== TOWEL || this.isWet);
  }

  #wet(): void {
    this.#setWet(true);
    this.show('runs');
    this.tell('shower').then(() => this.hide('runs'));
  }
  #setWet(isWet: boolean): void {
    this.isWet = isWet;
    this.updataSlot('mainRole', 'wet', isWet ? 1 : 0);
  }

  protected override react(id: number): Promise<void> {
    // Comes before the base's reaction, so she is already dry while it plays.
    this.#setWet(false);
    return super.react(id);
  }
}
