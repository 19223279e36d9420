import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-30169.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const STONE = 9;
const PAINTING = 10;
const BROKEN = 11;
/** The creature walks up and down behind the tank. */
const WALK = { reach: 130, seconds: 4, rests: 1 };

/** Eight things to breathe with, in any order; then a stone for the washing in the yard. */
export default class Level30169 extends PartInfoLevelBase<typeof scene> {
  protected override readonly animNameDict = { 1: 1, 2: 2, 3: 3, 4: 4, 5: 5, 6: 6, 7: 7, 8: 8, 10: 10 };

  protected override readonly boxes = {
    gourdBox: given(1),
    tortoiseBox: given(2),
    plantBox: given(3),
    writingBrushBox: given(4),
    lampshadeBox: given(5),
    gumBox: given(6),
    phoneBox: given(7),
    socksBox: { ...given(8), ...this.drawn('nanSk', 'wazi') },
    stoneBox: {
      uses: [{ id: STONE, onto: 'window2' }, trap(BROKEN)],
    },
    paintingBox: { ...trap(PAINTING), ...this.drawn('painting') },
    windowBox: { doubleTap: 'window', hides: ['window1'], brings: ['window2'] },
    bagBox: { doubleTap: 'bag', brings: ['bag2', 'gumBox'] },
    pocketBox: { swipe: 'down', brings: ['phoneBox'] },
    closetBox: { swipe: 'down', brings: ['closet2', 'stoneBox'] },
  } as const;

  protected override async initSk() {
    this.#patrol();
    await super.initSk();
  }

  #patrol() {
    const { reach, seconds, rests } = WALK;
    this.playAnimation('badManSk', 'walks');
    tween(this.at('badManSk'))
      .to(seconds / 2, { x: reach })
      .wait(rests)
      .to(seconds, { x: -reach })
      .wait(rests)
      .to(seconds / 2, { x: 0 })
      .forever()
      .start();
  }
  #stop() {
    this.at('badManSk').stopTweens();
    return this.glide('badManSk', { x: 0 }, 0.3);
  }

  protected override async partAnim(id: number) {
    if (id === STONE) {
      await this.tell('9');
      await this.dealShowPlayAnim('stone1Sk');
      this.playRemoteSound(AUDIO_URL.DROP);
      await this.#stop();
      await this.tell('9_2');
      return this.checkWin();
    }
    await super.partAnim(id);
    if (!this.isDecided && this.check(STONE)) await this.speak('enough');
  }

  protected override act(id: number) {
    if (id === BROKEN) this.show('stone2Sk');
  }

  /** She has hardly said it when it gives way. */
  protected override spring(trap: number, told = async () => {}) {
    return super.spring(trap, async () => {
      await told();
      if (trap === BROKEN) await this.#break();
      this.playAnimation('mainSk', trap === BROKEN ? 'animation11' : 'animation12');
      await this.wait(0.7);
      await this.tell(`${trap}_2`);
    });
  }

  async #break() {
    await this.glide('stone2Sk', { y: -430 }, 0.25);
    this.playRemoteSound(AUDIO_URL.GLASS_BREAK);
    this.hide('stone2Sk', 'vat1', 'vat2', 'water', 'bubbles');
    this.show('vat3');
  }

  protected override async loseAnim(trap: number) {
    this.state = 'over';
    await this.#stop();
    await super.loseAnim(trap);
  }

  protected override async winAnim() {
    await this.playFadeOutAnim('badManSk', 0.5);
    await this.playFadeInAnim('goast2', 0.5);
    await this.speak('win', 'win2');
    this.suc();
  }
}
