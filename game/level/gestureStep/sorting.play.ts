// How somebody sorts who knows whom each thing suits, and now and then gives one to the other on purpose.

import type { Player } from '../../../player/player.ts';

type Sorter = Player<'itemPlate' | 'itemList' | 'area1' | 'area2'>;

/** Some pairs come in another order each time. Answers how many came before the wrong one. */
export const giving =
  (forLeft: string) =>
  async (player: Sorter, count: number, wrong?: string): Promise<number> => {
    let before = 0;
    for (let given = 0; given < count; given++) {
      await player.until(() => player.sees('itemPlate'), 'nothing comes');
      const thing = player.reads('itemPlate');
      if (thing === wrong) before = given;
      const isLeft = forLeft.split(' ').includes(thing) !== (thing === wrong);
      const [item] = player.looksAt('itemList');
      await player.drag(item!.name as 'itemPlate', isLeft ? 'area1' : 'area2');
    }
    return before;
  };
