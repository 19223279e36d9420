import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import { changeScenery } from '../../stagecraft/cues.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';

const POINTS = 10;
const VIEWFINDER_SECONDS = 1.5;

/**
 * A scene in which much is wrong. Each fix has its line and its points; when all is well the photo is taken, or the closing
 * lines are spoken. The first wrong move loses, and for good, unless the scene has another rule.
 *
 * What the scene names after a step or a line needs no code: with step 3, "before_3" goes and "after_3" comes, and so do
 * "before_win" and "after_win" with the line "win". Whoever has an animation "at_win" does that from then on, or "once_win"
 * only once.
 */
export class RegisterEventLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  override doubleTapSeconds = 0.6;
  override waitsForReturn = true;
  curScore = 0;
  /** The points for all fixes, unless the level says otherwise. */
  totalScore = 0;
  /** Whether touches wait while people talk. */
  protected readonly talkLocks: boolean = true;
  protected override readonly loses: Losing = { at: 1 };

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.named('game').opacity = 0;
  }

  override onLevelReady(): void {
    this.init();
  }

  protected async init(): Promise<void> {
    this.initTips();
    this.initNode();
    this.named('game').opacity = 255;
    await this.opening();
    this.state = 'waitTouch';
  }

  protected initNode(): void {
    this.totalScore ||= POINTS * this.stepCount;
    this.initNodeEvent(this.named('maskNode'));
    this.showProgress();
  }

  /** Before anything can be touched. */
  protected opening(): Promise<void> {
    return this.tell('start', 'start2');
  }

  // ---- fixes -------------------------------------------------------------------------------------

  protected override used({ id }: Use<NodeName<S>>): void {
    if (this.state === 'over') return;
    if (id === undefined) this.goOn();
    else {
      changeScenery(this.dict, `${id}`);
      this.fix(id);
    }
  }

  /** The next fix, or the end. */
  protected goOn(): void {
    this.state = this.curScore >= this.totalScore ? 'over' : 'waitTouch';
    if (this.state === 'over') this.checkWin();
  }

  /** Something is put right, or wrong: whoever it concerns says so. */
  protected async fix(id: number): Promise<void> {
    const trap = this.isTrap(id);
    const row = this.row(id);
    const errorTips = row?.errorTips;
    this.completed.add(id);
    this.tipHelper!.delete(id);
    if (!row?.extra && (!row?.trap || row.unless)) this.score();
    const isLast = this.curScore >= this.totalScore;
    this.state = isLast || trap ? 'over' : this.talkLocks ? 'checkWin' : 'waitTouch';
    await this.sayStep(id);
    if (trap && typeof this.mistakes.rule.at === 'number') return this.spoil(errorTips ?? '');
    if (trap) await this.mistake(errorTips ?? '');
    if (isLast || trap || this.talkLocks) this.goOn();
  }

  /** Loses at once, whatever else the rule counts or leaves to the end. */
  protected async spoil(tip: string, says: readonly string[] = []): Promise<void> {
    this.state = 'over';
    this.mistakes.add(tip);
    await this.tell(...says);
    await this.lose();
  }

  protected score(points = POINTS): void {
    this.curScore += points;
    this.showProgress();
  }

  protected override showProgress(): void {
    const score = this.curScore - POINTS * this.wrongSteps;
    this.fillBar(score / this.totalScore, `${score}/${this.totalScore}`);
  }

  // ---- questions ---------------------------------------------------------------------------------

  /** The line that waits for an answer. Whatever else is said meanwhile, it comes back. */
  protected get question(): string | undefined {
    return undefined;
  }
  override isQuestion(line: string): boolean {
    return line === this.question;
  }

  override update(seconds: number): void {
    super.update(seconds);
    if (this.state !== 'waitTouch' || !this.question || this.isSpeaking) return;
    const isSeen = (bubble: Node) => bubble.active && bubble.opacity > 0;
    if (![this.named('msg'), ...this.named('talk').children].some(isSeen)) this.tell(this.question);
  }

  /** A wrong answer is a mistake, and somebody says why. */
  protected async missed(line: string, step: TipId): Promise<void> {
    await this.mistake(`您的操作已失误，正确操作为【${this.row(step)!.tips}】`, [line]);
  }

  // ---- endings -----------------------------------------------------------------------------------

  /** All is done: well, or with a mistake on the way. */
  protected checkWin(): void {
    this.finish();
  }

  protected override async winAnim(): Promise<void> {
    if (this.dict.has('shoot')) await this.takePhoto();
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }

  /** Everybody keeps still, and the shutter clicks. */
  protected async takePhoto(): Promise<void> {
    for (const name of ['progress', 'lblTime']) this.setShown(name, false);
    this.named('shoot').active = true;
    await this.wait(VIEWFINDER_SECONDS);
    this.named('shoot').active = false;
    this.playRemoteSound(AUDIO_URL.SHUTTER_SOUND);
    this.named('flash').active = true;
    await this.playFadeOutAnim('flash' as NodeName<S>, 0.5);
  }

  protected override async loseAnim(): Promise<void> {
    await this.tell('lose', 'lose2');
  }

  protected override resume(): void {
    this.showProgress();
    super.resume();
  }
}
