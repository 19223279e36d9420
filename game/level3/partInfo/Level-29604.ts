/*
 * Six callers knock at a door one after another, and the player shuts it or opens it to each. A
 * knock starts a step and ends by letting the player act; the choice then leads to the next knock
 * or to a loss. The sixth step is won by telephone instead, and only if the guard was let in at
 * the third. Whether the figure security is active serves as the memory of that: it decides both
 * how the call ends and how far back a loss goes.
 */
import { onClickEvent } from '../../common/LevelUtil.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29604.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** When the guard knocks, and when nobody goes away any more. */
const GUARD = 3;
/**
 * Also the id of the phone's step and the length of the rows that #showOne runs through.
 */
const SIEGE = 6;
const KNOCK_SECONDS = 0.5;

/**
 * Callers are looked at through the spyhole, and then let in or not. Only the guard should be: he is there when the police
 * need a minute more than the burglars.
 */
export default class Level29604 extends PartInfoLevelBase<typeof scene> {
  /** The visitor outside has said who he is. */
  talked = false;
  /** The ways back to the beginning of each step. */
  readonly #starts = new Map<number, () => void>();

  /**
   * The drawer's condition fails before the sixth caller, so the phone behind it cannot be reached
   * early.
   */
  protected override readonly boxes = {
    doorBox: { stays: true, brings: ['spyhole'], does: () => this.#look() },
    spyhole: { does: () => this.#lookAway() },
    drawerBox: { swipe: 'right', when: () => this.curStep === SIEGE, brings: ['drawer2', 'phoneBox'] },
    phoneBox: { id: SIEGE },
  } as const;

  protected override async initSk() {
    for (const [index, name] of (['choose1', 'choose2', 'choose3'] as const).entries())
      onClickEvent(this.at(name), () => this.state === 'waitTouch' && this.#choose(index));
    this.show('startNode');
    await this.uncover();
    await this.tell('start', 'start2');
    await this.showTransition(() => this.hide('startNode'));
    await this.#knock(1);
    this.tell('look');
  }

  async #knock(step: number) {
    // Choices count only in waitTouch, so taps do nothing until the hammering below is over.
    this.state = 'checkWin';
    this.curStep = step;
    this.talked = false;
    this.playAnimation('nv', 'animation');
    this.playAnimation('doorSk', 'men_guang');
    // Stored once curStep and talked belong to the new caller; #lose picks one of these starts to
    // go back to.
    this.#starts.set(step, this.moment());
    await this.wait(KNOCK_SECONDS);
    await this.#hammer();
    this.state = 'waitTouch';
  }

  async #hammer() {
    this.playLevelSound('knock');
    await this.playAnimation('doorSk', 'qiaomen', false);
    await this.playAnimation('doorSk', 'qiaomen', false);
  }

  /** One of those who stand for the steps. */
  #showOne(row: 'view' | 'stand' | 'danger') {
    // At step 4 this shows view4 and hides the other five, so nobody is left over from an earlier
    // caller.
    for (let step = 1; step <= SIEGE; step++) this.setShown(`${row}${step}`, step === this.curStep);
  }

  // ---- who is there --------------------------------------------------------------------------------

