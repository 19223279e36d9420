import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import * as LevelUtil from '../../common/LevelUtil.ts';
import { GiveRoundsLevelBase, type Side } from './GiveRoundsLevelBase.ts';
import type scene from './Level-28532.scene.ts';

const TRAIN_SECONDS = 5;
/** Then whoever is on the roof is small. */
const AWAY_SECONDS = 3;
/** Told by who was sent away with the last bandage. */
const CRASH = { 0: '10001', 1: '10006', 2: '10007' } as const;

/** The last thing is for nobody: while it waits the trains come, and only the points lever saves the two. */
export default class Level28532 extends GiveRoundsLevelBase<typeof scene> {
  protected readonly receivers = ['gou', 'xiaotou'] as const;
  protected readonly actionArrRight: readonly Side[] = [1, 2, 1, 2, 1, 2, 1, 2];
  /** The side that left the scene. */
  isGo: 0 | Side = 0;
  protected leverWorks = false;

  protected override readonly answers = [
    [() => this.#bark(), () => this.feels('xiaotou', 'shengqi', 1.5)],
    [() => this.wears('gou', ['yiwen'], 1.5), () => this.feels('xiaotou', 'shou_zhi', 1.5)],
    [() => this.wears('gou', ['gutou'], 2), () => this.feels('xiaotou', 'shengqi', 1.5)],
    [() => this.#pushAway(), () => this.#drink()],
    [() => this.#freeTail(), () => this.feels('xiaotou', 'shengqi', 2)],
    [() => this.feels('gou', 'tou_zhoumei', 1.5), () => this.feels('xiaotou', 'zhentong', 1)],
    [() => this.#disinfect(), () => this.feels('xiaotou', 'shengqi', 1.5)],
    [() => this.feels('gou', 'tou_zhoumei', 1.5), () => this.wears('xiaotou', ['guaizhang'])],
    [() => this.#leave(1), () => this.#leave(2)],
  ] as const;

  override get takesTouches() {
    return super.takesTouches || (this.leverWorks && !this.isEnd);
  }

  /** A finger lies on the lever before the trains come. */
  protected isHeld = false;

  /** Whoever pulls the lever too early gives nothing away. */
  protected override initAllEvent() {
    super.initAllEvent();
    const hold = (touch: Touch) => {
      touch.stop();
      this.isHeld = true;
    };
    LevelUtil.touchEvent(this.at('cha1'), { sFunc: hold, eFunc: () => void (this.isHeld = false) });
  }

  /** He has a word for each thing while it comes. */
  protected override async setupPoss() {
    this.tell(`claim_${this.setUpIdx + 2}`);
    await super.setupPoss();
  }

  protected override async introduction() {
    await this.wait(0.5);
    await this.speak('10003', '10004', '10005');
  }

  // ---- answers -----------------------------------------------------------------------------------

  #bark() {
    this.feels('gou', 'animation2', 1.5);
    this.after(1.5, () => this.playSound('dog2'));
  }

  #pushAway() {
    this.feels('gou', 'tou_zhoumei', 2);
    this.wears('gou', ['guan']);
    this.after(2, () => this.playSound('dog2'));
  }

  #drink() {
    this.feels('xiaotou', 'drinks', 2);
    this.wears('xiaotou', ['heyinliao'], 2);
  }

  async #freeTail() {
    await this.wears('gou', ['qianzi1'], 2);
    this.change('gou', { hides: ['jiazi2'] });
  }

  #disinfect() {
    this.wears('gou', ['yaoshui1'], 2);
    this.after(0.5, () => this.feels('gou', 'tou_tongku', 1.5));
  }

  async #leave(side: Side) {
    this.isGo = side;
    const [who, x] = side === 1 ? (['gou', -800] as const) : (['xiaotou', 800] as const);
    this.change(who, { shows: ['bengdai'] });
    this.playAnimation(who, 'zhan');
    await this.glide(who, { x }, 0.5);
    this.hide(who);
  }

  // ---- the trains --------------------------------------------------------------------------------

  protected override finale() {
    this.playLevelSound('train', true);
    this.drive('che2', { x: 190, y: -52, scale: 1.4 }, TRAIN_SECONDS);
    this.drive('che1', { x: -198, y: -52, scale: 1.4 }, TRAIN_SECONDS).then(() => this.#crash());
    this.leverWorks = !this.isLostInTheEnd;
    if (!this.leverWorks) return;
    this.addLongTouchEvent('cha1', () => this.finish(), this.isHeld);
    this.beckon();
    this.speak('lever');
  }

  protected override async winAnim() {
    this.playClickSound();
    this.leverWorks = this.canMove = false;
    for (const train of ['che1', 'che2'] as const) this.at(train).stopTweens();
    this.hide('cha1', 'action1', 'action2', 'move');
    this.show('cha2', 'turned');
    this.playRemoteSound(AUDIO_URL.SUC);
    this.drive('che2', { x: 698, y: -400, scale: 1.4 }, 2);
    await this.drive('che1', { x: -698, y: -400, scale: 1.4 }, 2);
    this.stopLevelSound('train');
    this.hide('bg', 'gou', 'xiaotou', 'madai', 'cha2');
    for (const hearts of ['xue1', 'xue2', 'empty1', 'empty2']) this.setShown(hearts, false);
    this.show('win');
    await this.wait(0.4);
    this.speak('10002');
    await this.wait(3);
    this.playSound('dog2');
    await this.glide('safe', { x: -130, y: -340 }, 0.4);
    await this.speak('itself', 'whose', 'stolen');
    this.playRight(undefined, 1);
  }

  /** Those who weren't there tell of a death, and behind them the dead one comes back along the rails. */
  async #gossip(dead: 'gouBack' | 'thiefBack') {
    await this.wait(AWAY_SECONDS);
    this.hide('roof');
    this.show('neighbours', dead);
    this.drive(dead, { x: 28, y: -290, scale: 0.6 }, AWAY_SECONDS);
  }

  async #crash() {
    this.state = 'over';
    this.leverWorks = this.canMove = false;
    const line = CRASH[this.isGo];
    this.playRemoteSound(AUDIO_URL.COLLISION);
    this.dealShowPlayAnim('zhuahen');
    this.hide('bg', 'che1', 'che2', 'cha1', 'gou', 'xiaotou', 'madai');
    if (this.isGo) this.hide(this.isGo === 1 ? 'gouOff' : 'thiefOff');
    this.show('fail');
    tween(this.at('roof')).to(AWAY_SECONDS, { x: 87, y: 110, scaleX: 0.45, scaleY: 0.45 }).start();
    if (this.isGo) await this.#gossip(this.isGo === 1 ? 'thiefBack' : 'gouBack');
    await this.speak(line);
    await this.wait(1);
    this.stopLevelAllSound();
    this.playError(undefined, 1);
  }
}
