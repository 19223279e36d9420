import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import type { TipRow } from '../../level3/ZcTipHelper.ts';
import { type Box, BoxLevel } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-26482.scene.ts';

type Name = NodeName<typeof scene>;

const LAST = 12;

/** A jigsaw with holes. The last piece lies under the cat. */
export default class Level26482 extends BoxLevel<typeof scene> {
  completeCount = 0;
  #isCatAwake = false;

  override onAssetLoadedAllFinishHandle() {
    this.setTips(this.table.rows as TipRow[]);
    this.initNodeEvent(this.named('imgNode'));
    this.tell('start');
    this.state = 'waitTouch';
  }

  protected override boxOf(box: Node): Box<Name> {
    if (box.name === 'cat') return { does: () => this.#moveCat() };
    const id = Number(box.name.replace('piece', ''));
    if (!id) return super.boxOf(box);
    return { id, onto: `hole${id}` as Name, when: () => id !== LAST || this.#isCatAwake, does: () => this.#lock(id) };
  }

  /** She turns over, and shows what she has been lying on. */
  async #moveCat() {
    this.#isCatAwake = true;
    this.hide('zzz');
    await tween(this.at('catSk')).by(0.4, { x: -150 }, 'sineInOut').start().done();
    this.speak('cat');
  }

  #lock(id: number) {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.tipHelper!.delete(id);
    this.hide(`hole${id}` as Name);
    this.completeCount++;
    const told = this.tell(`${id}`);
    if (this.completeCount === LAST) this.#close(told);
    else if (this.completeCount === LAST - 1 && !this.#isCatAwake) told.then(() => this.tell('missing'));
  }

  async #close(told: Promise<unknown>) {
    this.state = 'over';
    await told;
    this.hide('grid');
    await this.speak('win');
    this.hide('catSk');
    await this.playFadeInAnim('catOnTop');
    await this.speak('win2');
    this.suc();
  }
}
