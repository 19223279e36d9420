import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-27408.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

/** A finger finds what it hits, and a little beside it. */
const MARGIN = 8;
const CAT_STEPS_ASIDE = 130;
/** They swear that these are none, one after the other, from so many on that have been found. */
const DENIED = {
  denies_balloons: ['melon7', 'melon8', 'melon9'],
  denies_cushions: ['melon33'],
  denies_belly: ['watermelon_take'],
  denies_lamp: ['melon6'],
  denies_bun: ['melon67'],
  denies_balls: ['melon41', 'melon42', 'melon43'],
  denies_painting: ['melon68'],
  denies_frogs: ['melon55', 'melon57'],
} as const;
const [FIRST_DENIAL, DENIES_EACH] = [16, 9] as const;

/** Green and striped things go, one melon for each tap. */
export default class Level27408 extends SceneScoreLevelBase<typeof scene> {
  /** Those that are still there, the one on top last. */
  protected readonly left: Node[] = [];
  protected all = 0;
  protected readonly denied: string[] = [];

  protected override readonly boxes = {
    cat: {
      hold: 1,
      brings: ['watermelon_cat'],
      does: () => {
        return this.glide('mao', { x: this.at('mao').x - CAT_STEPS_ASIDE });
      },
    },
  } as const;

  protected override get stepCount() {
    return this.all;
  }
  protected override get stepsDone() {
    return this.all - this.left.length;
  }

  protected override initLevelNode(): void {
    const { children: behind } = this.at('hiddenLayer');
    const { children: inSight } = this.at('itemLayer');
    this.left.push(...behind, ...inSight, this.at('watermelon_take'), this.at('watermelon_cat'));
    this.all = this.left.length;
    this.setRingedTips(
      this.left.map(melon => [
        melon,
        melon.name === 'watermelon_cat' ? '长按小猫，点击它下面的西瓜' : '点击绿圈里的西瓜',
      ]),
    );
    const find = ({ at }: Touch) => this.#find(at);
    this.at('touchNode').on('touchEnd', find, this);
  }
  protected override initTips(): void {}

  protected override opening() {
    return this.tell('10001', 'some');
  }

  /** The hand lifts the cat only when the tip speaks of it. */
  protected override wayTo() {
    return this.left.some(melon => melon.live) ? undefined : this.wayWith('cat');
  }

  #find(at: Point): void {
    if (!this.takesTouches) return;
    const isHit = (melon: Node) => melon.live && distance(at, melon.worldMiddle) < melon.width / 2 + MARGIN;
    const melon = this.left.findLast(isHit);
    if (!melon) return;
    this.left.splice(this.left.indexOf(melon), 1);
    this.tipHelper!.delete(melon);
    this.playClickSound();
    if (melon.name === 'watermelon_cat') this.#lieDown();
    this.setShown(melon.name.replace('melon', 'string'), false);
    tween(melon).to(0.1, { scale: 1.3 }).to(0.15, { scale: 0, opacity: 0 }).set({ active: false }).start();
    this.score();
    const underCat = this.at('watermelon_cat');
    const isLast = this.left.length <= 2 && this.left.includes(underCat) && !underCat.live;
    const own = this.table.lines?.[melon.name] && melon.name;
    this.tell(isLast ? 'under_cat' : own || (this.#deny() ?? `got_${this.stepsDone}`));
    this.checkWin();
  }

  /** Nobody swears the same twice, nor what has been carried away. */
  #deny() {
    const found = this.stepsDone;
    if (found < FIRST_DENIAL || (found - FIRST_DENIAL) % DENIES_EACH > 0) return undefined;
    const isThere = (melon: NodeName<typeof scene>) => this.left.includes(this.at(melon));
    const lines = Object.keys(DENIED) as (keyof typeof DENIED)[];
    const next = lines.find(line => !this.denied.includes(line) && DENIED[line].every(isThere));
    if (next) this.denied.push(next);
    return next;
  }

  /** It only got up for a moment. */
  async #lieDown(): Promise<void> {
    await this.wait(1);
    await this.glide('mao', { x: this.at('mao').x + CAT_STEPS_ASIDE });
  }

  protected override showProgress(): void {
    this.fillBar(this.stepsDone / this.all, `${this.stepsDone}/${this.all}`);
  }

  protected override async winAnim() {
    this.playAnimation('ren1', 'animation2');
    await this.speak('10002');
    this.playAnimation('ren2', 'animation2');
    this.playFadeInAnim('bg2', 0.3);
    this.playAnimation('ren1', 'faints');
    await this.speak('win');
    this.suc(1.5);
  }
}
