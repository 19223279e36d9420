// Two meet in a mud fight and like each other. She washes for him until she shines, and he has rolled in the mud for her.
// Each does for the other what the other one has just given up.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, SKIPPING, words } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const DIZZY = { icon: 'draw:dizzy', at: 'head', size: 120 } as const;
const SPORTS = ['运动服', '亮片服', '翅膀', 'clothes'] as const;

const her = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'pink',
  mood: 'happy',
  slots: {
    ni: { look: 'dirty' },
    nikuai: { icon: 'draw:stain', at: 'chest', size: 110, dy: 20, color: 'brown' },
    zhi: { icon: 'fallen-leaf', at: 'head', size: 70, dx: -30, dy: 30 },
    chou: { icon: 'draw:flies', at: 'head', size: 140, dy: -30 },
    lian: { look: 'puffyCheeks' },
    dian: { look: 'inkSpots' },
  },
  acts: {
    at_6: { motion: 'idle', mood: 'neutral' },
    at_won: { motion: 'dance', mood: 'shy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'laugh', mood: 'shy' },
    at_lost: { motion: 'wave', mood: 'love' },
    at_lost_2: { motion: 'still', mood: 'bored' },
    at_lost_3: { motion: 'still', mood: 'worried' },
  },
});
const boy = {
  hair: 'messy',
  wears: 'overalls',
  color: 'blue',
  mood: 'happy',
} as const;
const him = person('man', {
  ...boy,
  slots: { ni: { look: 'dirty' } },
  acts: {
    at_10000: { motion: 'wave', mood: 'joy' },
    at_lost_2: { motion: 'shake', mood: 'sick' },
    at_lost_3: { motion: 'point', mood: 'worried' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'give', mood: 'shy' },
  },
});
const rolled = person('man', {
  ...boy,
  slots: {
    ni: { look: 'dirty' },
    lian: { look: 'facePaint', color: 'brown' },
    kuai: { icon: 'draw:stain', at: 'chest', size: 190, dy: 20, color: 'brown' },
  },
  acts: { at_won_2: { motion: 'still', mood: 'shocked' }, at_won_3: { motion: 'give', mood: 'shy' } },
});

