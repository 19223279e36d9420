import { tween } from '../../../engine/tween.ts';
import type scene from './Level-27030.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const FLOOR_UNITS = 950;
const [CURTAIN, SAW, DOG, STREET] = [7, 8, 9, 8];
const NO_DOG = 15;

/** One floor after the other. Whoever waits below only wants his dog back. */
export default class Level27030 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    lingdai: { id: 1, onto: 'shengzi' },
    wanou: { id: 2, onto: 'shengzi' },
    cezhi: { id: 3, onto: 'shengzi' },
    yifu: { id: 4, onto: 'shengzi' },
    jiuzhuandachang: { id: 5, onto: 'shengzi' },
    yigui_box: { swipe: 'left', brings: ['yigui_open', 'xizhuang'] },
    xizhuang: { id: 6, onto: 'shengzi' },
    juzi: {
      id: SAW,
      when: () => !this.isDone(CURTAIN),
      onto: 'longzi_close',
      makes: ['longzi_open', 'moveDog'],
      does: () => this.#saw(),
    },
    moveDog: { id: DOG, onto: 'shengzi', does: () => this.change('nv', { shows: ['gou1'] }) },
    // Whoever goes on without the dog leaves it behind.
    chuanglian: { id: CURTAIN, onto: 'shengzi', does: () => this.hide('moveDog') },
  } as const;

  async #saw() {
    this.show('huohua');
    await this.workWith('juzi', 'longzi_close', 'rub');
    this.hide('huohua', 'longzi_close');
  }

  protected override initLevelNode() {
    this.initNodeEvent(this.at('floors'));
  }
  protected override opening() {
    return this.speak('10001', '10002');
  }

  /** After each line: is the rope long enough for the next floor? */
  protected override checkWin() {
    const isDown = this.state === 'over' || this.sceneIndex === STREET;
    if (!isDown && this.isDone(this.sceneIndex)) this.#goDown();
  }

  async #goDown() {
    this.state = 'checkWin';
    this.sceneIndex++;
    this.setShown(`floor${this.sceneIndex + 1}`, true); // its upper edge is seen already
    this.setShown(`sheng${this.sceneIndex}`, true); // out of what she has just been given
    const floors = this.at('floors');
    await tween(floors)
      .to(1, { y: (this.sceneIndex - 1) * FLOOR_UNITS })
      .start()
      .done();
    this.setShown(`floor${this.sceneIndex - 1}`, false);
    if (this.sceneIndex === STREET) return this.#land();
    this.state = 'waitTouch';
    this.tell(`floor${this.sceneIndex}`);
  }

  async #land() {
    this.state = 'over';
    await this.wait(0.5);
    if (this.isDone(DOG)) await this.finish();
    else await this.mistake(this.row(NO_DOG)!.errorTips!);
  }

  protected override async loseAnim() {
    this.playAnimation('nv', 'animation2');
    await this.speak('lose');
    this.hide('floors', 'nv', 'lanzi', 'progress');
    this.show('failView');
    await this.speak('lose2');
  }

  protected override async winAnim() {
    this.change('nv', { hides: ['gou1'] });
    this.change('huairen', { shows: ['gou'], hides: ['jing'] });
    this.playAnimation('huairen', 'xi');
    await this.speak('win');
    this.change('huairen', { shows: ['naicha'] });
    await this.speak('win2');
    this.suc();
  }
}
