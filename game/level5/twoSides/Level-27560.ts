import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-27560.scene.ts';
import { type Side, TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const [HIS_FACE, BELLY, HANDS, HAIRY_LEGS] = [1, 3, 5, 7];
const [FACE, LEGS] = [2, 8];
const [SUIT, GOWN] = [9, 10];
const [SUN, FLOWERS] = [21, 22];
/** Each pair of things is for one part of the body. */
const PARTS = ['tou', 'ti', 'shou', 'tui'] as const;

/** The sun makes one of them stand up, flowers the other. Then they get whatever somebody is made of, part by part. */
export default class Level27560 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly isReady: Record<number, boolean> = { [FACE]: false, [LEGS]: false };
  protected override readonly preparations = [
    { id: SUN, tips: '双击打开窗户，|拖动太阳给核桃' },
    { id: FLOWERS, tips: '双击打开门，|拖动花给僵尸' },
  ];
  protected override readonly boxes = {
    chuangBox: { doubleTap: 'chuang', hides: ['chuang'], brings: ['chuang2', 'sunBox'] },
    menBox: { doubleTap: 'men', hides: ['men'], brings: ['men2', 'flowerBox'] },
    sunBox: { id: SUN, onto: 'zao1', does: () => this.#make(1) },
    flowerBox: { id: FLOWERS, onto: 'zao2', does: () => this.#make(2) },
    item2Box: { doubleTap: 'gift', stays: true, when: () => !this.isReady[FACE], does: () => this.prepare(FACE) },
    item8Box: { hold: 1, stays: true, when: () => !this.isReady[LEGS], does: () => this.prepare(LEGS) },
  } as const;
  #bothStand = () => {};

  override onLevelReady(): void {
    this.hide('cj2_man1Sk', 'cj2_man2Sk');
    super.onLevelReady();
  }

  protected override async opening(): Promise<void> {
    await super.opening();
    this.state = 'waitTouch';
    await new Promise<void>(resolve => {
      this.#bothStand = resolve;
    });
    await this.wait(0.1);
    this.state = 'checkWin';
  }

  /** Having one thing of a pair, nobody wants the other, and clothes only fit one of them. */
  protected override accepts(id: number, side: Side) {
    if (id === SUIT || id === GOWN) return side === (id === SUIT ? 1 : 2);
    const other = id % 2 === 0 ? id - 1 : id + 1;
    return this.choose.get(other) !== side || (side === 2 && this.isReady[other] === false);
  }

  /** In the box or out of it, hers are steel on him. */
  protected override isRaw(id: number, side: Side): boolean {
    return side === 2 && super.isRaw(id, side);
  }

  /** They wear what doesn't suit them as well. */
  protected override keeps(): boolean {
    return true;
  }

  /** It takes the place of what was there. Clothes leave the wrong limbs to be seen. */
  protected override scoreAnim(id: number) {
    const side = this.choose.get(id)!;
    const figure = this.figure(`cj2_man${side}Sk`);
    const put = (part: string, look: string) => {
      for (const kind of [0, 1, 2, 3, 4]) figure.setSlot(`${part}${kind}`, 0);
      figure.setSlot(look, 1);
    };
    if (id === SUIT) {
      put('ti', this.suits(BELLY) ? 'xizhuang' : 'fenzhuang');
      put('shou', this.suits(HANDS) ? 'xiuzi' : 'tiexiuzi');
      if (this.suits(HAIRY_LEGS)) put('tui', 'kuzi');
      else figure.setSlot('duanku', 1);
    } else if (id === GOWN) {
      put('ti', this.suits(LEGS) ? 'lifu' : 'duanlifu');
      if (this.suits(LEGS)) put('tui', 'lifu');
    } else {
      const part = PARTS[Math.ceil(id / 2) - 1]!;
      const isHers = id % 2 === 0;
      if (part === 'ti') put(part, isHers ? 'ti2' : 'ti1');
      else if (side === 1) put(part, `${part}${isHers ? 4 : 1}`);
      else put(part, `${part}${isHers && this.isReady[id] !== false ? 2 : 3}`);
    }
  }

  protected override async loseAnim() {
    for (const [side, face] of [
      [1, HIS_FACE],
      [2, FACE],
    ] as const) {
      if (!this.suits(face)) continue;
      this.figure(`cj2_man${side}Sk`).setSlot(`tou${side}`, 0);
      this.figure(`cj2_man${side}Sk`).setSlot(`qi${side}`, 1);
    }
    await super.loseAnim();
    this.hide('lose1', 'lose2');
    this.show('dajia');
    this.playRemoteSound(AUDIO_URL.FIGHT);
    await this.wait(2);
  }

  async #make(side: 1 | 2): Promise<void> {
    this.tipHelper!.delete(side === 1 ? SUN : FLOWERS);
    this.hide(`zao${side}`);
    this.show(`cj2_man${side}Sk`);
    await this.tell(`xing${side}`, `xing${side}_2`);
    if (!this.at('zao1').active && !this.at('zao2').active) this.#bothStand();
  }
}
