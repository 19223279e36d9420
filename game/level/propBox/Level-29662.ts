import type scene from './Level-29662.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** He shows who he is in any case. What comes of it, the moon decides. */
export default class Level29662 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'mainRole';

  protected override async finish() {
    this.state = 'over';
    await this.speak('finish', 'end');
    return super.finish();
  }

  protected override loseAnim() {
    for (const cue of ['finish', 'end']) this.follow(cue);
    this.hide('old_7'); // hangs before his face
    return super.loseAnim();
  }
}
