import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/uses.ts';
import type scene from './Level-25399.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const HEAD = 55;

/** People who are tapped speak: a cat gives up, a monkey says that it is one. */
export default class Level25399 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  protected override readonly boxes = { caocong: { swipe: 'left', past: 10 } } as const;

  protected override boxOf(thing: Node): Box<NodeName<typeof scene>> {
    const id = /^before_(\d+)$/.exec(thing.name)?.[1];
    return id ? { id: Number(id), tap: 30, does: () => this.#lend('mao_talk', thing.position) } : super.boxOf(thing);
  }

  override refuse(thing: Node | undefined, at: Point): void {
    this.#lend('hou_talk', thing?.parent?.name === 'hou' ? thing.position : this.node.toLocal(at));
    super.refuse(thing, at);
  }

  protected override async winAnim(): Promise<void> {
    this.hide('hou');
    await super.winAnim();
  }

  #lend(bubble: 'mao_talk' | 'hou_talk', { x, y }: Point): void {
    this.at(bubble).position = { x, y: y + HEAD };
  }
}
