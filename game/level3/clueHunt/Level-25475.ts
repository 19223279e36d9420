/*
 * Each obstacle, once tapped, flicked, dragged away or fed, hides itself or moves off and shows
 * the clue behind it. The old man's height carries over between steps: he rises behind the blind,
 * sinks at the eighth clue, and rises again from there in the ending.
 */
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25475.scene.ts';

/** So many clues, and the head leaves the window. */
const SEEN_ENOUGH = 8;
/** The old man at his window, and below it. */
const [UP, DOWN] = [-205, -312];

/** Somebody looks over from the old house: past the neighbour, at his television. */
export default class Level25475 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      taps: { door_close: () => this.#openDoor(), dog: () => this.speak('growls') },
      flicks: { window_box: ['up', () => this.#rollUp(), 5] },
      tools: {
        caidui: { away: 60, does: () => this.show('stool') },
        mugun: { away: 60, does: () => this.show('notes') },
        rouchuang2: { to: 'dog', does: () => this.#feed() },
      },
      // Equality, not "at least": the sign itself makes nine, and must not send him down a second
      // time.
      listed: () => this.clueCount === SEEN_ENOUGH && this.#leaveWindow(),
    },
  } as const;

  #openDoor() {
    this.playSound('door');
    this.hide('door_close');
    this.show('door_open', 'television');
  }

  #rollUp() {
    this.playSound('roll');
    this.hide('window_box', 'laotou_tou2');
    this.show('blindUp', 'laotou', 'face');
    this.glide('laotou', { y: UP });
  }

  #feed() {
    this.playSound('bark');
    this.hide('dog');
    this.show('dog_gua', 'tag');
  }

  async #leaveWindow() {
    await this.glide('laotou', { y: DOWN });
    // Only after the glide, so that the sign doesn't appear in front of his head.
    this.hide('laotou');
    this.show('sign');
  }

  protected override async ending() {
    this.hide('sign');
    this.show('laotou');
    this.glide('laotou', { y: UP });
    this.playAnimation('laotou', 'ask');
    await this.speak('win1');
    this.playAnimation('neighbour1', 'invite');
    await this.speak('win2', 'win3');
  }
}
