/*
 * Gives seven things back to seven neighbours by a plain table, leaving the course of play to the
 * base class.
 */
import type scene from './Level-29109.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** What a neighbour holds gives him away. */
export default class Level29109 extends PartInfoLevelBase<typeof scene> {
  /**
   * As many as there are ids in `boxes`, 1 to 7.
   */
  protected override readonly partInfo = 7;
  protected override readonly takers = ['n1', 'n2', 'n3', 'n4', 'n5', 'n6', 'n7'] as const;
  protected override readonly boxes = {
    xian: { id: 1, onto: 'n1' },
    gen: { id: 2, onto: 'n2' },
    waimai: { id: 3, onto: 'n3' },
    boli: { id: 4, onto: 'n4' },
    ke: { id: 5, onto: 'n5' },
    tong: { id: 6, onto: 'n6' },
    sheng: { id: 7, onto: 'n7' },
  } as const;
}
