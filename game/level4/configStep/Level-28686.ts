import { GIVEN } from '../../../engine/figure/slot.ts';
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28686.scene.ts';

/** The coach's own glove is for the girl; he holds it until it is carried to her. */
export default class Level28686 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly beginsAtOnce = false;

  protected override readonly deeds = {
    1: () => this.#arm(),
    2: () => this.change('laoshi', { hides: ['laoshi1', 'shou1'], shows: ['laoshi2', 'shou2'] }),
    9: () => void this.playAnimation('nv1', 'animation2'),
    10: () => void this.#skip(),
    11: () => void this.playAnimation('nv1', 'animation5'),
  } as const;

  protected override readonly boxes = {
    quantao: {
      uses: [],
      lifted: () => this.change('laoshi', { hides: ['quantao'] }),
      putBack: () => this.change('laoshi', { shows: ['quantao'] }),
    },
  } as const;

  #arm() {
    this.show('quantao');
    this.change('laoshi', { hides: ['jiaobian'] });
    this.change('laoshi', { shows: ['quantao'] });
  }

  async #skip() {
    for (let i = 0; i < 3; i++) await this.playAnimation('nv1', 'animation3', false);
    this.playAnimation('nv1', 'animation4');
  }

  protected override async arrive() {
    this.show('nv2');
    this.playAnimation('nv2', 'walk');
    await this.glide('nv2', { x: 220 }, 1);
  }

  protected override async loseAnim() {
    await this.arrive();
    this.playAnimation('nv2', 'smiles');
    this.figure('nv1').setSlot(GIVEN, 0); // the rope would lie over her tears
    this.playAnimation('nv1', 'cry');
    if (this.completed.has(11)) this.change('nv1', { shows: ['right'] }); // she keeps her glove on
    this.playAnimation('laoshi', 'cries');
    await this.speak('lose');
    if (!this.completed.has(11)) await this.speak('early');
  }

  protected override async winAnim() {
    await this.arrive();
    this.show('bangEff');
    this.playAnimation('nv2', 'gapes');
    this.playAnimation('laoshi', 'cheers');
    await this.playAnimation('nv1', 'animation6', false);
    this.hide('bangEff');
    await this.speak('win');
    this.suc();
  }
}
