// Thirty products on one face, and two hours later she looks exactly as before: the bottle without a label was make-up remover.
// All that can be seen of it is seen until then. The tape
// lifts nothing: it keeps her mouth shut.

import { dot, line, oval, path, rect, repeat } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, moving, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  fitted,
  fullLength,
  group,
  noted,
  picture,
  portrait,
} from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { closing } from './chart.scene.ts';
import { placing } from './placing.scene.ts';

/** Without a pattern, so that it goes on behind the window at any scale. */
const wall = drawing(
  () => rect(COVERED.x, COVERED.y, COVERED.width, COVERED.height, '#dceff2'),
  () => COVERED,
);
/**
 * The common mark of a place. With its stroke the ring has a radius of 36.5 and stays within the
 * box of 80. The other marks borrow this box, so whatever sticks out of it, such as hair from -62
 * to 130, doesn't make the ring smaller.
 */
const spot = drawing(
  () => dot(40, 40, 34, '#ffffff', 'opacity=".75" stroke="#f2607c" stroke-width="5" stroke-dasharray="12 8"'),
  () => ({ x: 0, y: 0, width: 80, height: 80 }),
);
/** What the plaster is for. */
const pimple = drawing(() => spot.svg() + dot(40, 40, 12, '#f2607c') + dot(37, 36, 4, '#ffffff'), spot.box);
/**
 * Serves twice: alone as the hair tie to be joined, and under the ribbon as half of the finished
 * hair flower.
 */
const band = drawing(
  () => dot(40, 40, 30, 'none', 'stroke="#6b48a8" stroke-width="14"'),
  () => ({ x: 0, y: 0, width: 80, height: 80 }),
);
/** Tried there once, and cleaner ever since. */
const clean = collage([spot, 0, 0, 80], ['icon:sparkles', 0, 0, 52]);
/** A short night, seen below one eye as a bag and below the other as a ring. */
const bag = drawing(() => oval(40, 40, 92, 40, '#eeb088', 'stroke="#c98a68" stroke-width="5"') + spot.svg(), spot.box);
/**
 * The shade is painted before the spot, whose white has an opacity of .75, so a quarter of it
 * still shows through.
 */
