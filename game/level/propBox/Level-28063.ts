import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28063.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const LID = 3;
/** She is in the well sooner than the lid is on it. */
const [FALL_SECONDS, LID_SECONDS, LID_HEIGHT] = [0.3, 0.15, 120];
/** Out of the picture, on her way up. */
const RISEN = 460;
/** From the top of the water to its ground. */
const SUNK = 700;
/** From her line to the blow from below. */
const BREAK_SECONDS = 0.9;

/** She lives downwards, and comes up for whatever is missing. */
export default class Level28063 extends VisitorLevelBase<typeof scene> {
  protected override readonly way = { x: 0, y: -420 };

  /** She calls from below, and has followed her home. */
  protected override async startGame(): Promise<void> {
    await this.tell('calls');
    await tween(this.named('gui0')).to(1, { y: RISEN }).start().done();
    await this.changeScene(() => this.setShown('page_begin', false));
    await super.startGame();
  }

  /** They sink to where she lives. */
  protected override async loseAnim(): Promise<void> {
    const both = [this.named('nv'), this.named('gui')];
    const { y } = both[0]!;
    for (const one of both) one.y = y + SUNK;
    await this.changeScene(() => this.setShown('page_lose', true));
    await Promise.all(both.map(one => tween(one).to(1.2, { y }, 'quadOut').start().done()));
    await super.loseAnim();
  }

  /** Of the lid she speaks from below. */
  protected override async react(id: number): Promise<void> {
    if (id !== LID) return super.react(id);
    const { x, y, scaleX, scaleY } = this.at('mainRole');
    this.effect('falls');
    await this.glide('mainRole', { y: y + this.way.y }, FALL_SECONDS);
    const rim = this.at('before_broken').y;
    this.at('before_broken').y = rim + LID_HEIGHT;
    this.show('before_broken');
    await this.glide('before_broken', { y: rim }, LID_SECONDS);
    await super.react(id);
    this.home = { x, y, scaleX, scaleY };
    if (this.isFinish()) this.follow('broken');
  }

  protected override updateRoleState(): Promise<void> {
    if (this._curPropId === LID) this.after(BREAK_SECONDS, () => this.follow('broken'));
    else this.effect('falls');
    return super.updateRoleState();
  }
}
