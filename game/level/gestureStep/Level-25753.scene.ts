// A gate lets in only who looks like his photo. Five people queue, and none of them has looked like that since.

import { drawProp, drawUi, type Layer, person } from '../../../art/index.ts';
import {
  type Actor,
  area,
  backdrop,
  figure,
  group,
  onShelf,
  picture,
  portrait,
  story,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const acts = {
  animation: { motion: 'idle', mood: 'worried' },
  hao: { motion: 'wave', mood: 'joy' },
} as const;

const tall = person('man', {
  wears: 'suit',
  color: 'navy',
  acts: { ...acts, dun: { motion: 'idle', mood: 'joy', pose: 'kneel' } },
});
const bald = person('man', {
  hair: 'none',
  wears: 'hoodie',
  color: 'purple',
  slots: {
    pi: { icon: 'draw:pomeloPeel', at: 'head', size: 150, hidden },
    yanjing: { look: 'glasses', hidden },
  },
  acts,
});
/** On the photo with the hair of those days: the peel has its colour. */
const dyed = person('man', {
  hair: 'short',
  hairColor: '#b9cc4e',
  wears: 'hoodie',
  color: 'purple',
  mood: 'happy',
  slots: { yanjing: { look: 'glasses' } },
});
/** As they stand there, or as on their photos. */
const white = (isDone: boolean) =>
  person('woman', {
    hair: 'none',
    wears: 'cardigan',
    color: 'orange',
    slots: {
      bai: { hair: 'wavy', color: 'white', hidden: isDone },
      hei: { hair: 'wavy', color: 'black', hidden: !isDone },
      jiazi: { icon: 'draw:hairClip', at: 'head', size: 96, dx: 34, dy: 40, hidden: !isDone },
      zhuang: { look: 'makeup', hidden: !isDone },
      bao: { icon: 'handbag', at: 'handLeft', size: 100 },
    },
    acts,
  });
const pale = (isDone: boolean) =>
  person('woman', {
    hair: 'bob',
    wears: 'sundress',
    color: 'teal',
    mood: isDone ? 'shocked' : 'sleepy',
    slots: { hui: { look: 'dirty', hidden: !isDone } },
    acts: { animation: 'idle', da: { motion: 'idle', mood: 'shocked' }, hao: { motion: 'wave', mood: 'shocked' } },
  });
const mop: Layer = { icon: 'draw:mop', at: 'head', size: 130, turn: 180, dy: -88 };
const sweeper = person('oldMan', { hair: 'none', wears: 'overalls', slots: { tuoba: { ...mop, hidden } }, acts });
/** With a perm, like the mop's. */
const curled = person('oldMan', { hair: 'curly', hairColor: '#e3dcf2', wears: 'overalls' });

/** The gate's memory of somebody. */
const photo = (who: Actor, isFirst = false) => picture(portrait(who), { at: [-248, 20], size: 176, hidden: !isFirst });
/** The queue, from the gate on. */
const QUEUE = [-60, 80, 190, 280, 355] as const;
/** Said to whatever is tried on somebody before his turn. */
const WAIT = ['ji_talk', '后面的先排队，一个一个来'] as const;
const waits = (i: 0 | 1 | 2 | 3 | 4) => ({ at: [QUEUE[i], -400], scale: 0.94 }) as const;

export default story({
  id: 25753,
  name: '人脸识别失败',
  title: '让五个人像自己的照片',
  levelType: '动脑',
  view: { at: [0, -10], width: 740 },
  sounds: { works: { sound: 'done' } },
  bubbles: {
    ji_talk: { at: [-230, 176], who: 'zhaji', voice: 'monster' },
    ren_talk: { at: [0, 186], who: ['p1', 'p2', 'p5'], voice: 'man' },
    nv_talk: { at: [0, 176], who: ['p3', 'p4'] },
  },
  lines: {
    start: ['ji_talk', '识别失败，请您长得像照片一点'],
    start2: ['ren_talk', '那张是我六岁拍的，才这么高'],
    ren2: ['ren_talk', '那年流行这颜色，现在头发都没了'],
    ren3: ['nv_talk', '拍照那天，我头发还是黑的'],
    ren4: ['nv_talk', '拍照那天，我刚挖完红薯'],
    ren5: ['ren_talk', '拍照那天，我烫了个大卷'],
    win: ['ji_talk', '五位都识别成功'],
    win2: ['ji_talk', '可今天是星期天，公司没人'],
  },
  vain: {
    p1: ['ji_talk', '给什么都没用，您太高了'],
    before_2_2: { p3: WAIT },
    before_3_3: { p4: WAIT },
    before_4_2: { p5: WAIT },
    before_1: { p2: WAIT, move4: ['ji_talk', '地不许挖，您自己矮一点'] },
    after_1: {
      p2: {
        move5: ['ji_talk', '蓬松度可以，颜色差太远'],
        move6: ['ren_talk', '顶碗面进公司，老板先饿了'],
        move7: ['ji_talk', '黑的，照片上可不黑'],
        move32: ['ji_talk', '识别出来了，是颗围棋子'],
      },
    },
    after_2_2: { p3: { move7: ['nv_talk', '我有头发，戴两层热得慌'] } },
    after_3_3: {
      p4: {
        move32: ['ji_talk', '她那天是一脸泥，不是一脸字'],
        move33: ['nv_talk', '我挖红薯从来不化妆'],
      },
    },
    after_4_2: {
      p5: {
        move6: ['ren_talk', '面条一热就坨，卷不住'],
        move7: ['ji_talk', '直的，照片上可是大卷'],
      },
    },
    rili: ['ji_talk', '我只认脸，不认日子'],
    move33: ['nv_talk', '头发还挡着脸，化了也白化'],
    brought: ['ji_talk', '识别失败，这位更不认识了'],
  },
  steps: [
    { id: 1, tips: '下滑男人', says: ['ren_talk', '叔叔早上好，我上一年级'] },
    {
      id: 2,
      tips: '拖动柚子皮给男人，|拖动眼镜给男人',
      says: [
        ['ji_talk', '像三分了，还差一样'],
        ['ren_talk', '柚子味的，今天咋没同事来闻'],
      ],
    },
    {
      id: 3,
      tips: '拖动夹子给女人，随后|拖动墨水给女人，再|拖动女生手上包包的化妆品给女人',
      says: [
        ['ji_talk', '像两分了，接着来'],
        ['ji_talk', '像六分了，还差一样'],
        ['nv_talk', '年轻十岁，可别下雨'],
      ],
    },
    {
      id: 4,
      tips: '拖动铲子给女人，|拖动水杯给女人',
      says: [
        ['ji_talk', '像五分了，还差一样'],
        ['nv_talk', '一脸泥有了，大眼睛也有了'],
      ],
    },
    { id: 5, tips: '拖动拖把给男人', says: ['ren_talk', '这一头大卷，还能拖地'] },
  ],
  game: {
    gongsi: picture(backdrop('office'), { scale: [-1, 1] }), // its plant would look like hair on a bald head
    rili: picture(
      'icon:tear-off-calendar',
      { at: [250, 225], size: 96 },
      { ri: words('周日', { letters: 30, color: '#ffffff', rim: '#b3343f' }, { at: [0, -6] }) },
    ),
    zhaji: group(
      {
        zhu: picture('stonePillar', { stands: [0, -420], size: 160 }),
        ping: picture(drawUi('card', 226, 250), { at: [0, 10] }),
      },
      { at: [-248, 0] },
    ),
    zp1: photo(person('boy', { wears: 'school', hairColor: 'black' }), true),
    zp2: photo(dyed),
    zp3: photo(white(true)),
    zp4: photo(pale(true)),
    zp5: photo(curled),
    cuo: picture(drawUi('mark', 'close', 'wrong', 34), { at: [-165, -65] }),
    dui: picture(drawUi('mark', 'tick', 'right', 34), { at: [-165, -65], hidden }),
    scene: group({
      p5: figure(sweeper, waits(4)),
      p4: figure(pale(false), waits(3)),
      p3: figure(white(false), waits(2)),
      p2: figure(bald, waits(1)),
      p1: figure(tall, waits(0)),
      DSlide1: area([170, 460], { at: [QUEUE[0], -170] }),
      move33: area(
        [110, 110],
        { at: [QUEUE[0] - 70, -235], hidden },
        { show: picture('makeup', { size: 90, hidden }) },
      ),
      list: onShelf({
        move2: ['pomeloPeel', '柚子皮'],
        move22: ['icon:glasses', '眼镜'],
        move3: ['hairClip', '夹子'],
        move32: [drawProp('bottle', { color: '#2b2440' }), '墨水'],
        move4: ['shovel', '铲子'],
        move42: ['glassOfWater', '水杯'],
        move5: ['mop', '拖把'],
        move6: ['noodles', '面条'],
        move7: [drawProp('wig', { color: '#3a3247' }), '假发'],
      }),
    }),
  },
});
