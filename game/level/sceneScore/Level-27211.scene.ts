// Seven consorts have fallen ill on the same day, and a doctor cures them all. Tonight the emperor sings. Now the doctor feels faint.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
const ACTS = { bing: { motion: 'idle', mood: 'sick' }, hao: { motion: 'happy', mood: 'joy' } } as const;
const HERE = { at: [105, -400], scale: 1 } as const;

const emperor = person('emperor', {
  slots: { mai: { icon: 'microphone', at: 'handRight', size: 100 } },
  acts: { chang: { motion: 'dance', mood: 'joy' }, qing: { motion: 'point', mood: 'happy' } },
});
const doctor = person('official', {
  hair: 'topknot',
  wears: 'scholar',
  color: 'teal',
  slots: { hu: { look: 'beard', color: 'grey' }, xiang: { icon: 'toolbox', at: 'handLeft', size: 110 } },
  acts: {
    yun: { motion: 'faint', mood: 'dizzy' },
    gong: { motion: 'bow', mood: 'happy' },
    tan: { motion: 'no', mood: 'worried' },
  },
});
const sits = (color: 'pink' | 'sky' | 'yellow' | 'green' | 'purple' | 'orange' | 'red', x: number, y: number) =>
  figure(person('consort', { color, mood: 'dizzy', acts: { ting: { motion: 'coverEars', mood: 'sick' } } }), {
    at: [x, y],
    scale: 0.66,
    starts: 'ting',
  });

