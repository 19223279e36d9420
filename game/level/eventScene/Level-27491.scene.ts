// Her little brother has buried her on the beach and sits on top of her, and the tide comes in. Whatever is hollow is air.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const MOUTHFULS = ['pipe', 'greens', 'pill', 'herb'] as const;
type Mouthful = (typeof MOUTHFULS)[number];
const has = (mood: 'joy' | 'love' | 'smug' | 'happy' | 'shocked', what?: Mouthful) => ({
  motion: 'idle' as const,
  mood,
  ...(what && { shows: [what] }),
  hides: MOUTHFULS.filter(other => other !== what),
});

const sister = person('woman', {
  hair: 'bun',
  wears: 'tshirt',
  color: 'yellow',
  mood: 'worried',
  slots: {
    pipe: { icon: 'draw:bambooPipe', size: 150, at: 'face', dx: 46, dy: -10, turn: -10, ...hidden },
    greens: { icon: 'leafy-green', size: 110, at: 'face', dy: 56, ...hidden },
    pill: { look: 'puffyCheeks', ...hidden },
    herb: { icon: 'draw:grass', size: 100, at: 'head', ...hidden },
  },
  acts: {
    at_1: has('joy', 'pipe'),
    at_2: has('love', 'greens'),
    at_3: has('happy'),
    at_4: has('smug', 'pill'),
    at_5: has('happy', 'herb'),
    at_6: has('shocked'),
    at_6_2: has('joy'),
    at_7: has('joy'),
    at_9: has('shocked'),
  },
});
const free = person('woman', {
  hair: 'bun',
  wears: 'tshirt',
  color: 'yellow',
  mood: 'smug',
  slots: { tool: { icon: 'draw:shovel', at: 'handRight', size: 180 } },
});
const brother = person('boy', {
  wears: 'shorts',
  color: 'sky',
  mood: 'happy',
  idle: 'sits',
  slots: { before_leaves: { icon: 'draw:shovel', at: 'handLeft', size: 170 } },
  acts: {
    sits: { motion: 'idle', pose: 'floor' },
    at_3: { motion: 'shake', mood: 'shocked' },
    at_3_2: { motion: 'idle', mood: 'bored' },
    at_scene2: { motion: 'nod', mood: 'happy' },
  },
});
const buried = person('boy', { wears: 'shorts', color: 'sky', mood: 'worried' });
const grandma = person('oldWoman', { wears: 'cardigan', color: 'purple', mood: 'happy', acts: { at_4: 'nod' } });

/** Two towers, and no roof yet. */
const castle = drawing(
  () =>
    rect(-62, -56, 124, 56, '#e3b563', 4) +
    [-62, 30]
      .map(
        x =>
          rect(x, -104, 34, 104, '#edc57a', 4) +
          rect(x, -116, 10, 16, '#edc57a') +
          rect(x + 24, -116, 10, 16, '#edc57a'),
      )
      .join('') +
    rect(-14, -34, 28, 34, '#b98743', 12),
);
const sand = (high: number) => drawProp('soil', { sand: 1, high });

