import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-30011.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const FART = 3;
const RAIN = 7;
const [MASSAGE, HAMMER] = [11, 12];
const MOON = 14;
/** So long a tool is at work on the horse before it slows down. */
const WORK_SECONDS = 2;
/** The first two bring a little less, and the moon makes up for it: 1000 in the end. */
const GAIN = { 1: 99, 2: 99, [MOON]: 1 } as const;
const thrown = (id: number) => ({ id, onto: 'nanNode' }) as const;

/** Things that the horse likes, and things that hold the stranger up, make the carriage faster. */
export default class Level30011 extends PartInfoLevelBase<typeof scene> {
  protected override readonly pauseSeconds = 0;
  speedNow = 1;

  protected override readonly boxes = {
    whipBox: given(1),
    strawBox: given(2),
    sweetPotatoBox: given(FART),
    charmBox: thrown(4),
    clothBox: thrown(5),
    feedBox: given(6),
    cloudBox: thrown(RAIN),
    drinkJarBox: given(8),
    horseshoeBox: given(9),
    paintingBox: given(10),
    massageDeviceBox: trap(MASSAGE),
    hammerBox: {
      uses: [{ onto: 'iron', returns: true, needs: ['iron'], hides: ['iron'], brings: ['horseshoeBox'] }, trap(HAMMER)],
    },
    wineJarBox: {
      uses: [{ doubleTap: 'jar', brings: ['drinkJarBox'] }, trap(13)],
    },
    moonNode: { id: MOON, hold: 1, hides: ['moon1'], brings: ['moon2'] },
    flowerBox: { onto: 'painting', ...this.drawn('nvSk', 'flower'), hides: ['painting'], brings: ['paintingBox'] },
    doorBox: { swipe: 'left', brings: ['door', 'charmBox'] },
  } as const;

  protected override async initSk() {
    for (const [what, by, seconds] of [
      ['scenery', 750, 6],
      ['road', 375, 1],
    ] as const)
      tween(this.at(what)).by(seconds, { x: -by }).by(0, { x: by }).forever().start();
    await super.initSk();
  }

  #write(speed: number) {
    this.setText('carriageSpeedLbl', `当前速度：${speed}km/h`);
  }

  protected override async partAnim(id: number) {
    if (!this.partIds.includes(id)) return super.partAnim(id);
    this.speedNow += GAIN[id as keyof typeof GAIN] ?? 100;
    if (id === MOON) {
      this.#write(this.speedNow);
      return this.checkWin();
    }
    this.setShown('fartSk', id === FART);
    this.setShown('cloud', id === RAIN);
    this.react(id);
    await this.tell(`${id}`);
    this.hide('fartSk', 'cloud');
    await this.playAnimation('mainSk', 'kicks', false);
    this.playAnimation('mainSk', 'animation');
    this.#write(this.speedNow);
    this.playRemoteSound(AUDIO_URL.DROP);
    await this.#fallsBack();
    this.calmDown();
    this.checkWin();
  }

  /** What slows the horse down. */
  protected override async act(trap: number) {
    if (trap === MASSAGE) await this.dealShowPlayAnim('massagerSk', WORK_SECONDS);
    else if (trap === HAMMER) await this.dealShowPlayAnim('hammerSk', WORK_SECONDS);
    else await this.wait(1);
    this.#write(0);
  }

  /** He loses ground for a moment. */
  async #fallsBack() {
    const { x } = this.at('nanSk');
    await this.glide('nanSk', { x: x - 250 });
    this.playAnimation('nanSk', 'animation');
    await this.glide('nanSk', { x }, 0.5);
  }

  protected override async loseAnim(trap: number) {
    this.state = 'over';
    await this.glide('nanSk', { x: -190 });
    await this.speak('caught');
    await super.loseAnim(trap);
    await this.#scratch();
  }

  async #scratch() {
    this.playRemoteSound(AUDIO_URL.SCRATCH);
    this.show('scratchSk');
    await this.wait(1);
  }

  protected override async winAnim() {
    await this.glide('nanSk', { x: -190 });
    await this.speak('caught');
    await this.speak('plays');
    await this.#scratch();
    await this.changeScene(() => {
      this.hide('imgNode', 'carriageSpeedLbl', 'scratchSk'); // lie above the table
      this.show('winNode');
    });
    await this.speak('cards', 'last');
    this.suc();
  }
}
