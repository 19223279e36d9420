import { drawUi } from '../../art/index.ts';
import { component, group, type Place, picture, type Thing, words } from './scene.ts';

/** A coin and a number, which stands on `label`. */
export const purse = (label: string, place: Place = {}): Thing =>
  group(
    {
      plate: picture(drawUi('pill', 190, 64), { at: [0, 0] }),
      imgGoldIcon: picture(drawUi('coin', 36), { at: [-82, 0] }),
      [label]: words('0', { letters: 34, color: '#ffffff' }, { at: [22, 0], size: [124, 48] }),
    },
    { size: [190, 72], ...place },
  );

/** The player's gold, at the upper left. */
export const goldCounter = (place: Place = {}): Thing =>
  purse('lbGold', { ...place, has: [component('common_goldNode'), ...(place.has ?? [])] });
