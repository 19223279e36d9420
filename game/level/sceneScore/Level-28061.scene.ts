// He knocks, and she makes herself and the whole shabby flat new before she opens. He has won a free renovation, for shabby flats only.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together, touched } from './makeOver.scene.ts';

const hidden = true;
const note = (x: number) => carried('icon:yen-banknote', { at: [x, -545], size: 116, hidden });
const broken = (x: number, y: number, size = 110) => picture('crack', { at: [x, y], size });
const mended = (x: number, y: number) => picture('sparkles', { at: [x, y], size: 100, hidden });

const her = person('woman', {
  hair: 'messy',
  hairColor: 'chestnut',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'shocked',
  slots: { hui: { look: 'dirty' }, dou: { look: 'eyeBags' }, bei: { look: 'blanket', color: 'purple' } },
  acts: {
    huang: { motion: 'lookAround', mood: 'shocked' },
    ying: { motion: 'wave', mood: 'happy' },
    sha: { motion: 'still', mood: 'shocked' },
    han: { motion: 'shout', mood: 'worried' },
  },
});
const him = person('man', {
  hair: 'short',
  hairColor: 'brown',
  wears: 'cardigan',
  color: 'orange',
  slots: { juan: { icon: 'ticket', at: 'handLeft', size: 100 } },
  acts: {
    xi: { motion: 'clap', mood: 'joy' },
    leng: { motion: 'think', mood: 'shocked' },
    zou: { motion: 'bow', mood: 'worried' },
  },
});
const foreman = person('worker', {
  acts: { kan: { motion: 'lookAround', mood: 'bored' }, yao: { motion: 'no', mood: 'bored' } },
});

