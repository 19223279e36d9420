import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-29575.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const MONEY = 8;
type Pupil = `people${1 | 2 | 3 | 4 | 5 | 6 | 7}Sk`;

/** Seven pupils, and for each what it lacks. Money lets them all go. */
export default class Level29575 extends PartInfoLevelBase<typeof scene> {
  protected override readonly usedUp = { [MONEY]: ['paperMoneyBox'] } as const;

  protected override readonly boxes = {
    charmBox: { id: 1, onto: 'node1' },
    fictionBox: { id: 3, onto: 'node3' },
    mathBookBox: { id: 4, onto: 'node4' },
    mirrorBox: { id: 6, onto: 'node6', behind: ['cupBox'] },
    paperMoneyBox: { id: MONEY, onto: 'node7' },
    cupBox: { onto: 'node6', does: () => this.#wash() },
    pencilBoxBox: { swipe: 'up', brings: ['pencilBoxOpen', 'charmBox'] },
    schoolBagBox: { swipe: 'up', brings: ['schoolBagOpen', 'cosmeticsBox'] },
  } as const;

  async #wash() {
    this.show('waterSk');
    await this.wait(1);
    this.hide('waterSk');
    this.figure('people6Sk').setSlot('ink', 0);
  }

  get #pupils() {
    return this.partIds.map(one => `people${one}Sk` as Pupil);
  }
  protected override async act(id: number) {
    const pupils = this.#pupils;
    if (id === MONEY) for (const one of pupils) this.playAnimation(one, 'animation2');
    else this.playAnimation(pupils[id - 1]!, 'animation2');
    if (id === 1) this.figure('people1Sk').setSlot('talisman', 1);
    if (id === 5) this.figure('people5Sk').setSlot('veil', 0);
    await this.wait(0.8);
    if (id !== MONEY) this.playAnimation(pupils[id - 1]!, 'animation3');
  }

  /** The pupil who got something speaks. */
  protected override async tell(...names: string[]) {
    for (const name of names) {
      if (name === 'lose') this.hide(...this.#pupils);
      const pupil = `node${name === `${MONEY}` ? 7 : name === 'win2' ? 5 : name}` as NodeName<typeof scene>;
      if (this.dict.has(pupil)) await this.speakFor(this.at(pupil), 'talk2', name);
      else await super.tell(name);
    }
  }
}
