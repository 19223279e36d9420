import type scene from './Level-30091.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** All sixteen go on the table; five are hidden somewhere. */
export default class Level30091 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_table';

  protected override readonly boxes = {
    doubleBox_cupboard: { doubleTap: 'cupboard', brings: ['cupboard', 'propBox_2'] },
    doubleBox_fridge: { doubleTap: 'fridge', brings: ['fridge', 'propBox_10'] },
    doubleBox_oven: { doubleTap: 'oven', brings: ['oven', 'propBox_16'] },
    axe: {
      onto: 'area_crate',
      brings: ['propBox_8'],
      does: async () => {
        this.hide('crate');
        this.show('opened');
        await this.wait(0.5);
        this.show('propBox_7');
      },
    },
  } as const;
}
