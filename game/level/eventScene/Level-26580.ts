import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-26580.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const DOORS = [4, 5, 11, 14];
const CAN_UNITS = 94;
const MEETING = { x: 215 } as const;
/** Far behind the front door. */
const OUTSIDE = { x: 296, y: -90, angle: 1800, scale: 0.01 } as const;

/** As soon as all doors are open somebody comes in: the scholar if everything else is old by then, otherwise the monk. */
export default class Level26580 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override opening() {
    return this.tell('10001', '10002');
  }

  #isLastDoor(id: number) {
    return DOORS.includes(id) && this.isDone(...DOORS.filter(door => door !== id));
  }
  protected override missingFor(use: Use<NodeName<typeof scene>>): readonly TipId[] {
    const rest = this.#isLastDoor(use.id ?? 0) ? this.rows.map(({ id }) => Number(id)) : [];
    return [...super.missingFor(use), ...rest.filter(id => id !== use.id && !this.completed.has(id))];
  }
  protected override async takeStep(id: number) {
    const isLast = this.#isLastDoor(id);
    const told = super.takeStep(id);
    if (isLast) this.state = 'over'; // what is still new by now is seen
    await told;
    if (isLast) this.#receive();
  }
  /** The doors decide, not the number of cards. */
  protected override checkWin() {
    if (!this.isDone(...DOORS)) this.state = 'waitTouch';
  }
  protected override get isLostInTheEnd() {
    return this.completed.size < this.stepCount;
  }

  /** The can comes out of the nightstand. */
  protected override follow(cue: string) {
    super.follow(cue);
    if (cue === 'guizi_box') this.glide('wu10', { y: this.at('wu10').y + CAN_UNITS }, 0.3);
  }

  async #receive() {
    this.state = 'over';
    this.playAnimation('qing', 'animation2');
    await this.tell('10009');
    this.glide('qing', { x: 600 }, 1);
    await this.tell('10003');
    await this.#whirlOut();
    await this.changeScene(() => {
      this.hide('scene1', 'beizi', 'guizi_box');
      this.named('after_guizi_box').active = false;
      this.show('scene2');
      this.playLevelSound(this.isLostInTheEnd ? 'fail_bgm' : 'right_bgm', true);
    });
    await this.tell('10005');
    if (this.isLostInTheEnd) await this.mistake('您的操作已失误，正确操作为【先把别的都变旧，最后开门】');
    this.finish();
  }

  /** Smoke, and she is a snake again, who leaves by the open door. */
  async #whirlOut() {
    this.playSound('puff');
    await this.playFadeInAnim('yan', 0.3);
    this.hide('bai');
    this.show('baishe');
    await this.playFadeOutAnim('yan', 0.6);
    await tween(this.at('baishe')).to(1, OUTSIDE).start().done();
    this.hide('baishe');
  }

  protected override async winAnim() {
    await this.glide('shusheng', MEETING, 0.5);
    await this.tell('10007', '10008');
    this.suc(2.5);
  }
  protected override async loseAnim() {
    if (!this.isDone(...DOORS)) return;
    await this.glide('laoheshang', MEETING, 0.5);
    await this.tell('10004');
    this.show('po');
    const caught = { x: 118, y: -190, scale: 0.1 };
    const snakes = [this.at('bai2'), this.at('qing2')];
    await Promise.all(snakes.map(snake => tween(snake).to(0.4, caught).start().done()));
    this.hide('bai2', 'qing2');
  }
}
