import type scene from './Level-27014.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** Warm things go to one, cool things to the other. Then each is sent on her way. */
export default class Level27014 extends SortingLevelBase<typeof scene> {
  protected override readonly faultCut = 18;

  protected override readonly boxes = {
    LSlide17: { id: 17, does: () => this.#leave('leftSpine1', 'bye1', -400) },
    RSlide18: { id: 18, does: () => this.#leave('rightSpine1', 'bye2', 400) },
  } as const;
  protected override readonly reactions = {
    2: { left: { throws: true } },
    5: { left: { shows: ['weijin'] }, right: { throws: true } },
    8: { right: { shows: ['mojing'] } },
    10: { right: { shows: ['liangtuoxie'], hides: ['shoes'] } },
    11: { left: { shows: ['maozi', 'gua'] }, right: { throws: true } },
    13: { left: { shows: ['xuedixue'], hides: ['shoes'] } },
  } as const;

  protected async startGame() {
    await this.speak('10001', '10002');
    this.map1To2('10003');
  }

  protected override async finale() {
    for (const who of ['leftSpine1', 'rightSpine1'] as const) this.change(who, { shows: ['xiangzi'] });
    this.show('LSlide17', 'RSlide18');
    super.finale();
    this.sign(this.at('LSlide17'));
    await this.speak('ready');
  }

  async #leave(who: 'leftSpine1' | 'rightSpine1', line: 'bye1' | 'bye2', way: number) {
    await this.speak(line);
    this.playLevelSound('door');
    this.hide(who === 'leftSpine1' ? 'leftName' : 'rightName');
    await this.glide(who, { x: this.at(who).x + way }, 0.5);
  }

  protected async winAnim() {
    await this.cut('map2', 'map3', () => this.#arrive('map3'));
    await this.speak('10004', '10006');
    this.suc();
  }

  protected async loseAnim() {
    await this.cut('map2', 'map4', () => this.#arrive('map4'));
    await this.speak('10005', '10007');
  }

  #arrive(map: 'map3' | 'map4') {
    this.enter('leftSpine1', map, [-185, -395]);
    this.enter('rightSpine1', map, [185, -395]);
    for (const who of ['leftSpine1', 'rightSpine1'] as const) {
      this.change(who, { shows: ['xiangzi'] });
      this.playAnimation(who, map === 'map3' ? 'jing' : 'ku');
    }
  }
}
