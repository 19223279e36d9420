// Somebody in the park looks at her through binoculars every day, so she
// makes herself lovely. He watches birds; now a butterfly sits on her.

import { oval, pair } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, SKIPPING, words } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const SWEATY = [
  { look: 'sweat' },
  { look: 'dirty' },
  { icon: 'draw:stink', at: 'beside', size: 150, dy: -150 },
] as const;
const WET = { look: 'wet' } as const;
/** Both cheeks, red and twice as thick as they were. */
const swollen = drawing(
  () => pair(s => oval(s * 52, 0, 34, 30, '#ffa08f') + oval(s * 58, -8, 12, 8, '#ffc4b8')),
  () => ({ x: -88, y: -32, width: 176, height: 64 }),
);
const DIZZY = { icon: 'draw:dizzy', at: 'head', size: 120 } as const;

const her = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'pink',
  shoes: 'none',
  mood: 'shy',
  slots: {
    wo: { icon: 'nest-with-eggs', at: 'head', size: 110, dy: 6 },
    mei: { look: 'monobrow' },
    hongzhong: { icon: swollen, at: 'face', size: 150, dy: 24, z: 74, hidden: true },
    after_won_2: { icon: 'butterfly', at: 'head', size: 90, dy: 48, hidden: true },
  },
  acts: {
    at_won: { motion: 'dance', mood: 'wink' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'still', mood: 'bored' },
    at_lost: { motion: 'wave', mood: 'shy' },
    at_kicked: { motion: 'still', mood: 'hungry' },
  },
});
const watcher = person('man', {
  wears: 'trenchCoat',
  hair: 'messy',
  slots: { jing: { icon: 'telescope', at: 'handRight', size: 110 }, mao: { look: 'strawHat' } },
  acts: {
    animation: { motion: 'phone', mood: 'happy' },
    at_won_2: { motion: 'clap', mood: 'love' },
    at_won_3: { motion: 'still', mood: 'joy' },
    once_lost_2: { motion: 'kick', mood: 'angry' },
    at_kicked: { motion: 'still', mood: 'shocked' },
    at_kicked_2: { motion: 'hop', mood: 'cry' },
  },
});

