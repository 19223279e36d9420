import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29574.scene.ts';

const FAULTS_OF_PEOPLE = 12;

/** The thirteenth fault isn't theirs, and is seen last. */
export default class Level29574 extends GroupPhotoLevelBase<typeof scene> {
  /** It stands before the people, where the dark one was. */
  protected override initLevelNode() {
    this.at('startUp').moveTo(this.at('imgNode'));
  }

  protected override score() {
    super.score();
    if (this.completed.size === FAULTS_OF_PEOPLE) this.show('xiangji');
  }
}