export default makeOverScene({
  id: 28061,
  name: '男友突然敲门',
  title: '收拾好自己和家再开门',
  levelType: '变美',
  TimerNum: 200,
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [-60, -20], width: 620 },
  bubbles: {
    nv_talk: { at: [-30, 190], tail: 'right', voice: 'woman' },
    nan_talk: { at: [-270, 140], voice: 'man' },
    gong_talk: { at: [-150, 140], voice: 'oldMan' },
  },
  vain: {
    guizi: ['nv_talk', '柜里有钱，等我先弄好脸'],
    saoba: ['nv_talk', '地最后扫，我还得掉渣呢'],
    men: ['nv_talk', '先别开，我这样他会报警的'],
  },
  lines: {
    '10001': ['nan_talk', '宝贝开门，有个大惊喜'],
    '10002': ['nv_talk', '完了，我和我家都见不得人'],
    not_6: ['nv_talk', '屋里还有破的脏的，拖住他'],
    win: ['nan_talk', '我抽中了破屋免费翻新'],
    win2: ['gong_talk', '这屋哪儿破了，比我家还新'],
    win3: ['gong_talk', '不符合条件，下一家'],
    lose: ['nan_talk', '对不起大姐，我敲错门了'],
    lose2: ['nv_talk', '回来，我是你女朋友'],
  },
  steps: [
    {
      asks: '先从被子里出来，谁帮我扯一把',
      tips: '下滑女生的被子',
      deed: ['好冷，但是爱情在门外', [], ['bei']],
    },
    {
      asks: '三天没洗了，够得着花洒吗',
      tips: '拖动花洒给女生',
      deed: ['洗出来两个硬币，攒着', [], ['hui']],
    },
    {
      asks: '上身下身都得换，像刚逛街回来',
      tips: '拖动蓝色上衣到裙子，选出门套装',
      hides: ['clothes', 'shoes'],
      cards: {
        shangyi: [
          '蓝色上衣',
          outfit('blouse', { color: 'blue' }),
          '上面约会，下面睡觉',
          [
            { wear: 'pyjamas', color: 'grey' },
            { wear: 'blouse', color: 'blue' },
          ],
        ],
        qunzi: [
          '裙子',
          outfit('skirt', { color: 'white' }),
          '转个圈，睡衣也跟着转',
          [
            { wear: 'pyjamas', color: 'grey' },
            { wear: 'skirt', color: 'white' },
          ],
        ],
        chuanglian: ['窗帘', 'curtains', '料子不错，就是扯下来一面墙', { wear: 'robe', color: 'red' }],
      },
      of: ['shangyi', 'qunzi'],
      made: {
        taozhuang: [
          '出门套装',
          together(outfit('blouse', { color: 'blue' }), outfit('skirt', { color: 'white' })),
          '标签先别剪，明天还得退',
          [
            { wear: 'blouse', color: 'blue' },
            { wear: 'skirt', color: 'white' },
            { shoes: 'sneakers', color: 'white' },
          ],
        ],
      },
    },
    {
      asks: '黑眼圈得盖住，一层盖不牢',
      tips: '拖动粉底到遮瑕，选粉底+遮瑕',
      hides: ['dou'],
      cards: {
        fendi: ['粉底', 'compact', '盖了一层，它自己又爬出来', { look: 'eyeBags' }],
        zhexia: ['遮瑕', 'tube', '左眼好了，右眼不够用', { look: 'eyeBags' }],
        nizi: ['腻子', 'putty', '这是补墙的，不过脸也挺平', { look: 'facePaint', color: 'white' }],
      },
      of: ['fendi', 'zhexia'],
      made: { zheci: ['粉底+遮瑕', together('compact', 'tube'), '昨晚追的剧，全盖住了'] },
    },
    {
      asks: '眼皮上要有夕阳，黄的橙的都来',
      tips: '拖动黄色眼影到橙色眼影，选夕阳眼影',
      hides: ['hair'],
      cards: {
        huang: [
          '黄色眼影',
          'icon:yellow-heart',
          '黄澄澄的，像个荷包蛋',
          [
            { hair: 'messy', color: 'chestnut' },
            { look: 'facePaint', color: 'yellow' },
          ],
        ],
        cheng: [
          '橙色眼影',
          'icon:orange-heart',
          '橙子看了，喊我妹妹',
          [
            { hair: 'messy', color: 'chestnut' },
            { look: 'facePaint', color: 'orange' },
          ],
        ],
        heimo: [
          '熊猫贴',
          'icon:panda',
          '刚盖住的黑眼圈，又请回来了',
          [{ hair: 'messy', color: 'chestnut' }, { look: 'smokyEyes' }],
        ],
      },
      of: ['huang', 'cheng'],
      made: {
        xiyang: [
          '夕阳眼影',
          together('icon:yellow-heart', 'icon:orange-heart'),
          '一眨眼，天就黑了',
          [{ hair: 'wavy', color: 'chestnut' }, { look: 'makeup' }, { face: 'happy' }],
          ['face'],
        ],
      },
    },
    {
      asks: '我好了，家还破着，柜里有钱',
      tips: '点击门',
      after: [7, 8, 9, 10, 11],
      deed: ['来啦来啦，我刚起，不是，刚回来'],
    },
  ],
  extras: [
    { id: 7, tips: '双击打开柜子，拖动钱给破灯', says: ['nv_talk', '灯亮了，原来墙是紫色的'] },
    { id: 8, tips: '双击打开柜子，拖动钱给破床', says: ['nv_talk', '床腿齐了，那摞书可以看了'] },
    { id: 9, tips: '双击打开柜子，拖动钱给破边柜', says: ['nv_talk', '柜子的钱，花在柜子上'] },
    { id: 10, tips: '双击打开柜子，拖动钱给破地板', says: ['nv_talk', '楼下大爷再也看不见我了'] },
    { id: 11, tips: '拖动扫把给地上的垃圾', says: ['nv_talk', '扫出来一只拖鞋，找了半年'] },
  ],
  cues: {
    '10001': { qiao: true },
    '10002': { nv: 'huang' },
    '1': { qiao: false, nv: 'animation' },
    '7': { po7: false, xin7: true },
    '8': { po8: false, xin8: true },
    '9': { po9: false, xin9: true },
    '10': { po10: false, xin10: true },
    '11': { laji: false },
    win: { menguan: false, menkai: true, nan: 'xi', nv: 'ying' },
    win2: { gong: true, nan: 'leng', shifu: 'kan', nv: { x: 150 } },
    win3: { shifu: 'yao', nv: 'sha' },
    lose: { menguan: false, menkai: true, nan: 'zou' },
    lose2: { nv: 'han' },
  },
  game: {
    jia: picture(backdrop('room')),
    menguan: picture('door', { stands: [-285, -352], scale: 1.1 }),
    qiao: picture('exclamation', { at: [-285, 60], size: 90, hidden }),
    deng: picture('ceilingLamp', { at: [110, 215], size: 120 }),
    chuang: picture('bed', { stands: [235, -330], size: 300 }),
    gui: picture('nightstand', { stands: [-150, -330], size: 120 }),
    po7: broken(110, 200, 90),
    po8: broken(250, -250),
    po9: broken(-150, -270, 80),
    po10: broken(-250, -405, 130),
    laji: picture('rubbish', { at: [200, -400], size: 150 }),
    xin7: mended(110, 190),
    xin8: mended(250, -240),
    xin9: mended(-150, -270),
    xin10: mended(-250, -400),
    menkai: group({ nan: figure(him, { at: [-280, -340], scale: 0.9 }) }, { hidden }),
    gong: group({ shifu: figure(foreman, { at: [-140, -350], scale: 0.9 }) }, { hidden }),
    nv: figure(her, { at: [10, -405], scale: 1 }),
  },
  boxes: {
    men: touched([150, 330], { at: [-285, -165] }),
    guizi: touched([130, 150], { at: [-150, -265] }),
    beizi: touched([220, 330], { at: [10, -240] }),
    huasa: carried('icon:shower', { at: [305, 75], size: 110 }),
    saoba: carried('icon:broom', { at: [305, -90], size: 140 }),
    qian1: note(-240),
    qian2: note(-80),
    qian3: note(80),
    qian4: note(240),
  },
});
