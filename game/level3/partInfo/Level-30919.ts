import type scene from './Level-30919.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { ReceptionLevelBase } from './ReceptionLevelBase.ts';

/**
 * A watcher goes as soon as he gets something, whatever it is. With stockings over his head he is a real robber.
 */
export default class Level30919 extends ReceptionLevelBase<typeof scene> {
  protected override readonly boxes = {
    shoesBox: { ...given(1), ...this.drawn('nvSk', 'shoes') },
    broomBox: given(2),
    paintingBox: given(3),
    bodyWashBox: given(4),
    batBox: given(5),
    peanutOilBox: given(6),
    fireBox: given(7),
    mouthBox: { id: 8, doubleTap: 'mouth' },
    potBox: given(9),
    catBox: given(10),
    silkStockingsBox: { ...given(11), ...this.drawn('nvSk', 'socks') },
    windowBox: { doubleTap: 'window', brings: ['window2', 'treeBox'] },
    treeBox: { swipe: 'up', brings: ['catBox'] },
    switchBox: { brings: ['fireBox'] },
    doorBox: { doubleTap: 'door', brings: ['door2', 'peanutOilBox'] },
    cabinetBox: { swipe: 'right', brings: ['cabinet2', 'potBox'] },
  } as const;

  /** The last one goes, too, when he has paid. */
  protected override async winAnim(): Promise<void> {
    await this.speak('win', 'win2', 'win3');
    await this.dismiss(this.served!.name as 'sk10');
    this.suc();
  }
}
