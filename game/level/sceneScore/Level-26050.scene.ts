// He meets somebody from the net tonight, and asks what to eat for
// each part of himself. She doesn't eat everything. She is a cook, and knows every dish.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const DOOR = { stands: [250, -215], scale: 0.9 } as const;
const leg = (icon: string, dx: number) => ({ icon, at: 'feet', size: 110, dx, dy: -16, z: 95 }) as const;

const chest = (icon: string, dx: number) => ({ icon, at: 'chest', size: 52, dx, z: 90 }) as const;
/** All of him, whatever face he has by now. */
const skin = (colour: `#${string}`) =>
  [
    { body: 'normal', skin: colour },
    { look: 'longChin', skin: colour, on: ['zongzi'] },
    { look: 'puffyCheeks', skin: colour, on: ['baozi'] },
  ] as const;
const belly = (icon: string) => ({ icon, at: 'chest', size: 90, dy: 76, z: 90 }) as const;

const man = person('man', {
  hair: 'none',
  wears: 'tshirt',
  color: 'white',
  mood: 'worried',
  slots: {
    ren: { body: 'normal', skin: 'light' },
    toufa: { hair: 'balding', color: 'black' },
    lian: { look: 'eyeBags' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    chi: { motion: 'eat', mood: 'happy' },
    xi: { motion: 'happy', mood: 'love' },
    ku: { motion: 'coverEyes', mood: 'cry' },
  },
});
const cook = person('woman', {
  wears: 'chef',
  hair: 'ponytail',
  slots: { hat: { look: 'chefHat' }, pan: { icon: 'draw:pan', at: 'handLeft', size: 120 } },
  acts: {
    animation: { motion: 'wave', mood: 'happy' },
    xi: { motion: 'clap', mood: 'love' },
    jing: { motion: 'scared', mood: 'shocked' },
  },
});

export default makeOverScene({
  id: 26050,
  component: 'DateLevelBase',
  name: '见网友前吃啥',
  title: '帮小伙吃成想要的样子',
  levelType: '变美',
  TimerNum: 180,
  loses: { at: 'end', silent: true },
  who: 'nan1',
  speaks: 'nan_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nan_talk: { at: [-20, 110], who: 'nan1' },
    nv_talk: { at: [255, 100], who: 'nv1', tail: 'right' },
  },
  lines: {
    '10001': ['nan_talk', '今晚见网友，她说得是她的菜'],
    '10002': ['nan_talk', '她忌口，我都贴窗上了'],
    win: ['nv_talk', '你从头到脚，都是我的菜'],
    win2: ['nan_talk', '真的？你也喜欢我'],
    win3: ['nv_talk', '我是厨师，今晚就差你这道'],
    lose: ['nv_talk', '这是哪道菜，我没做过呀'],
    lose2: ['nan_talk', '我还热乎着呢，你尝尝'],
  },
  steps: [
    {
      asks: '脸要有角，一看就裹得紧',
      hides: ['lian'],
      cards: {
        zongzi: ['粽子', 'zongzi', '', { look: 'longChin' }],
        fantuan: ['海苔饭团', 'icon:rice-ball', '', { look: 'freckles' }],
        baozi: ['包子', 'filledBun', '', { look: 'puffyCheeks' }],
      },
    },
    {
      asks: '眼睛要亮，别老水汪汪的',
      cards: {
        huluobo: ['胡萝卜', 'icon:carrot', '', { look: 'lashes' }],
        yangcong: ['洋葱', 'icon:onion', '', { look: 'tears' }],
        haiyu: ['深海鱼', 'icon:fish', '', { look: 'smokyEyes' }],
      },
    },
    {
      asks: '胸肌要两块，烤得鼓鼓的',
      cards: {
        mianbao: ['面包', 'icon:bread', '', [chest('bread', -24), chest('bread', 24)]],
        shanbei: ['烤扇贝', 'icon:oyster', '', [chest('oyster', -24), chest('oyster', 24)]],
        huntun: ['馄饨', 'icon:dumpling', '', [chest('dumpling', -24), chest('dumpling', 24)]],
      },
    },
    {
      asks: '腹肌要一格格的，抱一下还不化',
      cards: {
        huafu: ['华夫饼', 'icon:waffle', '', belly('waffle')],
        qiaokeli: ['巧克力', 'icon:chocolate-bar', '', belly('chocolate-bar')],
        qishui: ['汽水', 'can', '', belly('draw:bubbles')],
      },
    },
    {
      asks: '腿要有劲，还得会跑直线',
      cards: {
        jitui: ['鸡腿', 'icon:poultry-leg', '', [leg('poultry-leg', -36), leg('poultry-leg', 36)]],
        pangxie: ['螃蟹', 'icon:crab', '', [leg('crab', -40), leg('crab', 40)]],
        fentiao: ['粉条', 'icon:noodles', '', [leg('noodles', -36), leg('noodles', 36)]],
      },
    },
    {
      asks: '头发要密，还得自己立得住',
      hides: ['toufa'],
      cards: {
        xilanhua: ['西兰花', 'icon:broccoli', '', { hair: 'curly', color: 'black' }],
        chaotian: ['朝天椒', 'icon:hot-pepper', '', { hair: 'spiky', color: 'red' }],
        haidai: ['海带', 'kelp', '', { hair: 'long', color: 'green' }],
      },
    },
    {
      asks: '肤色要健康，像刚晒过大太阳',
      hides: ['ren'],
      cards: {
        maipian: ['小麦', 'icon:sheaf-of-rice', '', skin('#eeb07f')],
        mocha: ['抹茶', 'icon:teacup-without-handle', '', skin('#a9cf8c')],
        daxia: ['大虾', 'icon:shrimp', '', skin('#ff9c90')],
      },
    },
  ],
  cues: {
    right: { nan1: 'chi' },
    ask: { nan1: 'animation' },
    arrives: { menkuang: true, nv1: true },
    win: { nan1: 'xi' },
    win3: { nv1: 'xi' },
    lose: { nv1: 'jing', nan1: 'ku' },
    lose2: { nv1: { x: 755 } },
  },
  game: {
    restaurant: picture(backdrop('restaurant', 'evening')),
    jikou: picture(
      ground('#fff2b8', { size: [200, 150] }).art!,
      { at: [-236, 165], size: [200, 150] },
      {
        tou: words('她忌口', { letters: 30, color: '#c8324a' }, { at: [0, 44] }),
        la: words('不吃辣', { letters: 30 }, { at: [0, 4] }),
        hai: words('不吃海里的', { letters: 30 }, { at: [0, -38] }),
      },
    ),
    menkuang: picture(drawProp('door', { open: true }), { ...DOOR, hidden }),
    nv1: figure(cook, { at: [250, -220], scale: 0.72, hidden }),
    men: picture('door', DOOR),
    nan1: figure(man, { at: [-30, -440], scale: 0.92 }),
  },
});
