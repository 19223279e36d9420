import type scene from './Level-30442.scene.ts';
import { oneByOne } from './PartInfoLevelBase.ts';
import { ReceptionLevelBase } from './ReceptionLevelBase.ts';
import { given } from './TableauLevelBase.ts';

/** Each of nine suitors has something that gives him away: given to him, or on him already. Then she goes to the tenth. */
export default class Level30442 extends ReceptionLevelBase<typeof scene> {
  protected override readonly partInfo = oneByOne(10);
  protected override readonly uncounted = [10];

  protected override readonly boxes = {
    posterBox: given(1),
    smallPhoneBox: { id: 2 },
    maskBox: { id: 3 },
    toiletPaperBox: given(4),
    silkStockingsBox: { id: 5, onto: 'legNode', ...this.drawn('sk5', 'sock') },
    bottleBox: given(6),
    dumbbellBox: given(7),
    clothBox: { id: 8, doubleTap: 'cloth' },
    pillowBox: { id: 9, swipe: 'right' },
    nvBox: { ...given(10), ...this.drawn('mainSk'), does: () => this.#joins() },
  } as const;

  #joins() {
    this.at('mainSk').x = 40;
    this.show('mainSk');
  }

  protected override async act(id: number) {
    const closeUp = id === 2 ? 'bigPhoneRoot' : id === 9 ? 'newspaper' : undefined;
    if (!closeUp) return;
    this.show(closeUp);
    await this.wait(2);
    this.hide(closeUp);
  }
}
