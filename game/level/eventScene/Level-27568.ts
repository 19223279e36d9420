/*
 * Runs the story through three scenes, from the pedlar to the room and on to the parents ten years
 * later. In the room one stack of cards serves twelve targets, some of which a tap, hold or swipe
 * has to bring first. A tap on the door ends it, as step 20 or as the trap 21. Losing leads back
 * to the first scene, winning on to the third.
 */
import type scene from './Level-27568.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const CARDS = 12;

/** Any card is good for anything old. The door waits until all twelve are used. */
export default class Level27568 extends RegisterEventLevelBase<typeof scene> {
  /**
   * The areas for steps 6 and 5 lie inside that of window_old_box and are listed ahead of it.
   */
  protected override readonly boxes = {
    bian: {
      uses: [
        { id: 8, onto: 'liandao' },
        { id: 9, onto: 'poshu' },
        { id: 3, onto: 'desk_old_box' },
        { id: 6, onto: 'zixingche_a' },
        { id: 5, onto: 'chuang_old_box' },
        { id: 4, onto: 'window_old_box' },
        { id: 2, onto: 'qiang_old_box' },
        { id: 12, onto: 'guizi_open_empty' },
        { id: 7, onto: 'guizi_old' },
        { id: 11, onto: 'jiashu' },
        { id: 10, onto: 'bed_old' },
        { id: 1, onto: 'diban_old_box' },
      ],
    },
    window_close: { tap: 30, brings: ['chuang_old_box', 'zixingche_a'] },
    hezi_close: { swipe: 'down', past: 5, brings: ['hezi_open'], does: () => void this.tell('zhangdan') },
    beizi_box: { swipe: 'right', past: 10, brings: ['jiashu', 'beizi_new'] },
    guizi_hold: { hold: 0.6, hides: ['after_7'], brings: ['guizi_open', 'guizi_open_empty'] },
    door_close: {
      uses: [
        { id: 20, tap: 30, brings: ['door_open'] },
        { id: 21, tap: 30, brings: ['door_open'] },
      ],
    },
  } as const;

  protected override async opening() {
    await this.speak('13', '14', '15');
    await this.changeScene(() => {
      this.hide('s1');
      this.show('s2');
    });
    // Comes last, since the line start belongs to the girl in the room.
    await super.opening();
  }

  /** The cards count, and not the door. */
  protected override showProgress() {
    // Steps 20 and 21 may be completed too: with 3, 8 and 20 done this shows 2/12.
    this.setText('progressText', `${[...this.completed].filter(id => id <= CARDS).length}/${CARDS}`);
  }

  /** Somebody comes in, and she is back where it began. */
  protected override async loseAnim() {
    this.show('nanhai1');
    await this.glide('nanhai1', { x: -100 }, 0.5);
    await this.wait(0.5);
    await this.changeScene(() => {
      this.hide('s2');
      this.show('s1');
    }, 1);
    await this.speak('19');
  }

  protected override async winAnim() {
    await this.changeScene(
      () => {
        this.hide('s2');
        this.show('s3');
      },
      1,
      '十年后',
    );
    // The winning lines are the parents', so s3 has to be in view first.
    await super.winAnim();
  }
}
