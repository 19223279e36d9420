import type scene from './Level-28594.scene.ts';
import { type Check, judgePlays } from './underGlass.play.ts';

const checks: readonly Check[] = [
  [0, 111, 112],
  [0, 211, 212],
  [0, '311:tap', 312, 313],
  [0, 411, 412],
  [0, 511, 512],
  [0, '601:up', 611, 612, '613:mao'],
];

export const { win, lose, loseEarly } = judgePlays<typeof scene>(...checks);

/** The hat is for whoever has something to hide under it. */
export const { win: loseHat } = judgePlays<typeof scene>(...checks.slice(0, 5), [0, '601:up', 611, 612, '622:mao']);
