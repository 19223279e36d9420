// A frog in love makes a princess of herself for the prince at the well. He likes her at once: whoever croaks can fetch his ball.
// She comes as a princess, and is hired as a frog.

import { dot, scatter } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture, SKIPPING } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const SWEATY = [
  { look: 'sweat' },
  { look: 'dirty' },
  { icon: 'draw:stink', at: 'beside', size: 150, dy: -150 },
] as const;
/** The traces of sport on them: the dirt, and the smell. */
const [DIRT, SMELL] = [1, 2].map(layer => [211, 212, 213, 214].map(thing => `w${thing}_${layer}`)) as [
  string[],
  string[],
];
const PEARLS = drawing(
  () =>
    scatter('-44,-46 -38,-26 -26,-9 -9,1 9,1 26,-9 38,-26 44,-46', ([x, y]) =>
      dot(x, y, 9.5, '#fffaf0', 'stroke="#c9b6d6" stroke-width="3"'),
    ),
  () => ({ x: -56, y: -58, width: 112, height: 72 }),
);
const DIZZY = { icon: 'draw:dizzy', at: 'head', size: 120 } as const;

const frog = person('woman', {
  skin: 'green',
  hair: 'none',
  wears: 'tshirt',
  color: 'green',
  shoes: 'none',
  mood: 'happy',
  slots: { ti: { body: 'round', skin: 'green' }, ku: { wear: 'shorts', color: 'green' }, yan: { look: 'frogHat' } },
  acts: {
    at_won: { motion: 'bow', mood: 'love' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'wave', mood: 'love' },
    at_kicked: { motion: 'still', mood: 'dizzy' },
  },
});
const prince = person('prince', {
  mood: 'sad',
  acts: {
    animation: { motion: 'lookAround', mood: 'sad' },
    at_won_2: { motion: 'clap', mood: 'love' },
    at_won_3: { motion: 'point', mood: 'joy' },
    once_lost_2: { motion: 'kick', mood: 'angry' },
    at_kicked: { motion: 'still', mood: 'shocked' },
    at_kicked_2: { motion: 'hop', mood: 'cry' },
  },
});

