// Fifteen products, each applied twice, make thirty. Two hours later she looks exactly as before, and that was the idea.

import { dot } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const spot = drawing(
  () => dot(40, 40, 34, '#ffffff', 'opacity=".75" stroke="#f2607c" stroke-width="5" stroke-dasharray="12 8"'),
  () => ({ x: 0, y: 0, width: 80, height: 80 }),
);
const band = drawing(
  () => dot(40, 40, 30, 'none', 'stroke="#6b48a8" stroke-width="14"'),
  () => ({ x: 0, y: 0, width: 80, height: 80 }),
);
const on = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  where: string,
  at: readonly [number, number],
  says: string,
) =>
  ({
    id,
    name,
    icon,
    hint: where,
    at,
    size: 76,
    empty: spot,
    full: null,
    says: ['she', says],
    tip: `拖动${name}到${where}`,
  }) as const;

export default placing({
  id: 29883,
  name: '化妆台三十件',
  title: '化个看不出来的妆',
  levelType: '搞笑',
  view: { at: [0, 0], width: 700 },
  hints: { goes: true },
  bubbles: {
    she: { at: [60, -330], voice: 'woman' },
    friend: { at: [-300, -395], voice: 'woman' },
  },
  lines: {
    start: ['she', '今天就随便抹两下'],
    join_13: ['she', '合在一起才卡得住头发'],
    win: ['friend', '哇，你今天素颜呀'],
    win2: ['she', '对呀，洗了把脸就来了'],
  },
  vain: { else: ['she', '抹错了，擦掉重来'] },
  behind: {
    room: picture(backdrop('bathroom')),
    girl: figure(
      person('beauty', { wears: 'blouse', mood: 'happy', acts: { at_win2: { motion: 'idle', mood: 'smug' } } }),
      { at: [0, -1445], scale: 3.6 },
    ),
  },
  cards: [
    { id: 14, name: '发圈', icon: band, joins: 15, makes: 13, tip: '拖动发圈到蝴蝶结上' },
    { id: 15, name: '蝴蝶结', icon: 'icon:ribbon', joins: 14, makes: 13, tip: '拖动蝴蝶结到发圈上' },
    on(1, '发际线粉', 'compact', '发际线', [0, 250], '头发又往前长了一步'),
    on(2, '眉笔', 'browPencil', '眉毛', [-104, 184], '左边画好了，右边看心情'),
    on(3, '眼影', 'icon:artist-palette', '眼皮', [100, 124], '二十四色，挑了肉色'),
    on(4, '睫毛膏', 'icon:paintbrush', '睫毛', [-168, 92], '别说话，一眨眼就得重来'),
    on(5, '遮瑕膏', 'tube', '黑眼圈', [100, 12], '昨晚追剧的证据，没了'),
    on(6, '高光', 'icon:glowing-star', '鼻梁', [0, 44], '鼻子亮了，省盏灯'),
    on(7, '腮红', 'icon:peach', '脸蛋', [-160, -22], '要那种刚跑完步的红'),
    on(8, '口红', 'lipstick', '嘴唇', [0, -56], '这支叫裸色，涂了等于没涂'),
    on(9, '修容粉', 'makeup', '下巴', [104, -112], '下巴尖了，戳到自己了'),
    on(10, '耳环', 'earrings', '耳朵', [276, 40], '戴小的，显得没戴'),
    on(11, '颈霜', 'creamJar', '脖子', [0, -196], '脖子和脸，得是一家人'),
    on(12, '香水', 'perfume', '肩膀', [-240, -250], '喷完，得像刚洗过澡'),
    on(13, '发夹', 'hairClip', '头发', [-236, 210], '随手一夹，夹了二十分钟'),
  ],
});
