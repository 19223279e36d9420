import type { Scene } from '../../common/scene.ts';
import { followLine } from '../../stagecraft/cues.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const HOLD = 1;
const PAUSE_SECONDS = 0.5;
const COVER_SECONDS = 0.3;

/**
 * A checkpoint, each time in another place. Whoever has looked at what is nobody's business was wrong as well. Nobody says so
 * before the end.
 *
 * With a verdict comes the cue "right" or "wrong", and what it means to whoever is judged: "caught", "wronged", held though
 * "innocent", or "spared"; with the last scene "end". The label "found" counts what has been found.
 */
export class FinalVerdictLevelBase<S extends Scene = Scene> extends UnderGlassLevelBase<S> {
  protected override async updateStep(step: number, isTold?: boolean): Promise<void> {
    const hasCome = super.updateStep(step, isTold);
    this.#count();
    await hasCome;
  }

  protected override async hasFound(): Promise<void> {
    this.#count();
    if (!this.pried) return;
    this.tipHelper!.setFailTips(this.failTip);
  }
  #count(): void {
    const { found, all } = this.progress;
    this.setText('found', `${found}/${all}`);
  }

  protected override async judge(button: number): Promise<void> {
    const isMeant = button === (this.table.right as readonly number[])[this.curStep - 1];
    const isEarly = this.open.length > 0;
    const isRight = isMeant && !isEarly && !this.pried;
    this.state = 'checkWin';
    for (const name of ['choose1', 'choose2', `touch${this.curStep}`]) this.setShown(name, false);
    this.playGlassBackAnim();
    this.named('glassBox').active = false;
    followLine(this.dict, isRight ? 'right' : 'wrong');
    const isHeld = button === HOLD;
    const held = isRight ? 'caught' : isEarly || this.pried ? 'wronged' : 'innocent';
    this.pose(isHeld ? held : 'spared');
    followLine(this.dict, isHeld ? held : 'spared');
    const line = !isMeant ? 'no' : isEarly && (isHeld || !this.dict.has('choose2')) ? 'early' : 'bye';
    const own = `${line}_${this.curStep}`;
    await this.tell(this.table.lines?.[own] ? own : line);
    await this.wait(PAUSE_SECONDS);
    await this.finishStep(isRight);
  }

  /** The next place, or the end, comes under the cover. */
  protected override finishStep(right: boolean): Promise<void> {
    const caption = (this.table.places as readonly string[])[this.curStep] ?? '';
    return this.changeScene(() => super.finishStep(right), COVER_SECONDS, caption);
  }

  protected override async closing(won: boolean): Promise<void> {
    followLine(this.dict, 'end');
    await this.wait(2 * COVER_SECONDS);
    await this.actOut(...(won ? ['win', 'win2', 'win3', 'win4'] : ['lose', 'lose2']));
  }
}
