import { tween } from '../../../engine/tween.ts';
import { DoorLevelBase } from './DoorLevelBase.ts';
import type scene from './Level-29982.scene.ts';

const THINGS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const DOORWAY = { x: 235, y: -400 } as const;
const BREAKABLE = [
  [1, 'huaping'],
  [3, 'jingzi'],
  [4, 'dianshi'],
  [5, 'diaodeng'],
  [6, 'yugang'],
  [7, 'chaji'],
] as const;

/** Breakable things are wrapped up, he himself last. Then the door may be opened. */
export default class Level29982 extends DoorLevelBase<typeof scene> {
  protected override readonly boxes = {
    pillow: { id: 1, onto: 'area1' },
    post: { id: 2, onto: 'area2' },
    quilt: { id: 3, onto: 'area3' },
    lid: { id: 4, onto: 'area4' },
    carton: { id: 5, onto: 'area5' },
    buoy: { id: 6, onto: 'area6' },
    carpet: { id: 7, onto: 'area7' },
    bear: { id: 8, onto: 'area8' },
    gloves: { id: 9, onto: 'area8' },
    doubleClick10: { doubleTap: 'cupboard', brings: ['move10'] },
    move10: { id: 10, onto: 'nan' },
    click11: {
      uses: [
        { id: 11, does: () => this.#letIn() },
        { when: () => !this.isDone(...THINGS), harms: true, does: () => void this.#letIn().then(() => this.#judge()) },
      ],
    },
  } as const;

  protected override async opening() {
    this.#train();
    this.playLevelSound('hit');
    await super.opening();
    await this.tell('start3');
  }

  /** The post gives way after each of her blows. */
  #train() {
    const post = this.at('muzhuang');
    const { x } = post;
    this.playAnimation('waiting', 'da', false);
    tween(post)
      .wait(0.3)
      .to(0.1, { x: x + 10, angle: -12 })
      .to(0.2, { x, angle: 0 })
      .wait(0.7)
      .call(() => this.#train())
      .start();
  }

  /** She stops in the door first. Then she walks in, and he leaves the room to her. */
  async #letIn() {
    const { x, y } = this.at('nv');
    this.hide('before_11', 'waiting');
    this.show('opened', 'nv');
    this.at('nv').position = DOORWAY;
    await this.wait(2);
    this.openDoor();
    await this.glide('nv', { x, y }, 1);
  }

  /** What he has finished while she came in counts. */
  async #judge() {
    if (this.state !== 'waitTouch') return this.after(0.1, () => this.#judge());
    if (this.isDone(...THINGS)) return this.takeStep(11);
    this.state = 'checkWin';
    await this.tell('11');
    return this.takeStep(12);
  }

  protected override async takeStep(id: number) {
    if (id >= 11) this.playLevelSound(id === 11 ? 'hit' : 'glass');
    if (id === 11) this.#leavePost();
    else if (id === 12) this.#breakOne();
    await super.takeStep(id);
  }

  /** The first thing that nobody has wrapped up, or something else. */
  #breakOne() {
    this.show('suipian');
    const broken = BREAKABLE.find(([step]) => !this.completed.has(step));
    if (!broken) return;
    const { x, y } = this.at(broken[1]);
    this.hide(broken[1]);
    Object.assign(this.at('suipian'), { x, y });
  }

  /** He has left, and his arms are still there. */
  #leavePost() {
    this.hide('after_2', 'quan');
    this.show('zhuang');
  }

  protected override async winAnim() {
    await this.speak('win', 'win2');
    await this.glide('nan', { x: -260 }, 0.6);
    await this.speak('win3', 'win4');
    this.suc();
  }
}
