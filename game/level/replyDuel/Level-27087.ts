import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-27087.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const QUESTIONS = [1, 2, 3, 4, 5, 6, 7] as const;
type Question = (typeof QUESTIONS)[number];
/** The potato and the border. */
const MORE: { readonly [question: number]: number } = { 4: 8, 7: 9 };
/** She remembers this one only after the potato. */
const LATE = 5;
const GOLD = '#ffd23f';
/** From the end of a phrase to whoever writes it: he has one hand up. */
const ARM = { x: 62, y: -220 };

/** A list on the blackboard. The boy answers for whatever he circles, in any order. */
export default class Level27087 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    phrase_1: this.#phrase(1),
    phrase_2: this.#phrase(2),
    phrase_3: this.#phrase(3),
    phrase_4: this.#phrase(4),
    phrase_5: this.#phrase(5),
    phrase_6: this.#phrase(6),
    phrase_7: this.#phrase(7),
    potato: { id: 4, stays: true },
    border: { id: 7, swipe: 'right' },
  } as const;

  #phrase(question: Question) {
    return { stays: true, when: () => this.#isOpen(question), does: () => void this.#circle(question) } as const;
  }

  #part(name: 'quan' | 'desc' | 'first' | 'rest', question: Question): Node {
    return this.named(`${name}_${question}`);
  }
  #isOpen(question: Question): boolean {
    return this.#part('desc', question).active && !this.#part('quan', question).active && !this.chooseLayer.active;
  }

  protected override async showPrologue(): Promise<void> {
    await super.showPrologue();
    await this.#atBoard('nv', 'xie', async () => {
      for (const question of QUESTIONS.filter(one => one !== LATE)) {
        await this.#climb('nv', question);
        this.#part('desc', question).active = true;
        await this.wait(0.15);
      }
    });
    await this.tell('written');
  }

  /** Waits for a phrase. What has been put right on the board leads to one more question, with one reply. */
  protected override async updateTalk(): Promise<void> {
    const more = this.#more;
    this.hide('potato', 'border');
    if (this.curStep === MORE[4] || (this.curStep === 4 && !this.isRight)) this.#part('desc', LATE).active = true;
    if (more) {
      this.curStep = more - 1;
      return super.updateTalk(0.4);
    }
    this.curStep = 0;
    this.state = 'waitTouch';
  }

  async #circle(question: Question): Promise<void> {
    this.state = 'checkWin';
    this.curStep = question;
    await this.#atBoard('nan', 'quan', async () => {
      await this.#climb('nan', question);
      this.#part('quan', question).active = true;
      await this.wait(0.8);
    });
    this.curStep--;
    super.updateTalk(0);
  }

  /** Somebody writes on the blackboard and comes back. */
  async #atBoard(who: 'nan' | 'nv', writes: 'quan' | 'xie', deed: () => Promise<void>): Promise<void> {
    const { x, y } = this.at(who);
    this.show('tizi');
    this.playAnimation(who, writes);
    this.playLevelSound('chalk', true);
    await deed();
    this.stopLevelSound('chalk');
    this.hide('tizi');
    this.playAnimation(who, 'animation');
    await this.glide(who, { x, y }, 0.3);
  }

  /** The ladder comes along. */
  #climb(who: 'nan' | 'nv', question: Question): Promise<void> {
    const { x, y, width } = this.at(`phrase_${question}`);
    const end = x + width / 2 + ARM.x;
    this.glide('tizi', { x: end }, 0.2);
    return this.glide(who, { x: end, y: y + ARM.y }, 0.2);
  }

  /** Things that can be put right on the board are there as soon as they are asked for. */
  protected override updateChooseView(): void {
    this.setShown('potato', this.curStep === 4);
    this.setShown('border', this.curStep === 7);
    super.updateChooseView();
  }

  get #more(): number | undefined {
    return this.isRight ? MORE[this.curStep] : undefined;
  }

  protected override get isLastStep(): boolean {
    return !this.#more && QUESTIONS.every(question => this.#part('quan', question).active);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const question = QUESTIONS.find(one => one === Number(step));
    if (question && question !== this.curStep)
      return { thing: this.at(`phrase_${question}`), gesture: 'tap', before: this.#isOpen(question) ? 1 : 2 };
    return super.wayTo(step);
  }

  protected override async chooseRight(): Promise<void> {
    await this.act('jingya', this.figure('nv'));
  }

  protected override async chooseWrong(): Promise<void> {
    this.playAnimation('nv', 'animation4');
    this.playAnimation('nan', 'ganga');
    await this.wait(1);
    this.playAnimation('nv', 'animation');
    this.playAnimation('nan', 'animation');
  }

  /** She walks out, and thinks of something. */
  protected override async loseAnim(): Promise<void> {
    const { x } = this.at('nv');
    await this.tell('lose');
    await this.glide('nv', { x: 560 }, 0.5);
    await this.wait(0.15);
    await this.glide('nv', { x }, 0.5);
    this.playAnimation('nan', 'ganga');
    await this.tell('back');
  }

  /** The first letters light up, and she is no longer angry. */
  protected override async winAnim(): Promise<void> {
    for (const question of QUESTIONS) {
      this.#part('quan', question).active = false;
      this.#part('rest', question).opacity = 70;
      const first = this.#part('first', question);
      first.get(Label)!.node.color = GOLD;
      first.scale = 1.3;
      await this.wait(0.15);
    }
    this.hide('potato', 'border');
    this.figure('nv').play('animation3');
    await this.tell('win', 'win2');
    this.figure('nv').play('animation3');
    await this.tell('win3');
    this.suc();
  }
}
