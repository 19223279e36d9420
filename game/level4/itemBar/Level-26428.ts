import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import { ItemBarLevelBase } from './ItemBarLevelBase.ts';
import type scene from './Level-26428.scene.ts';

const HAIR = ['hair'] as const;
const BROWS = ['yizimeihuzi'] as const;

/** The eyebrow that comes off is what the lashes need. And there is somebody else to call off first. */
export default class Level26428 extends ItemBarLevelBase<typeof scene, 'huazhuang'> {
  protected readonly role = 'huazhuang';
  protected isSpoilt = false;

  protected readonly outcomes = [
    {
      1: { wrong: true, shows: ['toufa_xishu'], hides: HAIR },
      2: { wrong: true, shows: ['toufa_changzhi'], hides: HAIR },
      3: { shows: ['toufa_maoer1', 'toufa_maoer2'], hides: HAIR },
    },
    {
      1: { wrong: true, shows: ['hongzhong'], hides: BROWS, does: () => this.show('move3') },
      2: { hides: BROWS, does: () => this.show('move3') },
      3: { wrong: true, shows: ['bengdai'] },
    },
    {
      1: { wrong: true, shows: ['doudou_bai'] },
      2: { wrong: true, shows: ['doudou_bian'] },
      3: { wrong: true, shows: ['doudou_guomin'] },
      4: { hides: ['doudou'] },
    },
    {
      1: { wrong: true, shows: ['jiemao_duan'] },
      2: { wrong: true, shows: ['jiemao_cangying'] },
      3: { wrong: true, shows: ['jiemao_maoxian'] },
      4: { shows: ['jiemao_chang'] },
    },
    {
      1: { wrong: true, shows: ['zhuang_hong'] },
      2: { shows: ['zhuang_piaoliang'] },
      3: { wrong: true, shows: ['zhuang_huang'] },
    },
    {
      1: {},
      2: { wrong: true, shows: ['lian_shoulipu'] },
      3: { wrong: true, shows: ['lian_xiurong'] },
      any: { hides: ['lian_chushi'] },
    },
    {
      1: { wrong: true, shows: ['ya_que'] },
      2: [{ when: () => this.at('move22').active, wrong: true, shows: ['ya_huang'] }, { shows: ['ya_bai'] }],
      3: { wrong: true, shows: ['ya_huang'] },
      any: { hides: ['ya_chushi'] },
    },
  ] as const;

  protected override readonly boxes = {
    USlide1: { id: 1, does: () => this.#callOff() },
    click2: { id: 2, does: () => this.#tieBow() },
    move3: { for: 6, onto: 'slot1', when: () => this.curStep === 3, does: () => this.combine(1) },
    move22: { for: 9, onto: 'area22', when: () => this.curStep === 6, does: () => this.#brush() },
  } as const;

  /** The glue may as well be brought to the eyebrow. */
  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const told = super.boxOf(thing);
    if (thing !== this.getItem(1) || this.curStep !== 3 || !this.at('move3').active) return told;
    const joins = { onto: 'move3', hides: ['move3'], does: () => this.combine(1) } as const;
    return { uses: [joins, ...usesOf(told)], follows: by => by };
  }

  protected override handleTouchNode(thing: Node, touch: Touch): void {
    super.handleTouchNode(thing, touch);
    if (this.state !== 'waitTouch') return;
    if (thing.name === 'USlide1') this.#refuse('phone');
    if (thing.name === 'move22' && isAt(touch.at, this.at('area22'))) this.#refuse('brush');
  }

  /** Not so, or not yet, and she says why. */
  async #refuse(line: 'phone' | 'brush') {
    this.state = 'checkWin';
    await this.speak(line);
    this.state = 'waitTouch';
  }

  async #callOff() {
    this.change('huazhuang', { shows: ['dadianhua'] });
    this.playAnimation('huazhuang', 'call');
    await this.speak('call');
    this.playAnimation('huazhuang', 'animation');
    this.change('huazhuang', { hides: ['dadianhua'] });
  }

  #tieBow() {
    this.playLevelSound('2');
    this.change('huazhuang', { shows: ['hudieji'], hides: ['diaodai'] });
  }

  async #brush() {
    this.playLevelSound('705');
    this.show('yashua');
    await this.wait(1.5);
    this.change('huazhuang', { hides: ['caiye'] });
    this.hide('area22', 'yashua');
  }

  /** Things that were forgotten count as a mistake of the last step. */
  protected override finish() {
    this.isSpoilt = this.isLostInTheEnd;
    if (!this.isSpoilt && this.at('click2').active) this.wrong(2);
    else if (!this.isSpoilt && this.at('USlide1').active) this.wrong(1);
    return super.finish();
  }

  /** He likes her, meets the other one at her door, or runs. */
  #visit(end: 'jiesuan1' | 'jiesuan2' | 'jiesuan3') {
    return this.changeScene(() => {
      this.hide('scene');
      this.named('82').active = true;
      this.copyLook('huazhuang', 'jiesuan');
      this.playAnimation('visitor', end);
      this.at('rival').active = end === 'jiesuan1';
    });
  }
  protected override async winAnim() {
    await this.#visit('jiesuan3');
    this.playAnimation('jiesuan', 'animation2');
    await this.speak('10004');
    return this.suc(0);
  }
  protected override async loseAnim() {
    const meetsRival = !this.isSpoilt && !this.at('click2').active;
    await this.#visit(meetsRival ? 'jiesuan1' : 'jiesuan2');
    if (meetsRival) await this.speak('10002');
    if (this.isSpoilt) await this.speak('10001');
  }
}
