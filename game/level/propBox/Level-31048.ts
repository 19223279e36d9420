/*
 * Makes a premature tool cost a try, and sends the dragon into the water for step 8. The splash
 * waits for the end of the slide, so it is seen and heard as he lands.
 */
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-31048.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const IN_THE_SEA = { x: 60, y: -265, scaleX: 0.75, scaleY: 0.75 } as const;
const SLIDE_SECONDS = 0.8;

/** Things that come too early hurt him, and cost a try. */
export default class Level31048 extends PropBoxLevelBase<typeof scene> {
  protected override readonly deeds = { 8: () => this.#slideIn() };

  async #slideIn(): Promise<void> {
    await tween(this.at('dragonSk')).to(SLIDE_SECONDS, IN_THE_SEA, 'quadIn').start().done();
    this.show('splash');
    this.playSound('splash');
  }

  /**
   * The base has its say first; then comes the miss, which counts towards the scene's limit of 3.
   */
  protected override tellEarly(...told: Parameters<PropBoxLevelBase['tellEarly']>) {
    super.tellEarly(...told);
    this.moveHead('aside:no', told[1]);
    this.miss();
  }
}
