/*
 * Uncovers what lies under a cloth, in the soil and behind the grass, and ties the last of these
 * to the number of clues found. In scene 3 the seventh clue sets the grass shaking and opens it to
 * the drag, which shows the whistle, the eighth. That scene goes on to the ending, where the
 * leader is shown and both bubbles are spoken.
 */
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23968.scene.ts';

const FAR = 200;
const DIG_SECONDS = 2;
/** After so many clues the grass gives itself away. */
const MOST = 7;

/** The leader of the dancers has buried their loudspeaker. The last clue ends the story without a question. */
export default class Level23968 extends ClueHuntLevelBase<typeof scene> {
  /**
   * The whistle has begun once seven clues are found: the value is 0 at six and 1 at seven. The
   * drag of the grass obeys the same limit.
   */
  protected override readonly rooms = {
    2: { tools: { lvsebu: { away: FAR, does: () => this.#uncover('mirror') } } },
    3: {
      begun: { whistle: () => Number(this.clueCount >= MOST) },
      tools: {
        chanziDrag: { to: 'chanziTarget', does: () => this.#dig() },
        caoDrag: { away: FAR, when: () => this.clueCount >= MOST, does: () => this.#uncover('whistle') },
      },
      listed: () => {
        // Only the exact number passes, so the cue is not followed a second time when the whistle
        // makes it eight.
        if (this.clueCount !== MOST) return;
        this.follow('shakes');
        this.playAnimation('caoDrag', 'animation');
      },
    },
  } as const;

  #uncover(clue: 'mirror' | 'whistle') {
    this.playSound('cloth');
    this.show(clue);
  }

  async #dig() {
    this.playSound('dig');
    this.show('chanzispine1');
    this.playAnimation('chanzispine1', 'animation2');
    // Leaves the shovel two seconds to be seen at work. The soil and its notes go only afterwards,
    // together with the arrival of the speaker.
    await this.wait(DIG_SECONDS);
    this.hide('chanzispine1', 'chanziTarget', 'nitu', 'song');
    this.show('speaker', 'playsOn');
  }

  protected override async ending() {
    this.hide('whistle');
    // She has to be visible before the lines below, because the first bubble is hers.
    this.show('leader3');
    this.playAnimation('liu3', 'agree');
    await this.speak('win1', 'win2');
  }
}