export default eventScene({
  id: 27491,
  name: '帮女孩呼吸',
  title: '帮女孩呼吸',
  loses: { at: 1, back: 'mistake', seconds: 150, offer: '点击复活按钮复活到错误操作前', unmarked: true },
  levelType: '动脑',
  wishesFirst: true,
  ownCues: ['leaves'],
  view: {
    at: [-15, -245],
    width: 640,
    of: {
      sea0: picture(backdrop('seaside', 'evening')),
      brother0: figure(brother, { at: [-170, -480], scale: 0.9 }),
      heap0: picture(sand(330), { stands: [0, -520], size: [640, 330] }),
      head0: window([360, 330], { sister0: figure(sister, { at: [0, -608], scale: 1.3 }) }, { at: [70, -210] }),
      front0: picture(sand(150), { stands: [70, -500], size: [420, 150] }),
      tide0: picture('seaFront', { stands: [0, -470], size: [760, 90] }),
    },
  },
  bar: '涨潮：',
  bubbles: {
    nv_talk: { at: [70, 30], who: ['nv2', 'nv'], tail: 'right' },
    di_talk: { at: [-150, 190], who: ['di2', 'di'] },
    nai_talk: { at: [270, 175], tail: 'right' },
  },
  lines: {
    start: ['nv_talk', '弟，涨潮了，快挖我出来'],
    start2: ['di_talk', '不行，我的城堡还没封顶'],
    wish_1: ['nv_talk', '水快到嘴边了，脖子再长点就好了'],
    wish_3: ['nv_talk', '他坐得我喘不动，他就怕没脚的'],
    wish_4: ['nai_talk', '我一天喘一口就够，秘方不外传'],
    wish_6: ['nv_talk', '沙子压得真死，谁来松松土'],
    wish_7: ['nv_talk', '潮水是谁牵来的，叫他牵回去'],
    not_8: ['di_talk', '铲子我还用着呢'],
    scene2: ['di_talk', '我去买冰棍，铲子你拿着'],
    lose: ['nv_talk', '它睡着了，还打呼噜'],
    late: ['nv_talk', '月亮都出来了，我还种在这儿'],
    win: ['nv_talk', '终于出来了，该你凉快凉快了'],
    win2: ['di_talk', '姐，那根竹子还在吗'],
  },
  steps: [
    ...chapter(1, [
      {
        id: 1,
        tips: '拖动竹筒给女孩',
        says: ['nv_talk', '空心的，浪来了也不怕'],
        next: ['di_talk', '姐，你像根会说话的笋'],
      },
      {
        id: 2,
        tips: '双击打开饭盒，|拖动沙拉给女孩',
        says: ['nv_talk', '空心菜呀，一根一根吸'],
        next: ['nv_talk', '吸着吸着就吃没了'],
      },
      {
        id: 3,
        tips: '拖动蛇给弟弟',
        says: ['di_talk', '蛇呀，它咋还抱住我了'],
        next: ['nv_talk', '他总算不坐我肚子上了'],
      },
      {
        id: 4,
        tips: '上滑奶奶的袖子，|拖动仙丹给女孩',
        says: ['nv_talk', '龟息丹，一天只用喘一口'],
        next: ['nai_talk', '省着点喘，就这一颗'],
      },
      {
        id: 5,
        tips: '拖动青草给女孩',
        says: ['nv_talk', '它负责氧气，我负责晒太阳'],
        next: ['nv_talk', '可别让羊看见'],
      },
      {
        id: 6,
        tips: '拖动仓鼠给女孩',
        says: ['nv_talk', '挖深点，对，那是我胳肢窝'],
        next: ['nv_talk', '哈哈哈，通气了，别挖了'],
      },
      {
        id: 7,
        tips: '拖动月亮给女孩',
        says: ['nv_talk', '月亮过来，潮水也得跟过来呀', 2.5],
        next: ['nv_talk', '哦，它是来退潮的'],
      },
    ]),
    ...chapter(2, [{ id: 8, tips: '拖动铁铲给女孩' }]),
    { id: 9, trap: true, errorTips: '您已游戏失败，不能拖动蛇给女孩', says: ['nv_talk', '它钻进来了，里面挺挤的'] },
  ],
  goes: { '3_2': { di: [-160, -330], di_box: [-160, -160], chan: [-225, -216] }, leaves: { di: [-620, -330] } },
  vain: {
    before_leaves: { chan: 'not_8', di_box: ['di_talk', '别闹，塌了你赔'] },
    yueliang: ['nai_talk', '它一露脸，水就跟过来了'],
    canshu_box: ['di_talk', '那是我城堡的屋顶，会打洞'],
    zhulin: ['di_talk', '这棵树咋有一截是绿的'],
    nai: ['nai_talk', '我这袖子里啥都有'],
    after_4: { nai: ['nai_talk', '袖子空了，快去救我孙女'] },
    nv_box: { brought: ['nv_talk', '这个不透气'], else: ['nv_talk', '手埋着呢，鼻子痒没法挠'] },
  },
  game: {
    sea: picture(backdrop('seaside', 'evening')),
    hai: area([760, 580], { at: [0, -195] }),
    tian: area([260, 220], { at: [110, 205] }),
    yueliang: carried(drawProp('moon', { full: 1 }), { at: [-265, 190], size: 120 }),
    before_win: group({ nai: figure(grandma, { at: [265, -250], scale: 0.8 }) }),
    dan: picture('icon:pill', { at: [207, -112], size: 46 }),
    nvpu_xiuzi: touched([190, 360], { at: [265, -80] }),
    xiandan: carried('icon:pill', { at: [205, -90], size: 84, ...hidden }),
    before_8: group({
      dui: picture(sand(330), { stands: [0, -520], size: [640, 330] }),
      di: figure(brother, { at: [-130, -330], scale: 0.9 }),
      di_box: area([190, 330], { at: [-150, -160] }),
      chan: area([150, 135], { at: [-230, -262] }),
      tou: window([360, 330], { nv: figure(sister, { at: [0, -608], scale: 1.3 }) }, { at: [70, -210] }),
      qian: picture(sand(150), { stands: [70, -500], size: [420, 150] }),
      bao: picture(castle, { stands: [-255, -455], size: 130 }),
      after_6: group(
        {
          dong: picture('icon:hole', { at: [215, -385], size: 120 }),
          cangshu: picture('icon:hamster', { at: [215, -352], size: 72 }),
        },
        hidden,
      ),
      nv_box: area([260, 330], { at: [70, -240] }),
    }),
    after_7: picture(drawProp('moon', { full: 1 }), { at: [110, 255], size: 120, ...hidden }),
    before_7: picture('seaFront', { stands: [0, -470], size: [760, 90] }),
    after_8: group(
      {
        dui2: picture(sand(330), { stands: [-120, -520], size: [560, 250] }),
        tou2: window([330, 300], { di2: figure(buried, { at: [0, -440], scale: 1.3 }) }, { at: [-150, -260] }),
        qian2: picture(sand(150), { stands: [-150, -520], size: [420, 140] }),
        nv2: figure(free, { at: [130, -520] }),
      },
      hidden,
    ),
    after_lose: group(
      {
        ye: picture(backdrop('seaside', 'night')),
        dui3: picture(sand(330), { stands: [0, -520], size: [640, 330] }),
        tou3: window([360, 330], { nv3: figure(sister, { at: [0, -608], scale: 1.3 }) }, { at: [70, -210] }),
        she3: picture('icon:snake', { at: [205, -255], size: 130 }),
        shui3: picture('icon:zzz', { at: [265, -165], size: 70 }),
        qian3: picture(sand(150), { stands: [70, -500], size: [420, 150] }),
      },
      { ...hidden, z: 200 },
    ),
    zhulin: carried('bambooPipe', { at: [-246, -110], size: 150, angle: 30 }),
    fanhe_open: picture('icon:bento-box', { at: [-190, -590], size: 120, ...hidden }),
    shala: carried('icon:green-salad', { at: [-190, -575], size: 100, ...hidden }),
    fanhe_close: touched('icon:takeout-box', { at: [-190, -590], size: 120 }),
    she_box: carried('icon:snake', { at: [-20, -595], size: 110 }),
    qingcao: carried('grass', { at: [150, -595], size: 100 }),
    canshu_box: carried('icon:hamster', { at: [-255, -352], size: 88 }),
    after_leaves: group({ tie_chan: carried('shovel', { at: [-150, -300], size: 150, reach: [150, 200] }) }, hidden),
  },
});
