/*
 * Sets out what each thing in the lake scene does, and plays the opening, the end of a loss and
 * the win. Touching or opening some boxes brings others, and those given to the girl carry a step
 * id, which picks her animation and her lines. The traps carry ids too, but lead to loseAnim.
 */
import { LEVEL_WIDTH } from '../../common/window.ts';
import { HidingLevelBase } from './HidingLevelBase.ts';
import type scene from './Level-28443.scene.ts';
import { given, trap } from './PartInfoLevelBase.ts';

const WIRE = 9;

/** Eight things with some air in them, or nearly. Three others bring her up to the killer. */
export default class Level28443 extends HidingLevelBase<typeof scene> {
  /**
   * From step id to the number of her act in the scene: the frog is 1, which gives 8, and
   * animation8 shows the frog.
   */
  protected override readonly animNameDict = { 1: 8, 2: 3, 3: 9, 4: 4, 5: 10, 6: 5, 7: 11, 8: 6, 9: 2, 10: 7, 11: 12 };
  protected readonly found = '1_16';
  protected override readonly usedUp = {
    [WIRE]: ['lineBox', 'line1'],
    10: ['balloonBox', 'balloonSk'],
    11: ['earthwormBox', 'earthwormSk'],
  } as const;

  protected override readonly boxes = {
    frog2Box: { ...given(1), lifted: () => this.hide('frog2'), putBack: () => this.show('frog2') },
    bambooBox: given(2),
    sweetPotatoBox: given(3),
    plasticBagBox: given(4),
    flowerBox: given(5),
    bottleBox: given(6),
    soilBox: given(7),
    cellBox: { ...given(8), lifted: () => this.hide('cell'), putBack: () => this.show('cell') },
    lineBox: { id: WIRE, swipe: 'down', unchecked: true, hides: ['line1'], brings: ['line2', 'dian'] },
    balloonBox: {
      ...trap(10),
      // balloonBox has no art, so the balloon seen is balloonSk; putBack must show it again.
      lifted: () => this.hide('balloonSk'),
      putBack: () => this.show('balloonSk'),
    },
    earthwormBox: {
      ...trap(11),
      lifted: () => this.hide('earthwormSk'),
      putBack: () => this.show('earthwormSk'),
    },
    frogBox: { doubleTap: 'frog', hides: ['frog1'], brings: ['frog2', 'frog2Box'] },
    leaveBox: { swipe: 'up', brings: ['sweetPotatoBox'] },
    bagBox: { swipe: 'down', hides: ['bagClose'], brings: ['bagOpen', 'cell', 'cellBox'] },
    shovelBox: {
      uses: [
        { onto: 'chopNode', returns: true, hides: ['chopNode'], brings: ['bambooBox'] },
        { onto: 'digNode', returns: true, hides: ['digNode'], brings: ['soilBox'] },
      ],
    },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('1_12', '1_13');
    // Set last, after both lines have been spoken.
    this.state = 'waitTouch';
  }

  /** The current has had its say. */
  protected override async loseAnim(trap: number) {
    if (trap === WIRE) {
      // The lightning stays for a second and is gone before the common ending plays.
      await this.wait(1);
      this.hide('dian');
    }
    await super.loseAnim(trap);
  }

  protected override async winAnim() {
    await this.speak('1_14');
    // Awaited, so she is told to run after he has left.
    await this.leaves('nanSk', -LEVEL_WIDTH);
    await this.speak('1_15');
    this.suc();
  }
}
