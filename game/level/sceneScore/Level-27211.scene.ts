// Seven consorts have fallen ill on the same day, and a doctor cures
// them all. Tonight the emperor sings. Now the doctor feels faint.

import { line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
/** A scarf that is pulled up over both ears. */
const muffler = drawing(
  () =>
    line('-66,-34 -64,26 -34,62 0,72 34,62 64,26 66,-34', '#7d1236', 40) +
    line('-66,-34 -64,26 -34,62 0,72 34,62 64,26 66,-34', '#a81f4b', 32) +
    line('30,74 42,130', '#a81f4b', 28),
  () => ({ x: -90, y: -56, width: 180, height: 202 }),
);
const ACTS = { bing: { motion: 'idle', mood: 'sick' }, hao: { motion: 'happy', mood: 'joy' } } as const;
const MOUSE = { icon: 'mouse', at: 'feet', size: 100, dx: 80 } as const;
const HERE = { at: [105, -400], scale: 1 } as const;

/** As they stand in the queue, and before the doctor. */
const ILL = {
  c1: person('consort', {
    color: 'pink',
    slots: { mao: { icon: 'mahjong-red-dragon', at: 'chest', size: 64, z: 92 } },
    mood: 'sick',
    acts: ACTS,
  }),
  c2: person('consort', {
    color: 'sky',
    slots: { mao: { icon: 'coin', at: 'handRight', size: 76 } },
    hair: 'buns',
    mood: 'sick',
    acts: ACTS,
  }),
  c3: person('consort', {
    color: 'yellow',
    slots: { mao: { icon: 'cat', at: 'handRight', size: 130 }, laoshu: { ...MOUSE, hidden } },
    mood: 'sick',
    acts: { ...ACTS, hao: { motion: 'run', mood: 'shocked', hides: ['laoshu'] } },
  }),
  c4: person('consort', {
    color: 'green',
    hair: 'bun',
    mood: 'sick',
    acts: ACTS,
  }),
  c5: person('consort', {
    color: 'purple',
    slots: { mao: { icon: 'shopping-bags', at: 'handRight', size: 110 } },
    mood: 'sick',
    acts: ACTS,
  }),
  c6: person('consort', {
    color: 'orange',
    hair: 'buns',
    mood: 'sick',
    slots: { qiandai: { icon: 'money-bag', at: 'handLeft', size: 100, hidden } },
    acts: ACTS,
  }),
  c7: person('consort', { color: 'red', mood: 'sick', slots: { weibo: { look: 'scarf', color: 'wine' } }, acts: ACTS }),
};

const emperor = person('emperor', {
  slots: { mai: { icon: 'microphone', at: 'handRight', size: 100 } },
  acts: {
    chang: { motion: 'dance', mood: 'joy' },
    qing: { motion: 'point', mood: 'happy' },
    deng: { motion: 'lookAround', mood: 'worried' },
  },
});
const doctor = person('official', {
  hair: 'topknot',
  wears: 'scholar',
  color: 'teal',
  slots: {
    hu: { look: 'beard', color: 'grey' },
    xiang: { icon: 'draw:firstAidKit', color: 'brown', at: 'handLeft', size: 100 },
  },
  acts: {
    yun: { motion: 'wipe', mood: 'dizzy' },
    gong: { motion: 'bow', mood: 'happy' },
    tan: { motion: 'no', mood: 'worried' },
    at_spoilt: { motion: 'still', mood: 'worried' },
  },
});
const HAIR = {
  pink: 'palace',
  sky: 'buns',
  yellow: 'palace',
  green: 'bun',
  purple: 'palace',
  orange: 'buns',
  red: 'palace',
} as const;
const sits = (color: keyof typeof HAIR, x: number, y: number) =>
  figure(
    person('consort', {
      color,
      hair: HAIR[color],
      mood: 'happy',
      acts: { ting: { motion: 'coverEars', mood: 'sick' } },
    }),
    { at: [x, y], scale: 0.66 },
  );

export default makeOverScene({
  id: 27211,
  name: '七个病号排队',
  title: '治好七位娘娘',
  loses: { at: 'end', tells: 'last' },
  closes: 'home3',
  levelType: '搞笑',
  who: 'role1',
  speaks: 'bing_talk',
  view: { at: [10, 60], width: 740 },
  bubbles: {
    bing_talk: {
      at: [115, 175],
      tail: 'right',
      who: ['role1', 'role2', 'role3', 'role4', 'role5', 'role6', 'role7'],
    },
    yi_talk: { at: [-215, 165], who: ['taiyi0', 'taiyi'], voice: 'oldMan' },
    guan_talk: { at: [240, -85], who: 'h3', tail: 'right', voice: 'girl' },
    huang_talk: { at: [0, 190], who: 'huangshang' },
  },
  vain: {
    move4: ['yi_talk', '光吃糖不治病，还得喝药'],
    move6: ['yi_talk', '钱给娘娘呀，她又没聋到那份上'],
  },
  sounds: { bgm: { music: 'playful' } },
  lines: {
    '10001': ['huang_talk', '今晚朕开演唱会，一个都不许缺'],
    '10002': ['yi_talk', '七位都病了，得看看谁手里有啥'],
    home: ['huang_talk', '都好了呀，太医坐第一排'],
    home2: ['yi_talk', '臣忽然有点头晕'],
    home3: ['guan_talk', '这病我会治，给他扔只老鼠'],
    spoilt: ['yi_talk', '气走一位，今晚凑不齐七个了'],
    lose: ['yi_talk', '皇上，您再唱就该我病了'],
    lose2: ['huang_talk', '怎么还有人没来'],
  },
  steps: [
    {
      on: 'role1',
      asks: '我腰疼，坐不了一个时辰',
      cards: {
        majiang: [
          '三缺一',
          '',
          [
            ['yi_talk', '娘娘，隔壁三缺一'],
            ['bing_talk', '哪儿缺人，我能坐一宿'],
          ],
          [{ icon: 'mahjong-red-dragon', at: 'handLeft', size: 90 }, { face: 'joy' }],
          ['face'],
        ],
        gaoyao: [
          '地上有钱',
          '',
          [
            ['yi_talk', '您脚边好像有钱'],
            ['bing_talk', '腰疼，你捡起来给我'],
          ],
          { look: 'tears' },
        ],
        yizi: [
          '说书的来了',
          '',
          [
            ['yi_talk', '门口来了个说书的'],
            ['bing_talk', '站着听就行，我又不坐'],
          ],
          { look: 'tears' },
        ],
      },
    },
    {
      on: 'role2',
      asks: '我眼睛看不见了，去了也白去',
      cards: {
        yuanbao: [
          '金元宝',
          '',
          [
            ['yi_talk', '哎，地上谁掉的'],
            ['bing_talk', '别动，左边那个成色好'],
          ],
          [
            { icon: 'draw:ingot', at: 'feet', size: 90, dx: -100 },
            { icon: 'draw:ingot', at: 'feet', size: 70, dx: 100 },
            { face: 'joy' },
          ],
          ['face'],
        ],
        denglong: [
          '皇上来了',
          '',
          [
            ['yi_talk', '娘娘，皇上来看您了'],
            ['bing_talk', '看不见，请他先回去'],
          ],
          { look: 'tears' },
        ],
        yanjing: [
          '三缺一',
          '',
          [
            ['yi_talk', '隔壁三缺一'],
            ['bing_talk', '牌都看不清，输了算你的'],
          ],
          { look: 'tears' },
        ],
      },
    },
    {
      on: 'role3',
      asks: '我嗓子哑了，抱着猫都不敢喊',
      cards: {
        laoshu: [
          '老鼠',
          '',
          [
            ['yi_talk', '您脚边有个东西'],
            ['bing_talk', '啊啊啊啊，救命呀'],
          ],
          [MOUSE, { face: 'shocked' }],
          ['face'],
        ],
        litang: [
          '骂骂皇上',
          '',
          [
            ['yi_talk', '您小声骂他两句试试'],
            ['bing_talk', '这个嘛，哑着也能骂'],
          ],
          { look: 'tears' },
        ],
        laba: [
          '半价绸缎',
          '',
          [
            ['yi_talk', '门外绸缎半价'],
            ['bing_talk', '哑着正好，还价我用手'],
          ],
          { look: 'tears' },
        ],
      },
    },
    {
      on: 'role4',
      asks: '发烧，冰了捂了都不退，药又苦',
      tips: '拖动糖罐到苦药，|选“糖水”',
      cards: {
        bingdai: [
          '冰袋',
          '',
          [
            ['yi_talk', '冰一冰'],
            ['bing_talk', '化得真快，正好拌西瓜'],
          ],
          { icon: 'droplet', at: 'face', size: 60, dx: 40 },
        ],
        beizi: [
          '棉被',
          '',
          [
            ['yi_talk', '捂一捂'],
            ['bing_talk', '捂着捂着，我想吃火锅了'],
          ],
          { look: 'blanket' },
        ],
        kuyao: [
          '苦药',
          '',
          [
            ['yi_talk', '良药苦口'],
            ['bing_talk', '苦死了，烧得更厉害了'],
          ],
          { look: 'tears' },
        ],
      },
      of: ['kuyao'],
      made: {
        tangshui: [
          '糖水',
          '',
          [
            ['yi_talk', '加了半罐糖'],
            ['bing_talk', '早说有糖，我早就退烧了'],
          ],
          [{ icon: 'honey-pot', at: 'handLeft', size: 100 }, { face: 'joy' }],
          ['face'],
        ],
      },
    },
    {
      on: 'role5',
      asks: '我腿断了，一步也走不动',
      cards: {
        zhekou: [
          '打折告示',
          '',
          [
            ['yi_talk', '宫门口贴了张告示'],
            ['bing_talk', '绸缎半价？都给本宫让开'],
          ],
          [{ icon: 'shopping-bags', at: 'handLeft', size: 110 }, { face: 'joy' }],
          ['face'],
        ],
        guaizhang: [
          '拐杖',
          '',
          [
            ['yi_talk', '您拄着它'],
            ['bing_talk', '好沉，你拄着我走吧'],
          ],
          { icon: 'crutch', at: 'handLeft', size: 150 },
        ],
        bengdai: [
          '一顶轿子',
          '',
          [
            ['yi_talk', '轿子停门口了'],
            ['bing_talk', '好，抬我回宫，别去听歌'],
          ],
          { look: 'tears' },
        ],
      },
    },
    {
      on: 'role6',
      asks: '我聋了，你说什么都听不见',
      tips: '拖动钱袋到装聋的娘娘手里，|选“摇一摇”',
      cards: {
        tongluo: [
          '铜锣',
          '',
          [
            ['yi_talk', '咣，听见没'],
            ['bing_talk', '刚才是不是有只蚊子'],
          ],
          { icon: 'draw:gong', at: 'handLeft', size: 110 },
        ],
        mianhua: [
          '棉花',
          '',
          [
            ['yi_talk', '掏一掏'],
            ['bing_talk', '正好，晚上用得着'],
          ],
          { icon: 'draw:cottonSwab', at: 'head', size: 90 },
        ],
        hanhua: [
          '大声喊',
          '',
          [
            ['yi_talk', '娘娘，您听得见吗'],
            ['bing_talk', '你别光张嘴，出个声'],
          ],
          { icon: 'question-mark', at: 'head', size: 90 },
        ],
      },
      of: ['tongluo'],
      made: {
        yaoqian: [
          '摇一摇',
          '',
          [
            ['yi_talk', '叮叮当当'],
            ['bing_talk', '少了两个铜板，谁拿的'],
          ],
          { face: 'angry' },
          ['face'],
        ],
      },
    },
    {
      on: 'role7',
      asks: '我没装，一听皇上唱歌就真晕',
      tips: '上滑娘娘的围脖，盖住耳朵',
      cards: {
        gepu: [
          '歌谱',
          '',
          [
            ['yi_talk', '您先熟悉熟悉'],
            ['bing_talk', '一共六十首，快扶我一下'],
          ],
          { icon: 'musical-score', at: 'handLeft', size: 100 },
        ],
        huatong: [
          '话筒',
          '',
          [
            ['yi_talk', '要不您跟他合唱'],
            ['bing_talk', '我先走一步，你别拦着'],
          ],
          { icon: 'microphone', at: 'handLeft', size: 100 },
        ],
        xingnao: [
          '醒脑油',
          '',
          [
            ['yi_talk', '抹上就不晕了'],
            ['bing_talk', '醒了，更听得清了'],
          ],
          { icon: 'draw:oilBottle', at: 'handLeft', size: 100 },
        ],
      },
      deed: [
        [
          ['yi_talk', '围脖往上拉一拉'],
          ['bing_talk', '世界真安静，给太医也来一条'],
        ],
        [{ icon: muffler, at: 'face', size: 190, dy: 36, z: 95 }, { face: 'joy' }],
        ['weibo', 'face'],
      ],
    },
  ],
  cues: {
    '10001': { huangshang: 'chang' },
    '10002': { huangshang: 'animation' },
    '4': { move4: true },
    '5': { move4: false },
    '6': { move6: true },
    '7': { move6: false, USlide7: true },
    home: { hui: true, huangshang: 'qing' },
    home2: {
      ...{ taiyi0: 'yun', huangshang: 'chang' },
      ...{ h1: 'ting', h2: 'ting', h3: 'ting', h4: 'ting', h5: 'ting', h6: 'ting', h7: 'ting' },
    },
    lose: { taiyi0: 'tan' },
    lose2: { huangshang: 'deng' },
  },
  game: {
    dian: picture(backdrop('palace')),
    duiwu: group({
      d7: figure(ILL.c7, { at: [310, -186], scale: 0.5 }),
      d6: figure(ILL.c6, { at: [240, -194], scale: 0.5 }),
      d5: figure(ILL.c5, { at: [170, -186], scale: 0.5 }),
      d4: figure(ILL.c4, { at: [100, -194], scale: 0.5 }),
      d3: figure(ILL.c3, { at: [30, -186], scale: 0.5 }),
      d2: figure(ILL.c2, { at: [-40, -194], scale: 0.5 }),
      d1: figure(ILL.c1, { at: [-110, -186], scale: 0.5 }),
    }),
    taiyi: figure(doctor, { at: [-225, -400], scale: 0.95 }),
    role1: figure(ILL.c1, { ...HERE, hidden }),
    role2: figure(ILL.c2, { ...HERE, hidden }),
    role3: figure(ILL.c3, { ...HERE, hidden }),
    role4: figure(ILL.c4, { ...HERE, hidden }),
    role5: figure(ILL.c5, { ...HERE, hidden }),
    role6: figure(ILL.c6, { ...HERE, hidden }),
    role7: figure(ILL.c7, { ...HERE, hidden }),
    // Where they are all wanted tonight.
    scene0: group({
      dian0: picture(backdrop('palace', 'evening')),
      huangshang: figure(emperor, { at: [0, -260], scale: 0.85 }),
      taiyi0: figure(doctor, { at: [-255, -290], scale: 0.85 }),
      hui: group(
        {
          h1: sits('pink', -290, -480),
          h2: sits('sky', -200, -520),
          h3: sits('yellow', 290, -480),
          h4: sits('green', 200, -520),
          h5: sits('purple', -120, -590),
          h6: sits('orange', 120, -590),
          h7: figure(
            person('consort', {
              color: 'red',
              hair: HAIR.red,
              mood: 'joy',
              slots: { weibo: { icon: muffler, at: 'face', size: 190, dy: 36, z: 95 } },
              acts: { ting: { motion: 'happy', mood: 'joy' } },
            }),
            { at: [0, -620], scale: 0.66 },
          ),
        },
        { hidden },
      ),
    }),
  },
  boxes: {
    move4: carried('icon:honey-pot', { at: [-70, -330], size: 110, hidden }),
    move6: carried('icon:money-bag', { at: [-70, -330], size: 110, hidden }),
    USlide7: touched([230, 170], { at: [105, -20], hidden }),
  },
});
