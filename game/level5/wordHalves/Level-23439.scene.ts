// A matchmaker for words: each lonely half finds the other one, and the wedding pictures look like neither.
// Each half has one that it belongs to.

import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const icon = (name: string, x: number, y: number, size: number) => picture(`icon:${name}`, { at: [x, y], size });

export default wordHalvesScene({
  id: 23439,
  name: '词语找对象',
  title: '给落单的字找到另一半',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: { room0: picture(backdrop('wedding')), a0: icon('dog-face', -90, 0, 190), b0: icon('fire', 110, 0, 190) },
  },
  bubbles: {},
  lines: { start: ['', '这些字都单身，帮它们找个伴'], end: ['', '都成了，照片谁也不像谁'] },
  place: size => picture('plate', { size }),
  list: [
    ['热', '狗', { a: icon('fire', -22, 14, 104), b: icon('dog-face', 26, -20, 96) }],
    ['斑', '马线', { a: icon('zebra', -22, 14, 104), b: icon('motorway', 26, -20, 96) }],
    ['壁', '虎', { a: icon('brick', -22, 14, 104), b: icon('tiger-face', 26, -20, 96) }],
    ['仙人', '掌', { a: icon('baby-angel', -22, 14, 104), b: icon('raised-hand', 26, -20, 96) }],
    ['猫头', '鹰', { a: icon('cat-face', -22, 14, 104), b: icon('eagle', 26, -20, 96) }],
    ['龙', '虾', { a: icon('dragon-face', -22, 14, 104), b: icon('shrimp', 26, -20, 96) }],
    ['蝴蝶', '结', { a: icon('butterfly', -22, 14, 104), b: icon('ribbon', 26, -20, 96) }],
    ['天', '牛', { a: icon('cloud', -22, 14, 104), b: icon('ox', 26, -20, 96) }],
    ['河', '马', { a: icon('water-wave', -22, 14, 104), b: icon('horse-face', 26, -20, 96) }],
    ['鸭舌', '帽', { a: icon('duck', -22, 14, 104), b: icon('billed-cap', 26, -20, 96) }],
    ['牛仔', '裤', { a: icon('cow-face', -22, 14, 104), b: icon('jeans', 26, -20, 96) }],
    ['向日', '葵', { a: icon('sun-with-face', -22, 14, 104), b: icon('sunflower', 26, -20, 96) }],
  ],
  game: { room: picture(backdrop('wedding')) },
});
