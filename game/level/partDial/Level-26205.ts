import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-26205.scene.ts';
import { PartDialLevelBase } from './PartDialLevelBase.ts';

/** Where the dummy stands. */
const DUMMY = 20;

/** The last customer needs a pass as well, once he looks right. He says so, and goes without it if he is sent. */
export default class Level26205 extends PartDialLevelBase<typeof scene> {
  protected readonly model = 'ren';
  protected override readonly keepsChoices = true;
  protected override readonly boxes = {
    tuomeng: (['visitor4', 'ren'] as const).map(onto => ({
      onto,
      when: () => this.isRight,
      does: () => this.#pass(),
    })),
  } as const;

  #pass(): Promise<void> {
    this.setShown('gui_talk', false);
    this.#dressUp();
    this.change('ren', { shows: ['ka'] });
    return super.confirm();
  }

  get #isLast(): boolean {
    return this.visitor === this.rows.length;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (!this.#isLast) return super.wayTo(step);
    if (!this.isRight) return beforehand(super.wayTo(step));
    return { thing: this.at('tuomeng'), gesture: 'carry', onto: this.at('visitor4') };
  }

  /** A hand writes it on the slip. */
  protected override note(line: number, text: string): void {
    super.note(line, text);
    const y = 120 - line * 66;
    this.show('shou');
    this.at('shou').stopTweens();
    this.at('shou').position = { x: -320, y };
    this.glide('shou', { x: -165 }, 0.8);
  }

  protected override described(): void {
    super.described();
    this.hide('shou');
    this.setShown('tuomeng', this.#isLast);
    this.#askForPass();
  }

  protected override boxOf(box: Node): Handling<NodeName<typeof scene>> {
    const told = super.boxOf(box);
    const [turn] = usesOf(told);
    if (!turn || !/^(less|more)\d$/.test(box.name)) return told;
    const does = () => {
      turn.does?.();
      this.#askForPass();
    };
    return { ...turn, does };
  }

  /** He says what he lacks before anybody sends him off. */
  #askForPass(): void {
    if (!this.#isLast || !this.isRight || !this.at('tuomeng').active) return;
    this.remark('pass');
    this.sign(this.at('tuomeng'), 'carry');
  }

  protected override nextVisitor(): void {
    this.at('ren').x = DUMMY;
    super.nextVisitor();
  }

  protected override confirm(): Promise<void> {
    if (this.#isLast) this.setShown('gui_talk', false); // he may still be asking for it
    if (this.#isLast && this.isRight) return super.confirm(false, 'sent');
    if (this.isRight) this.#dressUp();
    return super.confirm();
  }
  /** What has been put together is the customer from now on. */
  #dressUp(): void {
    const customer = this.named(`visitor${this.visitor}`);
    customer.active = false;
    this.glide('ren', { x: customer.x }, 0.4);
  }
}
