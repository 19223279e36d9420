import type scene from './Level-31622.scene.ts';
import type { ShelfBox } from './ShelfBoard.ts';
import { TripleMatchLevelBase } from './TripleMatchLevelBase.ts';

const [CAT, PILLOW, SOFA] = ['9', '28', '38'];
/** Things on the shelf stand so far below their middle. */
const FOOT = 58;

/** Things that come in threes are free, and the poor home above the shelf fills up with them. */
export default class Level31622 extends TripleMatchLevelBase<typeof scene> {
  protected override readonly alike = [PILLOW, CAT] as const;
  protected override readonly hasSpareBox = true;
  protected hasPillow = false;
  protected hasBosses = false;
  /** Sales after which the shelf is still to be looked at. */
  protected looks = 0;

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
    if (!this.hasBosses) this.playAnimation('mainRole', 'pleased');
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

  protected override async updateScene(kind: string, isLast = true) {
    if (isLast) this.looks++;
    await super.updateScene(kind, isLast);
  }
  override func_eliminate() {
    this.looks++;
    super.func_eliminate();
  }

  protected override get isComplete() {
    return this.hasBosses && super.isComplete;
  }
  /** When everything is sold, only the three shopkeepers are left, and they look the same. */
  protected override async checkWin() {
    if (--this.looks > 0) return; // somebody still talks about the last sale
    if (this.hasBosses || this.board.items.length > 0 || this.state !== 'waitTouch') return super.checkWin();
    this.hasBosses = true;
    for (const help of ['btnShuffle', 'btnEliminate']) this.setShown(help, false);
    this.hide('outside');
    this.#putBosses();
    this.playAnimation('mainRole', 'glad');
    this.playAnimation('child', 'glad');
    await this.tell('empty', 'empty2');
  }

  #putBosses() {
    const icons = this.named('iconSf');
    const boss = this.at('boss');
    for (const icon of icons.children) this.at('lastKind').add(icon);
    icons.add(boss);
    this.blockTotal = 1;
    this.initAllMap();
    const { width, height } = boss;
    for (const node of this.nodes.values())
      Object.assign(node.child('picture')!, { width, height, y: height / 2 - FOOT });
  }

  /** Should all three come to stand in one box by chance, they wait for the player. */
  protected override tryEliminate(box: ShelfBox, silent = false) {
    if (!silent || !this.hasBosses) super.tryEliminate(box, silent);
  }

  protected async ending() {
    this.playAnimation('mainRole', 'stunned');
    await this.speak('win');
  }
}