  async #look() {
    this.hide('chooseBtns');
    this.#showOne('view');
    // He introduces himself once per knock; a second look shows him without the line.
    if (this.talked) return;
    this.talked = true;
    await this.tell(`${this.curStep}`);
  }

  #lookAway() {
    this.show('chooseBtns');
    if (this.curStep === SIEGE) this.tell('stuck');
  }

  async #choose(index: number) {
    const step = this.curStep;
    const answer = index === 0 ? 'shut' : 'open';
    // At step 2 shutting gives false === false, which is right; at step 3 it gives false === true,
    // a mistake. At step 6 shutting passes here and still ends in the break-in.
    const isRight = (answer === 'open') === (step === GUARD);
    this.playClickSound();
    this.state = 'checkWin';
    this.hide('chooseBtns');
    this.tipHelper!.delete(step);
    if (!isRight) this.tellMistake(this.row(step)!.errorTips!);
    else if (step < SIEGE) this.completed.add(step);
    this.showProgress();
    this.playAnimation('nv', answer);
    await this.tell(`${answer}_${step}`);
    // Shutting out the guard is told as a mistake but play goes on, and the price comes with a
    // later loss.
    if (answer === 'shut') await this.#goesAway();
    else if (isRight) await this.#guardComes();
    else await this.#strangerComes();
  }

  async #goesAway() {
    await this.tell(`goes_${this.curStep}`);
    if (this.curStep < SIEGE) return this.#next();
    // The sixth caller does not give up: waiting for morning loses even with the guard inside,
    // because he sleeps.
    await this.showTransition(() => this.show('nextDay'));
    await this.wait(2);
    this.hide('nextDay');
    this.playAnimation('security', 'sleeps');
    await this.#breakIn('morning');
  }

  async #next() {
    await this.showTransition(() => {});
    await this.#knock(this.curStep + 1);
  }

  async #guardComes() {
    this.playAnimation('doorSk', 'men_kai');
    this.show('security');
    await this.wait(0.5);
    this.playAnimation('security', 'walks');
    await this.glide('security', this.at('securityRef').position, 1);
    this.playAnimation('security', 'animation');
    this.playAnimation('doorSk', 'men_guang');
    await this.tell('inside');
    await this.#next();
  }

  async #strangerComes() {
    this.playAnimation('doorSk', 'men_kai');
    this.#showOne('stand');
    this.show('standRoot');
    await this.tell(`comes_${this.curStep}`);
    this.hide('standRoot');
    await this.#lose();
  }

  // ---- the call ------------------------------------------------------------------------------------

  protected override async partAnim() {
    this.hide('chooseBtns', 'nv_talk');
    this.playLevelSound('ring');
    this.show('phoneRoot');
    await this.wait(0.5);
    await this.tell('police');
    this.hide('phoneRoot');
    await this.wait(1);
    // Without the guard the same call is lost, and #lose leads back to step 3.
    if (this.at('security').active) await this.finish();
    else await this.#breakIn('mocks');
  }

  protected override async winAnim() {
    await this.#hammer();
    await this.tell('mocks');
    this.hide('security');
    await this.playFadeInAnim('security2', 0.5);
    await this.playAnimation('doorSk', 'kabanshou', false);
    await this.tell('behind');
    await this.showTransition(() => this.show('winNode'));
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }

  // ---- lost ----------------------------------------------------------------------------------------

  async #breakIn(line: 'morning' | 'mocks') {
    await this.#hammer();
    await this.playAnimation('doorSk', 'pomen1', false);
    this.playLevelSound('crash');
    await this.playAnimation('doorSk', 'pomen2', false);
    this.#showOne('stand');
    this.show('standRoot');
    await this.tell(line);
    await this.#lose();
  }

  /** Once nobody can help any more, the way back leads to the guard. */
  async #lose() {
    // Opening to caller 2 goes back to 2. Opening to caller 5 goes back to 5 with the guard
    // inside, and to 3 without him. The start is there because knocks count up from 1 one by one.
    const step = this.curStep < GUARD || this.at('security').active ? this.curStep : GUARD;
    this.mistakes.begins(this.#starts.get(step)!, true);
    await this.mistake('');
  }
  protected override async loseAnim() {
    this.#showOne('danger');
    this.show('dangerRoot');
    await this.wait(1);
  }
  protected override resume() {
    this.#knock(this.curStep);
  }

  // ---- tips ----------------------------------------------------------------------------------------

  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.curStep) return undefined;
    if (this.curStep === SIEGE) return super.wayTo(step);
    const choice = this.at(this.curStep === GUARD ? 'choose3' : 'choose1');
    if (choice.live) return { thing: choice, gesture: 'tap' };
    // The buttons appear when the player looks away, so the hint leads through the spyhole, or
    // first to the door that brings it.
    return beforehand(this.wayWith('spyhole') ?? this.wayWith('doorBox'));
  }
}
