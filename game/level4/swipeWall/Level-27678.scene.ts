// A man builds the bridge to the school, and the children help with bad advice. They are not glad about it: without a bridge there were no lessons.

import { dot, line, path, rect, repeat, type Svg } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const WOOD = '#9a6242';
const STONE = '#a6a9bd';
/** What each right choice adds to the bridge. */
const PARTS = {
  '1_2': repeat(
    2,
    i =>
      path(`M${170 + i * 190} 190 h60 l14 110 h-88 Z`, STONE) +
      line(
        [
          [172 + i * 190, 240],
          [230 + i * 190, 240],
        ],
        '#8b8ea5',
        4,
      ),
  ),
  '2_1': repeat(4, i =>
    line(
      [
        [184 + (i % 2) * 34 + (i > 1 ? 190 : 0), 150],
        [184 + (i % 2) * 34 + (i > 1 ? 190 : 0), 196],
      ],
      '#6f7288',
      7,
    ),
  ),
  '3_2': rect(52, 168, 496, 24, '#c3c5d3', 6),
  '4_1':
    rect(40, 148, 520, 24, WOOD, 5) +
    repeat(15, i =>
      line(
        [
          [74 + i * 34, 150],
          [74 + i * 34, 170],
        ],
        '#7a4a30',
        4,
      ),
    ),
  '5_2': repeat(9, i =>
    line(
      [
        [56 + i * 61, 96],
        [56 + i * 61, 150],
      ],
      '#7fb04f',
      9,
    ),
  ),
  '6_2': path('M52 104 Q300 152 548 104', 'none', 'stroke="#d9a86a" stroke-width="8"'),
  '7_1':
    line(
      [
        [540, 30],
        [540, 150],
      ],
      '#6f4a35',
      9,
    ) +
    rect(466, 20, 110, 46, '#4a9be0', 6) +
    line(
      [
        [484, 43],
        [552, 43],
        [538, 32],
      ],
      '#ffffff',
      6,
    ),
  '8_1': repeat(
    2,
    i =>
      line(
        [
          [150 + i * 240, 20],
          [150 + i * 240, 150],
        ],
        '#5d6480',
        8,
      ) + dot(150 + i * 240, 18, 20, '#ffe27a'),
  ),
  '10_1': repeat(11, i => dot(64 + i * 47, 128 + (i % 2) * 10, 13, i % 2 ? '#ff5a4a' : '#ffcf4a')),
} as const satisfies Record<string, Svg>;
type Part = keyof typeof PARTS;
const built = (part: Part) =>
  picture(
    drawing(
      () => PARTS[part],
      () => ({ x: 0, y: 0, width: 600, height: 300 }),
    ),
    { at: [0, -180], hidden: true },
  );
/** Comes down from the hills and gets wide just where the school is. */
const RIVER =
  'M285 0 C300 90 190 140 150 260 C100 380 40 450 110 530 Q300 590 490 530 C560 450 500 380 450 260 C410 140 325 90 315 0 Z';
const valley = {
  river: picture(
    drawing(
      () =>
        path(RIVER, '#6cc6ea', 'stroke="#e6d9a0" stroke-width="14"') +
        repeat(6, i =>
          line(
            [
              [230 + (i % 3) * 40, 150 + i * 66],
              [290 + (i % 3) * 40, 150 + i * 66],
            ],
            '#bfe9f8',
            6,
          ),
        ),
      () => ({ x: 0, y: 0, width: 600, height: 600 }),
    ),
    { at: [0, -138] },
  ),
  school: picture('icon:school', { stands: [305, -140], size: 170 }),
} as const;

