import { LEVEL_WIDTH } from '../../common/window.ts';
import { ANYWHERE } from '../../stagecraft/gestures.ts';
import type scene from './Level-27525.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BALLOON = 3;
const SCORPION = 9;
/** Where he looks in on her. */
const HOLE = { x: 120, y: -190 };

/** Things that reach her through the earth buy her a breath, and she soon finds the catch. */
export default class Level27525 extends PartInfoLevelBase<typeof scene> {
  protected override readonly animNameDict = { 1: 3, 2: 4, 3: 5, 4: 6, 5: 7, 6: 8, 7: 9, 8: 10, 9: 11 };
  protected override readonly pauseSeconds = 1.5;

  protected override readonly boxes = {
    plasticBagBox: { id: 1, onto: 'mainNode' },
    coconutBox: { id: 2, onto: 'mainNode' },
    balloonBox: {
      id: BALLOON,
      onto: 'mainNode',
      lifted: () => this.hide('balloonSk'),
      putBack: () => this.show('balloonSk'),
    },
    bottleBox: {
      id: 4,
      onto: 'mainNode',
      lifted: () => this.change('nanSk', { hides: ['shuiping'] }),
      putBack: () => this.change('nanSk', { shows: ['shuiping'] }),
    },
    headBox: { id: 5, onto: 'mainNode' },
    starBox: { id: 6, onto: 'mainNode', lifted: () => this.hide('star'), putBack: () => this.show('star') },
    sanitaryPayBox: {
      id: 7,
      onto: 'mainNode',
      lifted: () => this.hide('sanitaryPay'),
      putBack: () => this.show('sanitaryPay'),
    },
    elixirBox: { id: 8, onto: 'mainNode' },
    scorpionBox: {
      id: SCORPION,
      onto: 'mainNode',
      unchecked: true,
      lifted: () => this.hide('scorpionSk'),
      putBack: () => this.show('scorpionSk'),
    },
    bagBox: {
      uses: [
        { swipe: 'down', hides: ['bagClose'], brings: ['bagOpen', 'sanitaryPay', 'sanitaryPayBox'] },
        this.#guarded('luggage'),
      ],
    },
    spireNode: { uses: [{ hold: 1, brings: ['elixirBox'] }, this.#guarded('cauldron')] },
    shovelHeld: this.#guarded('shovel'),
  } as const;

  protected override async initSk() {
    this.showProgress();
    await this.uncover();
    await this.speak('10', '11');
    this.state = 'waitTouch';
  }

  /** He minds his things, and gives away how they open. */
  #guarded(line: 'shovel' | 'luggage' | 'cauldron') {
    return { tap: ANYWHERE, stays: true, does: () => this.speak(line) } as const;
  }

  protected override react(id: number) {
    this.showProgress();
    super.react(id, id !== BALLOON);
  }

  protected override async winAnim() {
    this.state = 'over';
    await this.speak('12');
    this.change('nanSk', { hides: ['nanchanzi'] });
    this.show('shovelBox');
    this.playAnimation('nanSk', 'leaves');
    await this.glide('nanSk', { x: this.at('nanSk').x + LEVEL_WIDTH }, 1);
    this.swap('shut', 'open');
    this.swap('mainSk', 'winSk');
    await this.wait(1);
    await this.speak('13');
    this.suc();
  }

  protected override async loseAnim() {
    this.swap('shut', 'open');
    this.swap('nanSk', 'loseSk');
    this.at('talk2').position = HOLE;
    await this.speak('14');
  }
}
