/*
 * Turns drags, long presses and double taps into finished steps. An entry of boxes says what a
 * thing waits for and what it uncovers, and what one entry uncovers is often what the next one
 * takes. The ids are those of the scene's steps, and the private methods add short effects in
 * between.
 */
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-27380.scene.ts';

/**
 * What has to be finished before the door may open. With 1, 2, 3 and 5 done and 4 missing, the
 * door still loses.
 */
const PIECES = [1, 2, 3, 4, 5];

/** One piece after the other makes a human being of a snake. Only then may the door be opened. */
export default class Level27380 extends GestureStoryLevelBase<typeof scene> {
  /**
   * The two entries of doubleClick6 depend on their order: the one with the condition comes first,
   * and the one without catches whatever is left, which is step 10.
   */
  protected override readonly boxes = {
    move1: { onto: 'area1', sound: 'e1', makes: ['move11'], does: () => this.#brew() },
    move11: { onto: 'move5', id: 1 },
    move2: { onto: 'move21', after: [1], brings: ['move22'] },
    move21: { onto: 'move2', after: [1], returns: true, hides: ['move2'], brings: ['move22'] },
    move22: { onto: 'move5', id: 2, does: () => this.#brush() },
    longClick3: { brings: ['open3', 'move3'] },
    move3: { onto: 'move5', id: 3, after: [1, 2] },
    move4: { onto: 'pen', after: [1, 2, 3], brings: ['inPen', 'doubleClick4'] },
    doubleClick4: {
      stays: true,
      after: [1, 2, 3],
      needs: ['inPen'],
      sound: 'e2',
      makes: ['move44'],
      does: () => this.#rinse(),
    },
    move44: { onto: 'move5', id: 4 },
    doubleClick5: { after: [1, 2, 3, 4], brings: ['guang', 'lit'], sound: 'e3' },
    move5: { onto: 'guang', id: 5, returns: true },
    doubleClick6: [
      { id: 6, when: () => PIECES.every(step => this.completed.has(step)), sound: 'e4' },
      { id: 10, hides: ['before_6'], brings: ['after_6'], sound: 'e4' },
    ],
    move7: { onto: 'move5', id: 7 },
    move8: { onto: 'move5', id: 8 },
  } as const;

  /** He comes in for her, and they leave together. */
  protected override async winAnim(): Promise<void> {
    await this.glide('nan1', { x: 130 }, 0.6);
    await this.tell('win');
    // Both walk at once, he for 1 and she for 1.3, and the next lines wait for the slower of the
    // two.
    await Promise.all([this.glide('nan1', { x: 520 }, 1), this.glide('move5', { x: 490 }, 1.3)]);
    await this.tell('win2', 'win3');
    await this.suc(0);
  }

  async #brew(): Promise<void> {
    this.show('fire');
    await this.wait(1.5);
    this.hide('fire');
  }

  /** She brushes while she speaks of it. */
  #brush(): void {
    this.show('yashua');
    // Nothing waits for this. The brush is put away later, while the step goes on.
    this.after(2.5, () => this.hide('yashua'));
  }

  async #rinse(): Promise<void> {
    this.show('water');
    await this.wait(1.5);
    // The toilet goes with the water. It lies almost where the gem appears, at -95 against -90,
    // and would be in its way.
    this.hide('water', 'inPen');
  }
}
