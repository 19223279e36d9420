// He keeps everybody off his girlfriend by asking each for something that nobody likes to do. The last one who comes up to them is her father.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, together, touched } from './makeOver.scene.ts';

const hidden = true;
const goes = {
  animation: 'idle',
  zou: { motion: 'run', mood: 'scared' },
  liu: { motion: 'happy', mood: 'joy' },
} as const;

const man = person('man', {
  color: 'red',
  mood: 'worried',
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    xiao: { motion: 'handsOnHips', mood: 'smug' },
    ji: { motion: 'stomp', mood: 'angry' },
    ding: { motion: 'still', mood: 'shocked' },
    gui: { motion: 'bow', mood: 'scared' },
  },
});
const lady = person('woman', {
  hair: 'long',
  hairColor: 'black',
  color: 'sky',
  mood: 'bored',
  slots: { cha: { icon: 'bubble-tea', at: 'handRight', size: 70 } },
  acts: { animation: { motion: 'drink', mood: 'bored' }, xiao: { motion: 'clap', mood: 'joy' } },
});
const poet = person('scholar', {
  mood: 'love',
  slots: { shi: { icon: 'scroll', at: 'handLeft', size: 90 } },
  acts: goes,
});
const muscle = person('athlete', { mood: 'smug', acts: goes });
const rich = person('boss', {
  color: 'gold',
  slots: { biao: { icon: 'money-bag', at: 'handLeft', size: 90 } },
  acts: goes,
});
const singer = person('man', {
  hair: 'messy',
  hairColor: 'blonde',
  color: 'black',
  slots: { qin: { icon: 'guitar', at: 'handLeft', size: 120 } },
  acts: goes,
});
const classmate = person('clerk', {
  color: 'green',
  slots: { hua: { icon: 'rose', at: 'handLeft', size: 80 } },
  acts: goes,
});
const father = person('oldMan', {
  color: 'navy',
  mood: 'angry',
  acts: { animation: { motion: 'crossArms', mood: 'angry' }, zhi: { motion: 'point', mood: 'angry' } },
});

