import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Change } from '../../stagecraft/StoryLevel.ts';
import { MapWalkLevelBase } from './MapWalkLevelBase.ts';

/**
 * The scene tells what she gets and what is seen of it. She ends where she began: there the lines "won" or "lost" are said,
 * each with "_2" and "_3" where there is more to say, and people do "at_won" with a line.
 */
export abstract class WalkStoryLevel<S extends Scene = Scene> extends MapWalkLevelBase<S, 'nv' & NodeName<S>> {
  protected readonly role = 'nv' as 'nv' & NodeName<S>;
  protected override readonly wears: { [item: number]: Change<SlotsOf<S, 'nv' & NodeName<S>>> } = {};
  protected override readonly stays: number[] = [];
  protected override readonly deeds = { click1: { tip: 1, does: () => this.nextMap() } } as never;

  protected override async startGame(): Promise<void> {
    Object.assign(this.wears, this.table.wears);
    this.stays.push(...(this.table.stays as readonly number[]));
    this.playLevelSound('bgm', true);
    await this.tell('10000', '10001');
    this.state = 'waitTouch';
  }

  protected async won(): Promise<void> {
    await this.goTo(0);
    await this.tell('won', 'won_2', 'won_3');
  }
  protected async lost(): Promise<void> {
    await this.tell('lost', 'lost_2');
  }
}
