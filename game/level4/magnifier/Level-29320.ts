import type { Point } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName } from '../../common/scene.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-29320.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

type S = typeof scene;

/** The two whose heart can be heard. With the two others it is the clerk's own. */
const ALIVE: readonly number[] = [2, 4];
/** How much larger the lens is in the hand, and what is seen through it then. */
const GROWS = 1.7;
const SIGHT = 150;

/** The square lens looks through sheets, the stethoscope beats over a heart, and the little book can always be read. */
export default class Level29320 extends UnderGlassLevelBase<S> {
  protected override readonly boxes = {
    shuben: { tap: 30, stays: true, does: () => this.show('daben') },
    daben: { tap: 30, stays: true, does: () => this.hide('daben') },
  } as const;
  protected isBeating = false;

  override onLevelReady(): void {
    super.onLevelReady();
    const bodies = this.named(this.backLayer).children.map(step => step.child('person1')!.get(Skeleton)!);
    for (const body of bodies) for (const slot of body.slots) body.setSlot(slot, slot === 'bu' ? 0 : 1);
  }

  /** The little book doesn't stay open over what is done next. */
  protected override find(id: string): Promise<void> {
    this.hide('daben');
    return super.find(id);
  }
  protected override judge(button: number): Promise<void> {
    this.hide('daben');
    return super.judge(button);
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const box = super.boxOf(node);
    if (node.name === 'tool_jing')
      return {
        ...box,
        lifted: () => Object.assign(node, { scaleX: GROWS, scaleY: GROWS }),
        follows: by => this.#lookThrough(node, by),
        putBack: () => {
          Object.assign(node, { scaleX: 1, scaleY: 1 });
          this.clearMask();
        },
      };
    if (node.name === 'tool_ting')
      return { ...box, follows: by => this.#listen(node, by), putBack: () => this.#beat(false) };
    return box;
  }

  #lookThrough(lens: Node, by: Point): Point {
    const { x, y } = lens.worldPosition;
    for (const name of [this.frontLayer, this.backLayer]) {
      const layer = this.named(name);
      const middle = layer.toLocal({ x: x + by.x, y: y + by.y });
      const corner = { x: middle.x - SIGHT / 2, y: middle.y - SIGHT / 2 };
      layer.get(Mask)!.shapes = [{ corner, width: SIGHT, height: SIGHT }];
    }
    return by;
  }

  #listen(stethoscope: Node, by: Point): Point {
    const heart = ALIVE.includes(this.curStep) ? `spot${this.curStep}12` : 'xin';
    this.#beat(isOn(stethoscope, this.named(heart)));
    return by;
  }
  #beat(isBeating: boolean): void {
    if (isBeating === this.isBeating) return;
    this.isBeating = isBeating;
    if (isBeating) this.playLevelSound('heart', true);
    else this.stopLevelSound('heart');
  }
}
