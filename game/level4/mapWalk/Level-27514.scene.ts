// A girl brings noodles to a salon where a hairdresser waits for the model of his exam. Six steps
// later a goddess asks for five stars; the noodles are soft. She was only there to bring noodles.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, SKIPPING, words } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const DIZZY = { icon: 'draw:dizzy', at: 'head', size: 120 } as const;
const ROBE = [
  { wear: 'robe', color: 'white' },
  { shoes: 'slippers', color: 'white' },
] as const;
const ALL_SPORTS = ['clothes', 'shoes', '运动服', '西装', '羽绒服', '跑鞋', '高跟鞋'] as const;

const her = person('woman', {
  hair: 'tangled',
  hairColor: 'black',
  wears: 'overalls',
  color: 'yellow',
  mood: 'happy',
  slots: {
    you: { look: 'oily' },
    lian: { look: 'puffyCheeks' },
    hui: { look: 'dirty' },
    chou: { icon: 'draw:flies', at: 'head', size: 130, dy: -20 },
    mian: { icon: 'takeout-box', at: 'handRight', size: 110 },
  },
  acts: {
    at_6: { motion: 'idle', mood: 'neutral' },
    at_10002: { motion: 'still', mood: 'shocked' },
    at_won: { motion: 'float', mood: 'smug' },
    at_won_2: { motion: 'give', mood: 'neutral' },
    at_won_3: { motion: 'thumbsUp', mood: 'smug' },
    at_lost_2: { motion: 'still', mood: 'sad' },
  },
});
const barber = person('man', {
  hair: 'curly',
  hairColor: 'purple',
  wears: 'suit',
  color: 'black',
  slots: { jian: { icon: 'scissors', at: 'handLeft', size: 84 } },
  acts: {
    at_10000: { motion: 'lookAround', mood: 'worried' },
    at_10001: { motion: 'clap', mood: 'joy' },
    at_10001_2: { motion: 'point', mood: 'smug' },
    at_1: { motion: 'nod', mood: 'happy' },
    at_won: { motion: 'clap', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'cry' },
    at_lost_2: { pose: 'kneel', motion: 'still', mood: 'cry' },
  },
});

