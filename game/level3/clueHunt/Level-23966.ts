/*
 * Fills in one level of the clue hunt through a table of rooms, keyed by scene number, and through
 * overrides of the base class. The table's callbacks mostly trade one set of nodes for another
 * when something is flicked, tapped or found, so the nodes' active flags are the state that the
 * rules in the table read back. In scene 3 the seventh clue brings up a face, and the end of that
 * room enlarges the scene, swaps the face and offers the choice.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23966.scene.ts';

/** After so many clues somebody looks out from behind the sofa. */
const HUNGRY = 7;

/** Upstairs lives a mini pig of 320 pounds, which takes the air by rope. */
export default class Level23966 extends ClueHuntLevelBase<typeof scene> {
  /**
   * The rules for soup and dress read the active flag of what covers them: Number(!active) is 0
   * while the lid is there and 1 once it has gone.
   */
  protected override readonly rooms = {
    2: { flicks: { window_close: ['right', () => this.#openWindow()] } },
    3: {
      begun: { soup: () => Number(!this.at('lid').active) },
      needs: { soup: () => !this.at('lid').active },
      taps: { boxclose: () => this.#openBox() },
      tools: { lid: { away: 2 } },
      ends: () => this.#itLooks(),
    },
    4: {
      behind: { tail: ['bloodwater'] },
      begun: { dress: () => Number(!this.at('pigcloth').active) },
      needs: { dress: () => !this.at('pigcloth').active },
      taps: { bloodwater: () => this.#surface() },
      tools: { pigcloth: { away: 2 } },
    },
  } as const;

  protected override async takeClue(clue: Node) {
    await super.takeClue(clue);
    // The count is read after the base class has finished with the clue. Equality lets the face
    // appear at exactly seven, so an eighth clue does not show it again.
    if (this.currentSceneIndex === 3 && this.clueCount === HUNGRY) this.show('pigface', 'baby');
  }

  #openWindow() {
    this.hide('window_close');
    this.show('window_open', 'inside');
  }

  #openBox() {
    this.hide('boxclose');
    this.show('basket3', 'bottle');
  }

  async #itLooks() {
    this.scene('clue_tips').active = false;
    // Awaited, so that the sound and the change of faces come when the picture has reached its
    // full size.
    await tween(this.scene()).to(0.3, { scaleX: 1.3, scaleY: 1.3, x: -10, y: 60 }).start().done();
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    this.hide('pigface');
    this.show('piglook');
    await this.wait(1);
    this.ShowChooseBtn();
  }

  #surface() {
    this.playSound('splash');
    this.show('bloodsp', 'tail');
  }

  /** The pig that strikes is the one that was in the picture. */
  protected override kill(): Promise<void> {
    // The promise is kept instead of awaited: both pictures vanish as soon as the strike has
    // begun, and the caller can still wait for its end.
    const struck = super.kill();
    this.hide('piglook', 'bloodsp');
    return struck;
  }

  protected override async ending() {
    await this.glide('handphone', { y: -50 }, 1);
    // Not awaited, so the picture fades in for one second while the line is already being spoken.
    tween(this.at('changepic')).to(1, { opacity: 255 }).start();
    await this.speak('3135_33');
  }
}
