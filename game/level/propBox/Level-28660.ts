import type scene from './Level-28660.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** One thing after the other. The cartridge has to be blown into. Whoever puts it in before learns in the end what he has done. */
export default class Level28660 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
  protected override readonly needs = { 2: [1], 3: [2], 4: [3], 5: [4], 6: [5], 7: [6], 8: [7], 9: [8] };

  protected override readonly boxes = {
    cartridge: {
      uses: [
        { id: 8, tap: 30, stays: true },
        { id: 9, onto: 'area_role' },
        {
          id: 10,
          onto: 'area_role',
          stays: true,
          when: () => !this.isCompletedById(8),
          does: () => this.putBack('cartridge'),
        },
      ],
    },
  } as const;
}
