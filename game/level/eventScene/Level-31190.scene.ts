// The man with her parcel is due at three, and a video has fourteen steps to a face for that. He leaves the parcel at the door.

import { dot, line, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  carried,
  figure,
  group,
  picture,
  shelf,
  triesLeft,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { eventScene, touched } from './eventScene.scene.ts';

const lashes = drawing(() =>
  [-34, 34]
    .map(
      x =>
        line(
          [
            [x - 28, 12],
            [x, 0],
            [x + 28, 12],
          ],
          '#3c2a33',
          6,
        ) +
        repeat(5, i =>
          line(
            [
              [x - 24 + i * 12, 6 - (2 - Math.abs(i - 2)) * 3],
              [x - 34 + i * 17, -20 - (2 - Math.abs(i - 2)) * 5],
            ],
            '#3c2a33',
            5,
          ),
        ),
    )
    .join(''),
);

/** Things for her face: their names, how the video asks for them, and what she says to each. */
const STEPS: readonly (readonly [PropName | Art, string, string, string])[] = [
  ['bunnyEars', '发箍', '第一步，长对耳朵，撩开头发', '脸怎么肿了，昨晚那碗泡面'],
  ['shower', '花洒', '给脸下场小雨', '有点凉，人醒了'],
  ['towel', '毛巾', '雨停了，别用袖子', '等下，这条是擦脚的吗'],
  ['sheetMask', '面膜', '躺平，谁逗你都别笑', '别逗我笑，要裂了'],
  ['medicineBottle', '精华', '按滴算钱的，手别抖', '一滴就是一顿饭'],
  ['icon:eye', '美瞳', '戴进去就放电，别揉', '亮了，看谁都帅'],
  ['tape', '瘦脸贴', '脸还肿着，往耳朵后面藏藏', '对了，快递备注我写的啥来着'],
  ['compact', '粉底', '先刷墙，再补洞', '手重了，像刚和完面'],
  ['creamJar', '遮瑕膏', '墙刷好了，就剩几个洞', '盖住了，谁也别凑近看'],
  ['eyePalette', '眼影', '给眼皮刷个晚霞', '刚睡醒的样子，画了半小时'],
  [lashes, '假睫毛', '借两把扇子，眨一下凉三分', '我一眨眼，脸都凉快了'],
  ['lipstick', '唇油', '嘴要像刚啃完红烧肉', '不是果冻，别舔'],
  ['makeup', '腮红', '脸要像刚跑完八百米', '太多了，像喝了二两'],
  ['hairClip', '卷发夹', '收工前，夹出大波浪', '好了，几点了'],
];
const asks = Object.fromEntries(STEPS.map(([, , asked], i) => [`hint_${i + 1}`, ['video', asked]])) as {
  readonly [hint in `hint_${number}`]: readonly ['video', string];
};
/** They lie about, in no order. */
const liesAt = (i: number) => {
  const place = (i * 5 + 3) % STEPS.length;
  return [((place % 7) - 3) * 102, -500 - Math.floor(place / 7) * 106] as const;
};
const items = STEPS.map(([what], i) => [`item${i + 1}`, carried(what, { at: liesAt(i), size: [84, 84] })] as const);

/** Few of them, and pale. */
const fading = drawing(() =>
  [
    [-36, 0],
    [-25, 12],
    [26, 4],
    [37, 14],
  ]
    .map(([x, y]) => dot(x!, y!, 4, '#e0a58c'))
    .join(''),
);
/** Hair that hangs into her eyes. */
const strands = drawing(
  () =>
    line('-46,-40 -36,0 -42,40', '#7a4a32', 7) +
    line('-14,-46 -20,-10 -16,22', '#7a4a32', 7) +
    line('44,-40 38,0 46,36', '#7a4a32', 7),
);
/** Looks that come and go with the steps, as "change" names them. */
const LOOKS = {
  before_1: { icon: strands, at: 'face', size: 92, dy: -14, z: 97 },
  fagu: { look: 'bunnyEarsHat', hidden: true },
  lian_pang: { look: 'puffyCheeks', hidden: true },
  huichen: { look: 'dirty' },
  shuize: { look: 'wet', hidden: true },
  mianmo: { icon: 'draw:sheetMask', at: 'face', size: 124, dy: 8, hidden: true },
  mianmoguangze: { icon: 'sparkles', at: 'face', size: 34, dx: 46, dy: 22, hidden: true },
  mianmoguangze_shou: { icon: 'sparkles', at: 'face', size: 28, dx: 22, dy: 20, hidden: true },
  queban: { look: 'freckles' },
  baidian: { icon: fading, at: 'face', size: 85, dy: 20, hidden: true },
  meitong: { icon: 'star', at: 'face', size: 16, dx: 33, dy: 2, hidden: true },
  meitong2: { icon: 'star', at: 'face', size: 16, dx: -31, dy: 2, hidden: true },
  shouliantie: { look: 'plaster', hidden: true },
  lian_huang: { look: 'eyeBags', hidden: true },
  lian_bai: { look: 'facePaint', color: 'white', hidden: true },
  yanying: { look: 'makeup', hidden: true },
  jiajiemao: { look: 'lashes', hidden: true },
  kouhong: { look: 'lipstick', hidden: true },
  saihong: { icon: 'pink-heart', at: 'face', size: 20, dx: -42, dy: 30, hidden: true },
  saihong2: { icon: 'pink-heart', at: 'face', size: 20, dx: 42, dy: 30, hidden: true },
  zhibanjia: { icon: 'draw:hairClip', at: 'head', size: 60, dx: 54, dy: 20, hidden: true },
  toufa: { hair: 'bun' },
  toufa2: { hair: 'wavy', hidden: true },
  after_lose: { look: 'mask', hidden: true },
} as const;

export default eventScene({
  id: 31190,
  name: '十四步护肤法',
  title: '照着视频做14步',
  loses: { at: 8, back: 'mistake' },
  levelType: '变美',
  view: { at: [0, 62], width: 660 },
  messageAt: [0, -390],
  bubbles: {
    video: { at: [-230, 210], who: 'phone', voice: 'woman' },
    she: { at: [110, 190], who: 'mainRoleSp', mood: 'happy' },
  },
  lines: {
    start: ['she', '快递员三点到，我得收拾下'],
    ...asks,
    wrong: ['video', '别急，还没到这一步'],
    wrong_2: ['she', '视频没说这个，我再听听'],
    wrong_3: ['video', '顺序错了，脸不认'],
    lose: ['she', '八回都错，我戴口罩算了'],
    win: ['video', '您的快递，已放门口'],
    win2: ['she', '备注是我写的，放门口别敲门'],
  },
  steps: STEPS.map(([, name, , says], i) => ({
    id: i + 1,
    tips: toDrag(name, '她脸上'),
    says: ['she', says] as const,
  })),
  data: { names: STEPS.map(([, name]) => name) },
  game: {
    bathroom: picture(backdrop('bathroom')),
    phone: picture('phone', { at: [-290, 60], size: 130 }),
    before_win: picture('icon:sparkles', { at: [-290, 76], size: 74 }),
    after_win: picture('icon:package', { at: [-290, 76], size: 74, hidden: true }),
    mainRoleSp: figure(
      person('woman', {
        hair: 'none',
        wears: 'pyjamas',
        color: 'pink',
        mood: 'happy',
        slots: LOOKS,
        acts: { at_lose: { motion: 'still', mood: 'sad' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [50, -600], scale: 1.45 },
    ),
    area_role: touched([270, 285], { at: [50, 0], anchor: [0.5, 0.3] }),
    table: { ...shelf, place: { ...shelf.place, at: [0, -440] } },
    items: group(Object.fromEntries(items) as { readonly [item in `item${number}`]: Item }),
    nodePropTalk: group({ txt: words('', { letters: 28, color: '#ffffff', rim: '#4a3558' }) }, { hidden: true }),
    tries: triesLeft(8, [0, 404]),
  },
});
