// A shopkeeper does his accounts in idioms, since he is bad at figures. The sum is nine oxen and a hair.
// Figures that belong together, as everybody has learnt them.

import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const icon = (name: string, x: number, y: number, size: number) => picture(`icon:${name}`, { at: [x, y], size });

export default wordHalvesScene({
  id: 24920,
  name: '成语来算账',
  title: '把成语里的账算清',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: { room0: picture(backdrop('shop')), a0: icon('ox', -90, 0, 190), b0: icon('feather', 110, 0, 150) },
  },
  bubbles: {},
  lines: { start: ['', '老板不会算账，只会背成语'], end: ['', '算完了，总共九头牛，少一根毛'] },
  place: size => picture('plate', { size }),
  list: [
    ['九牛', '一毛', { a: icon('ox', -22, 14, 104), b: icon('feather', 26, -20, 96) }],
    ['一石', '二鸟', { a: icon('rock', -22, 14, 104), b: icon('bird', 26, -20, 96) }],
    ['三头', '六臂', { a: icon('nerd-face', -22, 14, 104), b: icon('flexed-biceps', 26, -20, 96) }],
    ['四面', '八方', { a: icon('compass', -22, 14, 104), b: icon('world-map', 26, -20, 96) }],
    ['五颜', '六色', { a: icon('rainbow', -22, 14, 104), b: icon('artist-palette', 26, -20, 96) }],
    ['七上', '八下', { a: icon('up-arrow', -22, 14, 104), b: icon('down-arrow', 26, -20, 96) }],
    ['十全', '十美', { a: icon('hundred-points', -22, 14, 104), b: icon('sparkles', 26, -20, 96) }],
    ['百发', '百中', { a: icon('bow-and-arrow', -22, 14, 104), b: icon('bullseye', 26, -20, 96) }],
    ['千军', '万马', { a: icon('crossed-swords', -22, 14, 104), b: icon('horse', 26, -20, 96) }],
    ['七手', '八脚', { a: icon('open-hands', -22, 14, 104), b: icon('footprints', 26, -20, 96) }],
    ['一刀', '两断', { a: icon('kitchen-knife', -22, 14, 104), b: icon('scissors', 26, -20, 96) }],
    ['两面', '三刀', { a: icon('performing-arts', -22, 14, 104), b: icon('dagger', 26, -20, 96) }],
  ],
  game: { room: picture(backdrop('shop')) },
});