export default makeOverScene({
  id: 27211,
  name: '七个病号排队',
  title: '治好七位娘娘',
  levelType: '搞笑',
  who: 'role1',
  speaks: 'bing_talk',
  view: { at: [10, 60], width: 740 },
  bubbles: {
    bing_talk: { at: [115, 175], tail: 'right', voice: 'woman' },
    yi_talk: { at: [-215, 165], voice: 'oldMan' },
    guan_talk: { at: [240, -85], tail: 'right', voice: 'girl' },
    huang_talk: { at: [0, 190], voice: 'man' },
  },
  lines: {
    '10001': ['huang_talk', '今晚朕开演唱会，一个都不许缺'],
    '10002': ['yi_talk', '怪了，七位娘娘同时病了'],
    win: ['huang_talk', '都好了呀，太医坐第一排'],
    win2: ['yi_talk', '臣忽然有点头晕'],
    win3: ['guan_talk', '这病我会治，给他扔只老鼠'],
    lose: ['huang_talk', '怎么还有人没来'],
    lose2: ['yi_talk', '皇上，您再唱就该我病了'],
  },
  steps: [
    {
      on: 'role1',
      asks: '我腰疼，坐不了一个时辰',
      cards: {
        majiang: [
          '三缺一',
          'icon:mahjong-red-dragon',
          '哪儿缺人，我能坐一宿',
          [{ icon: 'mahjong-red-dragon', at: 'handLeft', size: 90 }, { face: 'joy' }],
          ['face'],
        ],
        gaoyao: [
          '膏药',
          'plasterPad',
          '贴这儿，不对，贴那儿，都疼',
          { icon: 'draw:plasterPad', at: 'chest', size: 90 },
        ],
        yizi: ['软椅子', 'icon:chair', '一坐就疼，一躺就好', { look: 'tears' }],
      },
    },
    {
      on: 'role2',
      asks: '我眼睛看不见了，去了也白去',
      cards: {
        yuanbao: [
          '金元宝',
          'ingot',
          '别动，左边那个成色好',
          [{ icon: 'draw:ingot', at: 'handLeft', size: 100 }, { face: 'joy' }],
          ['face'],
        ],
        denglong: [
          '灯笼',
          'icon:red-paper-lantern',
          '太黑了，你把灯点上再说',
          { icon: 'red-paper-lantern', at: 'handLeft', size: 110 },
        ],
        yanjing: ['眼镜', 'icon:glasses', '戴上更好，看不见两个你', { look: 'glasses' }],
      },
    },
    {
      on: 'role3',
      asks: '我嗓子哑了，没法叫好',
      cards: {
        laoshu: [
          '老鼠',
          'icon:mouse',
          '啊啊啊啊，救命呀',
          [{ icon: 'mouse', at: 'feet', size: 100, dx: 80 }, { face: 'shocked' }],
          ['face'],
        ],
        litang: ['梨汤', 'soup', '嗯嗯，再来一碗，还是哑的', { icon: 'draw:soup', at: 'handLeft', size: 100 }],
        laba: ['喇叭', 'icon:megaphone', '小声点，我哑着呢', { icon: 'megaphone', at: 'handLeft', size: 100 }],
      },
    },
    {
      on: 'role4',
      asks: '我发烧，烫得很，谁也别碰我头',
      tips: '上滑她头上的手帕',
      cards: {
        bingdai: ['冰袋', 'icon:ice', '化得真快，谁把它烤熟了', { icon: 'droplet', at: 'face', size: 60, dx: 40 }],
        beizi: ['棉被', 'quilt', '捂着捂着，闻到一股甜味', { look: 'blanket' }],
        wendu: ['温度计', 'icon:thermometer', '八十度，我说我烫吧', { icon: 'thermometer', at: 'handLeft', size: 100 }],
      },
      deed: ['别拿，那红薯刚烤好', { face: 'happy' }, ['shoupa', 'reqi', 'face']],
    },
    {
      on: 'role5',
      asks: '我腿断了，一步也走不动',
      cards: {
        zhekou: [
          '打折告示',
          'icon:scroll',
          '绸缎半价？都给本宫让开',
          [{ icon: 'shopping-bags', at: 'handLeft', size: 110 }, { face: 'joy' }],
          ['face'],
        ],
        guaizhang: ['拐杖', 'icon:crutch', '好沉，你拄着我走吧', { icon: 'crutch', at: 'handLeft', size: 150 }],
        bengdai: ['绷带', 'bandage', '缠错腿了，不过也行', { look: 'bandage' }],
      },
    },
    {
      on: 'role6',
      asks: '我聋了，你说什么都听不见',
      cards: {
        qiaoqiao: [
          '夸别人美',
          'icon:speech-balloon',
          '你说谁比我好看',
          [{ look: 'redBrows' }, { face: 'angry' }],
          ['face'],
        ],
        tongluo: ['铜锣', 'gong', '刚才是不是有只蚊子', { icon: 'draw:gong', at: 'handLeft', size: 110 }],
        mianhua: ['棉花', 'cottonSwab', '正好，晚上用得着', { icon: 'draw:cottonSwab', at: 'head', size: 90 }],
      },
    },
    {
      on: 'role7',
      asks: '我没装，一听皇上唱歌就真晕',
      cards: {
        ersai: [
          '耳塞',
          'icon:headphone',
          '世界真安静，给太医也留一副',
          [{ look: 'headphones' }, { face: 'joy' }],
          ['face'],
        ],
        gepu: [
          '歌谱',
          'icon:musical-score',
          '一共六十首，快扶我一下',
          { icon: 'musical-score', at: 'handLeft', size: 100 },
        ],
        huatong: [
          '话筒',
          'icon:microphone',
          '你让我跟他合唱，我先走一步',
          { icon: 'microphone', at: 'handLeft', size: 100 },
        ],
      },
    },
  ],
  cues: {
    '10001': { huangshang: 'chang' },
    '10002': { huang: false, tai: true },
    '1': { role1: true, d1: false },
    '2': { role1: false, role2: true, d2: false },
    '3': { role2: false, role3: true, d3: false },
    '4': { role3: false, role4: true, d4: false, box4: true },
    '5': { role4: false, box4: false, role5: true, d5: false },
    '6': { role5: false, role6: true, d6: false },
    '7': { role6: false, role7: true, d7: false },
    win: { role7: false, huang: true, hui: true, tai: { x: 0 }, huangshang: 'qing' },
    win2: { taiyi: 'yun', huangshang: 'chang' },
    lose: { role7: false, huang: true, huangshang: 'qing' },
    lose2: { taiyi: 'tan' },
  },
  game: {
    dian: picture(backdrop('palace')),
    duiwu: group({
      d7: figure(person('consort', { color: 'red', mood: 'sick' }), { at: [310, -150], scale: 0.5 }),
      d6: figure(person('consort', { color: 'orange', hair: 'buns', mood: 'sick' }), { at: [240, -165], scale: 0.5 }),
      d5: figure(person('consort', { color: 'purple', mood: 'sick' }), { at: [170, -150], scale: 0.5 }),
      d4: figure(person('consort', { color: 'green', hair: 'bun', mood: 'sick' }), { at: [100, -165], scale: 0.5 }),
      d3: figure(person('consort', { color: 'yellow', mood: 'sick' }), { at: [30, -150], scale: 0.5 }),
      d2: figure(person('consort', { color: 'sky', hair: 'buns', mood: 'sick' }), { at: [-40, -165], scale: 0.5 }),
      d1: figure(person('consort', { color: 'pink', mood: 'sick' }), { at: [-110, -150], scale: 0.5 }),
    }),
    huang: group({ huangshang: figure(emperor, { at: [0, -260], scale: 0.85 }) }),
    hui: group(
      {
        h1: sits('pink', -290, -480),
        h2: sits('sky', -200, -520),
        h3: sits('yellow', 200, -520),
        h4: sits('green', 290, -480),
        h5: sits('purple', -110, -590),
        h6: sits('orange', 110, -590),
      },
      { hidden },
    ),
    tai: group({ taiyi: figure(doctor, { at: [-225, -400], scale: 0.95 }) }, { hidden }),
    role1: figure(person('consort', { color: 'pink', mood: 'sick', acts: ACTS }), { ...HERE, hidden }),
    role2: figure(person('consort', { color: 'sky', hair: 'buns', mood: 'sick', acts: ACTS }), { ...HERE, hidden }),
    role3: figure(person('consort', { color: 'yellow', mood: 'sick', acts: ACTS }), { ...HERE, hidden }),
    role4: figure(
      person('consort', {
        color: 'green',
        hair: 'bun',
        mood: 'sick',
        slots: {
          shoupa: { icon: 'roasted-sweet-potato', at: 'head', size: 110, dy: 10 },
          reqi: { icon: 'draw:steam', at: 'head', size: 100, dy: -60 },
        },
        acts: ACTS,
      }),
      { ...HERE, hidden },
    ),
    role5: figure(person('consort', { color: 'purple', mood: 'sick', acts: ACTS }), { ...HERE, hidden }),
    role6: figure(person('consort', { color: 'orange', hair: 'buns', mood: 'sick', acts: ACTS }), { ...HERE, hidden }),
    role7: figure(person('consort', { color: 'red', mood: 'sick', acts: ACTS }), { ...HERE, hidden }),
  },
  boxes: {
    box4: touched([170, 150], { at: [105, 110], hidden }),
  },
});
