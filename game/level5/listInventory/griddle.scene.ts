// Cleaning a thing as dirty as a griddle of thirty years takes twelve steps, before anything is cooked on it.

import { drawProp } from '../../../art/index.ts';
import { collage, type Says } from '../../../workshop/kit/index.ts';

const cut = (fruit: 'lemon' | 'onion' | 'coconut') =>
  collage([`icon:${fruit}`, -14, -8, 74], ['icon:kitchen-knife', 30, 18, 66]);

export const CLEANERS = {
  shovel: ['spatula', '铲子'],
  cleaner: ['detergent', '清洁剂'],
  can: [drawProp('sprayBottle', { full: 0 }), '空喷壶'],
  spray: [drawProp('sprayBottle', { on: 1 }), '清洁喷壶'],
  rag: ['rag', '抹布'],
  lemon: [cut('lemon'), '切开的柠檬'],
  wool: ['wool', '钢丝球'],
  scraper: ['scraper', '刮板'],
  onion: [cut('onion'), '切开的洋葱'],
  tissue: ['icon:roll-of-paper', '纸巾'],
  coconut: [cut('coconut'), '切开的椰子'],
} as const;

/** Cleaning is over once the player begins to cook. */
export const CLEANING = [1, 4, 5, 7, 8, 9, 10, 11, 12] as const;
type Part = (typeof CLEANING)[number] | 2 | 3 | 6;

/**
 * Steam helps, as long as nobody has begun to scrub without it. Cleaner
 * or can alone spoil it, as they only make one bottle together.
 */
export const scrubbing = <B extends string>(onto: string, wrong: string, says: { readonly [part in Part]: Says<B> }) =>
  [
    { id: 1, takes: 'shovel', onto, works: 'rub', says: says[1] },
    { id: 4, takes: 'spray', onto, works: 'dab', after: 1, says: says[4] },
    { id: 5, takes: 'rag', onto, works: 'rub', after: 4, says: says[5] },
    { id: 6, of: 'switchBox', by: 'tap', tips: '点击蒸汽开关', says: says[6] },
    { id: 7, takes: 'lemon', onto, works: 'hit', ends: 6, says: says[7] },
    { id: 8, takes: 'wool', onto, works: 'rub', ends: [6, 7], says: says[8] },
    { id: 9, takes: 'scraper', onto, works: 'rub', ends: [6, 8], says: says[9] },
    { id: 10, takes: 'onion', onto, works: 'hit', after: 9, says: says[10] },
    { id: 11, takes: 'tissue', onto, works: 'rub', after: 10, says: says[11] },
    { id: 12, takes: 'coconut', onto, works: 'hit', after: 11, says: says[12] },
    { id: 2, takes: 'cleaner', onto, works: 'pour', trap: wrong, says: says[2] },
    { id: 3, takes: 'can', onto, works: 'dab', trap: wrong, says: says[3] },
  ] as const;
