import type scene from './Level-26320.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const LEFT = [21, 22, 23, 24, 25];

/** He brings up their son, and she builds up a shop. On his side twenty years go by as soon as everything is done. */
export default class Level26320 extends RegisterEventLevelBase<typeof scene> {
  protected isOld = false;

  protected override sayStep(id: number): Promise<void> {
    return id === 1 ? this.#part() : super.sayStep(id);
  }
  async #part() {
    this.playAnimation('nan', 'animation');
    await this.tell('warm');
    await this.changeScene(() => {
      this.hide('scene1');
      this.show('scene2');
    });
    await this.tell('201', '202');
  }

  protected override checkWin() {
    if (this.isOld || !this.isDone(...LEFT)) return super.checkWin();
    this.isOld = true;
    this.state = 'checkWin';
    this.#growOld();
  }
  async #growOld() {
    const change = () => {
      this.hide('s2_left_bg1');
      this.show('s2_left_bg2');
      this.change('s2_mama', { shows: ['grey', 'lines'] });
    };
    await this.changeScene(change, 1.5, '二十年后');
    await this.tell('601');
    super.checkWin();
  }

  protected override async winAnim() {
    await this.changeScene(() => {
      this.hide('scene2');
      this.show('scene3');
    });
    await this.tell('win', 'win2', 'win3');
    this.suc(1.5);
  }
}
