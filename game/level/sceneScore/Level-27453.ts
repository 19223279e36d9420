import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
import type scene from './Level-27453.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Name = NodeName<typeof scene>;
const CARDS = 6;

/** Each card lays something into both panels, and the next one comes when both have got theirs. */
export default class Level27453 extends SceneScoreLevelBase<typeof scene> {
  protected answers = 0;
  protected override readonly deeds = {
    2: () => this.change('nv', { hides: ['shetou'] }),
    3: () => this.change('nan', { hides: ['chibang'] }),
    4: () => this.change('nv', { hides: ['wei'] }),
    10: () => {
      this.hide('ping');
      this.show('guanhao');
    },
  };

  protected override async opening() {
    this.state = 'checkWin';
    this.hide('nv'); // each of them is alone with it
    await this.tell('10001');
    this.hide('nan');
    this.show('nv');
    await this.tell('10002');
    this.show('nan');
    this.#deal();
    this.state = 'waitTouch';
  }

  #deal() {
    const now = Math.floor(this.answers / 2) + 1;
    for (let i = 1; i <= CARDS; i++) {
      this.setShown(`card${i}`, i === now);
      this.setShown(`things${i}`, i === now);
    }
    if (now > CARDS) return;
    const card = this.named(`card${now}`);
    card.scale = 0;
    tween(card).to(0.2, { scale: 1 }).start();
  }

  protected override perform(row: StepRow, thing: Name) {
    this.answers++;
    this.playAnimation(row.onto?.[0] === 'nan' ? 'nan' : 'nv', row.trap ? 'huai' : 'hao');
    if (this.answers % 2 === 0) this.#deal();
    return super.perform(row, thing);
  }

  protected override checkWin(told = this.latest) {
    if (this.state !== 'over' && told === this.latest && this.answers === 2 * CARDS) this.finish();
  }

  /** How it ends is seen at the table, after a while. */
  async #sitDown() {
    await this.wait(1);
    await this.changeScene(() => {
      this.hide('mask_left', 'mask_right', 'progress');
      this.show('zhuozi');
    });
  }

  protected override async winAnim() {
    await this.#sitDown();
    await this.tell('win');
    this.hide('nan');
    this.show('ji');
    await this.wait(0.5);
    this.hide('nv');
    this.show('she');
    await this.tell('win2');
    this.hide('fu');
    this.show('huli');
    this.playAnimation('ji', 'pao');
    await this.tell('win3');
    this.suc();
  }
  protected override async loseAnim() {
    await this.#sitDown();
    this.playAnimation('nan', 'huai');
    await this.tell('lose', 'lose2');
  }
}
