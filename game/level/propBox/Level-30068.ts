import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30068.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const BOOK = 5;
const CHILD = 0.55;

/** With a book in her hand a consort is a schoolchild, and of that size. */
export default class Level30068 extends VisitorLevelBase<typeof scene> {
  protected override async react(id: number) {
    const done = super.react(id);
    if (id === BOOK) tween(this.served!).to(0.5, { scaleX: CHILD, scaleY: CHILD }).start();
    await done;
  }
}