const ring = drawing(() => oval(40, 36, 88, 30, '#7d6a8c', 'opacity=".75"') + spot.svg(), spot.box);
/** The white tip that wants dye. */
const whiteTip = drawing(
  () =>
    path('M40 -100C14 -40 4 20 10 84H70C76 20 66 -40 40 -100Z', '#dcd8e6') +
    line('36,-40 26,20 28,84', '#a9a3b8', 4) +
    line('46,-30 52,20 50,84', '#a9a3b8', 4) +
    spot.svg(),
  spot.box,
);
/** Just out of bed, until it is brushed. */
const ruffled = drawing(
  () =>
    [
      '-40,62 -62,44',
      '-30,50 -24,20',
      '-14,44 -40,24',
      '-6,48 0,78',
      '6,30 26,2',
      '22,26 2,4',
      '44,20 50,-8',
      '56,30 50,62',
      '60,26 86,4',
      '80,34 72,6',
      '92,44 122,40',
      '100,56 98,84',
      '110,62 130,46',
    ]
      .map(hair => line(hair, '#5a3a30', 8))
      .join('') + spot.svg(),
  spot.box,
);
/** Each product, where it goes, and what she says. The earrings are not a pair. */
const PRODUCTS: readonly (readonly [
  name: string,
  icon: Art | PropName,
  where: string,
  x: number,
  y: number,
  says?: string,
])[] = [
  ['发际线粉', 'compact', '往后退的那条线', 0, 350, '头发又往前长了一步'],
  ['眉笔', 'browPencil', '刮过头的', -220, 150, '左边画好了，右边看心情'],
  ['眉刷', 'icon:paintbrush', '刚睡醒炸毛的', 220, 150, '左眉右眉，从来不熟'],
  ['眼影', 'eyePalette', '爱打架的', -190, 10, '二十四色，挑了肉色'],
  ['眼线笔', 'icon:pen', '翘不高的', 340, -20, '画了八遍，总算看不出来'],
  ['睫毛膏', 'mascara', '太短的睫毛', -340, -20, '别说话，一眨眼就得重来'],
  ['假睫毛', 'falseLashes', '掉光的睫毛', 190, 10, '一扇，桌上的纸都跑了'],
  ['眼霜', 'creamJar', '下垂的袋子', -180, -230, '包里的包，就它最贵'],
  ['遮瑕膏', 'tube', '熊猫那一圈', 180, -230, '昨晚追剧的证据，没了'],
  ['高光', 'icon:glowing-star', '塌下去的山', 0, -50, '鼻子亮了，省盏灯'],
  ['黑头贴', drawProp('plasterPad', { color: 'sky' }), '草莓鼻头', 0, -200, '一二三，撕的是我的魂'],
  ['腮红', 'icon:peach', '没睡醒的脸', -320, -260, '要那种刚跑完步的红'],
  ['痘痘贴', 'icon:adhesive-bandage', '小痘痘', 320, -260, '它比我先到，比我晚走'],
  ['口红', 'lipstick', '印杯子的', -135, -366, '这支叫裸色，涂了等于没涂'],
  ['唇线笔', 'icon:pencil', '下撇的角', 145, -366, '画大了，像刚吃完辣条'],
  ['修容粉', 'makeup', '圆圆的下巴', 0, -530, '下巴尖了，戳到自己了'],
  ['提拉贴', 'tape', '关不上的', 5, -410, '呜呜，呜呜呜'],
  ['颈霜', drawProp('creamJar', { color: 'teal' }), '长年轮的脖子', 0, -680, '脖子和脸，得是一家人'],
  ['香水', 'perfume', '路过没人回头', -400, -680, '喷完，得像刚洗过澡'],
  ['防晒霜', 'tube', '怕黑的', 400, -680, '屋里没太阳，万一呢'],
  ['月亮耳环', 'icon:crescent-moon', '过十五就瘦的', -480, -130, '一边一个，不是一对'],
  ['星星耳环', 'icon:star', '听人许愿的', 480, -130, '找不着另一只，就叫混搭'],
  ['定妆喷雾', 'sprayBottle', '一出汗就花的', 0, 190, '这脸今天不许动了'],
  ['护发油', 'oilBottle', '渴了的发梢', -500, -420, '咕咚一口，半瓶没了'],
  ['蓬松粉', 'icon:salt', '趴着的头顶', 0, 600, '头发多了，帽子小了一号'],
  ['染发膏', drawProp('tube', { color: 'purple' }), '白了的发梢', 500, -420, '白的染成黑的，谁也没发现'],
  ['', 'icon:lotion-bottle', '', 260, -460, '咦，越抹越干净'],
  ['头花', collage([band, 0, 0, 80], ['icon:ribbon', 0, 0, 96]), '空着的鬓角', -400, 330, '随手一夹，夹了二十分钟'],
];
/**
 * 28, as the hair flower is the last of PRODUCTS and has to stay there. Its two parts take the
 * next numbers, 29 and 30, which `vain` writes out.
 */
const HAIR_FLOWER = PRODUCTS.length;
/** Make-up isn't seen, these are. */
const WORN = ['月亮耳环', '星星耳环', '头花'];
/**
 * The map reaches 590 to each side and 780 up and down. The farthest places, at 500 and 680 with
 * half their size of 96, end at 548 and 728 and so fit in.
 */
