import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-31564.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each child's snowman, and the bubble in which he asks for it. */
const BUBBLES = { zai1: 'zuo_talk', zai2: 'you_talk' } as const;
const AT_SNOWMAN = 100;
const HUG_SECONDS = 1;

/** Both sides hear everything that she says. */
export default class Level31564 extends ReplyDuelLevel<typeof scene> {
  /** Which children have theirs. */
  protected readonly pleased: (keyof typeof BUBBLES)[] = [];

  protected override readonly boxes = {
    daxueren: { hold: 1, stays: true, makes: ['xiao2'], does: () => this.#hug() },
    xiao1: { uses: this.#gifts() },
    xiao2: { uses: this.#gifts() },
  } as const;

  /** There are others at the windows each time. */
  override speakersIn(bubble: string) {
    const side = /^(zuo|you)_talk$/.exec(bubble)?.[1];
    return side ? [this.named(`${side}${this.curStep}`)] : super.speakersIn(bubble);
  }
  protected override async visitorLeaves(windows: Node) {
    this.gone.add(windows);
  }

  async #hug(): Promise<void> {
    await this.glide('nv', { x: AT_SNOWMAN }, 0.4);
    this.playAnimation('nv', 'bao');
    await this.wait(HUG_SECONDS);
    this.hide('daxueren');
    void this.#tellMelted();
  }
  /** Both are the same now, and what the children want as well. */
  async #tellMelted(): Promise<void> {
    await this.tell(this.pleased.length > 0 ? 'melted_fair' : 'melted');
    if (!this.pleased.includes('zai2')) await this.tell('melted_2');
    this.#rejoice();
    if (this.chooseLayer.active) this.showQuestion(true);
  }

  /** Whoever has a snowman is glad as long as the other one waits. */
  #rejoice(): void {
    for (const snowman of this.pleased)
      this.named(snowman === 'zai1' ? 'zuo6' : 'you6')
        .get(Skeleton)!
        .play('while_right');
  }

  /** A small one is for either child. The boy wants none before the large one is as small. */
  #gifts() {
    return [
      { onto: 'zuoqu', when: () => !this.pleased.includes('zai1'), does: () => this.#give('zai1') },
      {
        onto: 'youqu',
        when: () => !this.at('daxueren').live && !this.pleased.includes('zai2'),
        does: () => this.#give('zai2'),
      },
    ] as const;
  }

  /** Whoever has a snowman asks for none. */
  protected override showPlate(name: string, shown: boolean): void {
    super.showPlate(name, shown && !this.pleased.some(snowman => BUBBLES[snowman] === name));
  }

  #give(snowman: 'zai1' | 'zai2'): void {
    this.show(snowman);
    this.pleased.push(snowman);
    this.hide(BUBBLES[snowman]);
    this.playAnimation('nv', 'animation');
    this.#rejoice();
    if (this.pleased.length === 2) this.deed();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const next = (['daxueren', 'xiao1', 'xiao2'] as const).find(one => this.at(one).live);
    const way = next && this.wayWith(next);
    return way ? { ...way, done: Number(next !== 'daxueren') } : super.wayTo(step);
  }
}
