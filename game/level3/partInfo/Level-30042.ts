import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import type { PartName } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type scene from './Level-30042.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

type Somebody = PartName<typeof scene, 'humanRoot'>;

const BOW = 2;
const SWORD = 3;
const HANDS = 4;
const BLOOD = 6;
const SUNLIGHT = 9;
const INCENSE = 10;
const WITH_BARE_HANDS: readonly number[] = [BOW, HANDS];

/** People's reactions to the tricks that are played on them, and a zombie's. */
const REACTIONS = {
  1: ['01tiaosheng1', '01tiaosheng2'],
  2: ['02tuo1', '02tuo2'],
  3: ['03beici1_1', '03beici2_1'],
  4: ['04zhijia1', '04zhijia2'],
  5: ['05huomi1', '05nuomi2'],
  6: ['06jixue1', '06jixue2'],
  7: ['07buliao1', '07buliao2'],
  8: ['08fuzhou1', '08fuzhou2'],
  9: ['09yangguang1', '09yangguang2'],
} as const;

/** A thing that is thrown to the people. */
const given = (id: number) => ({ id, onto: 'mainNode', beyond: 10 }) as const;

/** Each trick gives away one zombie. In the end only one person is left. */
export default class Level30042 extends PartInfoLevelBase<typeof scene> {
  guesses = 0;

  protected override readonly boxes = {
    skippingRopeBox: given(1),
    bodyBox: {
      uses: [
        { id: BOW, swipe: 'down', stays: true },
        { id: HANDS, swipe: 'up', stays: true },
        { stays: true, does: () => void this.speak(this.#advice()) },
      ],
    },
    swordBox: {
      ...given(SWORD),
      does: () => this.workWith('swordBox', 'mainNode', 'rub'),
      lifted: () => this.change('mainSk', { hides: ['jian'] }),
      putBack: () => this.change('mainSk', { shows: ['jian'] }),
    },
    stickyRiceBox: given(5),
    chickenBloodBox: {
      ...given(6),
      lifted: () => this.change('mainSk', { hides: ['jixue'] }),
      putBack: () => this.change('mainSk', { shows: ['jixue'] }),
    },
    clothBox: { id: 7, onto: 'deadBody', beyond: 10, brings: ['cloth'] },
    charmBox: given(8),
    windowBox: { id: SUNLIGHT, doubleTap: 'window', hides: ['window'], brings: ['lightSk'] },
    incenseBox: { ...given(INCENSE), unchecked: true },
    statueNode: {
      uses: [
        { hold: 1, hides: ['statue', 'corner'], brings: ['charmBox'] },
        { stays: true, does: () => void this.speak('statue') },
      ],
    },
    bagBox: { swipe: 'any', brings: ['chickenBloodBox'], does: () => this.#openBag() },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('11');
    this.state = 'waitTouch';
  }

  /** Somebody who is pointed at again and again is judged by what he can't do. */
  #advice() {
    if (this.guesses++ % 2 === 0) return 'guess';
    return this.completed.has(BOW) ? (this.completed.has(HANDS) ? 'guess' : 'hands') : 'bow';
  }

  #openBag() {
    this.change('mainSk', { hides: ['bao'] });
    this.change('mainSk', { shows: ['bao_kai'] });
    this.change('mainSk', { shows: ['jixue'] });
  }

  protected override calmDown() {
    for (const one of this.partsOf('humanRoot')) this.playAnimation(one, '00daiji');
  }

  protected override async partAnim(id: number) {
    const people = this.partsOf('humanRoot');
    if (id === INCENSE) {
      for (const one of people) this.playAnimation(one, '10chixiang');
      return this.spring(id, async () => {
        await this.wait(2);
        await this.itemSound(id);
      });
    }
    const zombie = people[Math.floor(random() * people.length)]!;
    const [human, undead] = REACTIONS[id as keyof typeof REACTIONS];
    this.#showGreen(zombie);
    for (const one of people) {
      const once = id === SWORD || (id === 1 && one === zombie);
      this.playAnimation(one, one === zombie ? undead : human, !once);
      if (id === SWORD) this.figure(one).queue(one === zombie ? '03beici2_2' : '03beici1_2');
    }
    await this.wait(id === SWORD ? 3 : 2);
    await this.itemSound(id);
    await this.#pushOff(zombie);
    if (id === SUNLIGHT) this.hide('lightSk');
    if (id === BLOOD) this.change('mainSk', { hides: ['bao_kai'] });
    this.calmDown();
    this.checkWin();
    if (this.partIds.every(one => this.completed.has(one) || WITH_BARE_HANDS.includes(one))) this.#askForMore();
  }

  /** Nothing is left to be given: the priest says what he wants to see, and a hand shows how. */
  async #askForMore() {
    if (this.state !== 'waitTouch') return;
    const isBowed = this.completed.has(BOW);
    await this.speak(isBowed ? 'hands' : 'bow');
    if (this.takesTouches && this.completed.has(BOW) === isBowed)
      this.guide({ thing: this.at('bodyBox'), gesture: isBowed ? 'up' : 'down' });
  }

  #showGreen(zombie: Somebody) {
    this.change(zombie, { hides: ['face'] });
    for (const slot of ['green', 'fangs', 'hat'] as const) this.change(zombie, { shows: [slot] });
  }

  async #pushOff(zombie: Somebody) {
    this.playAnimation(zombie, '00daiji');
    const node = this.at(zombie);
    await tween(node)
      .by(0.5, { x: node.x >= 0 ? LEVEL_WIDTH : -LEVEL_WIDTH })
      .start()
      .done();
    node.destroy();
  }

  protected override async winAnim() {
    const last = this.partsOf('humanRoot')[0]!;
    await this.speak('12');
    await tween(this.at(last)).to(0.6, { x: 60, y: -262 }).start().done();
    this.#showGreen(last);
    this.playAnimation(last, 'cooks');
    this.speaker = this.at(last);
    await this.speak('13');
    this.show('winNode');
    this.playAnimation('mainSk', 'hungry');
    await this.speak('14');
    this.suc();
  }
}
