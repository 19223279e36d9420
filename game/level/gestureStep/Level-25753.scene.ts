// Five people don't look like the photos on their badges any more, and the gate wants them to. The last one sweeps the floor, and is the chairman.

import { drawUi, person } from '../../../art/index.ts';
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
} from '../../../workshop/kit/index.ts';

const hidden = true;
const acts = {
  animation: { motion: 'idle', mood: 'worried' },
  hao: { motion: 'wave', mood: 'joy' },
} as const;
const HERE = { at: [30, -400], scale: 0.96 } as const;

const tall = person('man', {
  wears: 'suit',
  color: 'navy',
  acts: { ...acts, dun: { motion: 'idle', mood: 'joy', pose: 'kneel' } },
});
const plain = (isDone: boolean) =>
  person('woman', {
    hair: 'short',
    hairColor: 'black',
    wears: 'cardigan',
    color: 'orange',
    slots: {
      fa: { hair: 'wavy', color: 'brown', hidden: !isDone },
      kou: { look: 'lipstick', hidden: !isDone },
    },
    acts,
  });
const tired = (isDone: boolean) =>
  person('clerk', {
    color: 'teal',
    slots: {
      zhen: { look: 'pillow', hidden: !isDone },
      zhao: { look: 'eyeMask', hidden: !isDone },
    },
    acts,
  });
const birthday = (isDone: boolean) =>
  person('man', {
    hair: 'curly',
    wears: 'hoodie',
    color: 'purple',
    slots: {
      mao: { look: 'partyHat', hidden: !isDone },
      nai: { icon: 'draw:foam', at: 'face', size: 130, hidden: !isDone },
    },
    acts,
  });
const sweeper = (isDone: boolean) =>
  person('oldMan', {
    slots: {
      zhou: { icon: 'broom', at: 'handRight', size: 190, hidden: isDone },
      xi: { wear: 'suit', color: 'black', hidden: !isDone },
      jing: { look: 'sunglasses', hidden: !isDone },
    },
    acts,
  });

/** What the gate remembers of somebody. */
const photo = (who: Actor, isFirst = false) => picture(portrait(who), { at: [-238, 20], size: 176, hidden: !isFirst });

export default story({
  id: 25753,
  name: '人脸识别失败',
  title: '让五个人像自己的照片',
  levelType: '动脑',
  view: { at: [0, -10], width: 740 },
  bubbles: {
    ji_talk: { at: [-230, 176], voice: 'monster' },
    p1_talk: { at: [60, 186], voice: 'man' },
    p2_talk: { at: [60, 176], voice: 'woman' },
    p5_talk: { at: [60, 130], voice: 'oldMan' },
  },
  lines: {
    start: ['ji_talk', '识别失败，请您长得像照片一点'],
    start2: ['p1_talk', '那张是我六岁拍的，才这么高'],
    ren2: ['p2_talk', '我那张照片，修了八遍'],
    ren3: ['p1_talk', '拍照那天，我刚下夜班'],
    ren4: ['p1_talk', '拍照那天，我正好过生日'],
    ren5: ['p5_talk', '我一个扫地的，也要刷脸呀'],
    win: ['p1_talk', '大爷，您怎么在这扫地'],
    win2: ['p5_talk', '办公室没人跟我说话'],
  },
  vain: {
    p1: ['ji_talk', '戴什么都没用，您太高了'],
    else: ['ji_talk', '识别失败，这位更不认识了'],
  },
  steps: [
    { id: 1, tips: '下滑男人', says: ['ji_talk', '识别成功，小朋友早上好'] },
    {
      id: 2,
      tips: '拖动假发和口红给女人',
      says: [
        ['p2_talk', '像三分了，还差一样'],
        ['ji_talk', '识别成功，原来您长这样'],
      ],
    },
    {
      id: 3,
      tips: '拖动枕头和眼罩给男人',
      says: [
        ['p1_talk', '有那天的感觉了，再来点'],
        ['ji_talk', '识别成功，请不要睡在门口'],
      ],
    },
    { id: 4, tips: '拖动蛋糕给男人', says: ['ji_talk', '识别成功，您脸上有草莓'] },
    {
      id: 5,
      tips: '拖动西装和墨镜给大爷',
      says: [
        ['p5_talk', '这件怎么这么合身'],
        ['ji_talk', '识别成功，董事长早上好'],
      ],
    },
  ],
  game: {
    gongsi: picture(backdrop('office')),
    zhaji: group(
      {
        zhu: picture('stonePillar', { stands: [0, -420], size: 130 }),
        ping: picture(drawUi('card', 226, 250), { at: [0, 10] }),
      },
      { at: [-238, 0] },
    ),
    zp1: photo(person('boy', { wears: 'school' }), true),
    zp2: photo(plain(true)),
    zp3: photo(tired(true)),
    zp4: photo(birthday(true)),
    zp5: photo(sweeper(true)),
    cuo: picture(drawUi('mark', 'close', 'wrong', 34), { at: [-155, -65] }),
    dui: picture(drawUi('mark', 'tick', 'right', 34), { at: [-155, -65], hidden }),
    scene: group({
      p1: figure(tall, HERE),
      p2: figure(plain(false), { ...HERE, hidden }),
      p3: figure(tired(false), { ...HERE, hidden }),
      p4: figure(birthday(false), { ...HERE, hidden }),
      p5: figure(sweeper(false), { ...HERE, hidden }),
      DSlide1: area([200, 460], { at: [30, -170] }),
      list: onShelf({
        move2: ['wig', '假发'],
        move22: ['lipstick', '口红'],
        move3: ['pillow', '枕头'],
        move33: ['eyeMask', '眼罩'],
        move4: ['icon:birthday-cake', '蛋糕'],
        move5: ['suit', '西装'],
        move55: ['icon:sunglasses', '墨镜'],
      }),
    }),
    tong: figure(tall, { at: [265, -395], scale: 0.9, hidden }),
  },
});