export default walkStoryScene({
  id: 27311,
  name: '逆袭从洗头开始',
  title: '帮女孩变美见帅哥',
  loses: { at: 1, back: 'step', offer: '' },
  levelType: '变美',
  view: { at: [20, 60], width: 700 },
  bubbles: {
    talk: { at: [-60, 245], who: 'nv', voice: 'girl' },
    kan_talk: { at: [225, 205], who: 'guanniao', tail: 'right' },
  },
  lines: {
    '10000': ['talk', '嘘，他又拿望远镜看我了'],
    '10001': ['talk', '我这样怎么见人，快带我去变美'],
    swollen: ['talk', '这身不是运动穿的，脸都憋肿了'],
    won: ['talk', '看吧，今天不用望远镜'],
    won_2: ['kan_talk', '太美了，千万别动'],
    won_3: ['kan_talk', '这只蝴蝶我找了三年'],
    lost: ['talk', '你老看我，是不是喜欢我'],
    lost_2: ['kan_talk', '让开，你挡着我的鸟了'],
    kicked: ['talk', '我就是饿了，想问有没有吃的'],
    kicked_2: ['kan_talk', '哎哟，没热身，脚抽筋了'],
  },
  opening: '下滑报纸，|拖动女孩到路牌',
  who: her,
  weighs: 'round',
  props: {
    DSlide101: area([230, 330], { at: [-60, -130] }, { zhi: picture('icon:newspaper', { at: [0, 0], size: 250 }) }),
  },
  steps: [
    {
      asks: '穿睡衣跑不动，从头到脚换四样',
      ends: '走，去出一身汗',
      choices: [
        [
          [
            '运动衣',
            outfit('tshirt', { color: 'orange', sleeve: 'long' }),
            '这么橙，兔子该当我是萝卜了',
            [
              { wear: 'tshirt', color: 'orange', sleeve: 'long' },
              { wear: 'trousers', color: 'orange', length: 0.3, ease: 0 },
            ],
            ['clothes'],
          ],
          [
            '亮片衣',
            outfit('blouse', { color: 'gold' }),
            '司机都朝我闪灯',
            [
              { wear: 'blouse', color: 'gold' },
              { wear: 'trousers', color: 'gold', length: 0.3, ease: 0 },
            ],
            ['clothes'],
          ],
        ],
        [
          ['运动裤', outfit('jeans', { color: 'navy' }), '兜里有块砖头，谁的', { wear: 'jeans', color: 'navy' }],
          ['亮片裙', outfit('skirt', { color: 'gold' }), '一坐下，哗啦啦掉一地', { wear: 'skirt', color: 'gold' }],
        ],
        [
          [
            '运动帽',
            byItself({ look: 'beanieHat', color: 'orange' }),
            '连鸟窝一起盖上了',
            { look: 'beanieHat', color: 'orange' },
            ['wo'],
          ],
          ['大蝴蝶结', 'icon:ribbon', '鸟妈妈说这个窝装修得不错', { look: 'bowHat', color: 'red' }],
        ],
        [
          ['运动鞋', 'icon:running-shoe', '系鞋带是今天第一项运动', { shoes: 'sneakers', color: 'white' }, ['shoes']],
          ['高跟鞋', 'icon:high-heeled-shoe', '高了八厘米，矮了一口气', { shoes: 'heels', color: 'red' }, ['shoes']],
        ],
      ],
    },
    {
      asks: '绕山跑一圈，跑完要补水',
      ends: '心跳得好快，一定是因为他',
      missed: '怎么越练越不对劲',
      later: true,
      choices: [
        [
          [
            '跑步',
            'icon:chequered-flag',
            '预备，等下，我再系个鞋带',
            SWEATY,
            [],
            { does: 'outdoors', becomes: 'normal' },
          ],
          [
            '跳绳',
            'skippingRope',
            '十个里，绳子得替我跳八个',
            SWEATY,
            [],
            {
              does: ['hop', 'dizzy', SKIPPING],
              becomes: 'normal',
            },
          ],
          [
            '篮球',
            'icon:basketball',
            '扔过来，我用额头接',
            [...SWEATY, { look: 'bandage' }],
            [],
            { does: ['throw', 'joy', { icon: 'basketball', at: 'handRight', size: 90 }], becomes: 'normal' },
          ],
          ['打坐', 'yogaMat', '我先静静，肚子你小点声', [], [], { does: ['pray', 'asleep'] }],
        ],
        [
          ['温水', 'thermos', '小口喝，这是我妈说的'],
          ['辣条', drawProp('snackBag', { color: 'red' }), '运动完奖励自己一包', { look: 'spots' }],
          ['转椅', 'officeChair', '休息一下，怎么山都在跑', DIZZY],
          ['巧克力', 'icon:chocolate-bar', '我只吃一块，一大块', { look: 'spots' }],
          ['薯片', 'snackBag', '咸，太咸了，水呢', { icon: 'bubble-tea', at: 'handLeft', size: 100 }],
        ],
      ],
    },
    {
      asks: '一身汗，洗干净，再擦干',
      ends: '毛巾黑了，我亮了',
      missed: '镜子看了我一眼，没敢认',
      later: true,
      choices: [
        [
          ['沐浴露', 'pumpBottle', '这瓶够洗半个公园，我就是半个公园', WET, ['跑步', '跳绳', '篮球']],
          ['浇花壶', 'wateringCan', '你别浇，头上那些真会长', WET],
          ['水枪', 'icon:water-pistol', '打中了，可是没洗掉', WET],
        ],
        [
          ['毛巾', 'towel', '擦完我，它就得改行当抹布', [], ['沐浴露', '浇花壶', '水枪'], { seconds: 1 }],
          ['扇子', 'icon:folding-hand-fan', '扇了半天，水没干，先结冰了', { icon: 'snowflake', at: 'head', size: 80 }],
          ['电风扇', 'fan', '头发竖起来，跟我打招呼', { icon: 'draw:wind', at: 'head', size: 130 }],
          ['卫生纸', 'icon:roll-of-paper', '擦到一半，纸先化了', { icon: 'roll-of-paper', at: 'handLeft', size: 80 }],
        ],
      ],
    },
    {
      asks: '头发打结，眉毛也连一块了',
      ends: '收拾完了，镜子咳了一声',
      missed: '镜子说，您还是戴帽子吧',
      later: true,
      choices: [
        [
          [
            '梳子',
            'comb',
            '梳通了，鸟窝还给鸟妈妈了',
            { hair: 'wavy', color: 'brown' },
            ['hair', 'wo', '运动帽', '大蝴蝶结'],
          ],
          ['静电气球', 'icon:balloon', '头发全站起来了', { hair: 'curly', color: 'brown' }, ['hair', '运动帽']],
          ['发夹', 'hairClip', '夹住一撮，剩下的要造反', { icon: 'draw:hairClip', at: 'head', size: 70 }],
        ],
        [
          ['修眉刀', 'shaver', '开出一条路来，鼻子通风了', [], ['mei']],
          ['面粉', 'sack', '连眉毛带人，都看不见了', { look: 'facePaint', color: 'white' }, ['mei']],
          ['眉笔', 'browPencil', '又描粗了一遍，更团结了', { look: 'crookedBrows' }],
        ],
      ],
      stays: true,
    },
    {
      asks: '裙子，鞋，香味，样样要像春天',
      ends: '镜子问我找谁',
      missed: '镜子问我是不是走错了',
      choices: [
        [
          [
            '碎花裙',
            outfit('sundress', { color: 'yellow' }),
            '往公园一站，又开了一朵',
            { wear: 'sundress', color: 'yellow' },
            ['clothes', '运动衣', '运动裤', '亮片衣', '亮片裙'],
          ],
          ['迷彩服', outfit('soldier'), '往草里一站，他找不着我了', { wear: 'soldier' }, ['运动衣', '运动裤']],
        ],
        [
          [
            '平底鞋',
            'icon:flat-shoe',
            '像踩着云，云说它有点疼',
            { shoes: 'flats', color: 'blue' },
            ['shoes', '运动鞋', '高跟鞋'],
          ],
          [
            '雨靴',
            'rainBoots',
            '像春天，春天的水坑',
            { shoes: 'boots', color: 'green' },
            ['shoes', '运动鞋', '高跟鞋'],
          ],
        ],
        [
          [
            '花香水',
            'perfume',
            '太香了，谁在后面扇翅膀',
            { icon: 'cherry-blossom', at: 'head', size: 60, dx: 50, dy: 40 },
          ],
          ['花露水', 'sprayBottle', '像夏天晚上的楼道', { icon: 'mosquito', at: 'beside', size: 80, dy: -260 }],
        ],
      ],
    },
  ],
  rooms: [
    {
      gongyuan: picture(backdrop('park')),
      lu: picture(drawProp('sign', { plain: 1 }), { stands: [-280, -330], size: 150 }),
      luming: words('变美路', { letters: 30 }, { at: [-280, -226], size: [130, 50] }),
      guanniao: figure(watcher, { at: [225, -330], scale: [-0.92, 0.92] }),
    },
    { woshi: picture(backdrop('bedroom')) },
    { gongyuan2: picture(backdrop('forest')) },
    { yushi: picture(backdrop('bathroom')), yugang: area([350, 260], { at: [175, -160] }) },
    { xishu: picture(backdrop('washroom')), zhuang: picture('dressingTable', { stands: [230, -310] }) },
  ],
});
