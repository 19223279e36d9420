import type scene from './Level-31615.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Every sound has an office explanation. */
export default class Level31615 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    bei_box: { swipe: 'up', does: () => this.show('xizhuang_box') },
    xizhuang_box: { id: 4, onto: 'nvren', does: () => this.#change() },
  } as const;

  #change(): void {
    this.change('nv', { shows: ['xi'], hides: ['curl'] });
  }
}
