import type scene from './Level-24679.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const MACHINES = ['fridge', 'oven', 'hood', 'kettle', 'toaster', 'blender', 'stove', 'microwave'] as const;

/** Eight machines want to be cheered up, and whoever did that all her life takes her apron off. */
export default class Level24679 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    scarf: { id: 1, onto: 'fridge' },
    ice: { id: 2, onto: 'oven' },
    mask: { id: 3, onto: 'hood' },
    pear: { id: 4, onto: 'kettle' },
    belt: { id: 5, onto: 'toaster' },
    eyes: { id: 6, onto: 'blender' },
    flowers: { id: 7, onto: 'stove' },
    photo: { id: 8, onto: 'microwave' },
    apron: {
      id: 9,
      onto: 'dad',
      when: () => this.completed.size === MACHINES.length,
      lifted: () => this.change('mum', { hides: ['apron'] }),
      putBack: () => this.change('mum', { shows: ['apron'] }),
    },
    driver: {
      uses: MACHINES.map(onto => ({ id: 10, onto, does: () => this.#walkOut() }) as const),
    },
  } as const;

  /** One after the other, and none of them looks back. */
  #walkOut(): void {
    for (const [i, machine] of MACHINES.entries()) this.glide(machine, { x: this.at(machine).x + 800 }, 1.2 + i * 0.1);
  }
}