const builder = person('worker', {
  acts: {
    at_start_2: { motion: 'thumbsUp', mood: 'joy' },
    at_over: { motion: 'wave', mood: 'joy' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_won_2: { motion: 'wipe', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'cry', mood: 'cry' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});
const child = (who: 'schoolboy' | 'schoolgirl') =>
  person(who, {
    acts: {
      at_start: { motion: 'cry', mood: 'cry' },
      at_right: { motion: 'still', mood: 'shocked' },
      at_wrong: { motion: 'jump', mood: 'joy' },
      at_won: { motion: 'cry', mood: 'cry' },
      at_won_2: { motion: 'cry', mood: 'cry' },
      at_won_3: { motion: 'cry', mood: 'cry' },
      once_won_4: { motion: 'faint', mood: 'dizzy' },
      at_lost: { motion: 'jump', mood: 'joy' },
      at_lost_2: { motion: 'still', mood: 'shy' },
    },
  });
const teacher = person('teacher', {
  slots: { zuoye: { icon: 'books', at: 'handRight', size: 150 } },
  acts: { at_won_4: { motion: 'wave', mood: 'joy' } },
});

export default dressUpScene({
  id: 27678,
  name: '上学路上没有桥',
  title: '给孩子修好上学的桥',
  levelType: '搞笑',
  who: 'gong',
  copies: [],
  view: {
    at: [0, -190],
    width: 750,
    of: {
      meadow0: picture(backdrop('meadow')),
      river0: valley.river,
      school0: picture('icon:school', { stands: [250, -140], size: 220 }),
      hai01: figure(child('schoolboy'), { at: [-270, -420], scale: 0.72 }),
      gong0: figure(builder, { at: [0, -580], scale: 0.9 }),
    },
  },
  bubbles: {
    gong_talk: { at: [0, -170], voice: 'man' },
    hai_talk: { at: [-280, 30], voice: 'boy' },
    gong_talk2: { at: [10, -30], voice: 'man' },
    hai_talk2: { at: [-250, -110], voice: 'boy' },
    shi_talk: { at: [215, 20], tail: 'right', voice: 'woman', mood: 'happy' },
  },
  speaks: 'gong_talk',
  lines: {
    start: ['hai_talk', '叔叔，没有桥，上不了学'],
    start_2: ['gong_talk', '别哭，叔叔今天就修好'],
    over: ['gong_talk', '桥通了，孩子们，上学去'],
    won: ['hai_talk2', '哇，叔叔你修它干嘛呀'],
    won_2: ['gong_talk2', '看把孩子高兴哭了'],
    won_3: ['hai_talk2', '没桥的时候，天天放假'],
    won_4: ['shi_talk', '同学们，三年的作业我背来了'],
    lost: ['gong_talk2', '桥塌了，叔叔对不起你们'],
    lost_2: ['hai_talk2', '没事叔叔，慢慢修，不着急'],
    nothing: ['gong_talk', '我歇一会，孩子们乐坏了'],
  },
  steps: [
    {
      asks: '桥墩用啥，孩子们说沙子好玩',
      left: ['沙子', 'icon:bucket', '水一冲，桥墩去下游玩了'],
      right: ['大石头', 'boulder', '石头沉得住气，比我强'],
      answer: 'right',
    },
    {
      asks: '桥墩要加筋，孩子们端来薯条',
      left: ['钢筋', 'steelBar', '当当当，鱼都搬家了'],
      right: ['薯条', 'icon:french-fries', '泡软了，鱼挺爱吃'],
      answer: 'left',
    },
    {
      asks: '拿啥粘牢，孩子们都在嚼',
      left: ['泡泡糖', 'icon:candy', '粘是粘了，粘的是我'],
      right: ['水泥', 'putty', '干得真快，铲子拔不出来了'],
      answer: 'right',
    },
    {
      asks: '桥面铺啥，孩子们掏出了零食',
      left: ['木板', 'plank', '踩一脚，它就吱一声'],
      right: ['巧克力板', 'icon:chocolate-bar', '太阳一出来，桥流走了'],
      answer: 'left',
    },
    {
      asks: '栏杆用啥，孩子们说要甜的',
      left: ['棒棒糖', 'icon:lollipop', '栏杆让人舔细了'],
      right: ['竹子', 'bamboo', '熊猫要是来，再换铁的'],
      answer: 'right',
    },
    {
      asks: '扶手拉一根，孩子们解下了皮筋',
      left: ['皮筋', 'icon:ribbon', '刚扶上，弹回家了'],
      right: ['粗麻绳', 'rope', '拉得紧，能晒一百条裤子'],
      answer: 'right',
    },
    {
      asks: '立块牌子，孩子们写好了一块',
      left: ['前方学校', 'sign', '箭头画得大，躲都躲不开'],
      right: ['此路不通', 'icon:no-entry', '谁写的，通字还少一点'],
      answer: 'left',
    },
    {
      asks: '晚上也要看得见，孩子们抓来了虫',
      left: ['路灯', 'streetLamp', '这下晚自习也能上了'],
      right: ['萤火虫', 'icon:beetle', '八点一到，它们下班了'],
      answer: 'left',
    },
    {
      asks: '得试试结不结实，孩子们牵来气球',
      left: ['大黄牛', 'icon:ox', '牛走了三趟，桥没吭声'],
      right: ['气球', 'icon:balloon', '气球说，一点都不晃'],
      answer: 'left',
    },
    {
      asks: '通桥了，孩子们说小点声',
      left: ['鞭炮', 'firecrackers', '响得校长都跑出来了'],
      right: ['悄悄的', 'icon:shushing-face', '那谁知道能上学了'],
      answer: 'left',
    },
  ],
  s1: {
    meadow: picture(backdrop('meadow')),
    ...valley,
    after_1_2: built('1_2'),
    after_2_1: built('2_1'),
    after_3_2: built('3_2'),
    after_4_1: built('4_1'),
    after_8_1: built('8_1'),
    after_9_1: picture('icon:ox', { stands: [60, -190], size: 130, hidden: true }),
    after_5_2: built('5_2'),
    after_6_2: built('6_2'),
    after_7_1: built('7_1'),
    after_10_1: built('10_1'),
    hai1: figure(child('schoolboy'), { at: [-320, -310], scale: 0.62 }),
    hai2: figure(child('schoolgirl'), { at: [-245, -340], scale: 0.62 }),
    gong: figure(builder, { at: [0, -560], scale: 0.66 }),
  },
  s2: {
    meadow2: picture(backdrop('meadow')),
    river2: valley.river,
    school2: picture('icon:school', { stands: [290, -120], size: 200 }),
    xin_1_2: built('1_2'),
    xin_2_1: built('2_1'),
    xin_3_2: built('3_2'),
    xin_4_1: built('4_1'),
    xin_8_1: built('8_1'),
    xin_5_2: built('5_2'),
    xin_6_2: built('6_2'),
    xin_7_1: built('7_1'),
    xin_10_1: built('10_1'),
    shi: figure(teacher, { at: [225, -420], scale: 0.82 }),
    hai3: figure(child('schoolboy'), { at: [-260, -560], scale: 0.95 }),
    hai4: figure(child('schoolgirl'), { at: [-130, -590], scale: 0.95 }),
    gong2: figure(builder, { at: [50, -540], scale: 0.9 }),
  },
});
