import type scene from './Level-24500.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Twelve things to put right; half of them have four legs. */
export default class Level24500 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  protected override readonly boxes = {
    p1_hair: { id: 1, swipe: 'left', past: 10 },
    fgb: { id: 2, onto: 'p1_face' },
    p1_hand: { id: 3, tap: 50 },
    rubber_box: { tap: 50, brings: ['case_open', 'rubber'] },
    rubber: { id: 4, onto: 'p2_face' },
    bush: { tap: 50, brings: ['parted', 'jd'], hides: ['handles'] },
    jd: { id: 5, onto: 'p3_hair', does: () => this.change('p3', { hides: ['fringe'] }) },
    p3_eye: { id: 6, tap: 50, when: () => this.completed.has(5), does: () => this.#wake() },
    p3_finger: { id: 7, swipe: 'down', past: 10, does: () => this.#stopScratching() },
    p3_hand1: { id: 8, tap: 50, does: () => this.#hug() },
    cloth_pink: { id: 9, onto: 'p3_body_box', does: () => this.change('p3', { shows: ['pink'] }) },
    cloth_gam: { id: 10, onto: 'tun' },
    tail: { id: 11, swipe: 'up', past: 10 },
    pipi_box: { id: 12, tap: 50 },
  } as const;

  #wake(): void {
    if (this.completed.has(8)) this.playAnimation('p3', 'hugs');
    else this.playAnimation('p3', this.completed.has(7) ? 'awake' : 'scratches');
  }
  #stopScratching(): void {
    this.playAnimation('p3', this.completed.has(6) ? 'awake' : 'dozes');
  }
  #hug(): void {
    this.playAnimation('p3', this.completed.has(6) ? 'hugs' : 'hugsDozing');
  }
}
