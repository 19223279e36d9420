import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { remember } from '../../stagecraft/remember.ts';
import { StepLevel, type StepRow } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { missed, toPress } from '../../stagecraft/tipWords.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { ExtraTip } from '../../stagecraft/ways.ts';

/**
 * A story in several scenes, "scene1", "scene2" … In each somebody gets ready for a pursuer,
 * and the button "excapeBtnBox" calls him. Steps 11, 12 … make the first scene safe, 21, 22
 * … the second one. A revive brings the scene back as it was before the button.
 */
export abstract class EscapeLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly loses: Losing = { at: 1, back: 'mistake' };
  override waitsForReturn = true;
  protected override readonly talkLocks = false;
  protected override readonly startsDark = true;
  /** The number of the scene on show. */
  curStep = 0;

  override onAssetLoadedAllFinishHandle(): void {
    this.initTips();
    this.initNodeEvent(this.named('maskNode'));
    this.initSk();
  }

  /** The opening, in the first scene. */
  protected async initSk(): Promise<void> {
    this.nextScene();
    await this.uncover();
    await this.tell('10001', '10001_2');
    this.state = 'waitTouch';
  }

  protected nextScene(): void {
    this.setShown(`scene${this.curStep}`, false);
    this.curStep++;
    this.setShown(`scene${this.curStep}`, true);
  }

  /** The pursuer comes, and goes again if everything is ready for him. A trap may have called him. */
  protected abstract pursue(isSafe: boolean, trap?: number): Promise<void>;

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    if (node.name === 'excapeBtnBox') return { tap: 15, stays: true, does: () => void this.checkCompleted() };
    return super.boxOf(node);
  }

  /** A tap on the button that was made during the talk was meant for that. */
  override meantFor(thing: Node): string {
    return thing.name === 'excapeBtnBox' ? this.state : super.meantFor(thing);
  }

  protected override takeStep(id: number): Promise<void> | void {
    return this.isTrap(id) ? this.spring(id) : super.takeStep(id);
  }

  /** A touch on the door, or on what hangs there, is answered as one on him who stands before it. */
  override refuse(thing: Node | undefined, at: Point): void {
    const [him, door] = ['nan', 'door'].map(
      name => this.dict.get(`${name}${this.curStep}`) ?? this.dict.get(`${name}${this.curStep}Box`),
    );
    if (this.isHandEmpty && him && door?.live && isAt(at, door)) super.refuse(him, him.worldMiddle);
    else super.refuse(thing, at);
  }

  /** Steps that the scene on show still needs. */
  protected get missing(): readonly StepRow[] {
    const isHere = ({ id }: StepRow) => Math.floor(Number(id) / 10) === this.curStep;
    return this.rows.filter(row => isHere(row) && !row.trap && !this.completed.has(Number(row.id)));
  }
  /** The button tells whether all was done. */
  protected override get isComplete(): boolean {
    return false;
  }
  protected get isLastScene(): boolean {
    return !this.dict.has(`scene${this.curStep + 1}`);
  }

  protected async checkCompleted(): Promise<void> {
    const restore = remember(this.named('maskNode'));
    this.saveDeed();
    const [first] = this.missing;
    this.named('excapeBtnBox').active = false;
    if (first) return void this.mistake(missed(first.tips), () => this.pursue(false));
    this.state = this.isLastScene ? 'over' : 'checkWin';
    await this.pursue(true);
    if (this.isLastScene) return this.finish();
    await this.showTransition(() => {
      restore(); // the pursuer waits again
      this.nextScene();
    });
    await this.tell(`start${this.curStep}`, `start${this.curStep}_2`);
    this.state = 'waitTouch';
  }

  /** A trap gives the hiding place away, and nobody has to press the button. */
  protected async spring(trap: number): Promise<void> {
    this.named('excapeBtnBox').active = false;
    await this.mistake(this.row(trap)!.errorTips!, async () => {
      await this.tell(`${trap}`);
      await this.pursue(false, trap);
    });
  }

  /** When all is ready, or nothing can be done any more before a revive, only the button is left. */
  protected override get extraTip(): ExtraTip | undefined {
    const thing = this.named('excapeBtnBox');
    const tip = toPress(thing.child('text')!.get(Label)!.text);
    const { spoilt } = this;
    if (spoilt) return { thing, gesture: 'tap', tip: `${spoilt}，${tip}，复活后重来` };
    return this.missing.length > 0 ? undefined : { thing, gesture: 'tap', tip };
  }
  /** The deed that only a revive takes back. */
  protected get spoilt(): string | undefined {
    return undefined;
  }

  protected override async winAnim(): Promise<void> {
    this.state = 'over';
    await this.tell('10002');
    this.suc();
  }

  protected override async loseAnim(): Promise<void> {
    await this.tell('10003');
    this.setShown('loseNode', true);
    this.playRemoteSound(AUDIO_URL.DANGER);
    await this.wait(1);
  }
}
