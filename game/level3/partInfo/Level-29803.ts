import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29803.scene.ts';
import { PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const LOCKS = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const [ROPE, HAMMER, KNIFE] = [10, 11, 12];
/** Where he walks up and down, how far, and how long. */
const [POST, BEAT, WALK_SECONDS] = [270, 45, 4];

/** Every lock opens without a sound to whoever knows it. The knife is only for her rope. */
export default class Level29803 extends PartInfoLevelBase<typeof scene> {
  protected override readonly goes = {
    lose: [['badMan', { x: 75 }, 0.5]],
    win2: [
      ['nvSk', { x: -640 }, 2],
      ['mainSk', { x: -560 }, 2],
    ],
  } as const;

  protected override readonly boxes = {
    featherBox: { id: 1, onto: 'before_1' },
    pillowBox: { id: 2, onto: 'before_2' },
    lollipopBox: { id: 3, onto: 'before_3' },
    tissueBox: { id: 4, onto: 'before_4' },
    mouseBox: { id: 5, onto: 'before_5' },
    shitBox: { id: 6, onto: 'before_6' },
    phoneBox: { id: 7, onto: 'before_7', ...this.drawn('mainSk', 'shouji') },
    lipPrintBox: { id: 8, onto: 'before_8', ...this.drawn('mainSk', 'chunyin') },
    coinBox: { id: 9, onto: 'before_9' },
    hammerBox: { ...trap(HAMMER), does: () => this.#hitLock() },
    knifeBox: {
      uses: [
        { id: ROPE, onto: 'herNode' },
        { id: ROPE, onto: 'after_9' },
        ...LOCKS.map(lock => {
          const onto = `before_${lock}` as const;
          return { id: KNIFE, onto, unchecked: true, does: () => this.workWith('knifeBox', onto, 'hit') } as const;
        }),
      ],
      lifted: () => this.#search(),
      putBack: () => {
        this.change('badManSk', { shows: ['cedao'] });
        this.#patrol();
      },
    },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('before');
    await this.changeScene(() => this.hide('startNode'));
    this.#patrol();
    await this.speak('start', 'start2');
    this.state = 'waitTouch';
  }

  #patrol() {
    const [captor, figure] = [this.at('badMan'), this.at('badManSk')];
    this.playAnimation('badManSk', 'animation');
    tween(captor)
      .to(WALK_SECONDS, { x: POST + BEAT })
      .call(() => void (figure.scaleX = -Math.abs(figure.scaleX)))
      .wait(1)
      .to(WALK_SECONDS, { x: POST - BEAT })
      .call(() => void (figure.scaleX = Math.abs(figure.scaleX)))
      .wait(1)
      .forever()
      .start();
  }

  /** Without his knife he stands still and wonders. */
  #search() {
    this.change('badManSk', { hides: ['cedao'] });
    this.at('badMan').stopTweens();
    this.playAnimation('badManSk', 'searches');
  }

  /** Not her, who stands in the middle. */
  #hitLock() {
    const lock = LOCKS.map(number => `before_${number}` as const).find(name => this.at(name).active);
    return this.workWith('hammerBox', lock ?? 'before_9', 'hit');
  }

  protected override checkWin() {
    if (LOCKS.every(lock => this.completed.has(lock))) this.follow('unlocked');
    super.checkWin();
  }

  /** He comes over. */
  protected override async loseAnim(trap: number) {
    this.at('badMan').stopTweens();
    await super.loseAnim(trap);
  }

  /** The bars go, and the rescuer comes down to her. */
  protected override async winAnim() {
    this.at('badMan').stopTweens();
    this.hide('tiechuang');
    await tween(this.at('mainSk')).to(0.6, { x: 70, y: -445, scaleX: 0.84, scaleY: 0.84 }).start().done();
    await super.winAnim();
  }
}
