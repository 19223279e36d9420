import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23960.scene.ts';

/** So many clues, and the lights over there go on. */
const ENOUGH = 3;
const BOSS_SECONDS = 5;

/** Miss Fang has a plastic woman work late for her. Whoever gives a wrong answer works in her place. */
export default class Level23960 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    2: {
      begun: { sauce: () => Number(!this.at('catclick').active) },
      begins: () => this.flicker(0.064, 'rain1', 'rain2', 'rain3'),
      needs: { sauce: () => !this.at('catclick').active },
      taps: { catclick: () => this.#annoyCat() },
    },
    3: {
      begun: {
        rule: () => Number(this.at('policy').active),
        stand: () => Number(!this.at('groundtool').active),
        faces: () => Number(this.at('manface').live),
      },
      begins: () => this.#letLookAround(),
      needs: {
        rule: () => this.#pullOutRule(),
        stand: () => !this.at('groundtool').active,
        faces: () => this.at('manface').live,
      },
      taps: { boxclose: () => this.#openWindow(true) },
      tools: { groundtool: { to: 'muban', within: 200, does: () => this.playAnimation('muban', 'animation2', false) } },
      listed: () => this.#switchOn(),
      ends: () => this.#theyLookBack(),
    },
    4: { begins: () => this.#bossComes() },
  } as const;

  #annoyCat() {
    this.tipHelper!.delete(this.at('catclick'));
    this.hide('catclick', 'cateye');
    this.playAnimation('blackcat', 'animation2', false);
    this.playSound('catangry');
  }

  /** The first tap only uncovers it. */
  #pullOutRule() {
    const seen = this.at('policy').active;
    this.show('policy');
    return seen;
  }

  #openWindow(open: boolean) {
    this.setShown('windowworld', open);
    this.setShown('boxclose', !open);
    this.setShown('room', !open);
  }

  #switchOn() {
    if (this.clueCount < ENOUGH) return;
    this.hide('windowhole');
    this.show('womenface', 'manface');
  }

  /** A tap on the dark view closes it again; whoever moves the picture wants to see more. */
  #letLookAround() {
    let stays = false;
    touchEvent(this.at('windowworld'), {
      sFunc: () => (stays = this.clueCount >= ENOUGH),
      mFunc: ({ delta }) => (stays ||= Math.hypot(delta.x, delta.y) > 10),
      eFunc: () => stays || this.#openWindow(false),
    });
  }

  async #theyLookBack() {
    this.hide('facesTip');
    await tween(this.scene()).to(0.3, { scaleX: 1.3, scaleY: 1.3, x: 110, y: -320 }).start().done();
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    this.hide('womenface', 'manface');
    this.show('womenlook', 'manlook');
    this.ShowChooseBtn();
  }

  /** Nothing is searched here: touches wait for his question. */
  async #bossComes() {
    this.map.locked = true;
    this.show('zoulu');
    await tween(this.at('zoulu')).to(BOSS_SECONDS, { x: -190 }).start().done();
    this.ShowChooseBtn();
  }

  protected override async loseAnim() {
    if (this.currentSceneIndex < this.TotalSceneIndex) {
      this.show('mankill');
      return super.loseAnim();
    }
    this.hide('zoulu');
    this.show('shou');
    await this.wait(1);
    this.hide('shou');
    this.show('tou');
    await this.sayWrong(3);
    await this.kill(AUDIO_URL.JUMPSCARE);
  }

  protected override async ending() {
    this.hide('zoulu');
    this.show('medal');
    await this.speak('3119_22');
  }
}
