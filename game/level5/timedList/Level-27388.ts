/*
 * Supplies DubbingLevelBase with two tables keyed to the cards: the gesture that opens a thing and
 * the cards it comes after, and the line that goes with a card.
 */
import { DubbingLevelBase } from './DubbingLevelBase.ts';
import type scene from './Level-27388.scene.ts';

export default class Level27388 extends DubbingLevelBase<typeof scene> {
  protected override readonly openers = {
    cake: { by: 'hold', after: [10, 11] },
    door: { by: 'right', after: [13] },
    quilt: { by: 'hold', after: [] },
  } as const;
  protected override readonly voiced = {
    1: 'start',
    2: 'start2',
    3: 'scene2',
    4: 'scene2_2',
    5: 'scene3',
    6: 'scene3_2',
    7: 'scene4',
    8: 'scene4_2',
    10: 'scene5',
    12: 'cake',
    13: 'scene6',
    14: 'door',
  };
}
