import type scene from './Level-30982.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const given = (id: number) => ({ id, onto: 'mainNode' }) as const;

/** Eight things keep her awake for a moment. Warm feet and a full belly don't. */
export default class Level30982 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = 8;

  protected override readonly boxes = {
    streetLampBox: given(1),
    moonBox: given(2),
    woodBox: given(3),
    phoneBox: given(4),
    snowDriftBox: given(5),
    leavesBox: given(6),
    wineJarBox: given(7),
    coffeeBox: given(8),
    kettleBox: { ...given(9), unchecked: true },
    colaBox: { ...given(10), unchecked: true },
    pictureBox: { stays: true, does: () => this.speak('lastYear') },
    windowBox: { doubleTap: 'window', does: () => this.show('windowOpen', 'snowing', 'snowDriftBox') },
    treeBox: { doubleTap: 'tree', does: () => this.show('leavesBox') },
    doorBox: { doubleTap: 'door', does: () => this.show('door', 'wineJarBox') },
  } as const;
}
