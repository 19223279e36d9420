import type { NodeName } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-25967.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const CALL = 11;
/** On his hands: four, three, two and one. */
const ROWS = [4, 3, 2, 1];
const ALL = 10;
const PILE = { apart: 84, bottom: -95, high: 76 };

/** Things that he lifts stay up. Phoning her before he holds ten of them drops her again. */
export default class Level25967 extends PartInfoLevelBase<typeof scene> {
  protected override readonly uncounted = [CALL];
  /** In the order in which he has taken them up. */
  lifted: number[] = [];

  protected override readonly boxes = {
    toiletPaperBox: given(1),
    dumbbellBox: given(2),
    plantBox: given(3),
    dogBox: given(4),
    toiletBox: given(5),
    skateBoardingBox: given(6),
    flowerBox: given(7),
    broomBox: given(8),
    photoBox: given(9),
    modeBox: given(10),
    phoneBox: { id: CALL, onto: 'headNode' },
    drawer1Box: { brings: ['drawer1', 'dumbbellBox'] },
    drawer2Box: { when: () => this.completed.has(2), hides: ['drawer1'], brings: ['drawer2', 'hammerBox'] },
    doorBox: { swipe: 'right', brings: ['door2', 'toiletBox'] },
    pcketBox: {
      swipe: 'up',
      hides: ['pocketPhone'],
      brings: ['phoneBox'],
      does: () => this.follow('phoneOut'),
    },
    hammerBox: { onto: 'gap', makes: ['hold1', 'modeBox'], does: () => this.breakWall() },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('2001');
    await this.#fail();
    await this.speak('2002');
    await this.#leave();
    this.playAnimation('mainSk', 'animation');
    this.show('pocketPhone');
    await this.speak('2003');
    this.state = 'waitTouch';
  }

  /** For a moment she is in his arms, and then on the floor. */
  async #fail() {
    this.swap('nvSk', 'resultSk');
    this.playAnimation('resultSk', 'slips');
    this.playAnimation('mainSk', 'tries');
    await this.wait(1.2);
    this.swap('resultSk', 'nvSk');
    this.playAnimation('mainSk', 'fails');
    this.playAnimation('nvSk', 'animation2');
  }
  async #leave() {
    this.playAnimation('nvSk', 'leaves');
    await this.glide('nvSk', { x: -LEVEL_WIDTH }, 0.8);
  }

  protected override missingFor({ id }: Use<NodeName<typeof scene>>) {
    return id === CALL ? this.partIds.filter(one => one !== CALL && !this.completed.has(one)) : [];
  }

  protected override async partAnim(id: number) {
    if (id === CALL) return this.#call();
    this.lifted.push(id);
    this.#balance();
    this.nextStep();
    this.playAnimation('mainSk', 'animation2');
    await this.itemSound(id);
    this.state = 'waitTouch';
  }

  /** Each row lies evenly above his hands, however many things it has. */
  #balance() {
    const rest = [...this.lifted];
    for (const [row, room] of ROWS.entries()) {
      const here = rest.splice(0, room);
      for (const [i, id] of here.entries()) {
        const x = (i - (here.length - 1) / 2) * PILE.apart;
        this.resultOf(id)!.position = { x, y: PILE.bottom + row * PILE.high };
      }
    }
  }

  async #call() {
    const isStrong = this.curStep === ALL;
    this.state = 'over';
    this.hide('itemRoot');
    this.playAnimation('mainSk', 'phones');
    await this.speak('11');
    this.playAnimation('nvSk', 'walks');
    await this.glide('nvSk', { x: -150 }, 0.8);
    if (isStrong) return this.finish();
    await this.spring(CALL, async () => {
      await this.#fail();
      await this.speak('2004');
    });
  }

  protected override async winAnim() {
    this.swap('nvSk', 'resultSk');
    this.playAnimation('resultSk', 'animation');
    this.playAnimation('mainSk', 'holds');
    await this.speak('2005', 'filter');
    this.suc();
  }
}
