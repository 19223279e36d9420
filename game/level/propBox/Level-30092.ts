import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-30092.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const TELEVISION = 7;

/** The bottle breaks two things, and is in his hand again. */
export default class Level30092 extends VisitorLevelBase<typeof scene> {
  override doubleTapSeconds = 0.8;
  override swipeReach = 100;

  /** As soon as the television is uncovered she has eyes for nothing else. */
  get #stares(): boolean {
    return this.isDone('bu') && !this.isDone(TELEVISION);
  }
  protected override allows(use: Use<NodeName<typeof scene>>): boolean {
    return super.allows(use) && (!this.#stares || use.id === TELEVISION);
  }
  override refuse(thing: Node | undefined, at: Point): void {
    if (this.#stares) this.tell('bu');
    else super.refuse(thing, at);
  }
}