const SIZE = [1180, 1560] as const;
/** What is seen of it, by the numbers of the products, until the last bottle takes it all off. */
const PAINT: { readonly [product: number]: () => string } = {
  // Drawn with heights growing downwards from the middle of the face, while the places in PRODUCTS
  // grow upwards: the forehead, at 350 there, is around -350 here. Products without an entry leave
  // no trace on the face.
  1: () => path('M0 -450L-300 -310L-290 -250Q-110 -300 0 -242Q110 -300 290 -250L300 -310Z', '#3a2c3a'),
  // Goes over the shaved patch too, as the paints lie in front of it.
  2: () => line('-320,-104 -210,-174 -90,-134', '#2a1a1a', 50),
  // Not the left brow mirrored: it begins at -152 where the other ends at -134, in keeping with
  // the remark that the two were never close.
  3: () => line('90,-152 210,-180 330,-92', '#2a1a1a', 50),
  4: () => [-187, 187].map(x => oval(x, 0, 130, 62, '#7a4fd0', 'opacity=".75"')).join(''),
  5: () => line('-290,80 -400,0', '#1d1420', 22) + line('290,80 400,0', '#1d1420', 22),
  // Five lashes on the left eye. The roots are 40 apart and the tips 48, so they fan out: the
  // first leans 15 inwards, the last 17 outwards.
  6: () =>
    repeat(5, i =>
      line(
        [
          [-110 - i * 40, 10],
          [-95 - i * 48, -55],
        ],
        '#1d1420',
        8,
      ),
    ),
  // The same for the right eye, but longer and thicker: they rise 80 instead of 65, with a stroke
  // of 12 instead of 8.
  7: () =>
    repeat(5, i =>
      line(
        [
          [110 + i * 40, 10],
          [90 + i * 50, -70],
        ],
        '#1d1420',
        12,
      ),
    ),
  8: () => oval(-187, 225, 100, 30, '#ffffff', 'opacity=".85"'),
  9: () => oval(187, 225, 100, 30, '#fff0cf', 'opacity=".9"'),
  10: () => oval(0, 70, 24, 100, '#ffffff', 'opacity=".8"'),
  12: () => [-330, 330].map(x => dot(x, 275, 80, '#ff3d6e', 'opacity=".75"')).join(''),
  // Its place is [320, -260]: the same point with the height turned round.
  13: () => dot(320, 260, 34, '#f3d9a4', 'stroke="#c99a5b" stroke-width="6"'),
  // Only an outline is painted, so her own mouth stays visible inside it.
  14: () =>
    path('M-180 300Q0 350 180 300Q130 490 0 490Q-130 490 -180 300Z', 'none', 'stroke="#d3122f" stroke-width="40"'),
  // Reaches to 236 at each side where the lipstick ends at 180: she says herself that it came out
  // too large.
  15: () =>
    path('M-236 262Q0 336 236 262Q170 514 0 514Q-170 514 -236 262Z', 'none', 'stroke="#8c1233" stroke-width="20"'),
  // 420 wide, it hides the mouth and most of the lipstick, while the corners of the lip liner, at
  // 236, still look out beyond 210.
  17: () =>
    rect(-210, 312, 420, 168, '#f2c94c', 10) +
    line('-186,330 -186,462', '#d9a62e', 6) +
    line('186,330 186,462', '#d9a62e', 6),
  25: () =>
    path('M-270 -520C-310 -640 -170 -690 -110 -655C-60 -720 70 -720 110 -655C170 -690 310 -640 270 -520Z', '#3a2c3a'),
  // Being last here changes nothing: Object.entries goes through whole-number keys in ascending
  // order, so 16 comes before 17 and 25.
  16: () => line('-300,400 -130,550', '#9a6238', 46) + line('300,400 130,550', '#9a6238', 46),
};
/**
 * One box for all paints and the shaved patch, with its middle at 0. So each is put at [0, 0] with
 * the same scale and still lands on its own spot; with a box of its own, a brow would slip to the
 * middle of the face.
 */
const FACE = { x: -600, y: -600, width: 1200, height: 1200 } as const;
/** Half of her left brow went with the razor, and no make-up remover brings it back. */
const shaved = drawing(
  () => line('-318,-92 -284,-124 -238,-150', '#ffcfa8', 60),
  () => FACE,
);
/** The last bottle takes off what is there, whenever it comes, and what is put on later is seen until the end. */
const painted = Object.fromEntries(
  Object.entries(PAINT).map(([product, paint]) => {
    // Used three times: at the start, with the last bottle and at the win.
    const off = { hides: ['paint'] } as const;
    const what = drawing(paint, () => FACE);
    // 27 is the nameless bottle's position in PRODUCTS and has to follow it. PAINT may have no
    // entry 27: the fixed key comes after the computed one and would replace its `shows`.
    const acts = { animation: off, [`at_${product}`]: { shows: ['paint'] } as const, at_27: off, at_win: off };
    return [`paint${product}`, figure(moving({ paint: { what, hidden: true } }, acts), { at: [0, 0] })];
  }),
);
const her = fullLength(person('beauty', { wears: 'blouse', mood: 'happy' }));
/**
 * Placed at 700 - HEIGHT / 2, she has the top of her picture at 700 whatever her height: with 4000
 * the middle would be at -1300. The places and paints have fixed coordinates measured on this
 * face, so another 4050 would move it away from under them.
 */
const [WIDTH, HEIGHT] = fitted(her, 4050);

/**
 * The two parts come before the products and name each other: 29 joins 28 + 2 = 30, and 30 joins
 * 28 + 1 = 29; either way they make 28. The special marks are found by the hint's text, so a hint
 * reworded in PRODUCTS alone falls back to the plain spot. Earrings and hair flower keep their
 * icon when placed, the others leave null and show by their paint, if they have one. In `behind`
 * the order is wall, girl, shaved patch, paints: the patch has to cover her brow, and the pencil
 * the patch.
 */