export default walkStoryScene({
  id: 27514,
  name: '六步变女神',
  title: '六步把她变成女神',
  levelType: '变美',
  view: { at: [20, 60], width: 700 },
  sounds: { bgm: { music: 'party' } },
  bubbles: {
    talk: { at: [-60, 240], who: 'nv' },
    fa_talk: { at: [225, 215], who: ['kaosheng', 'along'], tail: 'right' },
  },
  lines: {
    '10000': ['fa_talk', '考官要来了，我的模特呢'],
    '10001': ['fa_talk', '来了来了，就是您'],
    '10001_2': ['fa_talk', '六步把您变成女神，跟我走'],
    '10002': ['talk', '等一下，我真是来送面的'],
    won: ['fa_talk', '六步变女神，我考过了'],
    won_2: ['talk', '先生，您的面坨了'],
    won_3: ['talk', '麻烦给个五星好评'],
    lost: ['fa_talk', '完了，考官给我打了零分'],
    lost_2: ['talk', '我这单也超时了'],
  },
  who: her,
  weighs: 'round',
  steps: [
    {
      asks: '他说先去健身房，我是来送面的呀',
      ends: '行，面我拎着跑，趁热',
      choices: [
        [
          [
            '运动服',
            outfit('hoodie', { color: 'sky' }),
            '穿上就想跑，面在手里晃',
            [
              { wear: 'hoodie', color: 'sky' },
              { wear: 'jeans', color: 'navy' },
            ],
            ['clothes'],
          ],
          ['西装', outfit('suit'), '送面送出了董事长的感觉', { wear: 'suit' }, ['clothes']],
          ['羽绒服', outfit('downJacket'), '还没跑呢，先焖熟了', { wear: 'downJacket' }, ['clothes']],
        ],
        [
          ['跑鞋', 'icon:running-shoe', '早有这双，我一单都不超时', { shoes: 'sneakers', color: 'white' }, ['shoes']],
          ['高跟鞋', 'icon:high-heeled-shoe', '这一步一个坑，地板要赔的', { shoes: 'heels', color: 'red' }, ['shoes']],
        ],
      ],
      stays: true,
    },
    {
      asks: '跑步我在行，跑完给口水喝就行',
      ends: '这趟算三公里，加两块配送费',
      later: true,
      choices: [
        [
          ['跑步', 'treadmill', '让一让，麻烦让一让', { look: 'sweat' }, [], { does: 'outdoors', becomes: 'normal' }],
          [
            '篮球',
            'icon:basketball',
            '货马上到，请抬头签收',
            { look: 'bandage' },
            [],
            { does: ['throw', 'joy', { icon: 'basketball', at: 'handRight', size: 90 }] },
          ],
          ['跳绳', 'skippingRope', '绳子走左边，我走右边', DIZZY, [], { does: ['hop', 'dizzy', SKIPPING] }],
          ['瑜伽', 'yogaMat', '吸气，呼气，我先睡五分钟', [], [], { does: ['pray', 'asleep'] }],
        ],
        [
          ['矿泉水', 'waterBottle', '跑完喝口水，不收配送费'],
          ['转椅', 'officeChair', '导航说，请在原地掉头八次', DIZZY],
          ['大码衣', outfit('tshirt', { color: 'pink' }), '能装下我和半箱外卖', { wear: 'tshirt', color: 'pink' }],
          ['再跑十圈', 'icon:repeat-button', '师傅，这单能转给别人吗', { look: 'tears' }],
        ],
      ],
    },
    {
      asks: '一身汗味，头发也打结了，洗哪样',
      ends: '洗完了，鸭子要我加钱',
      later: true,
      bath: { shows: ROBE, hides: ALL_SPORTS },
      choices: [
        [
          ['沐浴露', 'pumpBottle', '三公里的灰，一公里一公里地掉', [], ['hui', 'chou', '跑步']],
          ['面粉', 'sack', '一个喷嚏，满屋子下雪', { look: 'facePaint', color: 'white' }],
          ['搓澡巾', 'rag', '灰走了，味道还想再坐坐', [], ['hui']],
        ],
        [
          ['洗发水', 'tube', '头发散了，各走各的', { hair: 'wavy', color: 'black' }, ['hair']],
          ['醋', 'sauceBottle', '您的面里没放醋，都在我头上', { icon: 'draw:stink', at: 'head', size: 100 }],
          ['皮筋', 'hairTie', '扎起来了，结还在里面开会', { hair: 'bun', color: 'black' }, ['hair']],
          ['大剪刀', 'icon:scissors', '你不是说考烫头吗，怎么剪了', { hair: 'tuft', color: 'black' }, ['hair']],
        ],
      ],
      stays: true,
    },
    {
      asks: '女神的衣服，走路得带风',
      ends: '风有了，就是踩不着油门',
      choices: [
        [
          [
            '白长裙',
            outfit('evening', { color: 'white' }),
            '这裙子，能盖住一辆电动车',
            { wear: 'evening', color: 'white' },
            ['bath3'],
          ],
          ['雨衣', outfit('raincoat'), '带风，也带雨', { wear: 'raincoat' }, ['bath3']],
          ['围裙', 'apron', '这是要我把面也煮了', { wear: 'apron' }],
        ],
        [
          [
            '银高跟',
            drawProp('highHeel', { color: 'grey' }),
            '高了八厘米，看见隔壁的外卖了',
            { shoes: 'heels', color: 'grey' },
          ],
          ['雨靴', 'rainBoots', '走一步，咕叽一声', { shoes: 'boots', color: 'green' }],
        ],
      ],
    },
    {
      asks: '他说女神的脸，不能又肿又油',
      ends: '这张脸，顾客都不敢认了',
      later: true,
      near: true,
      choices: [
        [
          ['消肿冰袋', 'iceBlock', '凉凉的，差点在这儿下班', [], ['lian']],
          ['鬓角剪', 'icon:scissors', '剪了两根，他说这叫层次', { look: 'freckles' }],
          ['白粉', 'compact', '他说这叫冷白皮，我说是冷面', { look: 'facePaint', color: 'white' }],
          [
            '高光',
            'icon:sparkles',
            '肿的地方更亮了，晚上不用开灯',
            { icon: 'sparkles', at: 'face', size: 50, dy: -30 },
          ],
        ],
        [
          ['吸油纸', 'icon:roll-of-paper', '吸完这张，能糊把油纸伞', [], ['you']],
          ['食用油', 'oilBottle', '你这是要把我下锅呀', { icon: 'draw:drops', at: 'face', size: 90 }],
          ['胶带', 'tape', '油没走，眉毛想走', { look: 'plaster' }],
          ['面巾', 'towel', '油没走，面巾先滑走了'],
        ],
      ],
      stays: true,
    },
    {
      asks: '嘴要像红果子，眼皮要像该下班了',
      ends: '画好了，导航说我在天上',
      later: true,
      near: true,
      choices: [
        [
          ['樱桃红', 'icon:cherries', '抿一抿，谁也别叫我吃面', { look: 'lipstick', color: 'red' }],
          ['葡萄紫', 'icon:grapes', '像偷吃了一晚上葡萄', { look: 'lipstick', color: 'purple' }],
          ['墨汁黑', 'icon:black-heart', '我没中毒，我在化妆', { look: 'lipstick', color: 'black' }],
          ['青菜绿', 'icon:leafy-green', '牙上那片正好看不出来', { look: 'lipstick', color: 'green' }],
        ],
        [
          ['晚霞橙', 'icon:sunset', '一眨眼，就该下班了', { look: 'eyeShadow', color: 'orange' }],
          ['海水蓝', 'icon:water-wave', '眼睛里起浪了，晕船', { look: 'eyeShadow', color: 'blue' }],
          ['草地绿', 'icon:herb', '绿灯，我可以走了吗', { look: 'eyeShadow', color: 'green' }],
          ['雷雨灰', 'icon:cloud-with-rain', '要下雨了，我收个衣服', { look: 'eyeShadow', color: 'grey' }],
          ['熊猫黑', 'icon:panda', '竹子呢，给我来一根', { look: 'eyeShadow', color: 'black' }],
        ],
      ],
    },
  ],
  rooms: [
    {
      dian: picture(backdrop('shop')),
      pai: picture(drawProp('sign', { plain: 1 }), { stands: [-275, -330], size: 170 }),
      paiText: words('今日考试', { letters: 30 }, { at: [-275, -212], size: [140, 50] }),
    },
    { jian: picture(backdrop('gym')) },
    { xi: picture(backdrop('washroom')) },
    { hua: picture(backdrop('livingRoom')) },
  ],
  game: {
    along: figure(barber, { at: [225, -330], scale: 0.95 }),
    page_won: group(
      {
        tai: picture(backdrop('stage')),
        guang: picture('rays', { at: [-130, -60], size: 620 }),
        kaosheng: figure(barber, { at: [190, -330], scale: 0.95 }),
      },
      { hidden: true },
    ),
  },
});
