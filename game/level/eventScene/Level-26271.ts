import { tween } from '../../../engine/tween.ts';
import { AirSupplyLevelBase } from './AirSupplyLevelBase.ts';
import type scene from './Level-26271.scene.ts';

const SMOKE = 9;
const WIRE = 10;
/** Until her head is out of the water. */
const HEAD_UNITS = 110;

/** Too much air is as bad as none: she must stay down. */
export default class Level26271 extends AirSupplyLevelBase<typeof scene> {
  protected readonly hidden = 'nv';
  protected isUp = false;

  protected override readonly boxes = {
    door_left_close: { doubleTap: 'left', brings: ['door_left_open', 'futou_box'] },
    door_right_close: { doubleTap: 'right', brings: ['door_right_open', 'miehuqi'] },
    baobao: { doubleTap: 'bag', brings: ['baobao_open', 'yimajing'] },
    futou_box: { onto: 'zhuzi_box', stays: true, makes: ['zhuzi'], does: () => this.#strike('futou_box') },
    chuizi_box: {
      onto: 'shoudiantong',
      stays: true,
      makes: ['shoudiantong_huai', 'dianchi'],
      does: () => this.#breakTorch(),
    },
    xiguan: { id: 1, onto: 'nv_box' },
    zhuzi: { id: 2, onto: 'nv_box' },
    lajidai: { id: 3, onto: 'nv_box' },
    yangqiping: { id: 4, onto: 'nv_box' },
    pengzai: { id: 5, onto: 'nv_box' },
    yimajing: { id: 6, onto: 'nv_box' },
    kele: { id: 7, onto: 'nv_box' },
    dianchi: { id: 8, onto: 'nv_box' },
    miehuqi: {
      uses: [
        { onto: 'nv_box', harms: true, does: () => void this.#floatUp('foam') },
        { id: SMOKE, onto: 'nan_box' },
      ],
    },
    qiqiu: { onto: 'nv_box', harms: true, does: () => void this.#floatUp('balloon') },
    dianxian: { id: WIRE, swipe: 'down', past: 60, does: () => this.#electrify() },
  } as const;

  async #strike(tool: 'futou_box' | 'chuizi_box') {
    await tween(this.at(tool)).by(0.12, { angle: -45 }).by(0.08, { angle: 45 }).repeat(3).start().done();
    this.hide(tool);
  }

  async #breakTorch() {
    await this.#strike('chuizi_box');
    this.hide('shoudiantong');
  }

  /** While the villain sees nothing, she comes up and takes a breath. */
  protected override async help(id: number) {
    if (id !== SMOKE) return super.help(id);
    this.isUp = true;
    const before = this.brought;
    this.playSound('miehuoqi');
    this.dealShowPlayAnim('yanwu', 3);
    await this.#comeUp();
    await this.tellFor(`${id}`);
    if (this.isOver) return false;
    if (this.brought === before) this.playAnimation('nv', 'animation'); // otherwise she breathes something by now
    await this.#move(-HEAD_UNITS);
    this.isUp = false;
    return false;
  }
  /** Nobody gives up while her head is before his feet. */
  protected override get canEnd() {
    return !this.isUp;
  }

  #move(by: number) {
    return this.glide('nv', { y: this.at('nv').y + by }, 0.5);
  }
  #comeUp() {
    this.playAnimation('nv', 'surfaces');
    return this.#move(HEAD_UNITS);
  }

  async #floatUp(line: 'foam' | 'balloon') {
    this.state = 'over';
    this.playAnimation('nv', line === 'balloon' ? 'lifted' : 'rises');
    await this.tellFor(line);
    await this.#move(HEAD_UNITS);
    await this.wait(1);
    this.show('jieshu');
    this.playAnimation('jieshu', 'animation', false);
    this.playSound('zhua');
    await this.wait(1.5);
    await this.tell('found');
    this.lose();
  }

  #electrify() {
    this.show('dianxian2');
    this.playAnimation('nv', 'twitches');
    this.playSound('dian');
  }

  protected override async winAnim() {
    await this.playAnimation('nan', 'daiji1', false);
    this.playAnimation('nan', 'daiji2');
    await this.tell('leaves');
    this.playAnimation('nan', 'leaves');
    await this.glide('nan', { x: 500 }, 0.5);
    await this.wait(0.8);
    await this.#comeUp();
    await this.wait(0.5);
    await this.tell('free');
    this.suc(1.5);
  }
}