export default walkStoryScene({
  id: 27455,
  name: '青蛙变公主',
  title: '帮青蛙打扮成公主',
  levelType: '变美',
  view: { at: [20, 90], width: 700 },
  bubbles: {
    talk: { at: [-60, 240], who: 'nv', voice: 'girl' },
    wang_talk: { at: [225, 215], who: 'wangzi', tail: 'right' },
  },
  lines: {
    '10000': ['wang_talk', '唉，要是她在就好了'],
    '10001': ['talk', '他一定在等公主，快带我去打扮'],
    won: ['talk', '殿下，你等的公主来了，呱'],
    won_2: ['wang_talk', '会呱，太好了，我等的就是你'],
    won_3: ['wang_talk', '我的球掉井里了，你水性好'],
    lost: ['talk', '殿下，你看我像不像公主'],
    lost_2: ['wang_talk', '让一让，我在练射门'],
    kicked: ['talk', '我不是球呀'],
    kicked_2: ['wang_talk', '哎哟，难怪踢着不对'],
  },
  opening: '点击青蛙',
  her: '青蛙',
  who: frog,
  weighs: 'round',
  size: 1.05,
  steps: [
    {
      asks: '先运动，换身能跑能跳的',
      ends: '这一身，跳得比青蛙高',
      missed: '怎么感觉哪儿漏风',
      choices: [
        [
          [
            '运动服',
            outfit('tshirt', { color: 'sky' }),
            '比荷叶透气多了',
            { wear: 'tshirt', color: 'sky' },
            ['clothes'],
          ],
          ['雨衣', outfit('raincoat'), '下雨我才不穿衣服呢', { wear: 'raincoat' }, ['clothes']],
          ['荷叶', 'lotusLeaf', '这是我家餐桌', { icon: 'draw:lotusLeaf', at: 'handLeft', size: 130 }],
        ],
        [
          ['跑鞋', 'icon:running-shoe', '原来脚趾头可以不分开', { shoes: 'sneakers', color: 'white' }, ['shoes']],
          ['拖鞋', 'slippers', '一跳它先到，我后到', { shoes: 'slippers', color: 'pink' }, ['shoes']],
        ],
      ],
      stays: true,
    },
    {
      asks: '公主踢毽子，踢累了就喝水',
      ends: '不跳了不跳了，池塘都在晃',
      missed: '完了，还是一只累坏的青蛙',
      later: true,
      choices: [
        [
          [
            '毽子',
            'shuttlecock',
            '来，我腿上功夫好',
            SWEATY,
            [],
            {
              does: ['kick', 'joy', { icon: 'draw:shuttlecock', at: 'feet', size: 90, dx: 130, dy: -150 }],
              becomes: 'normal',
            },
          ],
          ['长跑', 'icon:chequered-flag', '跑就跑，谁怕谁', [...SWEATY, DIZZY], [], { does: 'outdoors' }],
          [
            '篮球',
            'icon:basketball',
            '这球怎么比我还能蹦',
            SWEATY,
            [],
            { does: ['throw', 'joy', { icon: 'basketball', at: 'handRight', size: 90 }] },
          ],
          [
            '跳绳',
            'skippingRope',
            '跳我会，绳子是干嘛的',
            [...SWEATY, DIZZY],
            [],
            { does: ['hop', 'dizzy', SKIPPING] },
          ],
        ],
        [
          ['白开水', 'waterBottle', '还是熟悉的味道'],
          ['转椅', 'officeChair', '坐着不动，天地在动', DIZZY],
          ['熬夜追剧', 'television', '再看一集，真的最后一集', { look: 'eyeBags' }],
          ['咸鱼干', 'driedFish', '太咸了，我想喝一个池塘', { icon: 'bubble-tea', at: 'handLeft', size: 100 }],
        ],
      ],
    },
    {
      asks: '一身的泥，眼睛还长在头顶上',
      ends: '干不干净，苍蝇说了算',
      missed: '公主怎么还招苍蝇',
      later: true,
      choices: [
        [
          [
            '肥皂',
            'icon:soap',
            '滑得我自己都抓不住自己',
            { body: 'normal', skin: 'light' },
            ['毽子', '长跑', '篮球', '跳绳', 'ti'],
          ],
          ['抹布', 'rag', '擦完它就不认识我了', { look: 'sweat' }, DIRT],
          ['香水', 'perfume', '喷了它，我就不用洗了', { icon: 'butterfly', at: 'head', size: 70, dx: 50 }, SMELL],
          ['剃须泡沫', 'icon:lotion-bottle', '越抹越像奶油蛋糕', { icon: 'draw:foam', at: 'chest', size: 190 }],
        ],
        [
          [
            '金色长发',
            byItself({ hair: 'wavy', color: 'blonde' }),
            '头一回有头发，先往哪边甩',
            { hair: 'wavy', color: 'blonde' },
            ['hair', 'yan'],
          ],
          ['水草', 'kelp', '这不是假发，是我家窗帘', { hair: 'tangled', color: 'green' }, ['hair']],
          ['剃头刀', 'shaver', '你剃什么呢，我本来就没有', { icon: 'draw:sparkles', at: 'head', size: 110, dy: 40 }],
        ],
      ],
      stays: true,
    },
    {
      asks: '从头到脚四样，样样要亮',
      ends: '站了半天，没蹦，快夸我',
      missed: '总觉得还差点什么',
      choices: [
        [
          [
            '公主裙',
            outfit('princess', { color: 'pink' }),
            '裙子一盖，谁知道我腿弯的',
            { wear: 'princess', color: 'pink' },
            ['clothes', 'ku', '运动服', '雨衣'],
          ],
          ['泳裤', outfit('shorts', { color: 'blue' }), '穿上就想往水里跳', { wear: 'shorts', color: 'blue' }, ['ku']],
        ],
        [
          ['小皇冠', 'icon:crown', '戴上它，脖子自己就直了', { icon: 'crown', at: 'head', size: 90 }],
          ['锅盖', 'lid', '亮是亮，别人喊我回家炖汤', { icon: 'draw:lid', at: 'head', size: 110 }],
        ],
        [
          [
            '水晶鞋',
            drawProp('highHeel', { color: 'sky' }),
            '踩上去，离天鹅近一点',
            { shoes: 'heels', color: 'sky' },
            ['跑鞋', '拖鞋'],
          ],
          ['雨靴', 'rainBoots', '一脚一个小池塘，就是不亮', { shoes: 'boots', color: 'green' }, ['跑鞋', '拖鞋']],
        ],
        [
          ['珍珠项链', PEARLS, '一颗一颗的，像我小时候', { icon: PEARLS, at: 'neck', size: 92, dy: 22, z: 90 }],
          ['香肠', 'sausage', '挂着挂着就短了', { icon: 'draw:sausage', at: 'neck', size: 90 }],
        ],
      ],
      stays: true,
    },
    {
      asks: '眼睛要大，睫毛要长，再挑个礼物',
      ends: '镜子说我是公主，它不敢说别的',
      missed: '镜子憋着笑呢',
      later: true,
      choices: [
        [
          ['全套眼妆', 'makeup', '眨一下眼，刮起一阵风', [{ look: 'eyeShadow', color: 'pink' }, { look: 'lashes' }]],
          ['假睫毛', 'falseLashes', '睫毛到了，眼睛还没到', { look: 'lashes' }],
          ['青蛙头套', byItself({ look: 'frogHat' }), '戴这个干嘛，我才摘下来', { look: 'frogHat' }],
          ['大眼贴', 'icon:eyes', '睁这么大，什么都想吃', { icon: 'eyes', at: 'face', size: 90, dy: -8, z: 99 }],
        ],
      ],
      also: [
        [
          ['礼盒', 'icon:wrapped-gift', '里面是空气，池塘边的', { icon: 'wrapped-gift', at: 'handRight', size: 90 }],
          ['情书', 'icon:love-letter', '写了八百个呱，都是真心的', { icon: 'love-letter', at: 'handRight', size: 90 }],
          ['零花钱', 'icon:coin', '井里捞的，不知谁许的愿', { icon: 'coin', at: 'handRight', size: 70 }],
        ],
      ],
    },
  ],
  rooms: [
    {
      caodi: picture(backdrop('meadow')),
      jing: picture('well', { stands: [95, -350], size: 200 }),
      wangzi: figure(prince, { at: [235, -330], scale: [-0.95, 0.95] }),
    },
    { hu: picture(backdrop('park')) },
    { gongdian: picture(backdrop('palace')), zhuang: picture('dressingTable', { stands: [230, -310] }) },
  ],
});
