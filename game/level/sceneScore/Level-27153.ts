import type scene from './Level-27153.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const NOISES = ['zao1', 'zao2', 'zao3', 'zao4', 'zao5', 'zao6', 'zao7', 'zao8'] as const;
const VOLUME = 0.25;
const AWAY = 800;
const READ_SECONDS = 2.5;

/** Each noise goes on until somebody sees to it. The baby was used to them. */
export default class Level27153 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    leader: { id: 1, onto: 'baoan', hides: ['baoan'], brings: ['xiaozhang2', 'security'] },
    security: {
      uses: [
        { id: 2, onto: 'laoren', stays: true, does: () => this.#send('laoren') },
        { id: 5, onto: 'chaojia1', stays: true, does: () => this.#makePeace() },
        { id: 5, onto: 'chaojia2', stays: true, does: () => this.#makePeace() },
      ],
    },
    car: { id: 3, swipe: 'right', stays: true, when: () => this.isDone(2), does: () => this.#drive('car') },
    jupai: { id: 4, swipe: 'down', stays: true, does: () => this.#lowerSign() },
    qingshu: { id: 4, swipe: 'down', does: () => this.#lowerSign() },
    bingtang: { id: 6, onto: 'gongren', does: () => this.#feed() },
    tanghulu_move: {
      id: 7,
      swipe: 'right',
      stays: true,
      when: () => this.isDone(6),
      does: () => this.#drive('tanghulu_move'),
    },
    yinxiang_box: { id: 8, hold: 1, stays: true, does: () => void this.playAnimation('nvtuan', 'animation2') },
  } as const;

  protected override opening() {
    for (const noise of NOISES) this.playLevelSound(noise, true, VOLUME);
    return super.opening();
  }

  protected override takeStep(id: number) {
    const noise = NOISES[id - 1]!;
    this.stopLevelSound(noise);
    this.hide(noise);
    if (id === 3) this.at('baobao').scaleX *= -1;
    if (id === 7) this.playAnimation('baobao', 'zhou');
    super.takeStep(id);
  }

  /** He takes the old man to the park, and comes back. */
  async #send(who: 'laoren') {
    const { x, y } = this.at('laoren');
    this.at('security').position = { x: x - 110, y };
    this.glide('security', { x: AWAY }, 1.2);
    await this.glide(who, { x: AWAY }, 1.2);
    this.back(this.at('security'));
  }
  #drive(what: 'laoren' | 'car' | 'tanghulu_move') {
    this.glide(what, { x: AWAY }, 1.2);
  }
  /** He stays until they have told him all. */
  #makePeace() {
    const { x, y } = this.at('chaojia1');
    this.at('security').position = { x: x - 75, y: y - 25 };
    this.after(READ_SECONDS, () => !this.isTouched && this.back(this.at('security')));
    this.playAnimation('chaojia1', 'animation2');
    this.playAnimation('chaojia2', 'animation2');
  }
  #lowerSign() {
    this.hide('qingshu');
    this.change('jupai', { shows: ['di'], hides: ['pai'] });
    this.playAnimation('jupai', 'animation2');
  }
  #feed() {
    this.change('gongren', { shows: ['tang'], hides: ['zuan'] });
    this.playAnimation('gongren', 'animation2');
    this.after(READ_SECONDS, () => this.glide('gongren', { x: -AWAY }, 0.8));
  }

  /** All do again what they did at first. */
  #makeNoise() {
    this.hide('security');
    this.show('baoan');
    this.putBack('bingtang');
    this.change('jupai', { shows: ['pai'], hides: ['di'] });
    this.change('gongren', { shows: ['zuan'], hides: ['tang'] });
    for (const who of ['jupai', 'gongren', 'chaojia1', 'chaojia2', 'nvtuan'] as const)
      this.playAnimation(who, 'animation');
  }

  protected override async winAnim() {
    await this.wait(1);
    this.playAnimation('baobao', 'ku');
    this.playLevelSound('ku');
    await this.speak('win');
    this.glide('laoren', { x: 35 }, 0.4);
    this.glide('gongren', { x: 250 }, 0.4);
    this.glide('tanghulu_move', { x: 130 }, 0.4);
    await this.glide('car', { x: -195 }, 0.4);
    this.#makeNoise();
    this.show(...NOISES);
    for (const noise of NOISES) this.playLevelSound(noise, true, VOLUME);
    this.playAnimation('baobao', 'animation');
    await this.speak('win2');
    this.suc();
  }
}
