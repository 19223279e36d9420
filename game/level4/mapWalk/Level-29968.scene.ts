// Her own flat has neither water nor light, so she makes herself up in those of four neighbours. Her date likes the dress: his mother has one like it.

import { byItself, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const her = person('woman', {
  hair: 'messy',
  hairColor: 'red',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'sleepy',
  slots: { quan: { look: 'eyeBags' }, hui: { look: 'dirty' } },
  acts: {
    once_10000: { motion: 'lookAround', mood: 'worried' },
    at_won: { motion: 'wave', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'wave', mood: 'shy' },
  },
});
const date = person('man', {
  hair: 'short',
  hairColor: 'brown',
  wears: 'suit',
  color: 'sky',
  slots: { hua: { icon: 'rose', at: 'handLeft', size: 84 } },
  acts: {
    at_won_2: { motion: 'clap', mood: 'love' },
    at_won_3: { motion: 'think', mood: 'worried' },
    at_lost_2: { motion: 'no', mood: 'shocked' },
  },
});
const aunt = person('oldWoman', { mood: 'happy', acts: { animation: { motion: 'clap', mood: 'happy' } } });
const uncle = person('oldMan', { acts: { animation: { motion: 'nod', mood: 'bored' } } });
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
    talk: { at: [-60, 235], voice: 'woman' },
    yue_talk: { at: [225, 215], tail: 'right', voice: 'man' },
  },
  lines: {
    '10000': ['talk', '我家停水又停电，八点还有约会'],
    '10001': ['talk', '四家邻居，一家借一点'],
    '10002': ['talk', '谢谢各位，明天我挨家还'],
    won: ['talk', '久等了，我随便收拾了下'],
    won_2: ['yue_talk', '这裙子真好看，我妈也有一条'],
    won_3: ['yue_talk', '连兜里的买菜单都一样'],
    lost: ['talk', '久等了，别开灯'],
    lost_2: ['yue_talk', '您好，请问她在家吗'],
  },
  opening: '点击女孩',
  who: her,
  steps: [
    {
      asks: '赵奶奶家能活动筋骨，先醒醒',
      ends: '赵奶奶还要再来一组，我先撤',
      choices: [
        [
          [
            '扇子舞',
            'icon:folding-hand-fan',
            '跟上了，比赵奶奶慢八拍',
            { icon: 'folding-hand-fan', at: 'handLeft', size: 84 },
          ],
          ['摇椅', 'chair', '摇了两下，看见周公了', { icon: 'zzz', at: 'head', size: 90 }],
          ['毛线', 'icon:yarn', '织着织着，把自己织进去了', { icon: 'yarn', at: 'chest', size: 100 }],
        ],
        [
          ['浓茶', 'icon:teapot', '一口下去，眼睛自己睁开了', [], ['quan']],
          ['安神汤', 'soup', '奶奶，我是来醒的', { icon: 'sleeping-face', at: 'head', size: 80 }],
        ],
      ],
    },
    {
      asks: '钱大爷家有热水，洗脸洗头',
      ends: '大爷记账呢，三升水一度电',
      choices: [
        [
          ['洗面奶', 'tube', '大爷问，你是刚才那姑娘吗', [], ['hui']],
          ['洗洁精', 'detergent', '干净得吱吱响，像个盘子', { icon: 'draw:bubbles', at: 'face', size: 90 }],
        ],
        [
          ['洗发水', 'pumpBottle', '大爷没头发，这瓶放了九年', { hair: 'wavy', color: 'red' }, ['hair']],
          ['生发油', 'oilBottle', '大爷都没管用，我倒长胡子了', { look: 'moustache', color: 'brown' }],
        ],
      ],
    },
    {
      asks: '孙阿姨让我随便穿，五样配一套',
      ends: '孙阿姨说，她年轻时也这样',
      choices: [
        [
          [
            '红裙子',
            outfit('evening', { color: 'red' }),
            '兜里还有张买菜单，三斤土豆',
            { wear: 'evening', color: 'red' },
            ['clothes'],
          ],
          ['雨披', outfit('trenchCoat'), '屋里没下雨吧', { wear: 'trenchCoat' }, ['clothes']],
        ],
        [
          [
            '金高跟',
            'icon:high-heeled-shoe',
            '高了八厘米，看见柜顶的糖了',
            { shoes: 'heels', color: 'gold' },
            ['shoes'],
          ],
          ['雨靴', 'icon:womans-boot', '走一步，咕叽一声', { shoes: 'boots', color: 'green' }, ['shoes']],
        ],
        [
          ['项链', 'necklace', '孙阿姨说假的，随便戴', { look: 'necklace' }],
          ['钥匙串', 'icon:key', '叮叮当当，像个房东', { icon: 'key', at: 'neck', size: 66 }],
        ],
        [
          ['小皮包', 'icon:handbag', '装得下手机，装不下紧张', { icon: 'handbag', at: 'handRight', size: 90 }],
          ['菜篮子', 'icon:basket', '顺手就想砍个价', { icon: 'basket', at: 'handRight', size: 100 }],
        ],
        [
          ['珍珠耳环', 'earrings', '一摇头，自带门铃', { look: 'earrings' }],
          ['樱桃', 'icon:cherries', '挂上不到一分钟，饿了', { icon: 'cherries', at: 'head', size: 70, dx: 50 }],
        ],
      ],
    },
    {
      asks: '李家小妹有化妆盒，她说她来画',
      ends: '小妹收了我两根棒棒糖',
      choices: [
        [
          ['真化妆盒', 'makeup', '这是她妈的，咱俩小点声', { look: 'makeup' }],
          ['水彩笔', 'icon:crayon', '她说我是小花猫，还画了尾巴', { look: 'facePaint', color: 'orange' }],
        ],
        [
          [
            '蝴蝶结',
            byItself({ look: 'bowHat', color: 'pink' }),
            '她说借我一天，不许弄丢',
            { look: 'bowHat', color: 'pink' },
          ],
          ['积木', 'blocks', '头上盖了两层，她还要加个阳台', { icon: 'draw:blocks', at: 'head', size: 100 }],
        ],
      ],
    },
  ],
  rooms: [
    { loudao: picture(backdrop('hallway')), yuehui: figure(date, { at: [225, -330], scale: 0.95 }) },
    { zhao: picture(backdrop('livingRoom')), nainai: figure(aunt, { at: [240, -330], scale: 0.9 }) },
    { qian: picture(backdrop('bathroom')), daye: figure(uncle, { at: [240, -330], scale: 0.9 }) },
    { sun: picture(backdrop('bedroom')), ayi: figure(lady, { at: [240, -330], scale: 0.9 }) },
    { li: picture(backdrop('room')), mei: figure(girl, { at: [240, -330], scale: 0.95 }) },
  ],
});
