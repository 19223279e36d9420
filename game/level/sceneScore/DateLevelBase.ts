import type { NodeName, Scene } from '../../common/scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const DOOR_SECONDS = 0.5;

/** A makeover before a date, who is behind the door "men" when it is done. */
export class DateLevelBase<S extends Scene = Scene> extends MakeOverLevelBase<S> {
  protected override async finish(): Promise<void> {
    this.cue('arrives');
    await this.playFadeOutAnim('men' as NodeName<S>, DOOR_SECONDS);
    await super.finish();
  }
}
