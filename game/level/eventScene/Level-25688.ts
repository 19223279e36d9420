import { GIVEN } from '../../../engine/figure/slot.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25688.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const WRAP_SECONDS = 1;
const DUMPLINGS = [
  'zongzi1',
  'zongzi2',
  'zongzi3',
  'zongzi4',
  'zongzi5',
  'zongzi6',
  'zongzi7',
  'zongzi8',
] as const satisfies NodeName<typeof scene>[];
const DOUBLE = 7;

const toGrandmother = { onto: 'nainai_box' } as const;
/** Wrapped things can be wrapped once more. */
const twice = { id: DOUBLE, ...toGrandmother } as const;

export default class Level25688 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    door: { doubleTap: 'door', brings: ['door_open', 'gouqi', 'jidan', 'mifan'] },
    xiangcai: { id: 1, ...toGrandmother },
    larou: { id: 2, ...toGrandmother },
    gouqi: { id: 3, ...toGrandmother },
    naicha_s: {
      id: 4,
      ...toGrandmother,
      lifted: () => this.#drinks(false),
      putBack: () => this.#drinks(true),
    },
    huotui: { id: 5, ...toGrandmother },
    kugua: { id: 6, ...toGrandmother },
    idom: { id: 9, ...toGrandmother },
    doufu_w: {
      uses: [
        { onto: 'mutong_box', brings: ['doufu_b'], does: () => this.playSound('splash') },
        { id: 10, ...toGrandmother },
      ],
    },
    doufu_b: { id: 8, ...toGrandmother },
    zongzi1: twice,
    zongzi2: twice,
    zongzi3: twice,
    zongzi4: twice,
    zongzi5: twice,
    zongzi6: twice,
    zongzi7: twice,
    zongzi8: twice,
  } as const;

  #drinks(has: boolean) {
    this.updataSlot('nvhai', 'naicha', has ? 1 : 0);
    this.playAnimation('nvhai', has ? 'animation' : 'misses');
  }

  protected override async sayStep(id: number) {
    if (this.row(id)?.trap) return super.sayStep(id);
    const isAlmostAll = this.completed.size === this.stepCount - 1;
    this.playAnimation('nainai', 'wraps');
    const told = super.sayStep(id);
    this.hide('nainai_box'); // her hands are full
    await this.wait(WRAP_SECONDS);
    this.playAnimation('nainai', 'animation');
    this.at('nainai').get(Skeleton)!.setSlot(GIVEN, 0); // it is in the dumpling now
    this.show('nainai_box');
    this.#layOut(id);
    await told;
    if (isAlmostAll && !this.completed.has(DOUBLE)) await this.speak('more');
  }

  /** One more on the table; the double one comes back where it was taken from. */
  #layOut(id: number) {
    const next = DUMPLINGS.find(name => !this.at(name).active);
    if (!next) return;
    if (id === DOUBLE) this.putBack(next);
    this.playFadeInAnim(next);
    if (this.completed.has(DOUBLE)) for (const one of DUMPLINGS) this.clearEvent(this.at(one));
  }
}
