// He knocks, and she makes herself and the whole shabby flat new before
// she opens. He has won a free renovation, for shabby flats only.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { bathtub } from './mapWalk.scene.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const hidden = true;
/** She lies on it, under her quilt. */
const bedFromAbove = drawing(
  () =>
    rect(-165, -300, 330, 600, '#b8743f', 26) +
    rect(-148, -262, 296, 546, '#fff6e3', 18) +
    rect(-120, -246, 240, 130, '#d9ecff', 34),
  () => ({ x: -165, y: -300, width: 330, height: 600 }),
);
const broken = (x: number, y: number, size = 110) => picture('crack', { at: [x, y], size });
const mended = (x: number, y: number) => picture('sparkles', { at: [x, y], size: 100, hidden });
const money = (x: number) => picture('icon:yen-banknote', { at: [x, -540], size: 116, hidden });
const TOPS = ['yujin', 'yujin_shou', 'beixin', 'beixin_shou'] as const;
const TROUSERS = ['yujin', 'yujin_shou', 'qiuku', 'qiuku_shou'] as const;
const SHADOW = (color: 'gold' | 'yellow' | 'orange' | 'green' | 'blue') => ({ look: 'eyeShadow', color }) as const;
const wrong = (right: string) => corrected(right, { after: '：' });

const WASH = '拖动女生到马桶和浴室';
const DRESS = '1, 先拖动束腰给女生|2, 拖动蓝色上衣、裙子、头饰、运动鞋给女生';
const FACE = '1,拖动修容给女生2, 拖动粉底和遮瑕组合，然后拖动粉底+遮瑕给女生';
const EYES = '1, 拖动红色口红给女生|2, 先拖动黄色眼影和橙色眼影组合，然后拖动给女生';

/** What she has under everything, once the belt is tight. */
const SLIM = {
  qiuku_shou: { wear: 'trousers', color: 'pink', print: 'stars', printColor: 'white', hidden },
  yujin_shou: { wear: 'robe', color: 'white', hidden },
  beixin_shou: { wear: 'tshirt', color: 'white', sleeve: 'none', hidden },
} as const;

