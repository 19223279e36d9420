import type scene from './Level-28065.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Each thing has its own spot. What is mended comes before what is pretty. */
export default class Level28065 extends PropBoxLevelBase<typeof scene> {
  protected override readonly needs = { 9: [4], 10: [8] };

  protected override readonly boxes = {
    fan: { id: 6, hold: 1, stays: true },
    lightBox: { id: 7, doubleTap: 'light', tap: 60, stays: true },
    propBox_10: { id: 10, onto: 'area_8' },
  } as const;
}
