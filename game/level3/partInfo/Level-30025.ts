import type scene from './Level-30025.scene.ts';
import { BRIDGE, laid, SteppingLevelBase, trap } from './SteppingLevelBase.ts';

/** Eleven pieces in any order; the snake has to go before the tree can be felled. */
export default class Level30025 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = BRIDGE;
  protected override readonly boxes = {
    snakeBox: laid(1),
    treePlankBox: laid(2),
    batBox: { ...laid(3), ...this.drawn('zombine3Sk', 'gunzi') },
    walkingStickBox: { ...laid(4), ...this.drawn('zombine1Sk', 'guaizhang') },
    tieBox: { ...laid(5), ...this.drawn('zombine1Sk', 'lingdai') },
    fishBox: { ...laid(6), ...this.drawn('fishSk') },
    ropeBox: laid(7),
    wineBottleBox: laid(8),
    shopSignBox: laid(9),
    lifeBuoyBox: { ...laid(10), ...this.drawn('lifeBuoySk') },
    ginsengBox: laid(11),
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
}
