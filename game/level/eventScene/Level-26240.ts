import type scene from './Level-26240.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Two ways lead to the same lawyer: to move in with grandmother, and to give her money back. */
export default class Level26240 extends RegisterEventLevelBase<typeof scene> {
  protected urged = 0;

  protected override readonly boxes = {
    btn_he_panfang: { tap: 30, does: () => this.#moveIn() },
  } as const;
  protected override readonly deeds = {
    31: () => this.#urge(),
    32: () => this.#urge(),
    33: () => this.#urge(),
  };

  async #moveIn() {
    this.tellMistake('您的操作已失误，正确操作为【拖动房子给奶奶】');
    await this.changeScene(() => {
      this.hide('scene3');
      this.show('scene7');
    });
    await this.#comeHome('2101', 0);
  }

  /** He brings his wages once a month. */
  async #comeHome(line: '2101' | '2102', month: number) {
    await this.comesIn('s7_nan', 'left');
    await this.tell(line);
    this.show((['q7_0', 'q7_1', 'q7_2'] as const)[month]!);
  }

  /** Where to live is only asked when everybody has had a say. */
  protected override async turnPage() {
    await super.turnPage();
    if (this.chapter !== 3) return;
    this.state = 'checkWin';
    await this.comesIn('s3_popo'); // she is heard before she is seen
    await this.tell('lai', 'lai_2');
    this.show('btn_he_panfang');
    this.state = 'waitTouch';
  }

  /** She asks for one more, no matter what the money buys. */
  async #urge() {
    this.urged++;
    this.hide('s7_nan');
    this.playAnimation('s7_popozuo', 'cui');
    await this.tell(this.urged === 1 ? 'cui' : `cui_${this.urged}`);
    if (this.urged === 3) return this.spoil('您的操作已失误，正确操作为【拖动房子给奶奶】');
    this.show(this.urged === 1 ? 'hai1' : 'hai2');
    if (this.urged === 2) this.playAnimation('s7_mama', 'yun');
    await this.#comeHome('2102', this.urged);
  }

  /** In the dark an ambulance is heard. Then somebody looks down from the wall. */
  protected override async loseAnim(trap?: number) {
    if (trap === undefined && this.urged < 3) return; // only the time is over
    this.playSound('jiuhuche');
    await this.changeScene(() => {
      this.hide('scene4', 'scene7');
      this.show('scene8');
      this.setShown('hai3', this.urged > 0);
      this.setShown('s8_nan', this.urged === 0);
    }, 1.5);
    await this.comesIn('s8_lvshi', 'left');
    await this.tell('2001');
    this.show('s8_money');
    if (this.urged > 0) await this.#growUp();
    else await this.#inherit();
  }

  /** She held out for three children: years later they take her with them. */
  async #growUp() {
    this.show('kouzhao');
    await this.tell('2501');
    await this.glide('s8_money', { y: 800 }, 0.4);
    await this.changeScene(
      () => {
        this.hide('scene8');
        this.show('scene9');
      },
      1.5,
      '很多年以后',
    );
    await this.comesIn('s9_nan', 'left');
    await this.tell('2502');
    this.hide('s9_mama_yizhao');
    this.show('yizhao3');
    await this.glide('s9_yiqunxiaohai', { x: -650 }, 0.8);
  }

  /** The savings are for the children, whoever reaches for them. */
  async #inherit() {
    await this.glide('s8_money', { x: -25, y: -345 }, 0.3);
    await this.glide('s8_lvshi', { x: -560 }, 0.5);
    this.playAnimation('popo8', 'cui');
    await this.tell('2002', '2003');
  }
}