export default makeOverScene({
  id: 29771,
  name: '离我女友远点',
  title: '劝走五个来搭讪的',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nan_talk: { at: [-50, 75], voice: 'man' },
    nv_talk: { at: [-245, 55], voice: 'woman' },
    ta_talk: { at: [215, 75], tail: 'right', voice: 'man', mood: 'happy' },
    ba_talk: { at: [215, 60], tail: 'right', voice: 'oldMan', mood: 'angry' },
  },
  vain: { nvBox: ['nv_talk', '我喝奶茶呢，你忙你的'] },
  lines: {
    '10001': ['nv_talk', '今天怎么老有人跟我说话'],
    '10002': ['nan_talk', '不能吵也不能打，那就求他帮忙'],
    win: ['ba_talk', '小伙子，离我女儿远点'],
    win2: ['nan_talk', '叔叔，帮我搬个家'],
    win3: ['ba_talk', '行，搬我家来，先把碗洗了'],
    lose: ['nv_talk', '他们几个建了个群，把你拉进去了'],
    lose2: ['nan_talk', '我怎么还成群主了'],
  },
  steps: [
    {
      asks: ['ta_talk', '姑娘，我为你写了八百行诗'],
      cards: {
        cidian: [
          '作业本',
          'exerciseBook',
          [
            ['nan_talk', '大哥，帮我弟改改作文'],
            ['ta_talk', '家里还炖着汤，告辞'],
          ],
          { icon: 'draw:exerciseBook', at: 'handRight', size: 80 },
        ],
        zhangsheng: [
          '鼓掌',
          'icon:party-popper',
          [
            ['nan_talk', '写得好'],
            ['ta_talk', '那我再念八百行'],
          ],
        ],
        erji: [
          '耳机',
          'icon:headphone',
          [
            ['nan_talk', '我听不见'],
            ['ta_talk', '我大点声'],
          ],
          { look: 'headphones' },
        ],
      },
    },
    {
      asks: ['ta_talk', '美女，摸摸我这肌肉'],
      cards: {
        shafa: [
          '旧沙发',
          'sofa',
          [
            ['nan_talk', '正好，六楼没电梯，帮抬一下'],
            ['ta_talk', '我突然腰疼'],
          ],
        ],
        yaling: [
          '哑铃',
          'dumbbell',
          [
            ['nan_talk', '我也有'],
            ['ta_talk', '那比比，谁输谁走'],
          ],
          { icon: 'draw:dumbbell', at: 'handRight', size: 90 },
        ],
        danbai: [
          '鸡腿',
          'icon:poultry-leg',
          [
            ['nan_talk', '补补'],
            ['ta_talk', '你人真好，我天天来'],
          ],
        ],
      },
    },
    {
      asks: ['ta_talk', '小姐，我的车有点长'],
      hides: ['cidian'],
      cards: {
        jietiao: [
          '借条',
          'icon:receipt',
          [
            ['nan_talk', '哥，借我三万，年底还'],
            ['ta_talk', '信号不好，喂，喂'],
          ],
          { icon: 'receipt', at: 'handRight', size: 80 },
        ],
        yaoshi: [
          '我的车',
          'icon:bicycle',
          [
            ['nan_talk', '我车不堵'],
            ['ta_talk', '我把两辆都买了'],
          ],
        ],
        hongbao: [
          '红包',
          'icon:red-envelope',
          [
            ['nan_talk', '给你，走吧'],
            ['ta_talk', '头回有人给我钱，交个朋友'],
          ],
        ],
      },
    },
    {
      asks: ['ta_talk', '这首歌，送给最美的你'],
      tips: '拖动闹钟到婴儿，点击哄睡',
      cards: {
        naozhong: [
          '闹钟',
          'icon:alarm-clock',
          [
            ['nan_talk', '时间到了'],
            ['ta_talk', '节拍器呀，谢谢'],
          ],
        ],
        yinger: [
          '宝宝照',
          'icon:baby',
          [
            ['nan_talk', '我侄子，可爱吧'],
            ['ta_talk', '可爱，给他也来一首'],
          ],
        ],
        huatong: [
          '话筒',
          'icon:microphone',
          [
            ['nan_talk', '我也会唱'],
            ['ta_talk', '咱俩组个乐队'],
          ],
          { icon: 'microphone', at: 'handRight', size: 80 },
        ],
      },
      of: ['naozhong', 'yinger'],
      made: {
        hongshui: [
          '半夜哄娃',
          together('icon:alarm-clock', 'icon:baby'),
          [
            ['nan_talk', '我侄子半夜三点不睡，你来唱'],
            ['ta_talk', '嗓子哑了，告辞'],
          ],
        ],
      },
    },
    {
      asks: ['ta_talk', '老同学，还记得我吗'],
      hides: ['jietiao'],
      cards: {
        qingtie: [
          '请柬',
          'icon:love-letter',
          [
            ['nan_talk', '记得，我俩下月结婚，随礼八百'],
            ['ta_talk', '认错人了'],
          ],
          { icon: 'love-letter', at: 'handRight', size: 80 },
        ],
        zhaopian: [
          '毕业照',
          'photo',
          [
            ['nan_talk', '你是哪个'],
            ['ta_talk', '我慢慢讲给你们听'],
          ],
        ],
        jiu: [
          '茶',
          'icon:teapot',
          [
            ['nan_talk', '坐下喝一杯'],
            ['ta_talk', '那我不客气了，从小学讲起'],
          ],
        ],
      },
    },
  ],
  cues: {
    '1': { ren1: true },
    '2': { ren1: false, ren2: true },
    '3': { ren2: false, ren3: true },
    '4': { ren3: false, ren4: true },
    '5': { ren4: false, ren5: true },
    cidian_2: { ren1: 'zou' },
    shafa_2: { ren2: 'zou' },
    jietiao_2: { ren3: 'zou' },
    hongshui_2: { ren4: 'zou' },
    qingtie_2: { ren5: 'zou' },
    right: { nan: 'xiao' },
    wrong: { nan: 'ji' },
    win: { ren5: false, ba: true, nan: 'ding' },
    win2: { nan: 'gui' },
    win3: { nv: 'xiao', ba: 'zhi' },
    lose: { nv: 'xiao' },
    lose2: { nan: 'ding' },
  },
  game: {
    street: picture(backdrop('street', 'evening')),
    nv: figure(lady, { at: [-245, -395], scale: 0.86 }),
    nan: figure(man, { at: [-50, -395], scale: 0.9 }),
    ren1: figure(poet, { at: [215, -395], scale: 0.9, hidden }),
    ren2: figure(muscle, { at: [215, -395], scale: 0.94, hidden }),
    ren3: figure(rich, { at: [215, -395], scale: 0.9, hidden }),
    ren4: figure(singer, { at: [215, -395], scale: 0.9, hidden }),
    ren5: figure(classmate, { at: [215, -395], scale: 0.9, hidden }),
    ba: figure(father, { at: [215, -395], scale: 0.88, hidden }),
  },
  boxes: { nvBox: touched([130, 300], { at: [-245, -210] }) },
});
