import type scene from './Level-30091.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** All sixteen go on the table; three are hidden somewhere. */
export default class Level30091 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_table';

  protected override readonly boxes = {
    doubleBox_cupboard: { doubleTap: 'cupboard', brings: ['cupboard', 'propBox_9'] },
    doubleBox_fridge: { doubleTap: 'fridge', brings: ['fridge', 'propBox_10'] },
    axe: {
      onto: 'area_crate',
      brings: ['propBox_12'],
      does: () => {
        this.hide('crate');
      },
    },
  } as const;
}
