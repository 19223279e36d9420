/*
 * Stages two tests of the level by hand and leaves the rest to the base class. For the light
 * switch it first brings the possessed girl's face up close and lets her mother's show through,
 * then hands over to the usual answers. For the boxes it replaces the usual answers altogether,
 * because the mother has to walk out of her box and back. Both paths look up the pair through
 * `somebody` and wait for one step to finish before the next begins.
 */
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-27822.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

/**
 * These are test ids from the scene: 4 is the light switch, 7 the cardboard boxes. Changing
 * `BOXES` is not enough to renumber, since 'try7', '7_real', '7_fake' and 'first7' spell the
 * number out.
 */
const [DARK, BOXES] = [4, 7];
/**
 * The height at which a face starts, is looked at and ends, so it moves sideways and grows but
 * never rises.
 */
const HEAD = 68;

/** No mother stays in a box while a door is open. */
export default class Level27822 extends SeatedPairJudgeLevelBase<typeof scene> {
  protected override async answers(id: number): Promise<void> {
    // Awaited so that the face is gone again before anybody answers.
    if (id === DARK) await this.#lookCloser();
    // Test 4 goes on through here too, after its close look. Test 7 does not, so whatever the base
    // does in `answers` has to be done below.
    if (id !== BOXES) return super.answers(id);
    // The real girl goes first, asleep in her box, while the door is still shut. Her answer is
    // awaited so that the two do not talk at once.
    this.act('real', 'try7');
    await this.answer('real', '7_real');
    // The open door has to be there before the mother moves, as it is what draws her out.
    this.setShown('kai', true);
    const mother = this.somebody('fake')!;
    // Her place is kept now, since the tween changes `x` and she must find her way back to it.
    const { x } = mother;
    this.act('fake', 'try7');
    await tween(mother)
      .to(0.5, { x: x * 0.4 })
      .start()
      .done();
    // She speaks where she has stopped, and the walk back waits until she is done.
    await this.answer('fake', '7_fake');
    await tween(mother).to(0.5, { x }).start().done();
    // Back in the opening pose of test 7, box included. It comes after the walk, so she does not
    // slide home inside the carton.
    this.act('fake', 'first7');
  }

  /**
   * Takes 2.7 seconds in all: 0.6 to come near, 1.5 with the mother showing, 0.6 to go back.
   */
  async #lookCloser(): Promise<void> {
    const { name, x } = this.somebody('fake')!;
    // Only the last character of the name is used, so it must be a digit that has a `lian` piece,
    // here 1 to 3. A name ending in 10 would look for `lian0`.
    const face = this.named(`lian${name.at(-1)}`);
    // Serves as both start and end. At a quarter of its size the 560 portrait is 140 across, small
    // enough to begin at the girl's own place.
    const small = { x, y: HEAD, scale: 0.25 };
    // Place and scale are set together with `active`, so the face does not flash up large in the
    // middle first.
    Object.assign(face, { ...small, active: true });
    await tween(face).to(0.6, { x: 0, y: HEAD, scale: 1 }).start().done();
    face.child('other')!.active = true;
    await this.wait(1.5);
    // The mother is put away before the face shrinks, so it is the girl's own face that returns.
    face.child('other')!.active = false;
    await tween(face).to(0.6, small).start().done();
    face.active = false;
  }
}
