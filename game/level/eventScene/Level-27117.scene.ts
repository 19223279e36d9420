// The music has stopped, and everybody sits wherever he stood. The emperor has got the toilet, and when he is back on his
// throne, he misses it.

import { dot, line, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { backdrop, group, picture } from '../../../workshop/kit/index.ts';
import { changing } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

/** Wide enough for its ropes to be seen beside whoever sits on it. */
const swing = drawing(
  () =>
    line('-96,0 -76,-190', '#c9824c', 10) +
    line('96,0 76,-190', '#c9824c', 10) +
    line('-84,-190 84,-190', '#a8683a', 12) +
    line('-46,-186 -46,-40', '#7a4a32', 6) +
    line('46,-186 46,-40', '#7a4a32', 6) +
    rect(-58, -44, 116, 14, '#f2596f', 6),
);
/** So low that a child can sit on it. */
const officeChair = drawing(
  () =>
    line('-48,-9 0,-24 48,-9', '#3f3a5c', 9) +
    [-48, 0, 48].map(x => dot(x, -8, 8, '#a9a4bd')).join('') +
    rect(-50, -180, 100, 140, '#5a6fd8', 24) +
    rect(-38, -168, 76, 104, '#7284df', 16) +
    rect(-62, -56, 124, 30, '#4c5eb8', 14),
);
const SEATS: readonly (readonly [PropName | Drawing, number])[] = [
  ['throne', 150],
  [officeChair, 124],
  ['toilet', 130],
  ['planeSeat', 130],
  [swing, 176],
  ['bathtub', 190],
  ['armchair', 160],
  ['stool', 120],
  ['pumpkin', 160],
  ['icon:carousel-horse', 140],
];
const placeOf = (i: number) =>
  i < 4 ? ([-282 + i * 188, 70] as const) : ([-240 + ((i - 4) % 3) * 240, i < 7 ? -152 : -400] as const);
const TUB = 5;
/** Whoever sits in it is behind its front, with his feet. */
const tub = (part: 'back' | 'front') =>
  picture(drawProp('bathtub', { part }), { stands: [0, placeOf(TUB)[1] - 7], size: 190 });
const SITTING = 0.4;
const sits = { pose: 'sit' } as const;
const glad = { motion: 'idle', mood: 'joy' } as const;
const seats = changing(
  SEATS.map((_, i) => [...placeOf(i), i + 1] as const),
  {
    emperor: {
      who: person('emperor', {
        ...sits,
        mood: 'happy',
        slots: {
          hat: { look: 'freckles', hidden: true },
          after_11: { icon: 'crown', at: 'head', size: 110, hidden: true },
        },
        acts: { at_11: glad, at_win: { motion: 'shake', mood: 'sad' } },
      }),
      pair: 1,
      at: 2,
      scale: SITTING,
    },
    boss: {
      who: person('boss', { ...sits, slots: { apron: { wear: 'apron', color: 'pink' } }, acts: { at_8: glad } }),
      pair: 8,
      at: 4,
      scale: SITTING,
    },
    grandpa: {
      who: person('oldMan', {
        ...sits,
        acts: { at_3: glad },
        slots: { paper: { icon: 'newspaper', at: 'handRight', size: 90 } },
      }),
      pair: 3,
      at: 0,
      scale: SITTING,
    },
    captain: { who: person('captain', { ...sits, acts: { at_4: glad } }), pair: 4, at: 8, scale: SITTING },
    girl: {
      who: person('girl', {
        ...sits,
        mood: 'sleepy',
        slots: { bag: { icon: 'backpack', at: 'handRight', size: 110 } },
        acts: { at_7: glad },
      }),
      pair: 7,
      at: 1,
      scale: SITTING,
    },
    mermaid: { who: person('mermaid', { ...sits, mood: 'sad', acts: { at_6: glad } }), pair: 6, at: 3, scale: SITTING },
    granny: {
      who: person('oldWoman', {
        ...sits,
        mood: 'joy',
        acts: { at_5: glad },
        slots: { sweet: { icon: 'lollipop', at: 'handRight', size: 100 } },
      }),
      pair: 5,
      at: 9,
      scale: SITTING,
    },
    pupil: {
      who: person('schoolboy', {
        ...sits,
        mood: 'sleepy',
        slots: { bags: { look: 'eyeBags' }, cup: { icon: 'hot-beverage', at: 'handRight', size: 90 } },
        acts: { at_2: glad },
      }),
      pair: 2,
      at: 6,
      scale: SITTING,
    },
    prince: { who: person('prince', { ...sits, mood: 'sick', acts: { at_9: glad } }), pair: 9, at: 5, scale: SITTING },
    princess: {
      who: person('princess', {
        ...sits,
        mood: 'bored',
        slots: { after_12: { icon: 'gem-stone', at: 'chest', size: 70, hidden: true } },
        acts: { at_12: glad, at_10: glad },
      }),
      pair: 10,
      at: 7,
      scale: SITTING,
    },
  },
  {
    size: [120, 200],
    stands: true,
    numbered: true,
    mark: 'icon:check-mark',
    markAt: [56, 176],
    names: '头凉的 天天加班的 怕人敲门的 晕船的 没玩够的 皮肤干的 报九个班的 怕老婆的 晕马的 懒得等的'.split(' '),
  },
);

export default eventScene({
  id: 27117,
  name: '十个人抢十个位',
  title: '让大家坐对位子',
  levelType: '找茬',
  data: seats.data,
  view: { at: [-10, 170], width: 700 },
  messageAt: [0, 346],
  bubbles: {},
  lines: {
    start: ['', '音乐停了，先抢到哪坐哪'],
    wants_1: ['', '椅子对了，朕头上凉飕飕的'],
    wants_10: ['', '马是对的，我胸前还缺个亮的'],
    win: ['', '皇上说，还是马桶舒服'],
  },
  vain: {
    before_11: { crownBox: ['', '戴它得天天上早朝，我不干'] },
    before_12: { gemBox: ['', '这个太闪，我坐着不踏实'] },
    emperor: ['', '能冲水的，才叫好椅子'],
    before_6: { mermaid: ['', '座位太干，我要裂了'] },
    before_3: { grandpa: ['', '报纸八版，得找个能关门的地方看'] },
    captain: ['', '我一上船就吐，改行了'],
    prince: ['', '一骑白马我就吐，公主先别看'],
    before_10: { princess: ['', '等他来接，天都黑了，我自己去'] },
    boss: ['', '公司我最大，回家我坐最矮的'],
    pupil: ['', '写到十一点半，有加班费吗'],
    girl: ['', '周末比上学累，腰都直不起来'],
    granny: ['', '小时候排队排到天黑，没轮上我'],
    place1: { boss: ['', '下班了，这椅子别让我看见'] },
    place4: { girl: ['', '没空荡，下节课还有五分钟'] },
    place6: { granny: ['', '坐下就老了，我要带劲的'] },
    place7: { pupil: ['', '太矮，够不着这堆卷子'] },
    place9: { prince: ['', '快扶我下来，要吐马上了'] },
    doll: ['', '套娃拧得紧，按住别松手'],
  },
  steps: [
    { id: 11, extra: true, tips: '拖动皇冠给皇上' },
    { id: 12, extra: true, tips: '长按套娃，|拖动宝石给公主' },
    { id: 1, after: 11, tips: '拖动皇上到龙椅', says: ['', '龙椅又高又硬，还不能冲'] },
    { id: 2, tips: '拖动学生到办公椅', says: ['', '作业比爸爸的班还多'] },
    { id: 3, tips: '拖动看报纸的爷爷到马桶', says: ['', '报纸还有八版，别敲门'] },
    { id: 4, tips: '拖动船长到飞机座', says: ['', '我晕船，改开飞机了'] },
    { id: 5, tips: '拖动奶奶到秋千', says: ['', '等了六十年，推高点'] },
    { id: 6, tips: '拖动美人鱼到浴缸', says: ['', '总算有水了，再来点盐'] },
    { id: 7, tips: '拖动背书包的小女孩到沙发椅', says: ['', '让我瘫五分钟，别告诉我妈'] },
    { id: 8, tips: '拖动老板到小板凳', says: ['', '老婆，碗洗好了，我能站起来吗'] },
    { id: 9, tips: '拖动王子到南瓜', says: ['', '十二点前得还，押金三百'] },
    { id: 10, after: 12, tips: '拖动公主到木马', says: ['', '驾，王子爱来不来'] },
  ],
  game: {
    hall: picture(backdrop('palace')),
    chairs: group(
      Object.fromEntries(
        SEATS.map(([what, size], i) => [
          `seat${i + 1}`,
          i === TUB ? tub('back') : picture(what, { stands: placeOf(i), size }),
        ]),
      ),
    ),
    places: seats.places,
    roles: group({ ...seats.guests.parts, tub: tub('front') }),
    marks: seats.marks,
    crownBox: carried('icon:crown', { at: [-250, -590], size: 110 }),
    doll: touched('icon:nesting-dolls', { stands: [230, -655], size: 150 }),
    smallDolls: group(
      Object.fromEntries(
        [130, 100, 76].map((size, i) => [
          `doll${i}`,
          picture('icon:nesting-dolls', { stands: [190 + i * 74, -655], size }),
        ]),
      ),
      { hidden: true },
    ),
    gemBox: carried('icon:gem-stone', { at: [90, -590], size: 110, hidden: true }),
  },
});
