// A frog in love makes a princess of herself for the prince at the well. He has plenty of princesses; he was looking for a frog, since his ball is down there.

import { animal, byItself, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const frog = animal('frog', {
  mood: 'happy',
  slots: { ni: { look: 'dirty' } },
  acts: {
    at_won: { motion: 'bow', mood: 'love' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'wave', mood: 'love' },
  },
});
const prince = person('prince', {
  mood: 'sad',
  acts: {
    animation: { motion: 'lookAround', mood: 'sad' },
    at_won_2: { motion: 'no', mood: 'sad' },
    at_won_3: { motion: 'point', mood: 'cry' },
    at_lost_2: { motion: 'think', mood: 'shocked' },
  },
});

export default walkStoryScene({
  id: 27455,
  name: '青蛙变公主',
  title: '帮青蛙打扮成公主',
  levelType: '变美',
  view: { at: [20, -10], width: 700 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    talk: { at: [-60, 180], voice: 'girl' },
    wang_talk: { at: [225, 215], tail: 'right', voice: 'man' },
  },
  lines: {
    '10000': ['wang_talk', '唉，要是有她在就好了'],
    '10001': ['talk', '他一定在等公主，快带我去打扮'],
    '10002': ['talk', '回井边，别让他等急了'],
    won: ['talk', '殿下，你等的公主来了'],
    won_2: ['wang_talk', '公主我家有八个'],
    won_3: ['wang_talk', '我等的是青蛙，谁帮我下井捞球'],
    lost: ['talk', '殿下，你看我像不像公主'],
    lost_2: ['wang_talk', '像我姑妈，她也爱吃蚊子'],
  },
  opening: '点击青蛙',
  who: frog,
  size: 1.25,
  steps: [
    {
      asks: '先洗干净，公主身上没有泥',
      ends: '水都绿了，我还是绿的',
      choices: [
        [
          ['肥皂', 'icon:soap', '滑得我自己都抓不住自己', [], ['ni']],
          ['荷叶', 'icon:lotus', '盖上泥就看不见了，聪明', { icon: 'lotus', at: 'chest', size: 110 }],
          ['泥巴膜', 'sack', '加一层泥，跟原来那层做伴', { icon: 'draw:stink', at: 'head', size: 110 }],
        ],
      ],
    },
    {
      asks: '公主得有头发，还得有香味',
      ends: '头一回觉得头顶沉甸甸的',
      choices: [
        [
          [
            '金色假发',
            byItself({ hair: 'wavy', color: 'blonde' }),
            '一甩头，甩出去两只苍蝇',
            { hair: 'wavy', color: 'blonde' },
          ],
          ['水草', 'kelp', '这不是假发，是我家窗帘', { hair: 'tangled', color: 'green' }],
          [
            '鸟窝',
            'icon:nest-with-eggs',
            '房东回来了，正在上面骂我',
            { icon: 'nest-with-eggs', at: 'head', size: 120 },
          ],
        ],
        [
          ['玫瑰水', 'perfume', '蚊子都舍不得飞走了', { icon: 'rose', at: 'chest', size: 66 }],
          ['驱蚊水', 'sprayBottle', '你把我的晚饭都赶跑了', { icon: 'mosquito', at: 'beside', size: 70, dy: -200 }],
        ],
      ],
    },
    {
      asks: '走路不能蹦，裙子要拖地',
      ends: '我走了三步，没蹦，快夸我',
      choices: [
        [
          [
            '公主裙',
            outfit('princess', { color: 'pink' }),
            '裙子一盖，谁知道我腿弯的',
            { wear: 'princess', color: 'pink' },
          ],
          ['泳衣', 'icon:one-piece-swimsuit', '穿上就想往水里跳', { wear: 'shorts', color: 'blue' }],
          ['荷花裙', 'icon:hibiscus', '蜜蜂绕着我转了八圈', { wear: 'skirt', color: 'green' }],
        ],
        [
          ['顶书本', 'icon:books', '走稳了，书里还有幅青蛙图', { icon: 'books', at: 'handLeft', size: 80 }],
          ['弹簧', 'icon:knot', '一脚蹦到三楼，跟鸽子打了招呼', { icon: 'draw:dizzy', at: 'head', size: 120 }],
        ],
      ],
    },
    {
      asks: '最后是脸，叫声也得改改',
      ends: '好了，从今天起我不说呱',
      choices: [
        [
          ['长睫毛', 'makeup', '眨一下眼，刮起一阵风', { look: 'lashes' }],
          ['墨镜', 'icon:sunglasses', '太黑了，我以为又回井里了', { look: 'sunglasses' }],
          ['毛笔', 'writingBrush', '两撇胡子，谁说公主不能有', { look: 'moustache', color: 'black' }],
        ],
        [
          ['润喉糖', 'icon:candy', '呱，不对，呱，你好呱', { icon: 'candy', at: 'handRight', size: 70 }],
          ['喇叭', 'icon:megaphone', '呱得全城的狗都站起来了', { icon: 'megaphone', at: 'handRight', size: 90 }],
        ],
      ],
      stays: true,
    },
    {
      asks: '就差头上那一样，亮闪闪的',
      ends: '镜子说我是公主，它不敢说别的',
      choices: [
        [
          ['小皇冠', 'icon:crown', '戴上它，脖子自己就直了', { icon: 'crown', at: 'head', size: 100 }],
          ['锅盖', 'lid', '亮是亮，别人喊我回家炖汤', { icon: 'draw:lid', at: 'head', size: 120 }],
          ['灯泡', 'icon:light-bulb', '全村的飞蛾都来参加婚礼了', { icon: 'light-bulb', at: 'head', size: 100 }],
        ],
      ],
    },
  ],
  rooms: [
    {
      caodi: picture(backdrop('meadow')),
      jing: picture('well', { stands: [95, -350], size: 200 }),
      wangzi: figure(prince, { at: [235, -330], scale: 0.95 }),
    },
    { hu: picture(backdrop('lake')) },
    { xishu: picture(backdrop('washroom')) },
    { wutai: picture(backdrop('bedroom')) },
    { gongdian: picture(backdrop('palace')), zhuang: picture('dressingTable', { stands: [230, -310] }) },
  ],
});
