// Her own flat has neither water nor light, so she makes herself up in those of four neighbours. Her date
// likes the dress: his mother has one like it. Whoever borrows from everybody borrows from his mother, too.

import { dot, path, rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, SKIPPING, window } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

/** Cut through: she is inside, and he is outside. */
const wall = drawing(
  () => rect(-15, -560, 30, 590, '#a5705a') + rect(-15, 530, 30, 30, '#a5705a'),
  () => ({ x: -15, y: -560, width: 30, height: 1120 }),
);
const shut = drawing(
  () => rect(-15, 30, 30, 500, '#a5705a') + rect(-9, 30, 18, 500, '#6d4130') + rect(-19, 290, 38, 10, '#ffd23d', 5),
  () => ({ x: -19, y: 30, width: 38, height: 500 }),
);
/** Kicked open, into her flat. */
const open = drawing(
  () => path('M0 30 L-120 60 V560 L0 530 Z', '#8a543c') + dot(-100, 305, 9, '#ffd23d'),
  () => ({ x: -120, y: 30, width: 120, height: 530 }),
);

const her = person('woman', {
  hair: 'tangled',
  hairColor: 'red',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'sleepy',
  slots: {
    quan: { look: 'eyeBags' },
    hui: { look: 'dirty' },
    chou: { icon: 'draw:stink', at: 'beside', size: 150, dy: -150 },
  },
  acts: {
    once_10000: { motion: 'lookAround', mood: 'worried' },
    at_10001: { motion: 'still', mood: 'happy' },
    at_4: { motion: 'idle', mood: 'neutral' },
    at_won: { motion: 'wave', mood: 'neutral' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'wave', mood: 'shy' },
    at_kicked: { motion: 'still', mood: 'dizzy' },
  },
});
const date = person('man', {
  hair: 'short',
  hairColor: 'brown',
  wears: 'suit',
  color: 'sky',
  slots: {
    hua: { icon: 'rose', at: 'handLeft', size: 84 },
    tang: { icon: 'chocolate-bar', at: 'handRight', size: 70 },
  },
  acts: {
    at_won_2: { motion: 'clap', mood: 'love' },
    at_won_3: { motion: 'still', mood: 'worried' },
    once_lost_2: { motion: 'kick', mood: 'happy' },
    at_kicked: { motion: 'still', mood: 'shocked' },
    at_kicked_2: { motion: 'bow', mood: 'worried' },
  },
});
const aunt = person('oldWoman', { mood: 'happy', acts: { animation: { motion: 'clap', mood: 'happy' } } });
const lady = person('mother', { hair: 'bun', hairColor: 'brown', mood: 'happy' });
const girl = person('girl', { mood: 'smug', acts: { animation: { motion: 'point', mood: 'smug' } } });

