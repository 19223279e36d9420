import type scene from './Level-28530.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose } = judgePlays<typeof scene>(
  [0, 111, 121],
  [1, 211, 221],
  [0, 311, 321],
  [1, 411, 421],
  [0, '501:right', 511, 521],
  [1, 611, 621],
  [0, 711, 721],
  [1, '801:down', 811, 821],
  [0, '901:feng', 911, 921],
);

/** One look at each pair is enough for whoever knows. */
export const { win: winAtASight } = judgePlays<typeof scene>(
  [0, 111],
  [1, 211],
  [0, 311],
  [1, 411],
  [0, '501:right', 511],
  [1, 611],
  [0, 711],
  [1, '801:down', 811],
  [0, '901:feng', 911],
);
