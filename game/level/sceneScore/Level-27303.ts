/*
 * Runs a make-over in which the cards lead to defeat and the wardrobe to a win. As long as no card
 * has been chosen, holding the wardrobe clears the offers away and brings out dress and book; once
 * she has both, the level finishes. Otherwise the choices go through the base class, and the first
 * two of them decide the last words and where she is seen losing.
 */
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-27303.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const [WARDROBE, DRESS, BOOK] = [20, 21, 22];
type Scene = typeof scene;

/** Every offer is scolded. Whoever leaves them all alone and opens the wardrobe wins. */
export default class Level27303 extends MakeOverLevelBase<Scene> {
  protected override readonly boxes = {
    yigui_box: { id: WARDROBE, hold: 1, when: () => this.myChoose.length === 0, does: () => this.#open() },
    hunsha: {
      id: DRESS,
      onto: 'nv_zuo',
      does: () => this.change('nv_zuo', { shows: ['hunsha3', 'toufa', 'pan'], hides: ['clothes', 'hair'] }),
    },
    book: { id: BOOK, onto: 'nv_zuo', does: () => this.change('nv_zuo', { shows: ['ben'] }) },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    this.#holdUp(this.curStep);
  }
  protected override choose(name: string) {
    this.#holdUp(0);
    // Read before super.choose, which may move or hide the card. The animation for the left hand
    // comes after that call, so that it follows whatever gesture the call starts.
    const isLeft = this.named(name).worldMiddle.x < this.at('chooseLayer').worldMiddle.x;
    const chosen = super.choose(name);
    if (isLeft) this.playAnimation('nv_zuo', 'juZuo');
    return chosen;
  }
  #holdUp(step: number) {
    // Steps count from 1 and children from 0: step 2 shows the second pair alone, and 0 shows
    // none.
    for (const [i, pair] of this.at('tizhe').children.entries()) pair.active = i + 1 === step;
  }

  /** No more offers, and nobody to scold them. */
  #open() {
    this.#holdUp(0);
    this.hide('sha', 'chooseLayer', 'nv', 'talk');
    this.show('yigui_kai', 'hunsha', 'book');
    this.curStep = 0;
  }

  protected override used(use: Use<NodeName<Scene>>, box: Node) {
    super.used(use, box);
    // Dress and book may come in either order; only the second of them finds both done.
    if (this.isDone(DRESS, BOOK)) this.#show();
  }
  async #show() {
    this.state = 'over';
    await this.wait(1);
    this.finish();
  }

  /** Her words depend on how badly top and skirt go together. */
  protected override get lastWords() {
    // A mixed pair such as yifu2 with qunzi1 falls through to plain lose, and then loseAnim leaves
    // her in the room.
    const [top, skirt] = this.myChoose;
    if (top === 'yifu1' && skirt === 'qunzi1') return 'hua';
    return top === 'yifu2' && skirt === 'qunzi2' ? 'hei' : 'lose';
  }

  /** How it ends is seen elsewhere, but for clothes that are merely ugly. */
  #goTo(place: 'jiedao' | 'bangong' | 'hunshadian') {
    return this.changeScene(() => {
      this.setShown('imgNode', false);
      this.hide('yigui_kai', 'yizi', 'nv_talk', 'zuo_talk');
      this.show(place, 'nv', 'talk');
      this.playAnimation('nv_zuo', place === 'hunshadian' ? 'zhan' : 'zhanku');
    });
  }
  protected override async winAnim() {
    await this.#goTo('hunshadian');
    await super.winAnim();
  }
  protected override async loseAnim() {
    if (this.lastWords !== 'lose') await this.#goTo(this.lastWords === 'hua' ? 'jiedao' : 'bangong');
    await super.loseAnim();
  }
}
