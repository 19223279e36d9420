import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { PropBoxLevelBase } from '../propBox/PropBoxLevelBase.ts';
import type scene from './Level-25750.scene.ts';

const [PASS, ARREST, RELEASE] = [0, 1, 2];
const ANSWER = [ARREST, PASS, PASS, RELEASE];
const GHOST = 4;
const LULLABY_SECONDS = 5;
const BUTTONS = ['fang', 'zhua', 'fangzi', 'zhuazi', 'ziliao'] as const;

/** Each one's papers, then two buttons. What was decided is judged in the morning, but nobody arrests a ghost. */
export default class Level25750 extends PropBoxLevelBase<typeof scene> {
  currentPeople: 1 | 2 | 3 | 4 = 1;
  readonly myanswer: number[] = [];

  protected override readonly boxes = {
    fang: { tap: 40, stays: true, does: () => this.#decide(PASS) },
    zhua: { tap: 40, stays: true, does: () => this.#decide(ARREST) },
    ziliao: { tap: 40, stays: true, does: () => this.#showCard(true) },
    guan: { stays: true, does: () => this.#showCard(false) },
    tang: { id: GHOST, onto: 'muyu' },
  } as const;

  protected override async startGame(): Promise<void> {
    await this.tell('start');
    await this.changeScene(() => this.#dusk(), 1, '当天晚上...');
    await this.#comeIn();
  }

  /** First his papers go away, then the answer. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.currentPeople) return undefined;
    if (this.at('guan').live) return { thing: this.at('guan'), gesture: 'tap' };
    if (this.currentPeople === GHOST) return { thing: this.at('tang'), gesture: 'carry', onto: this.at('muyu') };
    return { thing: this.at(ANSWER[this.currentPeople - 1] === ARREST ? 'zhua' : 'fang'), gesture: 'tap' };
  }

  // ---- who comes -----------------------------------------------------------------------------------

  async #next(): Promise<void> {
    if (this.currentPeople === GHOST) return this.#morning();
    this.currentPeople = (this.currentPeople + 1) as 2 | 3 | 4;
    await this.#comeIn();
  }
  async #comeIn(): Promise<void> {
    const who = `ren${this.currentPeople}` as const;
    this.show(who);
    await this.glide(who, { x: 170 }, 0.6);
    if (this.currentPeople === GHOST) {
      this.show('tang');
      this.state = 'waitTouch';
    }
    await this.tell('id', `lai_${this.currentPeople}`);
    if (this.myanswer.length === GHOST) return; // she is asleep already
    this.#showCard(true);
    this.state = 'waitTouch';
  }

  #showCard(isShown: boolean): void {
    this.setShown(`zheng${this.currentPeople}`, isShown);
    this.setShown('guan', isShown);
    for (const name of BUTTONS) this.setShown(name, !isShown);
  }
  #clearDesk(): void {
    this.#showCard(false);
    this.hide(...BUTTONS);
    this.tipHelper!.delete(this.currentPeople);
  }

  // ---- what is decided -----------------------------------------------------------------------------

  async #decide(answer: number): Promise<void> {
    const who = `ren${this.currentPeople}` as const;
    this.#clearDesk();
    this.hide('tang');
    if (answer === ARREST) this.figure(who).play('ba');
    await this.tell(`${answer === ARREST ? 'zhua' : 'fang'}_${this.currentPeople}`);
    if (answer === ARREST && this.currentPeople === GHOST) {
      await this.#scare();
      this.tellMistake('您已游戏失败，不能抓小女孩，要拖动棒棒糖到木鱼');
      return this.lose();
    }
    if (answer !== ANSWER[this.myanswer.length]) this.tellMistake(this.#rightAnswer(this.currentPeople));
    this.myanswer.push(answer);
    if (answer === PASS) await this.#letIn(who);
    else await this.glide(who, { x: 600 }, 0.6);
    this.hide(who);
    await this.#next();
  }
  async #letIn(who: 'ren1' | 'ren2' | 'ren3' | 'ren4'): Promise<void> {
    this.hide('damen');
    this.show('kaimen');
    await this.glide(who, { x: -20 }, 0.5);
    await this.playFadeOutAnim(who, 0.3);
    this.hide('kaimen');
    this.show('damen');
  }

  #rightAnswer(person: number): string {
    return corrected(this.row(person)!.tips, { after: '：' });
  }

  /** She is very near, all at once. */
  async #scare(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    const near = { x: 0, y: -1300, scaleX: 3.4, scaleY: 3.4 };
    await tween(this.at('ren4')).to(0.2, near, 'quadOut').wait(0.9).set({ active: false }).start().done();
  }

  /** The lollipop makes a good mallet, and she falls asleep. */
  protected override async takeStep(): Promise<void> {
    this.state = 'over';
    this.#clearDesk();
    this.myanswer.push(RELEASE);
    this.tell('muyu');
    this.playFadeOutAnim('ren4', LULLABY_SECONDS);
    for (let second = 0; second < LULLABY_SECONDS; second++) await this.workWith('tang', 'muyu', 'hit');
    await this.#next();
  }

  // ---- the morning ---------------------------------------------------------------------------------

  /** By day there is no gate. */
  #dusk(): void {
    this.hide('jing', 'day');
    this.show('damen');
  }
  #dawn(): void {
    this.show('jing', 'day');
    this.hide('damen');
  }
  async #morning(): Promise<void> {
    await this.changeScene(() => this.#dawn(), 1, '第二天...');
    const wrong = ANSWER.findIndex((answer, i) => answer !== this.myanswer[i]);
    if (wrong < 0) {
      await this.tell('safe');
      tween(this.at('men')).to(4, { opacity: 110 }).start(); // he is a ghost himself
      return this.finish();
    }
    this.saveDeed();
    await this.mistake(this.#rightAnswer(wrong + 1));
    const isHarm = this.myanswer[0] === PASS || this.myanswer[GHOST - 1] === PASS;
    await this.tell(isHarm ? 'harm' : 'complaint');
    return this.lose();
  }
}
