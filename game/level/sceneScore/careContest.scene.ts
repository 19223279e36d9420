// Two people are looked after at once. Each has a board, which shows in the end how he is.

import { drawUi } from '../../../art/index.ts';
import { group, picture, type Thing } from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

interface Looks {
  /** Around the middle of the board, which is 300 wide and 560 high. */
  readonly lost: Items;
  readonly won: Items;
  /** As he is when the other one has got a trap; `leftNow` or `rightNow` stands for him. */
  readonly now: Items;
}
const board = (x: number, { lost, won, now }: Looks): Thing =>
  picture(
    drawUi('card', 366, 660),
    { at: [x, -90], hidden: true },
    { lost: group(lost), won: group(won), now: group(now) },
  );

export const resultBoards = (left: Looks, right: Looks) =>
  ({ leftResultBg: board(-186, left), rightResultBg: board(186, right) }) as unknown as {
    readonly leftResultBg: Item;
    readonly rightResultBg: Item;
  };
