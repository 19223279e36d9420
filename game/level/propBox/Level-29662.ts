import type { Point } from '../../../engine/geometry.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29662.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const OFFERING = 9;
/** Over the moon. */
const CLOUD = 10;
const ABOVE_HER: Point = { x: -150, y: 240 };
/** From the tree over a root to her head. */
const BOUNCE: readonly Point[] = [
  { x: 310, y: -320 },
  { x: 60, y: 230 },
  { x: -165, y: 110 },
];

/** He shows who he is in any case. What comes of it, the moon decides. */
export default class Level29662 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'mainRole';
  protected override readonly deeds = { 2: () => this.#makeRain(), 7: () => this.#hitHer() };

  async #makeRain(): Promise<void> {
    this.show('bang');
    await this.wait(0.6);
    this.hide('bang');
    this.show('wuyun');
    await this.glide('wuyun', ABOVE_HER, 0.5);
    this.hide('wuyun');
    this.follow('rain');
  }
  async #hitHer(): Promise<void> {
    this.show('apple');
    for (const to of BOUNCE) await tween(this.at('apple')).to(0.25, to).start().done();
    this.hide('apple');
    this.follow('bump');
  }

  protected override async sayStep(id: number): Promise<void> {
    if (id !== OFFERING) return super.sayStep(id);
    await this.tell('9');
    this.follow('turned');
    await this.tell('9_2');
  }

  protected override async finish() {
    this.state = 'over';
    await this.speak('finish');
    this.follow('turned');
    await this.wait(1);
    await this.speak('end');
    return super.finish();
  }

  protected override async loseAnim() {
    for (const cue of ['finish', 'end']) this.follow(cue);
    this.hide('old_7'); // hangs before his face
    if (!this.isDone(CLOUD)) return super.loseAnim();
    this.follow('lose'); // the line speaks of the bright moon
    return this.wait(1);
  }
}
