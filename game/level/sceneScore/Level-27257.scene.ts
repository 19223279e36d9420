// Seven people come to the gate, and only two of them live there. Whoever
// hears of a need and can't help selling something is none of them.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
const HERE = { at: [20, -400], scale: 1, hidden } as const;

const post = drawing(
  () => rect(0, 0, 30, 112, '#f5b52e', 6) + rect(0, 24, 30, 20, '#4a3558') + rect(0, 68, 30, 20, '#4a3558'),
  () => ({ x: 0, y: 0, width: 30, height: 112 }),
);
const bar = drawing(
  () => rect(0, 0, 260, 22, '#ffffff', 8) + repeat(4, i => rect(20 + i * 64, 0, 32, 22, '#e8434f')),
  () => ({ x: 0, y: 0, width: 260, height: 22 }),
);

const guard = person('policeman', {
  mood: 'happy',
  acts: {
    wen: { motion: 'talk', mood: 'worried' },
    zhua: { motion: 'point', mood: 'smug' },
    hong: { motion: 'pointLeft', mood: 'smug', away: true },
    li: { motion: 'thumbsUp', mood: 'joy' },
    meng: { motion: 'still', mood: 'shocked' },
  },
});
const boss = person('boss', {
  acts: {
    wen: { motion: 'handsOnHips', mood: 'smug' },
    xiao: { motion: 'laugh', mood: 'joy' },
    qi: { motion: 'shout', mood: 'angry' },
  },
});

