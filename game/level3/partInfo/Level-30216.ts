import type scene from './Level-30216.scene.ts';
import { BRIDGE, laid, SteppingLevelBase, trap } from './SteppingLevelBase.ts';

type Lady = 'zombine1Sk' | 'zombine2Sk' | 'zombine3Sk';

/** Ten pieces in any order. His books are with him wherever he is. */
export default class Level30216 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = BRIDGE;
  protected override readonly boxes = {
    snakeBox: laid(1),
    treePlankBox: laid(2),
    chocolateBox: { ...laid(3), ...this.#from('zombine1Sk', 'chocolate') },
    flowerBox: { ...laid(4), ...this.#from('zombine2Sk', 'flower') },
    tieBox: { ...laid(5), ...this.#from('zombine3Sk', 'belt') },
    fishBox: { ...laid(6), ...this.drawn('fishSk') },
    ropeBox: laid(7),
    wineBottleBox: laid(8),
    bookBox: { ...laid(9), ...this.drawn('mainSk', 'shu') },
    lifeBuoyBox: { ...laid(10), ...this.drawn('lifeBuoySk') },
    axeBox: {
      uses: [
        {
          onto: 'treeNode',
          stays: true,
          when: () => this.completed.has(1) && this.at('tree').active,
          makes: ['treePlankBox'],
          does: () => this.fells('tree'),
        },
        trap(12),
      ],
    },
    breadBox: {
      uses: [
        trap(13),
        { onto: 'water', brings: ['fishSk', 'fishBox'] },
        { onto: 'farWater', brings: ['fishSk', 'fishBox'] },
      ],
    },
  } as const;

  /** The lady who is robbed is sad about it. */
  #from(lady: Lady, gift: string) {
    const { lifted, putBack } = this.drawn(lady, gift);
    return {
      lifted: () => {
        lifted();
        this.playAnimation(lady, 'animation2');
      },
      putBack: () => {
        putBack();
        this.playAnimation(lady, 'animation');
      },
    };
  }

  protected override async walks(...way: Parameters<SteppingLevelBase['walks']>) {
    const { x, y } = this.at('mainSk');
    const books = this.at('bookBox');
    const [dx, dy] = [books.x - x, books.y - y];
    await super.walks(...way);
    const isHis = books.active;
    if (isHis) this.moveHome(books, { x: this.at('mainSk').x + dx, y: this.at('mainSk').y + dy });
  }
}
