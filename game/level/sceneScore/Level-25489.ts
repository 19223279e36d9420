/*
 * Meets the wishes of the cat one by one, and loses if it is put in the bathtub. The entries in
 * `boxes` tie each move to a step and to a private method; #please is the common ending, which
 * shows the result and makes the cat happy. #drink, #gallop and #wash all move or hide things
 * around the same cat, so they have to allow for one another.
 */
import { tween } from '../../../engine/tween.ts';
import { ANYWHERE } from '../../stagecraft/gestures.ts';
import type scene from './Level-25489.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
const DARK_SECONDS = 1.6;
const DRINK = { x: 5, seconds: 2 };

export default class Level25489 extends SceneScoreLevelBase<Scene> {
  /**
   * Steps 1 and 3 work from both ends: the thing goes to the cat, or the cat to the thing. In the
   * second case `hides` names the thing, since it wasn't the one dragged.
   */
  protected override readonly boxes = {
    zhixiang: { id: 1, onto: 'mao', does: () => this.#please('zhixiang2') },
    diannao: { id: 2, tap: ANYWHERE, does: () => this.#please('diannao2') },
    beizi: { id: 3, onto: 'mao', does: () => this.#crash() },
    heiku: { uses: (['shafa', 'mao'] as const).map(onto => ({ id: 4, onto, does: () => this.#please('heiku2') })) },
    zhi: { id: 5, swipe: 'down', does: () => this.#please('zhidui') },
    yinshuiji: { id: 6, stays: true, does: () => this.#drink() },
    baozhi: { id: 7, onto: 'chen', does: () => void this.playAnimation('chen', 'kan') },
    men_box: { id: 8, doubleTap: 'men', does: () => this.#please('men2') },
    kaiguan: { id: 9, hold: 1, stays: true, does: () => this.#gallop() },
    xingli: { id: 10, swipe: 'right', does: () => this.#please() },
    mao_move: {
      uses: [
        { id: 1, onto: 'zhixiang', returns: true, hides: ['zhixiang'], does: () => this.#please('zhixiang2') },
        { id: 3, onto: 'beizi', returns: true, hides: ['beizi'], does: () => this.#crash() },
        { id: 11, onto: 'yugang', does: () => this.#wash() },
      ],
      lifted: () => this.hide('mao'),
      putBack: () => this.show('mao'),
    },
  } as const;

  #please(thing?: 'zhixiang2' | 'diannao2' | 'heiku2' | 'zhidui' | 'men2') {
    if (thing) this.show(thing);
    this.playAnimation('mao', 'man');
  }
  #crash() {
    this.playRemoteSound('audio/common/glass');
    this.#please();
    this.show('suipian');
  }
  /** It goes to the water, which drips from now on, and back again. */
  #drink() {
    this.show('di');
    this.playAnimation('mao', 'he');
    const mao = this.at('mao');
    const { x } = mao;
    tween(mao).to(0.2, { x: DRINK.x }).wait(DRINK.seconds).to(0.2, { x }).start();
  }
  /** In the dark it is on duty. */
  #gallop() {
    this.show('hei');
    this.hide('zhixiang2');
    this.playAnimation('mao', 'pao');
    this.after(DARK_SECONDS, () => {
      this.hide('hei');
      // The carton comes back only if step 1 is done; with the switch held first, there is none to
      // bring back.
      this.setShown('zhixiang2', this.isDone(1));
      this.playAnimation('mao', 'man');
    });
  }
  #wash() {
    // A drink lasts 2.4 seconds, and its tween would pull the cat back out of the bathtub.
    this.at('mao').stopTweens();
    this.at('mao').position = { x: 205, y: -640 };
    this.show('mao');
    this.hide('zhixiang2');
    this.playAnimation('mao', 'qi');
    this.playAnimation('chen', 'jing');
  }

  protected override async winAnim() {
    this.show('wang');
    this.playAnimation('mao', 'shui');
    this.playAnimation('chen', 'jing');
    // Both lines are told before the level is reported as won.
    await this.tell('win', 'win2');
    this.suc();
  }
}
