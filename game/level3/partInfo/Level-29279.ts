import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-29279.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const MOTHER = 2;
const FRIDGE = 12;
const ROLLS = 11;

/** Each gets one, or mother gets them all. When the last one is gone, somebody may have got none. */
export default class Level29279 extends TrayLevelBase<typeof scene> {
  get #mothers() {
    return this.received.get(MOTHER) ?? 0;
  }

  /** She never says no. */
  protected override allows(use: Use<NodeName<typeof scene>>) {
    return use.id === MOTHER || super.allows(use);
  }

  protected override takeStep(id: number) {
    super.takeStep(id);
    this.show('area_2');
    if (this.#mothers < 2 || this.received.has(FRIDGE)) return; // the fridge's tip stays
    if (this.completed.size === 1) this.setTips([{ id: MOTHER, tips: '继续把剩余的瑞士卷给妈妈' }]);
    else this.mistake(this.row(MOTHER)!.errorTips!);
  }

  protected override async itemSound(id: number) {
    if (id !== MOTHER || this.#mothers < 2) await super.itemSound(id);
    else if (this.completed.size > 1) await this.tell('others');
    else await this.tell(this.#mothers % 2 === 0 ? 'again' : 'only');
  }

  /** Counts the rolls that are gone, as she may have several. */
  protected override showProgress() {
    const gone = this.at('gold').children.filter(({ active }) => !active).length;
    this.setText('progressLbl', `（${gone}/${ROLLS}）`);
  }

  protected override get isComplete() {
    return this.at('gold').children.every(({ active }) => !active);
  }

  protected override async winAnim() {
    if (this.#mothers < ROLLS) return super.winAnim();
    await this.speak('all', 'all2');
    this.suc();
  }

  protected override async loseAnim() {
    await this.tell(this.#mothers === 0 ? 'none' : 'hungry');
  }
}