export default placing({
  id: 29883,
  name: '化妆台三十件',
  title: '化个看不出来的妆',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 640,
    of: {
      mirror: picture(backdrop('bathroom'), { size: [1500, 1900] }),
      her: picture(portrait(person('beauty', { wears: 'blouse', mood: 'happy' })), { at: [-110, 0], size: 280 }),
      brush: picture('mascara', { at: [170, 0], size: 220 }),
    },
  },
  hints: { goes: true, letters: 30, width: 200 },
  set: { isRandomList: true },
  teller: 'woman',
  bubbles: {},
  lines: {
    curled: ['', '睫毛够翘了，是眼尾不翘'],
    start: ['', '今天就随便抹两下'],
    [`join_${HAIR_FLOWER}`]: ['', '合在一起，才卡得住头发'],
    win: ['', '哇，你今天素颜呀'],
    win2: ['', '两小时，全白抹了'],
  },
  vain: {
    place1: { item25: ['', '站起来了，没往前走'] },
    place2: { item3: ['', '就剩半截，没毛可刷'] },
    place3: { item2: ['', '都炸毛了，越画越炸'] },
    place5: { item6: 'curled', item7: 'curled' },
    place6: { item7: ['', '短的刷一刷，掉光的才贴'] },
    place7: { item6: ['', '都掉光了，刷啥'] },
    place8: { item9: ['', '黑的遮得住，袋子遮不住'], item17: ['', '这一提，眼睛闭不上了'] },
    place9: { item8: ['', '眼霜得抹三个月，来不及了'] },
    place10: { item16: ['', '越抹越暗，山更塌了'] },
    place13: { item9: ['', '颜色遮住了，包还鼓着'] },
    place15: { item14: ['', '涂红了，还是往下撇'], item17: ['', '再往上提，就笑到耳朵了'] },
    place16: { item17: ['', '它圆它的，提不走'] },
    place17: { item14: ['', '涂红了，它话更多'], item15: ['', '描了个边，还在说'] },
    place18: { item8: ['', '眼霜抹脖子，抹不起'] },
    place20: { item9: ['', '这是怕晒黑，还没黑呢'] },
    place21: { item22: ['', '星星一年到头都不瘦'] },
    place22: { item21: ['', '许愿得找流星，找它没用'] },
    place23: { item20: ['', '没出门，晒不着，是热的'] },
    place24: { item26: ['', '它是渴，不是老'] },
    place26: { item24: ['', '喝饱了，也还是白的'] },
    place25: { item1: ['', '够黑了，就是站不起来'] },
    place28: {
      item1: ['', '头发不缺，缺个戴的'],
      item29: ['', '就一个圈，太素了'],
      item30: ['', '好看是好看，一松手就掉'],
    },
    brought: ['', '弄错地方了，重来'],
  },
  map: { size: SIZE, closest: 0.8, around: { room: picture(wall) } },
  behind: {
    wall: picture(wall, { size: [1500, 1900] }),
    girl: picture(her, { at: [0, 700 - HEIGHT / 2], size: [WIDTH, HEIGHT] }),
    shaved: picture(shaved),
    painted: group(painted),
  },
  before: { after_win2: closing(noted('icon:lotion-bottle', '卸妆水'), '标签找到了') },
  cards: [
    ...(
      [
        [HAIR_FLOWER + 1, '发圈', band, '蝴蝶结', 2],
        [HAIR_FLOWER + 2, '蝴蝶结', 'icon:ribbon', '发圈', 1],
      ] as const
    ).map(([id, name, icon, other, by]) => ({
      id,
      name,
      icon,
      joins: HAIR_FLOWER + by,
      makes: HAIR_FLOWER,
      tip: toDrag(name, `${other}上`),
    })),
    ...PRODUCTS.map(([name, icon, where, x, y, says], i) => ({
      id: i + 1,
      name,
      icon,
      hint: where,
      at: [x, y] as const,
      size: 96,
      empty:
        {
          小痘痘: pimple,
          刚睡醒炸毛的: ruffled,
          下垂的袋子: bag,
          熊猫那一圈: ring,
          白了的发梢: whiteTip,
          '': clean,
        }[where] ?? spot,
      full: WORN.includes(name) ? icon : null,
      tip: where ? toDrag(name, quoted(where)) : '拖动没标签的瓶子到右脸边',
      ...(says && { says: ['', says] as const }),
    })),
  ],
});
