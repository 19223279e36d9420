import { keepInside } from '../../stagecraft/talk.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** He leads her past every shop on the way to the cinema. */
export default class Level29906 extends GateRunnerLevelBase {
  /** Her words stay over her as well. */
  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    const plate = this.named('talkHou');
    plate.x = this.named('role').x + this.named('ta').x;
    if (plate.active) keepInside(plate, this.overhead);
  }
}
