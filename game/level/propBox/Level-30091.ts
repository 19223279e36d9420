/*
 * Tells the base class where dishes are dropped and what uncovers the hidden ones. Three pieces of
 * furniture need just a description, while the crate brings its own routine, which plays the blow
 * and then swaps the pictures.
 */
import type scene from './Level-30091.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** All sixteen go on the table; five are hidden somewhere. */
export default class Level30091 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_table';

  /**
   * Every entry names a node of the scene and the dishes it gives up. The numbers must agree with
   * HIDDEN there: 2 in the cupboard, 10 in the fridge, 16 in the oven, 7 and 8 in the crate.
   */
  protected override readonly boxes = {
    doubleBox_cupboard: { doubleTap: 'cupboard', brings: ['cupboard', 'propBox_2'] },
    doubleBox_fridge: { doubleTap: 'fridge', brings: ['fridge', 'propBox_10'] },
    doubleBox_oven: { doubleTap: 'oven', brings: ['oven', 'propBox_16'] },
    axe: {
      onto: 'area_crate',
      makes: ['propBox_7', 'propBox_8'],
      does: async () => {
        // Awaited, so that the closed crate stays in sight until the axe has struck.
        await this.workWith('axe', 'area_crate', 'hit');
        this.hide('crate');
        this.show('opened', 'propBox_8');
        await this.wait(0.5);
      },
    },
  } as const;
}
