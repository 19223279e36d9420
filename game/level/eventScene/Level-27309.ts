import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-27309.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** A director's seconds are long. */
const SECOND = 1;
const CROSSING = 2;

type Wrong = `s${2 | 3}` | `s${2 | 3}_${2 | 3 | 4}` | 's4_3';
type Place = 's1' | 's4' | 's5' | 's6' | Wrong;
const BESIDE_HER = { x: 100, y: -230 } as const;
/** Wrong turns are lived to their end. */
const LATER: { readonly [place in Wrong]?: Wrong } = { s2_2: 's2_3', s2_3: 's2_4', s3_2: 's3_3', s3_3: 's3_4' };

export default class Level27309 extends RegisterEventLevelBase<typeof scene> {
  place: Place = 's1';

  protected override readonly boxes = {
    s1_lian_box: { swipe: 'right', past: 8, hides: ['xie'], brings: ['s1_geshou_box'] },
    s1_geshou_box: {
      id: 1,
      onto: 'nv1_box',
      stays: true,
      hides: ['s1_left_btn', 's1_right_btn'],
      does: () => void this.glide('s1_geshou_box', BESIDE_HER),
    },
    s1_left_btn: { id: 11, tap: 50, hides: ['s1_right_btn'], does: () => this.#live('s2') },
    s1_right_btn: { id: 12, tap: 50, hides: ['s1_left_btn'], does: () => this.#live('s3') },
    s4_daizi: { id: CROSSING, swipe: 'any', past: 8 },
    zhong: { id: 3, onto: 'nv5_box' },
    zhong_s2_2: { onto: 'nv_s2_2', does: () => this.#live('s2_3') },
    zhong_s2_3: { onto: 'nv_s2_3', does: () => this.#live('s2_4') },
    zhong_s3_2: { onto: 'nv_s3_2', does: () => this.#live('s3_3') },
    zhong_s3_3: { onto: 'nv_s3_3', does: () => this.#sendOff() },
    zhong_s4: { onto: 'nv4', does: () => this.#live('s4_3') },
  } as const;

  #goTo(place: Place, caption = '') {
    return this.changeScene(
      () => {
        this.setShown(this.place, false);
        this.setShown(place, true);
        this.place = place;
      },
      caption ? 0.8 : 0.2,
      caption,
    );
  }

  async #live(place: Wrong) {
    this.setShown(`zhong_${place}`, place in LATER);
    const isNow = place === 's2' || place === 's3';
    const isEnd = !isNow && place !== 's4_3' && !(place in LATER);
    await this.tell(`${place}_now`);
    await this.#goTo(place, isNow ? '' : isEnd ? '五十年后' : '五年后');
    await this.tell(place);
    if (isNow) await this.#live(`${place}_2`);
    else if (!(place in LATER)) this.finish();
  }

  /** The owner of the roof has seen enough and leaves. */
  async #sendOff() {
    await this.glide('nan08' as NodeName<typeof scene>, { x: 583 }, 0.5);
    await this.#live('s3_4');
  }
  protected override async sayStep(id: number) {
    if (id === CROSSING) this.show('lv');
    if (id === CROSSING) this.hide('hong', 'miao');
    await super.sayStep(id);
    if (id === 1) await this.#reachRoad();
    else if (id === CROSSING) await this.#cross();
  }

  async #reachRoad() {
    await this.#goTo('s4');
    await this.speak('road');
    this.state = 'waitTouch';
    this.saveDeed(); // who is too late is led back to here
    this.#countDown();
  }

  async #countDown() {
    for (const count of [3, 2, 1]) {
      this.setText('miao', `${count}`);
      await this.wait(SECOND);
      if (this.completed.has(CROSSING) || this.isDecided) return;
    }
    await this.#getWet();
  }

  /** A car drives through the puddle. */
  async #getWet() {
    this.state = 'init';
    this.hide('miao', 's4_daizi');
    this.playSound('car');
    await this.glide('che', { x: -60 }, 0.6);
    this.playSound('splash');
    this.show('shuihua');
    this.change('nv4', { shows: ['water'] });
    this.playAnimation('nv4', 'sad');
    await this.glide('che', { x: -700 }, 0.6);
    this.hide('shuihua');
    await this.mistake('您的操作已失误，正确操作为：过马路时三秒内上滑红绿灯上的塑料袋', ['splashed']);
    this.show('zhong_s4');
    this.state = 'waitTouch';
  }

  protected override checkWin() {
    if (this.place !== 's1') super.checkWin();
  }

  protected override resume() {
    super.resume();
    if (this.place === 's4') this.#countDown();
  }

  async #cross() {
    this.playAnimation('nv4', 'walks');
    await this.glide('nv4', { x: 250, y: -330 }, 1.4);
    await this.#goTo('s5');
    await this.speak('famous');
  }

  protected override async winAnim() {
    await this.#goTo('s6', '一年后');
    await this.speak('win', 'win2', 'win3');
    this.suc();
  }
}