export default walkStoryScene({
  id: 29968,
  name: '四间房大改造',
  title: '借四家邻居变美赴约',
  levelType: '变美',
  view: { at: [20, 60], width: 700 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    talk: { at: [-60, 240], who: 'nv' },
    yue_talk: { at: [225, 215], who: ['yuehui2', 'yuehui'], tail: 'right' },
  },
  lines: {
    '10000': ['talk', '我家停水又停电，八点还有约会'],
    '10001': ['talk', '四家邻居，一家借一点'],
    '10002': ['talk', '谢谢啊，借了几家还几家'],
    won: ['talk', '久等了，我随便收拾了下'],
    won_2: ['yue_talk', '这裙子真好看，我妈也有一条'],
    won_3: ['yue_talk', '连兜里的纸条都一样，三斤土豆'],
    lost: ['talk', '来了来了，我来开门'],
    lost_2: ['yue_talk', '有人吗，我敲门了'],
    kicked: ['talk', '哪有人这么敲门的'],
    kicked_2: ['yue_talk', '对不起，手满了，用脚敲的'],
  },
  opening: '点击女孩',
  who: her,
  weighs: 'round',
  steps: [
    {
      asks: '赵奶奶催我下楼转圈，我还没睡醒',
      ends: '赵奶奶还要再来一组，我先撤',
      later: true,
      choices: [
        [
          ['跑步', 'icon:running-shoe', '赵奶奶鼓掌了，不跑不好意思', [], [], { does: 'outdoors' }],
          [
            '跳绳',
            'skippingRope',
            '楼下会敲天花板，给我打拍子',
            { look: 'hurtArm' },
            [],
            { does: ['hop', 'dizzy', SKIPPING] },
          ],
          [
            '哑铃',
            'dumbbell',
            '奶奶单手，我双手加一条腿',
            { look: 'bandage' },
            [],
            { does: ['pull', 'sick', { icon: 'draw:dumbbell', at: 'handRight', size: 110 }] },
          ],
        ],
        [
          ['浓茶', 'icon:teapot', '一口下去，眼睛自己睁开了'],
          ['辣条', 'snackBag', '奶奶藏的，过期没过期不重要', { look: 'spots' }],
          ['麻将', 'icon:mahjong-red-dragon', '三缺一，打到后半夜', { look: 'tears' }],
        ],
      ],
      together: [[], [{ of: ['跑步', '浓茶'], becomes: 'normal' }]],
    },
    {
      asks: '钱大爷家有热水，洗个澡再洗个头',
      ends: '大爷记账呢，三升水一度电',
      later: true,
      choices: [
        [
          ['热水澡', 'icon:bathtub', '大爷在门外掐表，只有三分钟', [], ['hui'], { does: 'bath' }],
          ['湿毛巾', 'towel', '擦到一半，毛巾先认输了', { look: 'wet' }],
          ['清新剂', 'sprayBottle', '柠檬味的，可惜还没洗', [], ['chou']],
          ['电风扇', 'fan', '味道没走，去了大爷那边', { icon: 'draw:wind', at: 'head', size: 130 }],
        ],
        [
          ['洗发水', 'pumpBottle', '大爷没头发，这瓶放了九年', [], []],
          ['黄染膏', 'tube', '写着棕色，洗出来是香蕉', { hair: 'wavy', color: 'blonde' }, ['hair']],
          ['食用油', 'oilBottle', '大爷说停电了，让我站门口', { icon: 'draw:sparkles', at: 'head', size: 130 }],
          ['面粉', 'sack', '油吸干了，大爷问包什么馅', { hair: 'tangled', color: 'white' }, ['hair']],
        ],
      ],
      together: [[], [{ of: ['热水澡', '洗发水'], shows: { hair: 'wavy', color: 'red' }, hides: ['hair', 'chou'] }]],
    },
    {
      asks: '五样，都得像孙阿姨出嫁那天',
      ends: '孙阿姨说，她年轻时也这样',
      choices: [
        [
          [
            '红裙子',
            outfit('evening', { color: 'red' }),
            '兜里还有张纸条，三斤土豆',
            { wear: 'evening', color: 'red' },
            ['clothes'],
          ],
          ['雨披', drawProp('cape', { color: 'yellow' }), '屋里没下雨吧', { look: 'cape', color: 'yellow' }],
        ],
        [
          [
            '红高跟',
            'icon:high-heeled-shoe',
            '高了八厘米，看见柜顶的糖了',
            { shoes: 'heels', color: 'red' },
            ['shoes'],
          ],
          ['绿雨靴', 'rainBoots', '出门左拐，下地插秧', { shoes: 'boots', color: 'green' }, ['shoes']],
        ],
        [
          [
            '红宝石项链',
            byItself({ look: 'necklace', color: 'red' }),
            '孙阿姨说假的，随便戴',
            { look: 'necklace', color: 'red' },
          ],
          ['钥匙串', 'keyRing', '叮叮当当，像个房东', { icon: 'draw:keyRing', at: 'neck', size: 66 }],
        ],
        [
          ['红皮包', 'handbag', '装得下手机，装不下紧张', { icon: 'draw:handbag', at: 'handRight', size: 90 }],
          ['菜篮子', 'icon:basket', '顺手就想砍个价', { icon: 'basket', at: 'handRight', size: 100 }],
        ],
        [
          [
            '红蝴蝶结',
            byItself({ look: 'bowHat', color: 'red' }),
            '一低头，它先跟人打招呼',
            { look: 'bowHat', color: 'red' },
          ],
          ['锅盖帽', 'lid', '孙阿姨的汤正到处找它', { icon: 'draw:lid', at: 'head', size: 110 }],
        ],
      ],
    },
    {
      asks: '小妹说我像熊猫，脸上哪都没颜色',
      ends: '小妹收我两根棒棒糖',
      later: true,
      near: true,
      choices: [
        [
          ['眼膜', 'eyeMask', '凉凉的，我眯一分钟', [], ['quan'], { does: ['still', 'asleep', { look: 'eyeMask' }] }],
          [
            '过期眼膜',
            'eyeMask',
            '盒子上写着，我出生那年生产',
            [],
            ['quan'],
            { does: ['still', 'asleep', { look: 'eyeMask' }] },
          ],
          ['辣椒膏', 'icon:hot-pepper', '眼睛是不困了，脸也不困了', { look: 'spots' }],
          [
            '面膜',
            'sheetMask',
            '一敷上，猫又要上柜子了',
            [],
            [],
            { does: ['still', 'asleep', { look: 'facePaint', color: 'white' }] },
          ],
          ['黄瓜片', 'icon:cucumber', '这是凉拌的，蒜味辣眼睛', { look: 'cucumber' }],
        ],
        [
          ['全套彩妆', 'makeup', '这是她妈的，咱俩小点声', [{ look: 'eyeShadow', color: 'red' }, { look: 'lipstick' }]],
          [
            '紫眼影',
            drawProp('eyeShadow', { color: 'purple' }),
            '小妹说，像没睡醒的葡萄',
            { look: 'eyeShadow', color: 'purple' },
          ],
          ['红眼影', drawProp('eyeShadow', { color: 'red' }), '小妹问我为什么哭', { look: 'eyeShadow', color: 'red' }],
          [
            '红口红',
            drawProp('lipstick', { color: 'red' }),
            '嘴准备好了，眼睛还没醒',
            { look: 'lipstick', color: 'red' },
          ],
          ['黑口红', 'icon:black-heart', '她说这是她爸的鞋油', { look: 'lipstick', color: 'black' }],
        ],
      ],
    },
  ],
  rooms: [
    { loudao: picture(backdrop('hallway')) },
    { zhao: picture(backdrop('livingRoom')), nainai: figure(aunt, { at: [240, -330], scale: 0.9 }) },
    {
      qian: picture(backdrop('bathroom', 'day', ['bathtub'])),
      men: picture('door', { stands: [270, -225], scale: 0.95 }),
    },
    { sun: picture(backdrop('bedroom')), ayi: figure(lady, { at: [240, -330], scale: 0.9 }) },
    { li: picture(backdrop('room')), mei: figure(girl, { at: [245, -420], scale: 1.3 }) },
  ],
  game: {
    page_won: group(
      {
        jie: picture(backdrop('restaurant', 'evening')),
        yuehui: figure(date, { at: [190, -330], scale: 0.98 }),
      },
      { hidden: true },
    ),
    page_lost: group(
      {
        lou: picture(backdrop('hallway', 'evening'), { at: [270, 0] }),
        jia: window([385, 1800], { fang: picture(backdrop('room', 'evening'), { at: [60, 0] }) }, { at: [-182, 0] }),
        qiang: picture(wall, { at: [10, 232] }),
        before_kicked: picture(shut, { at: [10, -48] }),
        after_kicked: picture(open, { at: [-50, -63], hidden: true }),
        yuehui2: figure(date, { at: [252, -330], scale: [-0.93, 0.93] }),
      },
      { hidden: true },
    ),
  },
});