const her = person('woman', {
  hair: 'tangled',
  hairColor: 'chestnut',
  wears: 'nothing',
  shoes: 'none',
  mood: 'worried',
  slots: {
    ti: { body: 'round' },
    clothes: { wear: 'pyjamas', color: 'grey', build: 'round' },
    hui: { look: 'dirty' },
    dou: { look: 'spots' },
    lian: { look: 'puffyCheeks' },
    ji: { look: 'sweat' },
    qiuku: { wear: 'trousers', color: 'pink', print: 'stars', printColor: 'white', build: 'round', hidden },
    yujin: { wear: 'robe', color: 'white', build: 'round', hidden },
    beixin: { wear: 'tshirt', color: 'white', sleeve: 'none', build: 'round', hidden },
    ...SLIM,
  },
  acts: {
    at_10001_2: { motion: 'lookAround', mood: 'shocked' },
    at_2: { motion: 'lookAround', mood: 'worried' },
    zuo: { pose: 'sit', motion: 'still', mood: 'joy' },
    at_3: { motion: 'idle', mood: 'neutral' },
    at_6: { motion: 'lookAround', mood: 'worried' },
    at_10004: { motion: 'wave', mood: 'neutral' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_10003: { motion: 'wave', mood: 'neutral' },
    at_lose2: { motion: 'shout', mood: 'worried' },
  },
});
const him = person('man', {
  hair: 'short',
  hairColor: 'brown',
  wears: 'cardigan',
  color: 'orange',
  slots: { juan: { icon: 'ticket', at: 'handLeft', size: 100 } },
  acts: {
    at_10004: { motion: 'clap', mood: 'love' },
    at_win2: { motion: 'clap', mood: 'joy' },
    at_win3: { motion: 'think', mood: 'shocked' },
    at_10003: { motion: 'bow', mood: 'worried' },
    at_lose2: { motion: 'run', mood: 'scared' },
  },
});
const foreman = person('worker', { acts: { at_win3: { motion: 'no', mood: 'bored' } } });

export default walkStoryScene({
  id: 28061,
  name: '男友突然敲门',
  title: '收拾好自己和家再开门',
  levelType: '变美',
  loses: { at: 'end' },
  view: { at: [-60, -20], width: 620 },
  sounds: { bgm: { music: 'playful' }, knock: { sound: 'knock' } },
  bubbles: {
    talk: { at: [20, 235], who: 'nv' },
    nan_talk: { at: [-270, 200], who: ['nan', 'menguan'] },
    gong_talk: { at: [-150, 215], who: 'shifu', voice: 'oldMan' },
  },
  lines: {
    '10001': ['nan_talk', '宝贝开门，我回来了'],
    '10001_2': ['talk', '完了，我和我家都见不得人'],
    matong: ['talk', '憋了一晚上，终于轻松了'],
    yugang: ['talk', '洗完了，鸭子都嫌水脏'],
    6: ['talk', '我好了，家还破着，柜里有钱'],
    10: ['talk', '私房钱，防的就是今天'],
    po1: ['talk', '灯亮了，原来墙是紫色的'],
    po2: ['talk', '床修好了，翻身不用先打招呼'],
    po3: ['talk', '被子补好了，脚不用露外面了'],
    po4: ['talk', '柜子的钱，花在柜子上'],
    po5: ['talk', '楼下大爷再也看不见我了'],
    12: ['talk', '扫出来一张报纸，去年的'],
    ready: ['talk', '家也好了，门外那位该站累了'],
    10004: ['nan_talk', '家里真漂亮，谢谢宝贝'],
    win2: ['nan_talk', '对了，我抽中了破屋免费翻新'],
    win3: ['gong_talk', '这屋哪儿破了，下一家'],
    10003: ['nan_talk', '对不起，我敲错门了'],
    lose2: ['talk', '回来，我是你女朋友'],
  },
  who: her,
  at: [20, -330],
  opening: '下滑女生的被子',
  props: {
    click604: area([150, 330], { at: [-285, -165], hidden }),
    doubleClick601: area([130, 150], { at: [-150, -265], hidden }),
    area6021: area([150, 150], { at: [110, 200], hidden }),
    area6022: area([130, 130], { at: [275, -190], hidden }),
    area6023: area([150, 110], { at: [200, -300], hidden }),
    area6024: area([130, 150], { at: [-150, -265], hidden }),
    area6025: area([170, 110], { at: [-230, -410], hidden }),
    move603: picture('icon:broom', { at: [310, -72], size: 130, hidden }),
    move6021: money(-240),
    move6022: money(-120),
    move6023: money(0),
    move6024: money(120),
    move6025: money(240),
    DSlide1: area([350, 420], { at: [20, -175] }, { bei: picture('quilt', { at: [0, 0], size: [350, 420] }) }),
  },
  steps: [
    {
      asks: '先上马桶，再进浴缸，带我去',
      ends: '我排队，家里就我一个',
      places: ['matong', 'yugang'],
      choices: [],
    },
    {
      asks: '先勒束腰，再挑一身蓝白的出门装',
      ends: '像刚逛街回来，其实没出过门',
      choices: [
        [
          [
            '束腰',
            drawProp('belt', { color: 'pink' }),
            '吸气，再吸，别让我说话',
            [{ body: 'normal' }, { look: 'belt', color: 'pink' }],
            ['ti'],
          ],
        ],
        [
          [
            '蓝色上衣',
            outfit('blouse', { color: 'blue' }),
            '标签先别剪，明天还得退',
            { wear: 'blouse', color: 'blue' },
            TOPS,
          ],
          ['红色上衣', outfit('blouse', { color: 'red' }), '穿上它像要去剪彩', { wear: 'blouse', color: 'red' }, TOPS],
        ],
        [
          [
            '裙子',
            outfit('skirt', { color: 'white' }),
            '裙子这么白，先别让我吃面',
            { wear: 'skirt', color: 'white' },
            TROUSERS,
          ],
          [
            '睡裤',
            outfit('shorts', { color: 'pink' }),
            '上面约会，下面睡觉',
            { wear: 'shorts', color: 'pink' },
            TROUSERS,
          ],
        ],
        [
          [
            '头饰',
            byItself({ look: 'bowHat', color: 'blue' }),
            '头上那片叶子，终于盖住了',
            { look: 'bowHat', color: 'blue' },
          ],
          ['浴帽', 'showerCap', '防水，防风，防男朋友', { icon: 'draw:showerCap', at: 'head', size: 165, dy: 40 }],
        ],
        [
          ['运动鞋', 'icon:running-shoe', '要是谈崩了，跑得快', { shoes: 'sneakers', color: 'white' }],
          ['拖鞋', 'slippers', '左脚是我的，右脚是他的', { shoes: 'slippers', color: 'pink' }],
        ],
      ],
    },
    {
      asks: '脸肿，还长痘，一层粉盖不牢',
      ends: '毛孔都说晚安了',
      later: true,
      near: true,
      choices: [
        [
          ['修容', 'makeup', '影子一画，脸小了一号', [], ['lian']],
          ['瘦脸贴', 'tape', '贴上了，说话有点漏风', { look: 'plaster' }],
          ['高光', 'icon:sparkles', '肿得挺喜庆，像挂了彩灯', { icon: 'draw:sparkles', at: 'face', size: 100 }],
        ],
        [
          ['粉底+遮瑕', 'compact', '昨晚追的剧，全盖住了', [], ['dou'], { madeOf: ['粉底', '遮瑕'] }],
          ['粉底', 'creamJar', '盖了一层，它们自己又爬出来', { look: 'facePaint', color: 'cream' }],
          ['遮瑕', 'tube', '盖住一个，挤出来两个', { look: 'freckles' }],
          ['爽肤水', 'perfume', '凉快，然后呢'],
        ],
      ],
      stays: true,
    },
    {
      asks: '红嘴唇，眼皮要夕阳，盒里没这色',
      ends: '一眨眼，天就黑了',
      later: true,
      near: true,
      choices: [
        [
          [
            '红色口红',
            drawProp('lipstick', { color: 'red' }),
            '抿一下，像偷吃了草莓',
            { look: 'lipstick', color: 'red' },
          ],
          [
            '紫色口红',
            drawProp('lipstick', { color: 'purple' }),
            '他会问我冷不冷',
            { look: 'lipstick', color: 'purple' },
          ],
          ['黑色口红', drawProp('lipstick', { color: 'black' }), '像刚啃完电池', { look: 'lipstick', color: 'black' }],
          [
            '橙色口红',
            drawProp('lipstick', { color: 'orange' }),
            '一张嘴，橘子味的',
            { look: 'lipstick', color: 'orange' },
          ],
        ],
        [
          [
            '夕阳眼影',
            'icon:sunset',
            '两边眼皮，各有一个傍晚',
            SHADOW('gold'),
            [],
            { madeOf: ['黄色眼影', '橙色眼影'] },
          ],
          ['黄色眼影', drawProp('eyeShadow', { color: 'yellow' }), '黄澄澄的，像个荷包蛋', SHADOW('yellow')],
          ['橙色眼影', drawProp('eyeShadow', { color: 'orange' }), '橙子看了，喊我妹妹', SHADOW('orange')],
          ['绿色眼影', drawProp('eyeShadow', { color: 'green' }), '眼皮发芽了，记得浇水', SHADOW('green')],
          ['蓝色眼影', drawProp('eyeShadow', { color: 'blue' }), '像哭过，其实是困', SHADOW('blue')],
        ],
      ],
    },
  ],
  rooms: [
    {
      jia: picture(backdrop('room'), {}, { po5: picture('crack', { at: [-190, -425], size: [265, 95] }) }),
      menguan: picture(shadowless('door'), { stands: [-285, -352], scale: 1.1 }),
      deng: picture('ceilingLamp', { at: [110, 215], size: 120, hidden }),
      chuang: picture('bed', { stands: [235, -330], size: 300, hidden }),
      beizi: picture('quilt', { at: [210, -290], size: 150, hidden }),
      gui: picture('nightstand', { stands: [-150, -330], size: 120 }),
      guikai: picture(drawProp('nightstand', { open: 1 }), { stands: [-150, -330], size: 120, hidden }),
      po1: group({ a: broken(110, 200, 90) }, { hidden }),
      po2: group({ a: broken(275, -190, 90) }, { hidden }),
      po3: group({ a: broken(200, -300, 80) }, { hidden }),
      po4: broken(-150, -270, 80),
      laji: picture('rubbish', { at: [215, -420], size: 150 }),
      xin1: group({ liang: picture(drawProp('ceilingLamp', { on: 1 }), { at: [110, 156], size: 237 }) }, { hidden }),
      xin2: mended(275, -190),
      xin3: mended(200, -300),
      xin4: mended(-150, -270),
      xin5: picture('icon:sparkles', { at: [-190, -420], size: 100, hidden }),
      shuichuang: picture(bedFromAbove, { at: [20, -70], size: [330, 590] }),
    },
    {
      yushi: picture(backdrop('washroom')),
      matong: picture('toilet', { stands: [-260, -330], size: 190 }),
      yugang: picture('bathtub', { stands: [225, -345], size: 340 }),
      xizao: bathtub([225, -345], 0.84),
    },
    { woshi: picture(backdrop('bedroom')), yigui: picture('wardrobe', { stands: [260, -330], size: 230 }) },
    { hua: picture(backdrop('washroom')) },
  ],
  game: {
    menkai: group(
      {
        men: picture(shadowless(drawProp('door', { open: 1 })), { stands: [-285, -352], scale: 1.1 }),
        nan: figure(him, { at: [-280, -340], scale: 0.9 }),
      },
      { hidden },
    ),
    after_win3: group({ shifu: figure(foreman, { at: [-140, -350], scale: 0.9 }) }, { hidden }),
  },
  data: {
    rows: [
      { id: 1, tips: '下滑女生的被子', errorTips: wrong('下滑女生的被子') },
      { id: 2, tips: WASH, errorTips: '' },
      { id: 3, tips: '点击完成按钮', errorTips: wrong(`${WASH}，然后点击完成按钮`) },
      { id: 4, tips: DRESS, errorTips: '' },
      { id: 5, tips: '点击完成按钮', errorTips: wrong(`${DRESS}。然后点击完成按钮`) },
      { id: 6, tips: '1,拖动修容给女生|2,拖动粉底和遮瑕组合，然后|拖动粉底+遮瑕给女生', errorTips: '' },
      { id: 7, tips: '点击完成按钮', errorTips: wrong(`${FACE}。然后点击完成按钮`) },
      { id: 8, tips: EYES, errorTips: '' },
      { id: 9, tips: '点击完成按钮', errorTips: wrong(`${EYES}。然后点击完成按钮`) },
      { id: 10, tips: '双击打开柜子', errorTips: '' },
      { id: 11, tips: '拖动钱给破灯、破床、破被子、破边柜、破地板', errorTips: '' },
      { id: 12, tips: '拖动扫把给地板上的垃圾', errorTips: '' },
      {
        id: 13,
        tips: '点击开门',
        errorTips: wrong(
          '1, 双击打开柜子获得钱2, 拖动钱给破灯、破床、破被子、破边柜、破地板3, 拖动扫把给地上的垃圾4,以上步骤都完成后再点击开门',
        ),
      },
    ],
  },
});
