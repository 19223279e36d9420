/*
 * Scares off one suitor for each of the first eight gifts and then lets the courier finish the
 * story. A box that is done calls #scare with its number, which picks the line to speak and
 * whether the rest are frightened too. The men still active are the only state between the calls,
 * and each call makes one of them inactive.
 */
import { random } from '../../../engine/random.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-27209.scene.ts';

type Reason = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
/** Her dog scares only the one whom it looks at. */
const CALM = 8;
const OUTSIDE = 600;

/** Each gift scares one of them away, and nobody knows which. */
export default class Level27209 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: { onto: 'nv', id: 1, does: () => this.#scare(1) },
    move2: { onto: 'nv', id: 2, does: () => this.#scare(2) },
    move3: { onto: 'nv', id: 3, does: () => this.#scare(3) },
    move4: { onto: 'nv', id: 4, does: () => this.#scare(4) },
    doubleClick5: { brings: ['move5'] },
    move5: { onto: 'nv', id: 5, does: () => this.#scare(5) },
    move6: { onto: 'nv', id: 6, does: () => this.#scare(6) },
    move7: { onto: 'nv', id: 7, does: () => this.#scare(7) },
    doubleClick8: { brings: ['area8'] },
    move8: { onto: 'area8', hides: ['area8'], brings: ['move88'] },
    move88: { onto: 'nv', id: 8, does: () => this.#scare(8) },
    move9: { onto: 'nv', id: 9 },
  } as const;

  async #scare(reason: Reason): Promise<void> {
    const left = this.partsOf('manList').filter(man => this.at(man).active);
    // With three men left, a random number of 0.5 gives index 1. Eight gifts meet eight men, so
    // the list still holds somebody at each call.
    const coward = left[Math.floor(random() * left.length)]!;
    const man = this.at(coward);
    for (const one of reason === CALM ? [coward] : left) this.playAnimation(one, 'bei');
    const bubble = man.x > 0 ? 'talkMan2' : 'talkMan';
    this.speaker = man;
    await this.speakIn(bubble, `go${reason}`);
    for (const one of left) this.playAnimation(one, 'animation');
    this.playAnimation(coward, 'zou');
    this.playLevelSound('e1');
    // He leaves by the nearer side: from 290 to 600, from 0 or less to -600.
    await this.glide(coward, { x: man.x > 0 ? OUTSIDE : -OUTSIDE }, 0.5);
    man.active = false;
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3');
    await this.glide('courier', { x: OUTSIDE }, 0.6);
    await this.suc(0);
  }
}
