import type scene from './Level-31622.scene.ts';
import { TripleMatchLevelBase } from './TripleMatchLevelBase.ts';

const [PILLOW, SOFA] = ['28', '38'];

/** Things that come in threes are free, and the poor home above the shelf fills up with them. */
export default class Level31622 extends TripleMatchLevelBase<typeof scene> {
  protected override readonly alike = [PILLOW, SOFA] as const;
  protected override readonly hasSpareBox = true;
  protected hasPillow = false;

  protected async opening() {
    await this.speak('start');
    this.playAnimation('kaichang', 'animation2');
    this.playAnimation('poorBoy', 'shout');
    await this.speak('start2', 'start3');
    this.playSound('15');
    await this.playAnimation('kaichang', 'animation3', false);
    this.show('bg2');
    await this.playAnimation('kaichang', 'animation4', false);
    await this.wait(0.5);
  }

  protected override sold(kind: string) {
    this.playAnimation('mainRole', 'pleased');
    if (kind === '26') {
      this.change('mainRole', { hides: ['clothes'] });
      this.change('mainRole', { hides: ['dirt'] });
      this.change('mainRole', { shows: ['mamayifu'] });
      this.shengjiAnim('mainRole');
    }
    if (kind === '30') {
      this.change('child', { hides: ['clothes'] });
      this.change('child', { shows: ['xiaohaiyifu'] });
      this.shengjiAnim('child');
    }
    if (kind === '41') {
      this.change('child', { hides: ['exian'] });
      this.shengjiAnim('child');
    }
    if (kind === PILLOW) this.hasPillow = true;
    if (this.hasPillow && (kind === PILLOW || kind === SOFA)) this.#layPillow();
  }

  /** On the sofa, or on the carton as long as there is no sofa. */
  #layPillow() {
    const hasSofa = this.at('new_38').active;
    this.at('new_28_1').active = hasSofa;
    this.at('new_28_2').active = !hasSofa;
  }

  protected async winAnim() {
    for (const help of ['btnShuffle', 'btnEliminate']) this.setShown(help, false);
    this.playAnimation('mainRole', 'glad');
    this.playAnimation('child', 'glad');
    await this.speak('win');
    this.hide('outside');
    this.playFadeInAnim('guest');
    await this.speak('win2');
    this.hide('guest');
    this.show('brothers');
    await this.speak('win3');
  }
}
