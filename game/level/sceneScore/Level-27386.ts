import type scene from './Level-27386.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** The last sausage is made of two halves, one from each balcony. */
export default class Level27386 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    ban_zuo: { id: 100, onto: 'ban_you', does: () => this.#join('ban_you') },
    ban_you: { id: 100, onto: 'ban_zuo', does: () => this.#join('ban_zuo') },
    chuanmao_box: { doubleTap: 'box', brings: ['mao'] },
  } as const;
  protected override readonly changes = {
    1: () => this.#eat('zuo', 'chang1'),
    2: () => this.#eat('you', 'chang1'),
    3: () => this.#eat('zuo', 'chang2'),
    4: () => this.#eat('you', 'chang2'),
    5: () => this.#eat('zuo', 'chang3'),
    6: () => this.#eat('you', 'chang3'),
    7: () => this.#eat('zuo', 'chang4'),
    8: () => this.#eat('you', 'chang4'),
  };

  #join(other: 'ban_you' | 'ban_zuo') {
    this.hide(other);
    this.show('pre_item');
  }
  #eat(who: 'zuo' | 'you', slot: `chang${1 | 2 | 3 | 4}`) {
    this.change(who, { shows: [slot] });
    this.playAnimation(who, 'animation2');
  }

  /** They swap their dishes, as the other one's is always better. */
  protected override async winAnim() {
    await this.speak('win');
    await this.changeScene(() => {
      this.change('zuo1', { shows: ['fan'], hides: ['mian'] });
      this.change('you1', { shows: ['mian'], hides: ['fan'] });
      this.playAnimation('zuo1', 'animation2');
      this.playAnimation('you1', 'animation2');
    });
    await this.speak('win2');
    this.suc();
  }
}
