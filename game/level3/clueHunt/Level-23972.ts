import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23972.scene.ts';

/** The visa shows itself to whoever has found all the rest. */
const REST = 4;

/** A job that is a dream. The last question is answered by the alarm clock. */
export default class Level23972 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      begun: { visa: () => Number(this.clueCount >= REST) },
      needs: { visa: () => this.#pullOutVisa() },
      taps: { nightstand: () => this.#openNightstand() },
      flicks: { book: ['up', () => this.#liftBook()] },
      ends: () => this.#takeOff(),
    },
    2: {
      begins: () => this.speak('3138_14'),
      tools: {
        clothclose: { away: 5, does: () => this.show('clothopen', 'passenger') },
        pingzi_close: { away: 2, does: () => this.show('pingzi_open', 'drink') },
      },
    },
    3: { taps: { naozhongBtn: () => this.#ring() }, wayOut: 'naozhongBtn' },
  } as const;

  /** Onto the bed. */
  #liftBook() {
    this.glide('book', { x: 40, y: -95 }, 0.3);
    this.show('contract');
  }

  /** The first tap only uncovers it. */
  #pullOutVisa() {
    const isSeen = this.at('cp').active;
    if (this.clueCount >= REST) this.show('cp');
    else this.speak('locked');
    return isSeen;
  }

  /** A finger finds the drawers before it finds the card. */
  #openNightstand() {
    const visa = this.at('visa');
    if (this.#pullOutVisa() && !this.isFound(visa)) this.takeClue(visa);
  }

  async #takeOff() {
    this.show('sky');
    await this.glide('sky', { x: -500, y: 430 }, 2);
    this.checkWin();
  }

  #ring() {
    this.playSound('alarm');
    if (this.at('btnLayer').active) this.passTrap();
    else this.speak('early');
  }

  protected override kill() {
    return super.kill(AUDIO_URL.JUMPSCARE);
  }

  protected override async ending() {
    this.playSound('alarm');
    this.hide('panda3', 'naozhongBtn', 'sun', 'boss');
    this.show('awake3', 'dreamer3');
    await this.speak('win1');
  }
}
