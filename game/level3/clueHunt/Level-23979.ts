import { touchEvent } from '../../common/LevelUtil.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23979.scene.ts';

/** When so many clues are listed, the phone lights up, and then the hand comes. */
const [PHONE, HAND] = [5, 6] as const;
/** So many doors lie before the last one. */
const LAST_DOOR = 3;

/** A way from the desk to the last stall: four doors in a row, and each may lead back to work. */
export default class Level23979 extends ClueHuntLevelBase<typeof scene> {
  protected sent = 0;

  protected override readonly rooms = {
    2: {
      behind: { water: ['door3_click', 'toliet_kg'], key: ['faucet_click'] },
      begun: { water: () => Number(!this.at('door3_click').active) },
      taps: {
        fengtiao: () => this.#readSeal(),
        door3_click: () => this.#openThird(),
        toliet_kg: () => this.#flush(),
        faucet_click: () => this.#runWater(),
      },
    },
    3: {
      begun: { phone: () => Number(this.clueCount >= PHONE) + Number(this.at('phone_message').active) },
      needs: { phone: () => this.#openChat() },
      tools: { paper: { to: 'guishou_box', when: () => this.isFound(this.at('hand')), does: () => this.#givePaper() } },
      listed: () => (this.clueCount === PHONE ? this.#lightPhone() : this.clueCount === HAND && this.#reachOut()),
      begins: () => this.#listenToSend(),
      goesOn: () => this.#openDoor(),
    },
  } as const;

  /** The first tap shows what is written on the door, the second opens it. */
  #readSeal() {
    if (!this.at('fengtiao_close').active) {
      this.show('fengtiao_close');
      return;
    }
    this.hide('fengtiao', 'fengtiao_close', 'door_2_close');
    this.show('door_2_open');
    this.takeClue(this.at('seal'));
  }

  #openThird() {
    this.playSound('door');
    this.hide('door3_click', 'door_3_close');
    this.show('door_3_open', 'matong', 'toliet_kg', 'curtain');
  }

  async #flush() {
    this.hide('toliet_kg');
    this.playSound('flush');
    await this.playAnimation('matong', 'animation', false);
    this.show('water');
  }

  async #runWater() {
    this.playSound('tap');
    this.hide('drip');
    this.show('shuichi');
    await this.wait(0.6);
    this.show('key');
  }

  #lightPhone() {
    this.playSound('ding');
    this.hide('phone_dark');
    this.show('phone_light');
  }

  /** The phone is a clue only when both answers have been sent. */
  #openChat() {
    if (this.at('phone_message').active) {
      this.answered();
      return false;
    }
    if (this.sent < 2 && this.at('phone_light').active) this.#chat();
    return this.sent === 2;
  }

  async #chat() {
    this.show('phone_message');
    await this.wait(1);
    this.show('message1');
    await this.wait(0.5);
    this.show('draft1', 'btn_send');
  }

  #listenToSend() {
    touchEvent(this.at('btn_send'), { eFunc: () => this.#send() });
  }

  async #send() {
    if (this.sent === 2) return;
    this.playSound('ding');
    this.hide('draft1', 'draft2', 'btn_send');
    this.show(this.sent++ === 0 ? 'message2' : 'message4');
    if (this.sent === 1) {
      await this.wait(2);
      this.show('message3');
      await this.wait(0.5);
      return this.show('draft2', 'btn_send');
    }
    await this.wait(1);
    this.hide('phone_message');
    this.takeClue(this.at('phone'));
  }

  async #reachOut() {
    this.show('shenshou', 'paper');
    this.playAnimation('shenshou', 'animation', false);
    await this.speak('paper');
    this.show('hand');
  }

  async #openDoor() {
    this.hide('doorWide');
    this.show('corridor', 'doorAhead');
    await this.wait(0.4);
    this.playSound('door');
    this.hide('doorAhead');
    this.show('doorWide');
    await this.wait(0.6);
    this.hide('corridor', 'doorWide');
  }

  /** In the washroom a hand comes first. The last door opens before it turns out to be the wrong one. */
  protected override async loseAnim() {
    if (this.currentSceneIndex === 2) {
      await this.playFadeInAnim('grabs', 0.3);
      await this.playFadeOutAnim('grabs', 0.5);
    }
    if (this.answers === LAST_DOOR) await this.#openDoor();
    await super.loseAnim();
  }

  /** The hand takes it inside, and a note comes out. */
  async #givePaper() {
    this.at('handTip').active = false;
    await this.glide('shenshou', { y: -280 }, 0.4);
    this.hide('shenshou');
    this.playSound('door');
    this.show('note');
  }

  protected override async ending() {
    this.hide('panel', 'shenshou', 'hand', 'note');
    this.show('panelOpen', 'hider3');
    this.playAnimation('rookie3', 'come');
    await this.speak('win1', 'win2');
  }
}
