import { LEVEL_WIDTH } from '../../common/window.ts';
import { HidingLevelBase } from './HidingLevelBase.ts';
import type scene from './Level-28661.scene.ts';
import { given } from './PartInfoLevelBase.ts';

const CLOTH = 8;
const GONG = 11;

/** Ten things help a maid to be dead. A gong and a full balloon bring her back to life. */
export default class Level28661 extends HidingLevelBase<typeof scene> {
  protected override readonly animNameDict = {
    1: 8,
    2: 3,
    3: 7,
    4: 4,
    5: 10,
    6: 11,
    7: 6,
    9: 5,
    10: 9,
    11: 13,
    12: 12,
  };
  protected readonly found = '1_18';
  protected override readonly usedUp = { [GONG]: ['lineBox', 'line1'] } as const;

  protected override readonly boxes = {
    puffer2Box: given(1),
    bambooBox: given(2),
    sweetPotatoBox: given(3),
    plasticBagBox: given(4),
    flowerBox: given(5),
    oxygenTankBox: {
      ...given(6),
      lifted: () => void this.playAnimation('seaTurtleSk', 'animation2'),
      putBack: () => void this.playAnimation('seaTurtleSk', 'animation'),
    },
    balloon2Box: { ...given(7), lifted: () => this.hide('balloon2Sk'), putBack: () => this.show('balloon2Sk') },
    clothBox: { id: CLOTH, onto: 'clothNode' },
    foodBox: given(9),
    moonBox: given(10),
    lineBox: {
      id: GONG,
      swipe: 'down',
      unchecked: true,
      hides: ['line1'],
      brings: ['line2'],
    },
    balloon1Box: {
      ...given(12),
      unchecked: true,
      lifted: () => this.hide('balloon1Sk'),
      putBack: () => this.show('balloon1Sk'),
    },
    hairpinBox: {
      uses: [
        { onto: 'bambooNode', returns: true, hides: ['bambooNode'], brings: ['bambooBox'] },
        {
          onto: 'balloonNode',
          returns: true,
          hides: ['balloonNode', 'balloon1Box', 'balloon1Sk'],
          brings: ['balloon2Sk', 'balloon2Box'],
        },
      ],
      lifted: () => this.change('mainSk', { hides: ['fazan'] }),
      putBack: () => this.change('mainSk', { shows: ['fazan'] }),
    },
    leaveBox: { swipe: 'up', brings: ['sweetPotatoBox'] },
    boxBox: { swipe: 'up', brings: ['box2', 'foodBox'] },
    pufferNode: { hold: 1, brings: ['puffer2Box'] },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('1_13');
    this.playAnimation('cj1Sk', 'animation2', false);
    await this.wait(0.5);
    this.change('cj1Sk', { hides: ['xie'] });
    this.show('thrown');
    this.playAnimation('hearer', 'animation2');
    await this.speak('1_14');
    await this.wait(0.5);
    await this.speak('1_15');
    await this.showTransition(() => this.hide('scene1'), 0.2, 0.3);
    this.state = 'waitTouch';
  }

  /** Once he sees nothing she stretches her legs. */
  protected override async partAnim(id: number) {
    if (id !== CLOTH) return super.partAnim(id);
    this.playAnimation('nanSk', 'animation2');
    await this.itemSound(CLOTH);
    this.playAnimation('mainSk', 'animation2');
    await this.wait(1.5);
    this.calmDown();
    this.playAnimation('nanSk', 'animation');
    await this.speak('2_8');
    this.checkWin();
  }

  /** She sits up already. */
  protected override async comesUp() {}

  protected override async winAnim() {
    await this.speak('1_16');
    await this.leaves('nanSk', LEVEL_WIDTH);
    await this.speak('1_17', 'pay');
    this.suc();
  }
}
