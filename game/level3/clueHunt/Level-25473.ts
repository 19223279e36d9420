import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25473.scene.ts';

/** So many clues before the floor may be opened. */
const ENOUGH = 11;

/** A lady looks for the noise that she makes. Under the last board somebody knocks back. */
export default class Level25473 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      taps: { bingxiang_top_door: () => this.#openFridge(), muban2: () => this.speak('nailed') },
      tools: { luosidao: { to: 'diban_box', when: () => this.clueCount >= ENOUGH, does: () => this.#pry() } },
    },
  } as const;

  #openFridge() {
    this.playSound('creak');
    this.hide('bingxiang_top_door');
    this.show('bingxiang_top_door_open', 'shoes');
  }

  async #pry() {
    await this.workWith('luosidao', 'muban2', 'shake');
    this.playSound('pry');
    this.show('hole');
    await this.playFadeOutAnim('muban2', 0.2);
    this.show('broom');
  }

  protected override async ending() {
    this.playSound('knock');
    this.hide('broom', 'dumbbell', 'ball');
    this.show('neighbour1');
    await this.speak('win1');
    this.playAnimation('dancer1', 'stamp');
    await this.speak('win2');
  }
}
