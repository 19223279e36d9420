import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Use } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-30664.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const [RISE, AWAY, AT_THE_DISHES] = [18, 620, 205] as const;
/** On the roof, where the ball is. */
const UP = { x: 150, y: 55, scaleX: -0.35, scaleY: 0.35 } as const;

/** With each right word he rises, and is followed by his bubble. */
export default class Level30664 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    ba: {
      onto: 'tiankong',
      when: () => this.isLastStep && this.chooseLayer.active,
      stays: true,
      does: () => this.#fly(),
      lifted: () => this.playAnimation('ba', 'piao'),
      putBack: () => this.playAnimation('ba', 'animation'),
    },
  } as const;

  /** Up for the ball first. */
  protected override allows(use: Use<NodeName<typeof scene>>): boolean {
    return super.allows(use) && (use.id !== 7 || this.isDone('ba'));
  }

  /** She stays where she has been carried, and he comes down, if he was up at all. */
  protected override readonly deeds = {
    7: () => {
      this.hide('ba');
      this.setShown('before_fei', false);
      this.putBack('ma');
      this.at('ma').x = AT_THE_DISHES;
    },
  };

  protected override follow(cue: string): void {
    super.follow(cue);
    if (!/^\d01_1$/.test(cue) || !this.at('ba').active) return;
    void this.#rise();
  }
  async #rise(): Promise<void> {
    this.playAnimation('ba', 'piao');
    await this.glide('ba', { y: this.at('ba').y + RISE }, 0.4);
  }

  /** He has the ball, and doesn't come back. There is nothing more to reply. */
  async #fly() {
    this.opened.push('ba');
    for (const button of this.buttons) button.active = false;
    this.showQuestion(false);
    this.playAnimation('ba', 'piao');
    await this.glide('ba', UP, 0.3);
    await this.tell('fei');
    this.playAnimation('ba', 'piao');
    await this.glide('ba', { x: AWAY }, 0.4);
    this.hide('ba');
    await this.tell('fei_2');
  }

  /** The dishes stay where they are: she goes to them. */
  override refuse(thing: Node | undefined, at: Point): void {
    const isAtDishes = this.isDone('ba') && this.isHandEmpty && isAt(at, this.at('before_704'));
    if (isAtDishes) void this.tell('xiwan');
    else super.refuse(thing, at);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const isNext = Number(step) === this.totalStep && this.isLastStep && !this.isDone('ba');
    return isNext ? beforehand(this.wayWith('ba')) : super.wayTo(step);
  }
}
