import type scene from './Level-24499.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Twelve things spoil the picture, and one of them appears only when another is mended. */
export default class Level24499 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  protected override readonly boxes = {
    p1_head: {
      id: 1,
      swipe: 'down',
      past: 10,
      does: () => void this.playAnimation('p1', this.completed.has(5) ? 'free' : 'turns'),
    },
    p1_hand_right: { id: 2, tap: 50 },
    p2_hand_right: { id: 3, swipe: 'left', past: 10 },
    shoe: {
      uses: [
        { id: 4, onto: 'p3_foot', does: () => this.change('p3', { shows: ['shod'] }) },
        { onto: 'p1_head', stays: true, does: () => this.#wearShoe() },
      ],
    },
    p1_hand_left: {
      id: 5,
      tap: 50,
      when: () => this.completed.has(4),
      does: () => void this.playAnimation('p1', this.completed.has(1) ? 'free' : 'breathes'),
    },
    p3_leg: { id: 6, swipe: 'down', past: 10, does: () => void this.playAnimation('p3', 'barefoot') },
    star: { id: 7, onto: 'crotch' },
    star2: { id: 7, onto: 'crotch' },
    p5_black: { id: 8, onto: 'p4_hand_right', does: () => this.change('p4', { shows: ['glove'] }) },
    p4_hand_right_black_box: {
      id: 9,
      hold: 1,
      does: () => this.change('p4', { shows: ['flowers'], hides: ['glove'] }),
    },
    p4_body_box: { id: 10, swipe: 'up', past: 10 },
    p6_body_box: { id: 11, swipe: 'left', past: 10, does: () => void this.glide('p6', { x: 240 }) },
    p6_hand: { id: 12, tap: 50 },
  } as const;

  /** A shoe is a hat as well, until somebody else wants it. */
  #wearShoe(): void {
    this.tell('hat');
    this.glide('shoe', { x: -230, y: -145 }, 0.2);
  }
}
