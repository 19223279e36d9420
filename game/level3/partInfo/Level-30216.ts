/*
 * Sets up a crossing in which each piece given takes the scholar further. Some pieces are drawn as
 * part of a figure, so lifting them also changes that figure, and the grip for his books is moved
 * along whenever he walks.
 */
import type scene from './Level-30216.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { BRIDGE, bread, SteppingLevelBase } from './SteppingLevelBase.ts';

type Lady = 'zombine1Sk' | 'zombine2Sk' | 'zombine3Sk';

/** Ten pieces in any order. His books are with him wherever he is. */
export default class Level30216 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = BRIDGE;
  /**
   * The axe has two uses, the tree and the bridge, and the target decides between them.
   */
  protected override readonly boxes = {
    snakeBox: given(1),
    treePlankBox: given(2),
    chocolateBox: { ...given(3), ...this.#from('zombine1Sk', 'chocolate') },
    flowerBox: { ...given(4), ...this.#from('zombine2Sk', 'flower') },
    tieBox: { ...given(5), ...this.#from('zombine3Sk', 'belt') },
    fishBox: { ...given(6), ...this.drawn('fishSk') },
    ropeBox: given(7),
    wineBottleBox: given(8),
    bookBox: { ...given(9), ...this.drawn('mainSk', 'shu') },
    lifeBuoyBox: { ...given(10), ...this.drawn('lifeBuoySk') },
    axeBox: {
      uses: [this.tree(), this.bridge(12)],
    },
    breadBox: bread(13),
  } as const;

  /** The lady who is robbed is sad about it. */
  #from(lady: Lady, gift: string) {
    const { lifted, putBack } = this.drawn(lady, gift);
    return {
      lifted: () => {
        lifted();
        this.playAnimation(lady, 'animation2');
      },
      // A gift that is put back must also end her sadness, or she would go on shaking her head
      // with it in her hand.
      putBack: () => {
        putBack();
        this.playAnimation(lady, 'animation');
      },
    };
  }

  protected override async walks(...way: Parameters<SteppingLevelBase['walks']>) {
    // Measured before he moves: from (0, -420) with the books at (55, -310), the offset is (55,
    // 110).
    const { x, y } = this.at('mainSk');
    const books = this.at('bookBox');
    const [dx, dy] = [books.x - x, books.y - y];
    await super.walks(...way);
    // Checked after the walk, so books that are already used up are not moved.
    const isHis = books.active;
    if (isHis) this.moveHome(books, { x: this.at('mainSk').x + dx, y: this.at('mainSk').y + dy });
  }
}
