import type { Node } from '../../../engine/node.ts';
import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import { STANDS_RIGHT } from '../../stagecraft/WallLevelBase.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-28043.scene.ts';

const [LEFT, RIGHT] = [-125, 125];
const SWAP_SECONDS = 0.3;
const WASHING = 7;
const RING = 8;

/** A couple gets what comes down on its own side, and any swipe makes them change places. They stay there until the next one. */
export default class Level28043 extends SwipeWallLevelBase<typeof scene> {
  /** Between the two. */
  protected override readonly markOff = { x: 0, y: 0 };
  /** 1: the groom is on the left. */
  order: 1 | 2 = 1;

  protected override async takeSeat(): Promise<void> {
    if (this.ongoing.has('swaps')) return;
    this.ongoing.add('swaps');
    this.order = this.order === 1 ? 2 : 1;
    await this.#stand(SWAP_SECONDS);
    this.ongoing.delete('swaps');
  }

  /** The hand shows how to change places only where they should. The first panel is right as they stand. */
  protected override showGuideAnimAction(): void {
    if (this.order !== this.wallRow.right) super.showGuideAnimAction();
  }
  protected override updateWall(): void {
    super.updateWall();
    if (this.curStep === 2) this.showGuideAnimAction();
  }

  async #stand(seconds: number): Promise<void> {
    const [groom, bride] = this.order === 1 ? [LEFT, RIGHT] : [RIGHT, LEFT];
    await Promise.all([this.glide('nan', { x: groom }, seconds), this.glide('nv', { x: bride }, seconds)]);
  }
  protected override async toSeat(): Promise<void> {}

  /** The ring is a matter of the right hand, too. */
  protected override taken(): 0 | 1 | 2 {
    const isThird = this._sureFire && (this.curStep !== RING || this.order === 1);
    return isThird ? 0 : this.order;
  }

  protected override wayToItem(item: 0 | 1 | 2): WayTo | undefined {
    if (item === 0 && this.curStep !== RING) return super.wayToItem(0);
    const opening = item === 0 && this.order === 1 && super.wayToItem(0);
    if (opening) return { ...opening, done: 1 }; // she stands on the right
    const way = { thing: this.at('nv_box'), gesture: 'sideways', before: item === 0 ? 1 : 0 } as const;
    return item === this.order ? { ...way, waits: STANDS_RIGHT } : way;
  }

  /** Things that the flowers hide stay on their side, and the two can still change places. */
  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (this.curStep !== RING) return;
    this.item(0).x = this.item(2).x;
    this.item(1).active = true;
    this.state = 'waitTouch';
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    this.setShown('msg', false);
    const third = `${step}_0`;
    const [left, right] = [
      this._sureFire && step === WASHING ? third : `${step}_1`,
      this._sureFire ? third : `${step}_2`,
    ];
    const isInOrder = taken === 0 || this.order === 1;
    this.change('nan', this.lookOf(isInOrder ? left : right));
    this.change('nv', this.lookOf(isInOrder ? right : left));
  }

  protected override showResult(): void {
    this.copyLook('nan', 'jiesuan_nan');
    this.copyLook('nv', 'jiesuan_nv');
  }

  protected override resume(): void {
    super.resume();
    this.#stand(0);
  }
}
