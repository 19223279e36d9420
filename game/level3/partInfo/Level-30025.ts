import { BridgeLevelBase } from './BridgeLevelBase.ts';
import type scene from './Level-30025.scene.ts';

/** Eleven pieces in any order; the snake has to go before the tree can be felled. */
export default class Level30025 extends BridgeLevelBase<typeof scene> {
  protected override readonly boxes = {
    snakeBox: this.laid(1),
    treePlankBox: this.laid(2),
    batBox: { ...this.laid(3), ...this.drawn('zombine3Sk', 'gunzi') },
    walkingStickBox: { ...this.laid(4), ...this.drawn('zombine1Sk', 'guaizhang') },
    tieBox: { ...this.laid(5), ...this.drawn('zombine1Sk', 'lingdai') },
    fishBox: { ...this.laid(6), ...this.drawn('fishSk') },
    ropeBox: this.laid(7),
    wineBottleBox: this.laid(8),
    shopSignBox: this.laid(9),
    lifeBuoyBox: { ...this.laid(10), ...this.drawn('lifeBuoySk') },
    ginsengBox: this.laid(11),
    plantBox: { swipe: 'up', brings: ['ginsengBox'] },
    axeBox: {
      ...this.drawn('zombine2Sk', 'futou'),
      uses: [
        {
          onto: 'treeNode',
          stays: true,
          when: () => this.completed.has(1) && this.at('tree').active,
          makes: ['treePlankBox'],
          does: () => this.fells('tree'),
        },
        { onto: 'shopSign', stays: true, makes: ['shopSignBox'], does: () => this.fells('shopSign') },
        this.trap(12),
      ],
    },
    breadBox: { uses: [this.trap(13), { onto: 'water', brings: ['fishSk', 'fishBox'] }] },
  } as const;
}
