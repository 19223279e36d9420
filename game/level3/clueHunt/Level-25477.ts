/*
 * Adds to the shared clue hunt a closing line before the question in scenes 1 and 3, and the
 * lighting of the candle, which brings the ghost and the last four clues into view. Scene 2 has no
 * entry in `rooms` and runs on the base class alone.
 */
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25477.scene.ts';

/** A date by candlelight. The light shows the ghost to him, and him to the ghost. */
export default class Level25477 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: { taps: { lover1: () => this.speak('busy') }, ends: () => this.#sumUp('near1') },
    3: {
      behind: { makeup: ['huoji'] },
      tools: { huoji: { to: 'lazhu_box', does: () => this.#light() } },
      ends: () => this.#sumUp('near3'),
    },
  } as const;

  async #sumUp(line: 'near1' | 'near3') {
    await this.speak(line);
    this.ShowChooseBtn();
  }

  async #light() {
    this.playSound('flame');
    this.show('dianlazhu');
    await this.playAnimation('dianlazhu', 'animation2', false);
    // The unlit candle goes only when the burning one has finished appearing in the same place.
    this.hide('unlit');
    this.playAnimation('dianlazhu', 'animation3');
    this.playSound('boo');
    this.show('s3_dark_bg', 's3_nvgui', 'glow', 'makeup', 'glass', 'profile3', 'shoe');
  }

  protected override async ending() {
    await this.closeWith('close');
    await this.speak('win1');
    // Neither act is awaited, so she flees and he pleads while the last line is spoken.
    this.playAnimation('s3_nvgui', 'flee', false);
    this.playAnimation('lover3', 'plead');
    await this.speak('win2');
  }
}
