import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type scene from './Level-27523.scene.ts';

export default class Level27523 extends SwipeWallLevelBase<typeof scene> {
  /** Everything that is taken sounds right and gets no mark: only the faces tell. */
  protected override verdict(isRight: boolean, at: Node): void {
    this.playRemoteSound(AUDIO_URL.RIGHT);
    this.moveHead(isRight ? 'aside:yes' : 'aside:no', at.worldMiddle);
  }
}
