import { tween } from '../../../engine/tween.ts';
import { Countdown } from '../../stagecraft/Countdown.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25704.scene.ts';

/** Where she stands in her shop, and where at its door. */
const [HOME, DOOR] = [
  { x: -10, y: -240 },
  { x: -200, y: -240 },
];

/** Ten chores, and customers at the door who wait for two minutes. */
export default class Level25704 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    ASlide1: { id: 1, stays: true, sound: 'e1', does: () => this.#changePrice() },
    move2: { onto: 'nv', says: 'mask', does: () => this.change('nv', { shows: ['kouzhao2'] }) },
    move22: [
      { onto: 'nv', id: 2, behind: ['move2'], hides: ['zhanglang'] },
      { onto: 'zhanglang', id: 2, behind: ['move2'], hides: ['zhanglang'] },
    ],
    move31: { onto: 'bin', id: 3, of: 3 },
    move32: { onto: 'bin', id: 3, of: 3 },
    move33: { onto: 'bin', id: 3, of: 3 },
    move4: { onto: 'nv', id: 4 },
    move5: { onto: 'nv', id: 5 },
    doubleClick6: { brings: ['doorOpen', 'move6'] },
    move6: { onto: 'nv', id: 6 },
    USlide7: { brings: ['move7'], sound: 'e2' },
    move7: { onto: 'menkou', id: 7, stays: true, does: () => this.glide('move7', { x: -175, y: -240 }) },
    moveRole: [
      { onto: 'ads', id: 9, after: [1], hides: ['ads'], returns: true },
      {
        onto: 'menkou',
        id: 8,
        after: [1],
        stays: true,
        does: () => this.glide('moveRole', DOOR),
        afterwards: () => this.#comeBack(),
      },
    ],
    move101: { onto: 'area1', id: 10, of: 3, brings: ['xiao'], sound: 'e3' },
    move102: { onto: 'area2', id: 10, of: 3, brings: ['zhong'], sound: 'e3' },
    move103: { onto: 'area3', id: 10, of: 3, brings: ['da'], sound: 'e3' },
  } as const;

  protected override async startGame(): Promise<void> {
    const clock = this.at('lblTime').get(Countdown);
    if (clock) clock.caption = '时间：';
    await super.startGame();
  }

  /** She is wanted elsewhere, too. */
  async #comeBack(): Promise<void> {
    await this.glide('moveRole', HOME);
    this.rememberHome(this.at('moveRole'));
    this.spent.delete(this.at('moveRole'));
    this.putBack('moveRole');
  }

  async #changePrice(): Promise<void> {
    tween(this.at('before')).to(0.5, { y: 110 }).start();
    await this.glide('after', { y: 0 }, 0.5);
  }
}
