import type scene from './Level-25079.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Those who stand here, by the step that dresses them. */
const QUEUE = ['bin', 'lamp', 'dog', 'snowman', 'post', 'statue', 'cat'] as const;

/** Eight of those who always stand here become passengers. */
export default class Level25079 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    trunk: { tap: 30, brings: ['list', 'opened'] },
    shop: { hold: 1 },
    hat: { id: 1, onto: 'bin' },
    coat: { id: 2, onto: 'lamp' },
    tie: { id: 3, onto: 'dog' },
    shades: { id: 4, onto: 'snowman' },
    bag: { id: 5, onto: 'post' },
    umbrella: { id: 6, onto: 'statue' },
    glasses: { id: 7, onto: 'cat' },
    wig: { id: 8, onto: 'dummy', behind: ['shop'] },
    light: { id: 9, onto: 'road', does: () => this.#racePast() },
  } as const;

  /** Whoever has been dressed speaks. */
  protected override follow(cue: string): void {
    const who = QUEUE[Number(cue) - 1];
    if (who) {
      this.speaker = this.at(who);
      super.follow('queue');
    }
    super.follow(cue);
  }

  /** The driver doesn't wait to be checked. */
  #racePast(): void {
    this.show('passing');
    this.glide('passing', { x: 820 }, 1.6);
  }

  /** The driver speaks when the bus has stopped. */
  protected override async winAnim(): Promise<void> {
    this.show('arriving');
    this.playAnimation('arriving', 'comes');
    await this.wait(1.3);
    this.show('driver');
    await super.winAnim();
  }
}
