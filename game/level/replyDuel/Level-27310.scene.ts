// Pupils stand about in pairs and hide things, and the dean means to find out why. It is his birthday.

import { line, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { leftTalk } from './replyDuel.scene.ts';

const hidden = true;
const beats = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 0.9 });
const [HE, SHE] = [
  { at: [45, -445], scale: 1.2 },
  { at: [250, -465], scale: 1.2 },
] as const;
const place = { hidden } as const;

const backboard = drawing(
  () =>
    rect(0, 0, 300, 180, '#ffffff', 14) +
    rect(8, 8, 284, 164, '#e9eef8', 8) +
    rect(95, 60, 110, 80, '#f23d55', 4) +
    rect(105, 70, 90, 60, '#e9eef8', 2) +
    rect(100, 146, 100, 12, '#ff8a3c', 6) +
    repeat(6, i => line(`${106 + i * 18},158 ${114 + i * 14},196`, '#9c97a6', 4)),
  () => ({ x: 0, y: 0, width: 300, height: 200 }),
);

/** What each of them does while the right thing is looked at. */
const caught = { motion: 'scared', mood: 'shocked' } as const;
const ACTS = { talk: { motion: 'talk', mood: 'shy' } } as const;

export default conversation({
  id: 27310,
  name: '教导主任出动',
  title: '查清他们在藏什么',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -85],
    width: 750,
    of: {
      room0: picture(backdrop('classroom')),
      dean0: figure(person('boss', { slots: { glasses: { look: 'glasses' } }, mood: 'angry' }), {
        at: [-210, -465],
        scale: 1.1,
      }),
      he0: figure(person('schoolboy', { mood: 'shy' }), HE),
      she0: figure(person('schoolgirl', { mood: 'shy' }), SHE),
    },
  },
  bubbles: {
    talk3: { ...leftTalk('man', 150), who: 'man2Sk' },
    talk1: { at: [160, 150], tail: 'right', voice: 'oldMan', who: 'cj1_man1Sk' },
    talk2: { at: [240, 10], tail: 'right', voice: 'girl' },
  },
  asks: 'talk2',
  replies: 'talk3',
  lines: {
    '10001': ['talk1', '最近学生总是成双成对，去查查'],
    '10001_2': ['talk3', '校长放心，一个也跑不了'],
    nothing: ['talk3', '没查出来，先放他们一马'],
    '10002': ['talk3', '查了一天，蛋糕让他们吃完了'],
    '10003': ['talk2', '主任，生日快乐'],
    '10003_2': ['talk3', '你们，你们藏的都是给我的'],
    '10003_3': ['talk2', '那今天作业能不能'],
    '10003_4': ['talk3', '不能，蛋糕给我切大块的'],
  },
  steps: [
    {
      asks: '主任好，我们在背书',
      replies: [
        ['查课本', '书都拿反了，课本给我', '这是，这是粉色的练习题'],
        ['查校服', '校服扣子扣好没有', '扣好了，一颗没少'],
        ['查发型', '头发怎么这么长', '它自己长的，我没教'],
      ],
    },
    {
      asks: '书包鼓呀，那是知识',
      replies: [
        ['查书包', '知识会飘吗，书包打开', '气球，练肺活量用的'],
        ['查指甲', '手指甲给我看看', '剪了，昨天剪的'],
        ['查名牌', '名牌戴了没有', '戴了，您看，戴正了'],
      ],
    },
    {
      asks: '我们吃午饭，鼻子上没东西',
      replies: [
        ['查饭盒', '鼻子上有奶油，饭盒打开', '新菜，奶油炒青菜'],
        ['查水杯', '水杯里装的什么', '水，主任您尝尝'],
        ['查作业', '午饭前作业写了吗', '写了，就差答案了'],
      ],
    },
    {
      asks: '这么热还穿大衣，我们怕冷',
      replies: [
        ['查大衣', '三十八度，大衣脱了', '彩带，缠着它暖和'],
        ['量体温', '过来量个体温', '三十六度五，正好'],
        ['查鞋带', '鞋带系好', '系好了，两个蝴蝶结'],
      ],
    },
    {
      asks: '我们在听英语，祝你，哦，哈喽',
      replies: [
        ['查耳机', '耳机给我听听', '英语歌，只有一句歌词'],
        ['查单词', '苹果怎么拼', '拼好了，切成四块'],
        ['查视力', '远处那个字念什么', '禁止奔跑，主任您慢点'],
      ],
    },
    {
      asks: '手背在后面，这是有礼貌',
      replies: [
        ['查手里', '两只手都伸出来', '蜡烛，停电写作业用的'],
        ['查站姿', '站直了', '报告，站直了'],
        ['查礼貌', '见了老师说什么', '老师您先走，快走'],
      ],
    },
    {
      asks: '主任别过来，篮板后面啥也没有',
      replies: [
        ['查篮球', '篮球拿来看看', '没有球，我们练空气'],
        ['查球鞋', '球鞋抬起来', '抬起来了，有点味'],
        ['查分数', '刚才几比几', '零比零，都在等您'],
      ],
      deed: '这是，蛋糕',
      tips: '下滑篮板',
    },
  ],
  game: {
    school: picture(backdrop('hallway')),
    visitors: group({
      cj2Sk: group(
        {
          p1: picture(backdrop('classroom')),
          he1: figure(person('schoolboy', { acts: { at_101_1: caught } }), HE),
          she1: figure(
            person('schoolgirl', {
              slots: {
                ka: { icon: 'love-letter', at: 'handLeft', size: 84 },
                shu: { icon: 'blue-book', at: 'handLeft', size: 96, turn: 180, dy: 22 },
              },
              acts: { ...ACTS, at_101_1: { ...caught, hides: ['shu'] } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj3Sk: group(
        {
          p2: picture(backdrop('hallway')),
          he2: figure(
            person('schoolboy', {
              slots: {
                bao: { icon: 'backpack', at: 'handLeft', size: 170 },
                qiu: { icon: 'balloon', at: 'handRight', size: 190, hidden },
              },
              acts: { at_201_1: { ...caught, shows: ['qiu'] } },
            }),
            HE,
          ),
          she2: figure(
            person('schoolgirl', {
              slots: { bao: { icon: 'backpack', at: 'handRight', size: 170 } },
              acts: { ...ACTS, at_201_1: caught },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj4Sk: group(
        {
          p3: picture(backdrop('restaurant')),
          he3: figure(
            person('schoolboy', {
              slots: { he: { icon: 'bento-box', at: 'handLeft', size: 110 } },
              acts: { at_301_1: caught },
            }),
            HE,
          ),
          she3: figure(
            person('schoolgirl', {
              slots: {
                nai: { icon: 'white-circle', at: 'head', size: 26, dy: 92 },
                gao: { icon: 'shortcake', at: 'handLeft', size: 100, hidden },
              },
              acts: { ...ACTS, at_301_1: { ...caught, shows: ['gao'] } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj5Sk: group(
        {
          p4: picture(backdrop('park')),
          he4: figure(
            person('schoolboy', {
              slots: { yi: { wear: 'coat', color: 'brown', length: 0.5 }, dai: { look: 'streamer', hidden } },
              acts: { at_401_1: { ...caught, shows: ['dai'], hides: ['yi'] } },
            }),
            HE,
          ),
          she4: figure(
            person('schoolgirl', {
              slots: { yi: { wear: 'coat', color: 'navy', length: 0.5 }, dai: { look: 'streamer', hidden } },
              acts: { ...ACTS, at_401_1: { ...caught, shows: ['dai'], hides: ['yi'] } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj6Sk: group(
        {
          p5: picture(backdrop('rooftop')),
          he5: figure(person('schoolboy', { slots: { er: { look: 'headphones' } }, acts: { at_501_1: caught } }), HE),
          she5: figure(
            person('schoolgirl', {
              slots: {
                er: { look: 'headphones' },
                ge: { icon: 'musical-notes', at: 'head', size: 90, dx: 90, hidden },
              },
              acts: { ...ACTS, at_501_1: { ...caught, shows: ['ge'] } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj7Sk: group(
        {
          p6: picture(backdrop('office')),
          he6: figure(
            person('schoolboy', {
              slots: { la: { icon: 'candle', at: 'handLeft', size: 90, hidden } },
              acts: { at_601_1: { ...caught, shows: ['la'] } },
            }),
            HE,
          ),
          she6: figure(
            person('schoolgirl', {
              slots: { la: { icon: 'candle', at: 'handRight', size: 90, hidden } },
              acts: { ...ACTS, at_601_1: { ...caught, shows: ['la'] } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj8Sk: group(
        {
          p7: picture(backdrop('gym')),
          dangao: picture('icon:birthday-cake', { at: [30, 300], size: 190, hidden }),
          board: picture(backboard, { at: [-30, 285], size: 270 }),
          tongxue: group(
            {
              t1: figure(person('schoolgirl', { hair: 'bob', acts: { animation: { motion: 'jump', mood: 'joy' } } }), {
                at: [-20, -130],
                scale: 0.7,
              }),
              t2: figure(person('schoolboy', { hair: 'spiky', acts: { animation: { motion: 'clap', mood: 'joy' } } }), {
                at: [150, -120],
                scale: 0.7,
              }),
              t3: figure(person('schoolgirl', { hair: 'buns', acts: { animation: { motion: 'jump', mood: 'joy' } } }), {
                at: [320, -130],
                scale: 0.7,
              }),
              cai: picture('confetti', { at: [100, 100], size: 420 }),
            },
            { hidden },
          ),
          he7: figure(person('schoolboy', { acts: { at_10003: { motion: 'clap', mood: 'joy' } } }), HE),
          she7: figure(
            person('schoolgirl', {
              acts: { ...ACTS, at_10003: { motion: 'clap', mood: 'joy' }, at_10003_3: { motion: 'pray', mood: 'shy' } },
            }),
            SHE,
          ),
        },
        place,
      ),
    }),
    xiaozhang: group({
      cj1_man1Sk: figure(person('oldMan', { wears: 'suit', acts: { talk: { motion: 'argue', mood: 'angry' } } }), {
        at: [160, -465],
        scale: 1.1,
      }),
    }),
    man2Sk: figure(
      person('boss', {
        hair: 'balding',
        slots: { glasses: { look: 'glasses' } },
        mood: 'angry',
        acts: {
          talk: { motion: 'argue', mood: 'angry' },
          walk: 'walk',
          at_10003: { motion: 'still', mood: 'shocked' },
          at_10003_2: { motion: 'cry', mood: 'cry' },
          at_10003_4: { motion: 'handsOnHips', mood: 'joy' },
          at_10002: { motion: 'still', mood: 'sad' },
        },
      }),
      { at: [-215, -465], scale: 1.1 },
    ),
    imgNode: group({
      boardBox: area(
        [300, 210],
        { at: [-30, 285], hidden },
        { click: area([0, 0]), shan: picture('sparkles', { size: 110, has: [beats] }) },
      ),
    }),
  },
});
