import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23973.scene.ts';

/** The captain has never left the harbour: he gets seasick. */
export default class Level23973 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    3: {
      behind: { pills: ['qiaozi'] },
      tools: { qiaozi: { to: 'xiangzi_close', clue: 'qiaozi_top_box', does: () => this.#openBox() } },
    },
  } as const;

  #openBox() {
    this.hide('xiangzi_close');
    this.show('boxBack', 'xiangzi', 'pills');
    this.playAnimation('scene3_nv', 'imaze');
    this.playSound('planks');
  }

  protected override async ending() {
    this.playAnimation('scene3_nv', 'sorry');
    await this.glide('scene3_nv', { x: 295 }, 0.2);
    this.hide('scene3_man', 'pills');
    const { y } = this.at('hider');
    this.at('hider').y = y - 90;
    this.show('hider');
    await this.glide('hider', { y }, 0.3);
    await this.speak('win1', 'win2');
  }
}
