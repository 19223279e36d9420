import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31577.scene.ts';

/** Twelve animals in each other's places. After a revive they all stay where they are. */
export default class Level31577 extends ChangePlacesLevelBase<typeof scene> {
  protected override takeStep(id: number) {
    this.playRemoteSound(AUDIO_URL.SUC);
    return super.takeStep(id);
  }
  protected override changed() {
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.mistakes.begins(this.moment());
    super.changed([]);
  }
}
