import type scene from './Level-30455.scene.ts';
import { SeatSwapLevelBase } from './SeatSwapLevelBase.ts';

const HELD = [
  'zhijin',
  'zhengchangwan',
  'kaisailu',
  'bingdai',
  'nuanlu',
  'tongbiantie',
  'nuanbaobao',
  'yanshui',
  'zhenjiu',
  'kafei',
] as const;
/** It takes the place of what was held before. */
const takes = (thing: (typeof HELD)[number]) => ({ shows: [thing], hides: HELD });
/** It is put on the table, and stays there. */
const gets = (thing: 'bingyin' | 'reshui' | 'retang' | 'xiangjiao') => ({ shows: ['zhuozi', thing] }) as const;

const OUTCOMES = {
  1: [gets('bingyin'), gets('reshui')],
  2: [takes('zhengchangwan'), takes('kaisailu')],
  3: [takes('bingdai'), takes('nuanlu')],
  4: [gets('retang'), gets('xiangjiao')],
  5: [takes('tongbiantie'), takes('nuanbaobao')],
  6: [takes('yanshui'), takes('zhenjiu')],
} as const;

/** Each has what the other one is missing. And all the time a cup of coffee stands between them. */
export default class Level30455 extends SeatSwapLevelBase<typeof scene> {
  _specialEventFlag = false;

  override readonly _wallFarScale = 1;
  protected override readonly flightSeconds = undefined;
  protected override get outcomes() {
    return OUTCOMES;
  }

  /** The wall doesn't wait while somebody drinks. */
  protected override readonly boxes = {
    moveBox: [
      { onto: 'nv1', when: () => this.curStep === 6, does: () => this.#drink('nv1', '2_12') },
      { onto: 'nv2', when: () => this.curStep === 6, does: () => this.#drink('nv2', '1_12') },
    ],
  } as const;

  protected override async startGame() {
    this.playAnimation('eater1', 'chi');
    this.playAnimation('eater2', 'chi');
    await this.speak('10001', '10002');
    this.map1To2(() => this.show('moveBox'), '第二天');
  }

  /** What is being said doesn't stay above the other one. */
  protected override async toSeat(seat: 1 | 2) {
    for (const talk of ['talk1', 'talk2'] as const) this.setShown(talk, false);
    await super.toSeat(seat);
  }

  #drink(who: 'nv1' | 'nv2', line: '1_12' | '2_12') {
    this._specialEventFlag = who === 'nv1';
    this.change(who, takes('kafei'));
    this.speakIn(this._roleSeat === 1 ? 'talk1' : 'talk2', line);
  }

  protected override async winAnim() {
    await this.cut('map2', 'map3', () => this.hide('moveBox'));
    await this.speak(this._specialEventFlag ? 'winCoffee' : 'win');
    this.suc(0);
  }

  protected override async loseAnim() {
    await this.cut('map2', 'map4', () => this.hide('moveBox'));
    await this.speak('10006', '10007');
  }
}
