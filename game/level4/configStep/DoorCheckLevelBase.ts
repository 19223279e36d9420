import { Skeleton } from '../../../engine/skeleton.ts';
import { stage } from '../../../engine/stage.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Goal } from '../../stagecraft/areas.ts';
import { areaNumber } from '../../stagecraft/areas.ts';
import { GoalAreaLevelBase } from './GoalAreaLevelBase.ts';

/**
 * The last area is the door, and "guest" stands behind it. Whoever has an animation "at_3" does that when area 3 is done,
 * "at_win" or "at_lose" when the guest is in. A door opened too early can be shut again.
 */
export abstract class DoorCheckLevelBase<S extends Scene = Scene> extends GoalAreaLevelBase<S> {
  protected readonly goals: { readonly [area: number]: Goal<NodeName<S>> } = {};

  protected get finalArea(): number {
    return Math.max(...this.named('areaRoot').children.map(areaNumber));
  }

  protected override showStartAndTalk(): Promise<void> {
    return this.tell('start', 'start2');
  }

  protected override finishArea(id: number, thing?: NodeName<S>): void {
    this.act(`at_${id}`);
    super.finishArea(id, thing);
  }

  /** Whoever can, does it from now on. */
  protected act(animation: string): void {
    for (const node of this.dict.values()) {
      const figure = node.get(Skeleton);
      if (figure?.animations.includes(animation)) figure.play(animation, true);
    }
  }

  // ---- who comes in ------------------------------------------------------------------------------

  /** To the place that the scene has for the guest. */
  protected async arrive(): Promise<void> {
    const guest = this.named('guest');
    const { x } = guest;
    guest.x = stage.width / 2 + guest.width / 2;
    guest.active = true;
    this.act('arrives');
    await this.glide('guest' as NodeName<S>, { x }, 1);
  }

  protected async playWinAnim(): Promise<void> {
    await this.arrive();
    this.act('at_win');
    await this.tell('win', 'win2', 'win3');
  }

  protected async playLoseAnim(): Promise<void> {
    await this.arrive();
    this.act('at_lose');
    await this.tell('lose', 'lose2');
  }

  // ---- the way back ------------------------------------------------------------------------------

  protected override operationError(step: TipId): void {
    const { tips } = this.rows.find(({ id }) => String(id) === String(step))!;
    this.tellMistake(`缺少步骤：\n${tips}`);
  }

  /** Nothing is lost for good here. */
  override playError(): void {
    this.loseWithRevive();
  }
}
