import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23976.scene.ts';

/** A free journey to the sea that ends in a shop. Neither buying nor refusing leads out of it: the air vent does. */
export default class Level23976 extends ClueHuntLevelBase<typeof scene> {
  protected sent = 0;

  protected override readonly rooms = {
    1: {
      taps: { shoujidBtn: () => this.#pickUp(), fasongBtn: () => this.#send() },
      ends: () => this.#ring(),
    },
    2: {
      flicks: {
        ldaizi1: ['up', () => this.#uncover('ldaizi1', 'abacus'), 1],
        shouyao1: ['left', () => this.#takeFan(), 1],
      },
      goesOn: () => this.speak('getOff'),
    },
    3: {
      behind: { fare: ['daizi31'], phone: ['daizi31', 'yaoshiDrag3'], packed: ['baoxiangui3Btn'] },
      begun: { phone: () => Number(this.at('yaoshiDrag3').active) },
      taps: {
        daizi31: () => this.#openBag(),
        baoxiangui3Btn: () => this.#turnDoor(),
        tongfengkouBtn: () => this.#vent(),
      },
      tools: { yaoshiDrag3: { to: 'shoutidai3Rect', does: () => this.#unlock() } },
      wayOut: 'tongfengkouBtn',
      ends: () => this.#offer(),
    },
  } as const;

  // ---- the message ---------------------------------------------------------------------------------

  async #ring() {
    this.playSound('ring');
    await this.glide('shouji', { y: -320 }, 1);
    this.show('shoujidBtn');
    this.setRingedTips([[this.at('shoujidBtn'), '点击右边的手机']], this.scene());
    this.isDisableTouch(false);
  }

  #pickUp() {
    this.scene('clue_tips').active = false;
    this.hide('shoujidBtn', 'shouji');
    this.show('DaShouJi');
    this.setRingedTips([[this.at('fasongBtn'), '点击发送']], this.scene());
  }

  async #send() {
    this.playSound('sent');
    this.sent++;
    if (this.sent === 1) return this.show('sjnr1');
    this.isDisableTouch(true);
    this.hide('fasongBtn');
    this.show('sjnr2');
    await this.wait(1);
    this.playSound('sent');
    this.show('sjnr3');
    await this.wait(2.5);
    this.hide('DaShouJi');
    await this.zoomOn({ x: -220, y: -50 }, 2);
    this.hide('nvren1');
    this.show('nvren2');
    await this.wait(1.5);
    this.checkWin();
  }

  // ---- the bus -------------------------------------------------------------------------------------

  #uncover(cover: 'ldaizi1' | 'shouyao1', clue: 'abacus' | 'badge') {
    this.hide(cover);
    this.show(clue);
  }

  /** He has held it with both hands. */
  #takeFan() {
    this.#uncover('shouyao1', 'badge');
    this.playAnimation('guide2', 'animation');
  }

  /** Staying on the train goes on. Getting off costs money first, and goes on as well. */
  protected override chosen(right: boolean) {
    if (this.currentSceneIndex !== 2) return super.chosen(right);
    if (!right) return super.chosen(true);
    this.hide('btnLayer');
    return this.checkWin();
  }

  // ---- the shop ------------------------------------------------------------------------------------

  #openBag() {
    this.hide('daizi31');
    this.show('daizi32', 'fare', 'yaoshiDrag3');
  }

  #unlock() {
    this.playSound('creak');
    this.hide('shoutidai3Rect');
    this.show('chouti', 'phone');
  }

  /** Its sign is read while it is shut, what lies in it while it is open. */
  #turnDoor() {
    const opens = this.at('yigui').active;
    this.playSound('creak');
    this.hide(opens ? 'yigui' : 'guizi2', opens ? 'exit' : 'packed');
    this.show(opens ? 'guizi2' : 'yigui', opens ? 'packed' : 'exit');
    for (const clue of ['packed', 'exit'] as const) {
      this.at(`${clue}Tip`).active = this.at(clue).active && this.isFound(this.at(clue));
    }
  }

  async #offer() {
    await this.speak('shut');
    this.ShowChooseBtn();
  }

  /** The first tap takes the grating off, the second one goes in. */
  #vent() {
    if (!this.at('btnLayer').active) return this.speak('early');
    this.playSound('clang');
    if (this.at('tongfengkou3').active) {
      this.hide('tongfengkou3');
      return this.show('tongfengkou2');
    }
    this.hide('tongfengkouBtn');
    this.playAnimation('guide3', 'beg');
    this.passTrap();
  }

  /** Under the bed feet pass by and stop. He has dropped a towel, bends down for it, and looks in. */
  protected override async loseAnim() {
    if (this.reply!.comes !== 'chuangdi') return super.loseAnim();
    this.hide('choosemsg', 'choosetext');
    this.show('chuangdi');
    await this.glide('zouluspine', { x: 240 }, 3);
    this.playAnimation('zouluspine', 'stops');
    this.show('yujin');
    await this.glide('yujin', { y: -262 }, 0.5);
    await this.wait(0.5);
    await this.glide('nvguitou', { y: -30 }, 1.5);
    this.show('choosemsg', 'choosetext');
    await super.loseAnim();
  }

  protected override async ending() {
    await this.speak('win1', 'win2');
  }
}
