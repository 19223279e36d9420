import type scene from './Level-29771.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const [CALL, LAST] = [14, 6];

export default class Level29771 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { shouji: { id: CALL, tap: 30 } } as const;

  /** He takes nothing along to the next place. */
  protected override cue(line: string): void {
    if (line.startsWith('scene'))
      for (const thing of this.cards[this.myChoose.at(-1)!]!.shows) this.figure('nan').setSlot(thing, 0);
    super.cue(line);
  }

  /** Players who have called the police, and have made no mistake, need no card at the crossing. */
  protected override updateChooseView(): void {
    if (this.curStep !== LAST || !this.completed.has(CALL)) super.updateChooseView();
    else if (this.mistakes.made === 0) this.#arrest();
    else this.#waitInVain();
  }
  /** The police are busy with somebody whom he has not sent away. */
  async #waitInVain(): Promise<void> {
    this.state = 'checkWin';
    await this.tell('busy');
    super.updateChooseView();
  }
  /** Once more they are on their way, and then at her door. */
  protected override async winAnim(): Promise<void> {
    await this.showTransition(() => {
      this.hide('daojia');
      this.show('louxia', 'scene0');
    });
    await this.tell('near');
    await super.winAnim();
  }
  async #arrest(): Promise<void> {
    this.state = 'over';
    await this.tell(`${LAST}`);
    this.tipHelper!.delete(LAST);
    this.verdict(true);
    await this.tell('zhua', 'zhua2');
    this.nextStep();
  }
}
