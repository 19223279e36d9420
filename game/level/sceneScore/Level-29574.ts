import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29574.scene.ts';

const FAULTS_OF_PEOPLE = 12;

/** The thirteenth fault isn't theirs, and is seen last. */
export default class Level29574 extends GroupPhotoLevelBase<typeof scene> {
  protected override develop() {
    this.hide('startUp');
  }

  protected override score() {
    super.score();
    if (this.completed.size === FAULTS_OF_PEOPLE) this.show('xiangji');
  }
}
