import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-26849.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const STOREY = 1400;
/** So much longer is the rope with each thing. */
const PIECE = 62;
const [HOME, AT_THE_DESK] = [-230, -27];
const CASHIER = 8;
const MASSAGE = 's7_dianjiqi';
/** What has to be used before a thing is taken. */
const FIRST: { readonly [thing: string]: 's5_zhenguan' | typeof MASSAGE } = {
  s5_pidai: 's5_zhenguan',
  s7_lingdai: MASSAGE,
};

/** Floor by floor. What isn't needed for the rope is needed at the bottom. */
export default class Level26849 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    s3_guizi_box: { swipe: 'left', past: 8, brings: ['s3_guizi', 's3_yifu'] },
    s3_yifu: { onto: 's3_nv_box', brings: ['s3_gangguan'], does: () => this.#opens('s3_yifu', 's3') },
    s5_zhenguan: { onto: 's5_nan_box', does: () => this.#opens('s5_zhenguan', 's5') },
    s6_guizi_box: { swipe: 'left', past: 8, brings: ['s6_guizi', 's6_yifu', 'bingren5'] },
    s7_dianjiqi: {
      onto: 'nvzhu',
      lifted: () => this.change('b7', { hides: ['dianji'] }),
      putBack: () => this.change('b7', { shows: ['dianji'] }),
      does: () => {
        this.change('nvzhu', { shows: ['nv1dianji'] });
        return this.#opens(MASSAGE, 's7');
      },
    },
  } as const;

  /** Whoever takes the last thing too early is warned while he still holds it. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    const first = FIRST[node.name];
    if (!first) return box;
    return { ...box, lifted: () => void (this.isDone(first) || this.tell(`hold_${node.name}`)) };
  }

  /** The seventh thing ends the floor: the massager comes first. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== 7 || !this.at(MASSAGE).live) return super.wayTo(step);
    return { thing: this.at(MASSAGE), gesture: 'carry', onto: this.at('nvzhu') };
  }

  #opens(name: string, line: string) {
    this.opened.push(name);
    this.follow(name);
    return this.tell(line);
  }

  /** Down she goes. */
  protected override async turnPage() {
    this.state = 'checkWin';
    this.chapter++;
    const rooms = this.at('scene').children;
    const [left, next] = [rooms[this.chapter - 2]!, rooms[this.chapter - 1]!];
    Object.assign(next, { active: true, y: -STOREY });
    tween(next).to(0.8, { y: 0 }, 'sineInOut').start();
    this.glide('shengzi', { y: this.at('shengzi').y + PIECE }, 0.8); // its end stays in her hand
    await tween(left).to(0.8, { y: STOREY }, 'sineInOut').set({ active: false }).start().done();
    if (this.chapter < CASHIER) this.checkWin();
  }

  protected override async finish() {
    this.state = 'over';
    await this.turnPage();
    this.playAnimation('nvzhu', 'animation2');
    await this.tell('16');
    if (!this.isDone(MASSAGE)) return this.spoil('您的操作已失误，正确操作为【拖动按摩仪给女孩】');
    return super.finish();
  }

  protected override async winAnim() {
    this.playAnimation('nvzhu', 'animation3');
    await this.glide('nvzhu', { x: AT_THE_DESK });
    await this.wait(0.4);
    this.show('baiping');
    await this.wait(0.6);
    this.at('nvzhu').x = HOME;
    this.playAnimation('nvzhu', 'animation2');
    this.change('nvzhu', { hides: ['nv1dianji'] });
    this.playAnimation('s8_xiaochou', 'animation2');
    await this.playFadeOutAnim('baiping', 0.3);
    await this.tell('17', 'win', 'win2');
    this.suc();
  }
  protected override async loseAnim() {
    if (this.chapter === CASHIER) return this.tell('lose');
    await this.tell('11');
    this.playAnimation('s5_nan_box', 'zou');
    await this.glide('s5_nan_box', { x: 600 }, 1);
    this.hide('s5_nan_box');
  }
}