export default walkStoryScene({
  id: 27642,
  name: '洗香香再见他',
  title: '把女孩洗香再见他',
  levelType: '变美',
  view: { at: [30, -30], width: 680 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    talk: { at: [-60, 225], who: 'nv' },
    ta_talk: { at: [215, 175], who: ['ta3', 'ta'], tail: 'right' },
    keng_talk: { at: [205, 115], who: 'ta2', tail: 'right' },
    da_talk: { at: [40, 235], who: 'daye', tail: 'right' },
  },
  lines: {
    '10000': ['ta_talk', '泥巴仗打得真好，下午还来吗'],
    '10001': ['talk', '他约我了，我得先洗香香'],
    '10002': ['talk', '我现在这样，他肯定认不出来'],
    won: ['talk', '你看，我为你洗了六遍'],
    won_2: ['keng_talk', '啊，我为你又滚了三圈'],
    won_3: ['keng_talk', '要不你下来，我给你留了个坑'],
    lost: ['talk', '我来了，香不香'],
    lost_2: ['ta_talk', '大爷，捡到一个人，谁家的'],
    lost_3: ['da_talk', '弄成这样，没人敢来领'],
  },
  opening: '点击女孩',
  who: her,
  weighs: 'stout',
  steps: [
    {
      asks: '洗之前先跑一跑，穿啥去',
      ends: '口袋里的泥巴也一起去',
      choices: [
        [
          [
            '运动服',
            outfit('hoodie', { color: 'sky' }),
            '袖子长，正好擦汗',
            [
              { wear: 'hoodie', color: 'sky' },
              { wear: 'jeans', color: 'navy' },
            ],
            ['clothes'],
          ],
          [
            '亮片服',
            outfit('modern', { color: 'gold' }),
            '一跑一闪，狗追了我两条街',
            { wear: 'modern', color: 'gold' },
            ['clothes'],
          ],
          ['翅膀', 'icon:wing', '扑腾了半天，还在地上', { look: 'wings' }],
        ],
        [
          ['跑鞋', 'icon:running-shoe', '鞋带我系的死结，我妈解', { shoes: 'sneakers', color: 'white' }, ['shoes']],
          [
            '拖鞋',
            drawProp('slippers', { color: 'blue' }),
            '一只在脚上，一只在树上',
            { shoes: 'slippers', color: 'blue' },
            ['shoes'],
          ],
        ],
      ],
      stays: true,
    },
    {
      asks: '跑一圈，泥巴自己就掉了，再压压腿',
      ends: '歇会，泥巴都跟着喘',
      later: true,
      choices: [
        [
          ['跑步', 'icon:chequered-flag', '让一让，我刹不住', [], ['nikuai'], { does: 'outdoors', becomes: 'normal' }],
          [
            '篮球',
            'icon:basketball',
            '我投篮很准，专投自己',
            { look: 'bandage' },
            [],
            { does: ['throw', 'joy', { icon: 'basketball', at: 'handRight', size: 90 }] },
          ],
          ['跳绳', 'skippingRope', '绳子上有泥，妈你站远点', DIZZY, [], { does: ['hop', 'dizzy', SKIPPING] }],
          [
            '毽子',
            'shuttlecock',
            '鞋底这么多泥，别把它粘住',
            [],
            [],
            { does: ['hop', 'joy', { icon: 'draw:shuttlecock', at: 'feet', size: 90, dy: -110 }] },
          ],
        ],
        [
          ['压腿', 'yogaMat', '把腿压长，就够得着饼干罐了', [], [], { becomes: 'slim' }],
          ['呼啦圈', 'hulaHoop', '它不转，只好我转', DIZZY],
          [
            '三桶炸鸡',
            collage(
              ...[-62, 62, 0].flatMap((x, i) => [
                ['icon:poultry-leg', x, (i === 2 ? 20 : -20) + 34, 56] as const,
                ['icon:bucket', x, i === 2 ? 20 : -20, 66] as const,
              ]),
            ),
            '他说补一补，我就补了三桶',
            [],
            [],
            { becomes: 'round' },
          ],
        ],
      ],
      together: [[{ of: ['跑步', '三桶炸鸡'], does: 'outdoors', hides: ['nikuai'] }]],
    },
    {
      asks: '泡澡，身上和头发都得洗透',
      ends: '水换了四次，鱼都搬走了',
      later: true,
      bath: {},
      choices: [
        [
          ['沐浴露', 'pumpBottle', '搓出来一个我，白的', [], ['ni', 'nikuai', 'chou']],
          ['铲子', 'shovel', '铲下来能盖个狗窝', [], ['nikuai']],
          [
            '香水',
            'perfume',
            '苍蝇走了，还把蝴蝶介绍来了',
            { icon: 'butterfly', at: 'head', size: 70, dx: 46 },
            ['chou'],
          ],
          ['湿巾', 'handkerchief', '擦到第八十张，看见胳膊了', [], ['nikuai']],
        ],
        [
          ['洗发水', 'tube', '叶子冲走了，浴缸里入秋了', { hair: 'long', color: 'brown' }, ['hair', 'zhi']],
          ['地板刷', 'scrubBrush', '刷下来一根树枝，挺干净', [], ['zhi']],
          ['梳子', 'comb', '梳齿说它上有老下有小', { hair: 'messy', color: 'brown' }, ['hair']],
          ['大剪刀', 'icon:scissors', '剪短了，我弟让我把头发还他', { hair: 'tuft', color: 'brown' }, ['hair']],
        ],
      ],
      stays: true,
    },
    {
      asks: '换身干净的，越白越好',
      ends: '新换的，我都不敢坐下',
      choices: [
        [
          [
            '白裙子',
            outfit('sundress', { color: 'white' }),
            '从现在起，我绕着水坑走',
            { wear: 'sundress', color: 'white' },
            SPORTS,
          ],
          [
            '红裙子',
            outfit('sundress', { color: 'red' }),
            '隔壁的牛看了我好几眼',
            { wear: 'sundress', color: 'red' },
            SPORTS,
          ],
          [
            '旧背带裤',
            outfit('overalls', { color: 'brown' }),
            '兜里的泥巴还是热的',
            { wear: 'overalls', color: 'brown' },
            SPORTS,
          ],
        ],
        [
          [
            '小凉鞋',
            'icon:womans-sandal',
            '鞋底还是干净的，快拍一张',
            { shoes: 'flats', color: 'red' },
            ['shoes', '跑鞋', '拖鞋'],
          ],
          [
            '雨靴',
            'rainBoots',
            '穿上它，脚自己往坑里走',
            { shoes: 'boots', color: 'green' },
            ['shoes', '跑鞋', '拖鞋'],
          ],
        ],
      ],
    },
    {
      asks: '凑近一看，脸上都是斑，还肿着',
      ends: '弄了半天，耳朵还是我的',
      later: true,
      near: true,
      choices: [
        [
          ['美白霜', 'creamJar', '涂完我妈问，你找谁', [], ['dian']],
          ['面粉', 'sack', '再加点水，能包饺子了', { look: 'facePaint', color: 'white' }],
          ['巧克力酱', 'sauceJar', '黑是黑，可是甜呀', { look: 'facePaint', color: 'chestnut' }],
          ['美颜滤镜', 'phone', '手机里那个很白，我还是我', { look: 'freckles' }],
        ],
        [
          ['消肿贴', 'sheetMask', '贴一会，脸小了一圈', [], ['lian']],
          ['高光粉', 'compact', '一亮，肿得更清楚了', { icon: 'draw:sparkles', at: 'face', size: 110 }],
          ['吸油纸', 'icon:roll-of-paper', '没油，吸上来一只蚂蚁', { icon: 'ant', at: 'face', size: 50, dx: 40 }],
        ],
      ],
      stays: true,
    },
    {
      asks: '眼睛嘴巴一个色，他最爱猴王偷的果',
      ends: '走啦走啦，裙子别碰地',
      later: true,
      near: true,
      choices: [
        [
          [
            '桃粉眼影',
            drawProp('eyeShadow', { color: 'pink' }),
            '眨一下，掉一点粉',
            { look: 'eyeShadow', color: 'pink' },
          ],
          [
            '茄紫眼影',
            drawProp('eyeShadow', { color: 'purple' }),
            '像两个小茄子在看你',
            { look: 'eyeShadow', color: 'purple' },
          ],
          [
            '黄瓜眼影',
            drawProp('eyeShadow', { color: 'green' }),
            '绿油油的，蚂蚱都想搬来住',
            { look: 'eyeShadow', color: 'green' },
          ],
          [
            '蓝莓眼影',
            drawProp('eyeShadow', { color: 'blue' }),
            '像哭过，其实是饿过',
            { look: 'eyeShadow', color: 'blue' },
          ],
          [
            '柠檬眼影',
            drawProp('eyeShadow', { color: 'yellow' }),
            '一睁眼，酸得又闭上了',
            { look: 'eyeShadow', color: 'yellow' },
          ],
        ],
        [
          ['桃粉口红', 'icon:lipstick', '别舔，别舔，没忍住', { look: 'lipstick', color: 'pink' }],
          ['辣椒口红', 'icon:hot-pepper', '嘴是红了，还冒火', { look: 'lipstick', color: 'red' }],
          ['橘子口红', 'icon:tangerine', '一张嘴，有人问多少钱一斤', { look: 'lipstick', color: 'orange' }],
          ['桑葚口红', 'icon:grapes', '我妈以为我偷吃了，我没有', { look: 'lipstick', color: 'purple' }],
        ],
      ],
    },
  ],
  rooms: [
    {
      cun: picture(backdrop('village')),
      shuikeng: picture(drawProp('puddle', { color: 'brown' }), { at: [205, -345], size: 330 }),
      ta: figure(him, { at: [215, -330], scale: 0.98 }),
    },
    { cao: picture(backdrop('meadow')) },
    { yushi: picture(backdrop('bathroom', 'day', ['bathtub'])) },
    { woshi: picture(backdrop('bedroom')) },
  ],
  game: {
    page_won: group(
      {
        cun2: picture(backdrop('village')),
        ta2: figure(rolled, { at: [195, -385], scale: 0.98 }),
        keng2: picture(drawProp('puddle', { color: 'brown' }), { at: [190, -365], size: 380 }),
      },
      { hidden: true },
    ),
    page_lost_2: group(
      {
        cun3: picture(backdrop('village', 'evening')),
        pai: picture(drawProp('sign', { plain: 1 }), { stands: [-290, -330], size: 170 }),
        paiText: words('失物招领', { letters: 30 }, { at: [-290, -212], size: [140, 50] }),
        daye: figure(person('oldMan', { acts: { at_lost_3: { motion: 'no', mood: 'bored' } } }), {
          at: [60, -330],
          scale: 0.95,
        }),
        ta3: figure(him, { at: [245, -330], scale: 0.9 }),
      },
      { hidden: true },
    ),
  },
});
