// The stairs before a throne, on which a whole court finds room.

import { rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { picture } from '../../../workshop/kit/index.ts';

const [WIDE, HIGH] = [1400, 2000];
const TREAD = 34;

/** One step for each row of people, from the back to the front: where their feet are. */
export const stairs = (...feet: readonly number[]) =>
  picture(
    drawing(
      () =>
        feet
          .map(
            y =>
              rect(-WIDE / 2, -y - TREAD, WIDE, HIGH / 2, '#d9a184') +
              rect(-WIDE / 2, -y + TREAD - 6, WIDE, HIGH / 2, '#b8765f') +
              rect(-150, -y - TREAD, 300, HIGH / 2, '#d0605a', 0, 'opacity=".55"'),
          )
          .join(''),
      () => ({ x: -WIDE / 2, y: -HIGH / 2, width: WIDE, height: HIGH }),
    ),
    { at: [0, 0] },
  );
