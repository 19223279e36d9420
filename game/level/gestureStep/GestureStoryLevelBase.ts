import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';

/**
 * A story in steps, all told by its `boxes` and its scene. The lines "start" open it, "win" close it, "lose" ends a play with
 * a mistake. With the line "3" whatever the scene calls "before_3" goes and "after_3" comes, and whoever has an animation
 * "at_3" does that from then on, or "once_3" once.
 */
export abstract class GestureStoryLevelBase<S extends Scene = Scene> extends NamedGestureLevelBase<S> {
  protected override readonly loses: Losing = { at: 'end' };

  protected async startGame(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    this.state = 'waitTouch';
  }

  /** Trousers that are too wide for her hold for a moment. */
  protected async slip(): Promise<void> {
    const her = 'nv' as NodeName<S>;
    this.change(her, { shows: ['kuzi'] as never });
    await this.wait(0.6);
    this.change(her, { hides: ['kuzi'], shows: ['diaole'] } as never);
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3');
    return this.suc(0);
  }
}
