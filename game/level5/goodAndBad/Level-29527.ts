import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { GoodAndBadLevelBase } from './GoodAndBadLevelBase.ts';
import type scene from './Level-29527.scene.ts';

/** Somebody on the bus is made of cardboard. Her picture goes back to whom it belongs to, and tells on her. */
export default class Level29527 extends GoodAndBadLevelBase<typeof scene> {
  protected override readonly clue = [11, 8] as const;
  protected override readonly clueNeeds = [9, 11] as const;

  protected override async findClue() {
    const [photo, owner] = this.clue;
    this.state = 'checkWin';
    this.confess(photo);
    const face = this.card(photo).find('face/img')!;
    const flying = this.named('bg').add(copy(face));
    flying.worldPosition = face.worldPosition;
    const to = this.named('bg').toLocal(this.card(owner).find('face/img')!.worldPosition);
    await tween(flying).to(0.6, to, 'sineInOut').start().done();
    flying.destroy();
    this.person(owner).act = '坏人';
    this.openBox(owner);
    this.state = 'waitTouch';
    this.tell('photo');
    this.foundBad(owner);
  }
}
