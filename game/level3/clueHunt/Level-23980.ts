import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23980.scene.ts';

/** So many clues are free; then the clothes can be pulled off the wardrobe, and then the key fits. */
const FREE = 10;

/** The nanny hides in the wardrobe, and nobody has come to look for her. */
export default class Level23980 extends ClueHuntLevelBase<typeof scene> {
  protected clothes = 2;
  protected crisps = 2;
  protected override readonly rooms = {
    1: {
      behind: { hand: ['shouBtn', 'shouspine'], ayi: ['yaoshiDrag'] },
      taps: {
        shouBtn: () => this.#reachOut(),
        shouspine: () => this.#reachOut(),
      },
      tools: {
        yifuDrag1: { away: 50, when: () => this.foundCount >= FREE, does: () => this.#uncoverLock() },
        yifuDrag2: { away: 50, when: () => this.foundCount >= FREE, does: () => this.#uncoverLock() },
        yaoshiDrag: { to: 'lock', when: () => this.isFound(this.at('lock')), does: () => this.#unlock() },
      },
      listed: () => this.clueCount === FREE && this.#sneeze(),
    },
  } as const;

  #reachOut() {
    this.playSound('crunch');
    this.show('ajar', 'shouspine');
    if (--this.crisps > 0) return this.remark('crisps');
    this.hide('shouBtn', 'shouspine');
    this.show('hand');
  }

  #sneeze() {
    this.playAnimation('wardrobe', 'sneeze', false);
    this.speak('sneeze');
  }

  #uncoverLock() {
    if (--this.clothes > 0) return;
    this.show('lock');
    this.follow('bare');
  }

  async #unlock() {
    this.playSound('door');
    for (const mark of this.scene('clue_tips').children) mark.active = false;
    this.hide('wardrobe', 'ajar', 'lock', 'hand', 'cup', 'plug');
    this.show('guizi');
    await this.playFadeInAnim('nvayi1', 0.5);
    this.show('ayi');
  }

  protected override async ending() {
    this.playAnimation('girl', 'oh');
    await this.speak('win1', 'win2');
  }
}