export default makeOverScene({
  id: 27257,
  name: '找出小区的伪人',
  title: '找出小区的伪人',
  loses: { at: 'end', tells: 'last' },
  levelType: '搞笑',
  who: 'v1',
  speaks: 'ke_talk',
  view: {
    at: [-10, -20],
    width: 680,
    of: {
      jie1: picture(backdrop('street')),
      bao1: figure(guard, { at: [-190, -400], scale: 0.95 }),
      v3b: figure(
        person('man', {
          hair: 'curly',
          hairColor: 'pink',
          wears: 'suit',
          color: 'black',
          slots: { lou: { icon: 'draw:hairDryer', at: 'handLeft', size: 100 } },
        }),
        { at: [140, -400] },
      ),
    },
  },
  bubbles: {
    ke_talk: { at: [70, 175], who: ['v1', 'v3', 'v4', 'v5', 'v6', 'v7', 'v2'], tail: 'right' },
    bao_talk: { at: [-215, 160], voice: 'oldMan' },
    lao_talk: { at: [60, 190], tail: 'right' },
  },
  lines: {
    '10001': ['bao_talk', '老板说，混进来几个伪人'],
    '10002': ['bao_talk', '真邻居放行，伪人轰走'],
    '10003': ['bao_talk', '伪人憋不住，你缺啥，他就卖啥'],
    win: ['lao_talk', '守得好，业主一个没丢'],
    win2: ['bao_talk', '那我能在这儿买一套不'],
    win3: ['lao_talk', '不能，伪人都排着队呢'],
    lose: ['lao_talk', '名单我看了，你看走眼了'],
    lose2: ['bao_talk', '我看您也像伪人，没敢说'],
  },
  steps: [
    {
      on: 'v1',
      asks: '我住三单元，忘带门卡了',
      tips: '看看来客手里的哑铃，选“箱子搬不动”',
      cards: {
        liqi: [
          '箱子搬不动',
          '',
          [
            ['ke_talk', '办张健身卡，下回自己搬'],
            ['bao_talk', '伪人，走你'],
          ],
          { icon: 'identification-card', at: 'handRight', size: 90 },
        ],
        shuibuzhao: ['门卡也丢了', '', '那咱俩一起站着等物业'],
        kouke: ['我口渴了', '', '我家有水，开门就给你倒'],
      },
    },
    {
      on: 'v2',
      asks: '我买菜回来了，小伙子吃了没',
      tips: '买菜奶奶的菜是真的，选“放行”',
      cards: {
        fangxing2: [
          '放行',
          '',
          [
            ['ke_talk', '拿棵青菜走，今天买多了'],
            ['bao_talk', '放行，您慢走'],
          ],
        ],
        hongzoucai: ['掐掐青菜', '', '掐坏了，我得回去重买'],
        hongzou2: ['轰走', '', '你小时候我还抱过你呢'],
      },
    },
    {
      on: 'v3',
      asks: '我是九楼的，收衣服去',
      tips: '拿吹风机的是剪头发的，选“我不敢摘帽”',
      cards: {
        touluan: [
          '我不敢摘帽',
          '',
          [
            ['ke_talk', '头发压塌了吧，办卡，总监给剪'],
            ['bao_talk', '我剃光头，下一个'],
          ],
          { icon: 'scissors', at: 'handRight', size: 96 },
        ],
        yifuzang: ['衣服没吹干', '', '挂九楼，风一晚上就吹干了'],
        fangxing3: ['放行', '', '谢谢，顺便问下，您烫头吗'],
      },
    },
    {
      on: 'v4',
      asks: '大晴天带伞咋了，里头又没藏啥',
      tips: '上滑女人的伞',
      cards: {
        pagou: ['我牙疼', '', '牙疼就少说话，快开门'],
        pahei: ['我怕黑', '', '那你还上夜班，开门'],
        fangxing4: ['放行', '', '真好，你上保险了吗'],
      },
      deed: [
        [
          ['ke_talk', '被你看见了，买份保险吧'],
          ['bao_talk', '我最怕的就是你，走'],
        ],
        { icon: 'clipboard', at: 'handRight', size: 100 },
        ['lou'],
      ],
    },
    {
      on: 'v5',
      asks: '我妈喊我回家吃饭',
      tips: '真有人喊男孩，选“放行”',
      cards: {
        fangxing5: [
          '放行',
          '',
          [
            ['ke_talk', '来了来了，妈我没打游戏'],
            ['bao_talk', '快跑，拖鞋都飞出来了'],
          ],
        ],
        hongzouzheng: ['查学生证', '', '没带，那我爬墙回家'],
        hongzou5: ['轰走', '', '叔，我妈有拖鞋，她扔得准'],
      },
    },
    {
      on: 'v6',
      asks: '我四十了，回家写作业，别翻书',
      tips: '上滑女人抱的书',
      cards: {
        laopo: ['老婆生气了', '', '那你自己也回不了家呀'],
        yanhua: ['我眼睛花', '', '那你看不清我，就当我进去了'],
        fangxing6: ['放行', '', '谢谢叔叔，您儿子几年级了'],
      },
      deed: [
        [
          ['ke_talk', '补课吗叔叔，第一节免费'],
          ['bao_talk', '我儿子还没生呢，走'],
        ],
        { icon: 'placard', at: 'handRight', size: 120 },
        ['lou'],
      ],
    },
    {
      on: 'v7',
      asks: '我住顶楼，钥匙你看看就行，别拿',
      tips: '上滑男人的钥匙',
      cards: {
        meiche: ['我没车', '', '没车好，这儿也没车位'],
        meiduixiang: ['我没对象', '', '我也没有，开门一起难过'],
        fangxing7: ['放行', '', '您有眼光，考虑再买一套不'],
      },
      deed: [
        [
          ['ke_talk', '样板间的，哪套都能看，买吗'],
          ['bao_talk', '买不起，你才是伪人'],
        ],
        { icon: 'building-construction', at: 'handRight', size: 120 },
        ['lou'],
      ],
    },
  ],
  cues: {
    '10001': { bao: 'wen' },
    ask: { bao: 'animation' },
    // The one who lives here goes in: the bar rises, and he walks through.
    fangxing2_2: { gan: false, gan2: true, v2: { x: 620 } },
    '4': { USlide4: true },
    '5': { USlide4: false, chuang: true },
    fangxing5_2: { gan: false, gan2: true, v5: { x: 620 }, tuoxie: { comes: true, x: 60, y: -360 } },
    '6': { chuang: false, tuoxie: false, USlide6: true },
    '7': { USlide6: false, USlide7: true },
    right: { bao: 'zhua' },
    wrong: { bao: 'meng' },
    // … and an impostor is sent back to where he came from.
    liqi_2: { v1: { x: -620 }, bao: 'hong' },
    touluan_2: { v3: { x: -620 }, bao: 'hong' },
    did4_2: { v4: { x: -620 }, bao: 'hong' },
    did6_2: { v6: { x: -620 }, bao: 'hong' },
    did7_2: { v7: { x: -620 }, bao: 'hong', USlide7: false },
    win2: { bao: 'li' },
    win3: { lao: 'xiao', bao: 'meng' },
    lose: { lao: 'qi', bao: 'meng' },
  },
  game: {
    jie: picture(backdrop('street')),
    // She calls her boy to dinner.
    chuang: group(
      {
        kuang: picture('window', { size: 170 }),
        li: window([140, 130], {
          ma: figure(person('mother', { mood: 'angry', acts: { animation: { motion: 'shout', mood: 'angry' } } }), {
            at: [0, -215],
            scale: 0.6,
          }),
        }),
      },
      { at: [262, 20], hidden },
    ),
    tuoxie: picture('slipper', { at: [262, 20], size: 80, angle: 30, hidden }),
    menpai: picture(drawProp('sign', { plain: 1 }), { stands: [274, -330], size: 200 }),
    jiayuan: words('富贵家园', { letters: 36 }, { at: [274, -191], size: [168, 60] }),
    bao: figure(guard, { at: [-220, -400], scale: 0.95 }),
    v1: figure(
      person('athlete', {
        wears: 'casual',
        color: 'sky',
        slots: { lou: { icon: 'draw:dumbbell', at: 'handLeft', size: 100 } },
      }),
      HERE,
    ),
    v2: figure(
      person('oldWoman', {
        slots: {
          ka: { icon: 'identification-card', at: 'chest', size: 64, z: 92 },
          lou: { icon: 'leafy-green', at: 'handLeft', size: 110 },
        },
      }),
      HERE,
    ),
    v3: figure(
      person('man', {
        hair: 'curly',
        hairColor: 'pink',
        wears: 'suit',
        color: 'black',
        slots: {
          shuzi: { icon: 'draw:comb', at: 'chest', size: 70, z: 92 },
          lou: { icon: 'draw:hairDryer', at: 'handLeft', size: 100 },
        },
      }),
      HERE,
    ),
    v4: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        color: 'blue',
        slots: { lou: { icon: 'umbrella', at: 'handLeft', size: 150 } },
      }),
      HERE,
    ),
    v5: figure(person('schoolboy', { slots: { lou: { icon: 'basketball', at: 'handLeft', size: 90 } } }), HERE),
    v6: figure(person('teacher', { slots: { lou: { icon: 'books', at: 'handLeft', size: 110 } } }), HERE),
    v7: figure(person('clerk', { mood: 'smug', slots: { lou: { icon: 'key', at: 'handLeft', size: 100 } } }), HERE),
    lao: figure(boss, { at: [-620, -400] }),
    gan: picture(bar, { at: [290, -262] }),
    gan2: picture(bar, { at: [160, -142], angle: 86, hidden }),
    zhu: picture(post, { at: [158, -292] }),
  },
  boxes: {
    USlide4: touched([170, 230], { at: [-65, -150], hidden }),
    USlide6: touched([170, 170], { at: [-65, -190], hidden }),
    USlide7: touched([170, 170], { at: [-65, -190], hidden }),
    clickNameDialog: touched(
      'sheet',
      { at: [0, -40], size: 460, hidden },
      { zi: words('', { letters: 40, color: '#b3173f' }) },
    ),
  },
});
