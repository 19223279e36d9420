// He takes her up the hill behind his house, where there are stars, and they say a bear. The bear is his own idea.

import { animal, byItself, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, disguise, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const girl = person('woman', {
  wears: 'pyjamas',
  hair: 'messy',
  mood: 'happy',
  slots: {
    toufa1: { hair: 'ponytail', color: 'chestnut', ...hidden },
    toufa2: { hair: 'wavy', color: 'chestnut', ...hidden },
    fashi1: { look: 'builderHat', color: 'yellow', ...hidden },
    fashi2: { look: 'catEarsHat', color: 'pink', ...hidden },
    weiba: { icon: 'draw:furTail', at: 'behind', size: 190, dx: 70, dy: 130, ...hidden },
    yifu1: { wear: 'overalls', color: 'green', ...hidden },
    yifu2: { wear: 'evening', color: 'wine', ...hidden },
    shouchi1: { icon: 'draw:loudspeaker', at: 'handLeft', size: 100, ...hidden },
    shouchi2: { icon: 'poultry-leg', at: 'handLeft', size: 100, ...hidden },
    huazhuang1: { look: 'facePaint', ...hidden },
    huazhuang2: { look: 'lipstick', ...hidden },
    xiezi1: { shoes: 'boots', color: 'brown', ...hidden },
    xiezi2: { shoes: 'heels', color: 'red', ...hidden },
    futou: { icon: 'draw:sword', at: 'handRight', size: 150, ...hidden },
  },
  acts: {
    // She raises the hand on the side of what she takes.
    ...Object.fromEntries([3, 5, 11, 12, 14, 16].map(i => [`at_${i}`, { motion: 'holdUpLeft', mood: 'joy' }] as const)),
    ...Object.fromEntries([1, 2, 4, 6, 13, 15].map(i => [`at_${i}`, { motion: 'holdUp', mood: 'joy' }] as const)),
    brave: { motion: 'holdUp', mood: 'angry' },
    flees: { motion: 'run', mood: 'scared' },
  },
});
const bear = disguise({
  animation: [animal('bear', { mood: 'angry' }), 'shake'],
  boy: [
    person('man', {
      mood: 'scared',
      hair: 'messy',
      slots: { suit: { wear: 'pyjamas', color: 'brown' }, ears: { look: 'catEarsHat', color: 'brown' } },
    }),
    'sway',
  ],
});
/** He has one thing in each hand. */
const [LEFT, RIGHT] = [62, 288];
const boy = person('schoolboy', { acts: { animation: { motion: 'idle', mood: 'happy' } } });
const offer = (name: string, what: Parameters<typeof picture>[0], size = 120, isFirst = false) =>
  group(
    {
      thing: picture(what, { at: [0, 10], size }),
      word: words(name, { letters: 32, color: '#ffffff', rim: '#4a3558' }, { at: [0, -84] }),
    },
    { hidden: !isFirst },
  );
const wrong = (id: number, tips: string, says: string) =>
  ({ id: id + 10, trap: true, errorTips: corrected(tips), says: ['nv_talk', says] }) as const;

const TIPS = [
  '点击右边的马尾',
  '点击右边的安全帽',
  '点击左边的背带裤',
  '点击右边的喇叭',
  '点击左边的戏妆',
  '点击右边的靴子',
] as const;

export default eventScene({
  id: 25679,
  name: '这约会有点危险',
  title: '晚上爬山约会，帮她打扮',
  loses: { at: 'end', silent: true, seconds: 180 },
  levelType: '变美',
  view: { at: [0, -88], width: 740 },
  bubbles: {
    nv_talk: { at: [-150, 175], voice: 'girl' },
    di_talk: { at: [175, 130], tail: 'right' },
    xiong_talk: { at: [195, 165], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['nv_talk', '他约我去后山，还说熊他熟'],
    start2: ['di_talk', '姐，二选一，窗帘后面那个我拿不动'],
    ask1: ['nv_talk', '山上风大，头发咋弄'],
    ask2: ['nv_talk', '天黑会撞树，头上戴啥'],
    ask3: ['nv_talk', '要爬两小时，穿啥'],
    ask4: ['nv_talk', '他说熊一听响就跑，拿啥'],
    ask5: ['nv_talk', '山上蚊子多，拿啥遮脸'],
    ask6: ['nv_talk', '路上全是石头，鞋呢'],
    unarmed: ['nv_talk', '咦，窗帘后面啥在反光'],
    bear: ['xiong_talk', '嗷呜'],
    late: ['nv_talk', '打扮到天亮，星星都下班了'],
    win: ['xiong_talk', '别砍别砍，熊是我演的'],
    win2: ['nv_talk', '那我这身，白打扮了'],
    lose: ['xiong_talk', '我还没英雄救美，她咋跑了'],
  },
  steps: [
    { id: 1, tips: TIPS[0], says: ['nv_talk', '扎起来，精神'] },
    { id: 2, tips: TIPS[1], says: ['nv_talk', '安全第一，好看第八'] },
    { id: 3, tips: TIPS[2], says: ['nv_talk', '口袋多，能装十个橘子'] },
    { id: 4, tips: TIPS[3], says: ['nv_talk', '熊来了，我给它唱一首'] },
    { id: 5, tips: TIPS[4], says: ['nv_talk', '蚊子认不出我了'] },
    { id: 6, tips: TIPS[5], says: ['nv_talk', '踩石头上，石头疼'] },
    { id: 7, tips: '右滑窗帘，|拖动斧头给女孩', says: ['nv_talk', '斧头磨成宝剑了，花盆磨没了'] },
    wrong(1, TIPS[0], '披着好看，就是看不见路'),
    wrong(2, TIPS[1], '戴上它，熊叫听得更清楚'),
    wrong(3, TIPS[2], '裙子真美，就是迈不开腿'),
    wrong(4, TIPS[3], '好香，熊应该闻不到吧'),
    wrong(5, TIPS[4], '口红涂好了，蚊子也喜欢'),
    wrong(6, TIPS[5], '高跟鞋好，踩哪陷哪'),
  ],
  vain: {
    nv: ['nv_talk', '左手还是右手，选一个'],
    di: { brought: ['di_talk', '我两手都占着，给我姐'], else: ['di_talk', '姐你快选，我手酸'] },
    window: ['nv_talk', '那就是后山，黑乎乎的'],
  },
  sounds: { bgm: { music: 'home' }, bear: { sound: 'growl' } },
  game: {
    room: picture(backdrop('room', 'evening')),
    window: picture(drawProp('window', { night: 1 }), { at: [250, 180], size: 130 }),
    door: picture('door', { stands: [-280, -190], size: [160, 340] }),
    chuanglian2: picture('curtains', { at: [110, 70], size: [50, 320], ...hidden }),
    futou: carried('icon:axe', { at: [55, -20], size: 130, ...hidden }),
    chuanglian1: touched('curtains', { at: [55, 70], size: [150, 320] }),
    after_unarmed: picture('sparkles', { at: [112, 0], size: 84, ...hidden }),
    penzai: picture('plant', { stands: [55, -190], size: 100 }),
    hill: group(
      {
        night: picture(backdrop('forest', 'night')),
        xiong: figure(bear, { at: [205, -420], scale: 1.2 }),
      },
      hidden,
    ),
    di: figure(boy, { at: [175, -470], scale: 1.02 }),
    nv: figure(girl, { at: [-160, -440], scale: 1.05 }),
    roleArea: area([220, 520], { at: [-160, -170] }),
    leftNode: group(
      {
        click: area([0, 0]),
        l1: offer('披着', portrait(person('woman', { hair: 'wavy' })), 130, true),
        l2: offer('猫耳朵', byItself({ look: 'catEarsHat', color: 'pink' })),
        l3: offer('背带裤', byItself({ wear: 'overalls', color: 'green' }), 60),
        l4: offer('鸡腿', 'icon:poultry-leg'),
        l5: offer(
          '戏妆',
          portrait(person('woman', { hair: 'ponytail', slots: { paint: { look: 'facePaint' } } })),
          130,
        ),
        l6: offer('高跟鞋', 'icon:high-heeled-shoe'),
      },
      { at: [LEFT, -320], size: [150, 190] },
    ),
    rightNode: group(
      {
        click: area([0, 0]),
        r1: offer('马尾', portrait(person('woman', { hair: 'ponytail' })), 130, true),
        r2: offer('安全帽', byItself({ look: 'builderHat', color: 'yellow' })),
        r3: offer('长裙', byItself({ wear: 'evening', color: 'wine' }), 74),
        r4: offer('喇叭', 'loudspeaker', 76),
        r5: offer('口红', 'lipstick', 110),
        r6: offer('靴子', byItself({ shoes: 'boots', color: 'brown' })),
      },
      { at: [RIGHT, -320], size: [150, 190] },
    ),
  },
});
