import { GIVEN } from '../../../engine/figure/slot.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { ActsOf, NodeName, Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

/** She lets it sink in before she leaves. */
const FRIGHT_SECONDS = 0.8;
const FLIGHT = { y: 300, seconds: 0.4 } as const;
const RETURN_SECONDS = 0.5;

/**
 * Ghosts stand in a row. With whatever is at hand the first one is scared away,
 * and the others come back, one fewer each time: until everything has been tried.
 */
export abstract class GhostScareLevelBase<
  S extends Scene = Scene,
  Ghost extends NodeName<S> = NodeName<S>,
> extends SceneScoreLevelBase<S> {
  protected abstract readonly ghost: Ghost;
  /** How she stands there. */
  protected abstract readonly calm: ActsOf<S, Ghost>;
  /** Where she comes from when she comes back, seen from where she stands. */
  protected readonly comesFrom: { readonly x: number; readonly y: number } = { x: 0, y: 0 };

  /** The step by which one of them flees now. */
  protected scare = 0;
  /** Nobody asks aloud for what has just been used. */
  protected override isToDo(id: number): boolean {
    return id !== this.scare && super.isToDo(id);
  }

  /** What scares the first one can be given to any of them. Some things lie in front of the row: a small push isn't meant for it. */
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const box = super.boxOf(thing);
    const uses = usesOf(box);
    const scares = uses.filter(use => use.onto === this.ghost && !this.isHarmful(use));
    const onto = 'nvguiParent' as NodeName<S>;
    return { ...box, uses: [...uses, ...scares.map(use => ({ ...use, onto, beyond: TAP_REACH }))] };
  }

  /** For the boxes: she says the line of the scare, reacts, and is gone for a while: through the air, or on the spot. */
  protected async flee(id: number, act: ActsOf<S, Ghost>, flies = true): Promise<void> {
    this.scare = id;
    const ghost = this.at(this.ghost);
    const { x, y } = ghost.position;
    this.playAnimation(this.ghost, act);
    const said = this.tell(`${id}`);
    await this.wait(FRIGHT_SECONDS);
    await tween(ghost)
      .to(FLIGHT.seconds, { y: flies ? y + FLIGHT.y : y, opacity: 0 })
      .start()
      .done();
    ghost.position = { x, y }; // or her words would stay up there
    this.figure(this.ghost).setSlot(GIVEN, 0); // she takes along what has scared her
    const row = this.named('nvguiParent');
    row.active = false;
    await said;
    const times = this.completed.size + 1;
    if (times === this.stepCount) return;
    ghost.position = { x: x + this.comesFrom.x, y: y + this.comesFrom.y };
    this.playAnimation(this.ghost, this.calm);
    row.children.findLast(one => one.active)!.active = false; // she is the first one now
    Object.assign(row, { active: true, ...this.comesFrom });
    tween(row).to(RETURN_SECONDS, { x: 0, y: 0 }).start();
    await tween(ghost).to(RETURN_SECONDS, { x, y, opacity: 255 }).start().done();
    this.tell(`back_${times}`, ...this.wishNow());
  }

  /** The last one is on her way out. */
  protected override get isComplete(): boolean {
    const flees = this.scare > 0 && !this.completed.has(this.scare);
    return super.isComplete || (flees && this.completed.size + 1 === this.stepCount);
  }

  /** Her line has been said while she fled. */
  protected override async sayStep(): Promise<void> {}
}
