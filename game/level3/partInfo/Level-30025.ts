/*
 * Sets up a stepping level as one table of boxes, in which plain entries carry a piece number and
 * others add a drawn part or say what they uncover. Two pieces have to be uncovered first: the
 * ginseng by swiping the plant up, the shop sign by using the axe on it.
 */
import type scene from './Level-30025.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { BRIDGE, bread, SteppingLevelBase } from './SteppingLevelBase.ts';

/** Eleven pieces in any order; the snake has to go before the tree can be felled. */
export default class Level30025 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = BRIDGE;
  /**
   * Numbers run from 1 to 13 without a gap: `given` takes 1 to 11, the axe's use on the bridge 12
   * and the bread 13. The calls on `this` work because a subclass sets its fields after the base
   * constructor has run; that constructor can't see these boxes yet.
   */
  protected override readonly boxes = {
    snakeBox: given(1),
    treePlankBox: given(2),
    batBox: { ...given(3), ...this.drawn('zombine3Sk', 'gunzi') },
    walkingStickBox: { ...given(4), ...this.drawn('zombine1Sk', 'guaizhang') },
    tieBox: { ...given(5), ...this.drawn('zombine1Sk', 'lingdai') },
    fishBox: { ...given(6), ...this.drawn('fishSk') },
    ropeBox: given(7),
    wineBottleBox: given(8),
    shopSignBox: given(9),
    lifeBuoyBox: { ...given(10), ...this.drawn('lifeBuoySk') },
    ginsengBox: given(11),
    plantBox: { swipe: 'up', brings: ['ginsengBox'] },
    axeBox: {
      ...this.drawn('zombine2Sk', 'futou'),
      uses: [
        this.tree(),
        { onto: 'shopSign', stays: true, makes: ['shopSignBox'], does: () => this.fells('shopSign') },
        this.bridge(12),
      ],
    },
    breadBox: bread(13),
  } as const;
}
