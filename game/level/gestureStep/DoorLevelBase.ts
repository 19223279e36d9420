import type { NodeName, Scene } from '../../common/scene.ts';
import type { Telling } from '../../stagecraft/ZovivLevelBase.ts';
import { RegisterEventLevelBase } from '../eventScene/RegisterEventLevelBase.ts';

/** The steps that open the door, in time and too early. */
const [IN_TIME, EARLY] = [11, 12];
const [OUT_OF_SIGHT, LEAVING_SECONDS] = [-700, 0.8];

/** Somebody waits outside. When the door opens he leaves the room to her, and whatever she finds there decides. */
export abstract class DoorLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  protected override readonly holdSeconds = 2;

  protected override async takeStep(id: number): Promise<void> {
    if (id === IN_TIME || id === EARLY) this.openDoor();
    await super.takeStep(id);
  }

  protected openDoor(): void {
    for (const name of ['before_11', 'waiting']) this.setShown(name, false);
    this.setShown('opened', true);
    this.setShown('nv', true);
    this.glide('nan' as NodeName<S>, { x: OUT_OF_SIGHT }, LEAVING_SECONDS);
  }

  /** He hears what she has seen first. */
  protected override spoil(_tip: string, told: Telling): Promise<void> {
    const seen = this.rows.find(row => this.isOpen(row))!;
    return super.spoil(`您已游戏失败，还需${seen.tips}`, told);
  }
}
