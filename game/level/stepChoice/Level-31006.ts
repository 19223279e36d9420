import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-31006.scene.ts';

const EDGE = 420;
const DIGS = 3;
const girls = ['nv1Box', 'nv2Box', 'nv3Box'] as const;
const peeps = ['peep1', 'peep2', 'peep3'] as const;

/** She hides among vegetables, below the ground and as a melon, and a till looks for her with its laser. */
export default class Level31006 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    nv1Box: { id: 11, onto: 'bambooBasket', brings: ['peep1'] },
    cabbageBox: { id: 12, onto: 'bambooBasket', when: () => this.completed.has(11), brings: ['cover1'] },
    mirrorBox: { id: 13, onto: 'nv1Box' },
    shovelBox: { id: 21, onto: 'ground', times: DIGS, each: () => this.dig(), brings: ['hole3'] },
    nv2Box: { id: 22, onto: 'ground', when: () => this.completed.has(21), brings: ['peep2'] },
    codeBox: { id: 31, onto: 'nv3Box', does: () => this.updataSlot('nv3Box', 'code', 1) },
    nv3Box: { id: 32, onto: 'melonsBox', when: () => this.completed.has(31), does: () => this.hideAmongMelons() },
  } as const;
  protected dig() {
    this.hide('mark');
    this.show('hole1');
    this.tell('dig');
  }
  protected hideAmongMelons() {
    this.show('peep3');
    this.updataSlot('peep3', 'code', 1);
  }

  /** The laser goes over the whole place, and stops at her if she can be seen. */
  protected async pursue(isSafe: boolean) {
    const girl = girls[this.curStep - 1]!;
    const beam = this.at('laserRoot');
    beam.x = -EDGE;
    this.show('laserRoot');
    this.playLevelSound('beam');
    if (!isSafe) {
      const seen = this.at(girl).active ? girl : peeps[this.curStep - 1]!;
      await this.glide('laserRoot', { x: this.at(seen).x }, 1);
      this.playAnimation(girl, 'found');
      return this.wait(0.8);
    }
    await this.glide('laserRoot', { x: EDGE }, 1.2);
    this.hide('laserRoot');
    return this.tellFor(`safe${this.curStep}`);
  }

  protected override async winAnim() {
    this.state = 'over';
    await this.tell('10002');
    this.hide('peep3');
    this.show('nv3Box');
    this.playAnimation('nv3Box', 'tired');
    await this.tell('10002_2');
    this.suc();
  }
}
