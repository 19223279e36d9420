import type { Node } from '../../../engine/node.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29625.scene.ts';
import { type Row, type Side, TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const [CROWN, BROOM, NECKLACE, BELOVED] = [1, 3, 12, 13];
/** Who else keeps a thing, though it isn't for her. */
const KEPT: { readonly [id: number]: Side } = { [CROWN]: 2, [BROOM]: 1, [NECKLACE]: 2 };

const FORGOTTEN = '您已操作失误，在出现首饰的时候，要先拖动地上的手链给右边的人';

/** Everything comes in turn. As long as the necklace waits, something cheaper lies on the ground, and he will look for that. */
export default class Level29625 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly inTurn = true;
  /** Without the bracelet he doesn't know her. */
  protected override readonly isReady: Record<number, boolean> = { [BELOVED]: false };

  protected hasBracelet = false;

  protected override readonly boxes = {
    braceletBox: {
      uses: [
        { onto: 'man1Node', stays: true, does: () => this.#offer(1) },
        { onto: 'man2Node', does: () => this.#offer(2) },
      ],
    },
  } as const;

  /** Tells of nothing else when the bracelet was left on the ground. */
  protected override tipAfter(row: Row): string {
    const isForgotten = this.choose.has(NECKLACE) && !this.hasBracelet;
    return isForgotten ? FORGOTTEN : super.tipAfter(row);
  }

  /** The bracelet goes before what makes it vanish. */
  protected override get extraTip() {
    const thing = this.at('braceletBox');
    if (!thing.live) return undefined;
    return { tip: '拖动地上的手链给右边的人', thing, gesture: 'carry', onto: this.at('man2Node') } as const;
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const way = this.extraTip ?? super.wayTo(step);
    return way?.thing === this.at('item13Box') ? { ...way, onto: this.at('man2Node') } : way;
  }

  /** Whoever takes the necklace on its way down hasn't seen the bracelet. */
  override meantFor(thing: Node): string {
    return thing === this.at('item12Box') ? `${this.at('braceletBox').live}` : super.meantFor(thing);
  }

  protected override comes(id: number): void {
    if (id === BELOVED && !this.hasBracelet) this.tell('wu');
    if (id !== NECKLACE) return;
    this.show('braceletBox');
    this.tell('diao', 'diao2');
  }

  protected override scoreAnim(id: number): void {
    if (id === NECKLACE) {
      this.hide('braceletBox');
      if (!this.hasBracelet) this.tellMistake(FORGOTTEN);
    }
    if (id !== BELOVED || this.choose.get(id) !== 1) return;
    this.isReady[BELOVED] = true; // the other one's wrist he never looks at
    this.at('used13').scaleX *= -1; // he turns to her
  }

  async #offer(side: Side): Promise<void> {
    const isHers = side === 2;
    if (isHers) {
      this.isReady[BELOVED] = this.hasBracelet = true;
      this.figure('cj2_man2Sk').setSlot('lian', 1);
    } else {
      this.tellMistake(FORGOTTEN);
      this.throwAway(this.at('braceletBox'), side);
    }
    await this.tell(isHers ? 'zhen' : 'jia');
  }

  /** Whom he doesn't know he kicks out of the picture. */
  protected override async loseAnim(): Promise<void> {
    if (this.choose.get(BELOVED) === 2 && !this.hasBracelet) {
      this.figure('cj2_man2Sk').play('flung', false);
      await this.playAnimation('unused13', 'kick', false);
    }
    await super.loseAnim();
  }

  /** He stays with whoever he takes for her, and some things go with both. */
  protected override keeps(id: number): boolean {
    return id === BELOVED || KEPT[id] === this.choose.get(id) || super.keeps(id);
  }
}
