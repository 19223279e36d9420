import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29663.scene.ts';

/** So long the basket flies. */
const THROW_SECONDS = 0.35;

/** The one in the carton is seen by the guests in any case, and the basket hits him. */
export default class Level29663 extends DoorCheckLevelBase<typeof scene> {
  protected override async playOut(end: 'win' | 'lose'): Promise<void> {
    if (end === 'lose') this.follow('11');
    await super.playOut(end);
  }
  protected override follow(cue: string): void {
    if (cue === '15') super.follow('13'); // his hair is done in any case
    if (cue === 'lose2') this.at('after_11').scaleX *= -1; // he falls away from the guests
    super.follow(cue);
    if (cue !== 'lose2') return;
    this.after(THROW_SECONDS, () => this.playRemoteSound(AUDIO_URL.BOX));
  }
}
