import type { Node } from '../../../engine/node.ts';
import type { NodeName, SlotsOf } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-27303.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const [WARDROBE, DRESS, BOOK] = [20, 21, 22];
type Scene = typeof scene;

/** Every offer is scolded. Whoever leaves them alone and opens the wardrobe wins. */
export default class Level27303 extends MakeOverLevelBase<Scene> {
  protected override readonly boxes = {
    yigui_box: { id: WARDROBE, hold: 1, does: () => this.#open() },
    hunsha: {
      id: DRESS,
      onto: 'nv_zuo',
      does: () => this.change('nv_zuo', { shows: ['hunsha3', 'toufa'], hides: ['clothes'] }),
    },
    book: { id: BOOK, onto: 'nv_zuo', does: () => this.change('nv_zuo', { shows: ['ben'] }) },
  } as const;

  /** No more offers, and off with what was chosen. */
  #open() {
    const chosen = this.myChoose.flatMap(card => this.cards[card]!.shows);
    this.change('nv_zuo', { shows: ['clothes'], hides: chosen as SlotsOf<Scene, 'nv_zuo'>[] });
    this.hide('sha', 'chooseLayer');
    this.show('yigui_kai', 'hunsha', 'book');
    this.curStep = 0;
  }

  protected override used(use: Use<NodeName<Scene>>, box: Node) {
    super.used(use, box);
    if (this.isDone(DRESS, BOOK)) this.#show();
  }
  async #show() {
    this.state = 'over';
    await this.wait(2.5);
    this.winAnim();
  }

  /** What she says depends on how badly top and skirt go together. */
  protected override get lastWords() {
    const [top, skirt] = this.myChoose;
    if (top === 'yifu1' && skirt === 'qunzi1') return 'hua';
    return top === 'yifu2' && skirt === 'qunzi2' ? 'hei' : 'lose';
  }
}
