/*
 * Turns each answer into a blow and each ending into a short triumph before the closing lines. A
 * right answer lets nv strike nan and a wrong one the reverse, so both cases share the same two
 * helpers with the names exchanged.
 */
import type scene from './Level-29627.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The winner of each round strikes, with feathers. */
export default class Level29627 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'beida', triumphs: 'kaixin' };

  async #strike(winner: 'nv' | 'nan', loser: 'nv' | 'nan') {
    this.playRemoteSound('audio/common/hit');
    // Kept and not awaited yet, as feathers and recoil have to start while the blow is under way.
    // Both are awaited together before the feathers go.
    const blow = this.act('da', this.figure(winner));
    await this.wait(0.2);
    this.show('yumao');
    await Promise.all([blow, this.act('beida', this.figure(loser))]);
    this.hide('yumao');
  }
  protected override chooseRight() {
    return this.#strike('nv', 'nan');
  }
  protected override chooseWrong() {
    return this.#strike('nan', 'nv');
  }

  /** It is seen before anybody speaks. */
  #triumph(winner: 'nv' | 'nan', loser: 'nv' | 'nan'): Promise<void> {
    // Started without waiting, so that both figures move during the 1.2 seconds.
    this.playAnimation(winner, 'kaixin');
    this.playAnimation(loser, 'yun');
    this.playLevelSound('triumph');
    return this.wait(1.2);
  }
  protected override async winAnim() {
    await this.#triumph('nv', 'nan');
    await super.winAnim();
  }
  protected override async loseAnim() {
    await this.#triumph('nan', 'nv');
    await super.loseAnim();
  }
}
