import type { Node } from '../../../engine/node.ts';
import type scene from './Level-28832.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const onto = 'shu';

/**
 * A page is turned when nothing can happen on it any more. What is for
 * another page breaks a heart. On the last one there are two dangers.
 */
export default class Level28832 extends PartInfoLevelBase<typeof scene> {
  protected override readonly takers = [onto] as const;
  protected override readonly boxes = {
    naozhong: { id: 1, onto },
    shouji: { id: 2, onto },
    beizi: { id: 3, onto },
    zhuantou: { id: 4, onto },
    shexiang: { id: 5, onto },
    kafei: { id: 6, onto, brings: ['mojing'] },
    xijie: { id: 7, onto },
    mojing: { id: 8, hold: 1 },
  } as const;

  /** Whoever reads wants to see the page. */
  override get overhead(): readonly Node[] {
    return this.isDecided ? super.overhead : [...super.overhead, this.at('shu')];
  }

  /** Nobody complains of a mirror that is silent already. */
  protected override async tell(...names: string[]) {
    await super.tell(...names.filter(name => name !== '7_2' || !this.completed.has(8)));
  }
}
