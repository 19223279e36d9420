// He meets somebody from the net tonight, and asks what to eat for
// each part of himself. She is a cook, and knows every one of them.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const leg = (icon: string, dx: number) => ({ icon, at: 'feet', size: 110, dx, dy: -16, z: 95 }) as const;

const chest = (icon: string, dx: number) => ({ icon, at: 'chest', size: 52, dx, z: 90 }) as const;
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
  name: '见网友前吃啥',
  title: '帮小伙吃成想要的样子',
  levelType: '变美',
  TimerNum: 180,
  isQuiet: true,
  who: 'nan1',
  speaks: 'nan_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nan_talk: { at: [-20, 110], voice: 'man' },
    nv_talk: { at: [255, 100], tail: 'right', voice: 'woman' },
  },
  lines: {
    '10001': ['nan_talk', '今晚见网友，她说得是她的菜'],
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
        baozi: ['包子', 'filledBun', '', { look: 'puffyCheeks' }],
        mabing: ['麻饼', 'icon:flatbread', '', { look: 'freckles' }],
      },
    },
    {
      asks: '眼睛要亮，像兔子那样',
      cards: {
        huluobo: ['胡萝卜', 'icon:carrot', '', { look: 'lashes' }],
        yangcong: ['洋葱', 'icon:onion', '', { look: 'tears' }],
        lajiao: ['辣椒', 'icon:hot-pepper', '', { look: 'redBrows' }],
      },
    },
    {
      asks: '胸肌要两块，烤得鼓鼓的',
      cards: {
        mianbao: ['面包', 'icon:bread', '', [chest('bread', -24), chest('bread', 24)]],
        douya: ['豆芽', 'icon:seedling', '', [chest('seedling', -24), chest('seedling', 24)]],
        huntun: ['馄饨', 'icon:dumpling', '', [chest('dumpling', -24), chest('dumpling', 24)]],
      },
    },
    {
      asks: '腹肌要八块，一格一格的',
      cards: {
        huafu: ['华夫饼', 'icon:waffle', '', belly('waffle')],
        xigua: ['西瓜', 'melon', '', { look: 'roundBelly' }],
        qishui: ['汽水', 'can', '', belly('draw:bubbles')],
      },
    },
    {
      asks: '腿要有劲，天天满院子跑',
      cards: {
        jitui: ['鸡腿', 'icon:poultry-leg', '', [leg('poultry-leg', -36), leg('poultry-leg', 36)]],
        pangxie: ['螃蟹', 'icon:crab', '', [leg('crab', -40), leg('crab', 40)]],
        fentiao: ['粉条', 'icon:noodles', '', [leg('noodles', -36), leg('noodles', 36)]],
      },
    },
    {
      asks: '头发要密，像棵小树',
      hides: ['toufa'],
      cards: {
        xilanhua: ['西兰花', 'icon:broccoli', '', { hair: 'curly', color: 'black' }],
        jiucai: ['韭菜', 'springOnion', '', { hair: 'spiky', color: 'green' }],
        ludan: ['卤蛋', 'icon:egg', '', { hair: 'none' }],
      },
    },
    {
      asks: '肤色要像地里晒过的麦子',
      hides: ['ren'],
      cards: {
        maipian: ['麦片', 'icon:sheaf-of-rice', '', { body: 'normal', skin: 'tan' }],
        mocha: ['抹茶', 'icon:teacup-without-handle', '', { body: 'normal', skin: 'green' }],
        lanmei: ['蓝莓', 'icon:blueberries', '', { body: 'normal', skin: 'blue' }],
      },
    },
  ],
  cues: {
    right: { nan1: 'chi' },
    ask: { nan1: 'animation' },
    sceneWon: { nv1: true },
    sceneLost: { nv1: true },
    win: { nan1: 'xi' },
    win3: { nv1: 'xi' },
    lose: { nv1: 'jing', nan1: 'ku' },
    lose2: { nv1: { x: 755 } },
  },
  game: {
    restaurant: picture(backdrop('restaurant', 'evening')),
    // Later that evening.
    sceneWon: group({}, { hidden }),
    sceneLost: group({}, { hidden }),
    nv1: figure(cook, { at: [255, -420], scale: 0.82, hidden }),
    nan1: figure(man, { at: [-30, -440], scale: 0.92 }),
  },
});
