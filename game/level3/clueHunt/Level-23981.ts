import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23981.scene.ts';

/** One room, one father. Three of the clues show themselves only at the first tap. */
export default class Level23981 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      taps: {
        face_click: () => this.#cry(),
        pocket_click: () => this.#openPocket(),
        click_dao: () => this.#findKnife(),
      },
    },
  } as const;

  #cry() {
    this.hide('face_click');
    this.change('dad1', { shows: ['tears'] });
    this.show('tears');
    this.speak('face');
  }

  #openPocket() {
    this.hide('pocket_click');
    this.change('dad1', { shows: ['photo'] });
    this.show('photo');
    this.speak('pocket');
  }

  #findKnife() {
    this.hide('click_dao');
    this.show('dao', 'knife');
  }

  protected override async ending() {
    this.hide('dress', 'stain', 'tissue', 'shoes', 'dao', 'cake');
    this.glide('onion', { x: -110, y: -400 }, 0.3); // it lies there while he holds the apple
    this.change('dad1', { shows: ['apple'] });
    this.playAnimation('dad1', 'cry');
    this.playAnimation('bride1', 'hug');
    await this.speak('win1', 'win2');
  }
}
