import type scene from './Level-28617.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** The boy himself is two of the ten ways. */
export default class Level28617 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    windowBox: { id: 1, doubleTap: 'window' },
    phoneBox: given(2),
    cupBox: given(3),
    pictureBox: given(4),
    childBox: {
      uses: [
        { id: 7, onto: 'carbinetNode' },
        { id: 5, onto: 'bathRoomNode' },
      ],
    },
    tvNode: { id: 6, hold: 1, stays: true },
    hammerBox: { id: 8, onto: 'holeNode' },
    toyBox: given(9),
    potCoverBox: given(10),
    switchBox: { id: 11, stays: true },
  } as const;

  /** He comes out of the wardrobe when she has said all that she has to say about it. */
  protected override checkWin() {
    if (!this.at('childBox').active) this.putBack('childBox');
    super.checkWin();
  }

  /** With the last way she is awake, and no longer too sleepy. */
  protected override async tell(...names: string[]) {
    if (!this.isComplete || !/^\d+_2$/.test(names[0]!)) await super.tell(...names);
  }

  protected override async winAnim() {
    this.hide('mainSk');
    await super.winAnim();
  }
}
