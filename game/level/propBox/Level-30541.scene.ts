// Somebody with horns waits under a broken umbrella, and wants a man.
// There is one in the well: four pulls, no more, his trousers have four buttons.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { heartBar, propBoxScene, touched } from './propBox.scene.ts';
import { BUBBLES, dragonLady, rain, speakers, street } from './umbrella.scene.ts';

/**
 * Starts a part out of sight. Besides the `after_` parts it is set on the smoke `yan`, which no
 * step name uncovers: the level class shows it by hand when step 2 is done, and then fades it.
 */
const hidden = true;
/**
 * The four umbrellas lie on this line at x -270, -90, 90 and 270. That is 180 apart, so at a size
 * of 120 there are 60 between them. Step 1 takes `san21` and lists the three others under `ends`,
 * so a fifth umbrella would have to be added there too.
 */
const ROW = -585;

/**
 * She is drawn from behind and without horns, so that the picture gives nothing away before the
 * cloth is swiped aside. The horned `lady` takes over from step 2. The level class keeps this
 * figure standing while the cloth unrolls and hides it afterwards.
 */
const waiting = person('woman', { wears: 'scholar', color: 'sky', hair: 'long', hairColor: 'black', view: 'back' });
/**
 * Her temper follows the taps on her horns. Step 3 wants five: the first is `each_3`, the next
 * three are `each_3_2` to `each_3_4`, and the fifth completes the step and is plain `3`, so she
 * goes from angry through bored, shy and happy to love. After a bare step id the ending means
 * something else: `5_2` is the moment of that step's `next` line. Two figures are made from her,
 * one under the umbrella and one in the park.
 */
const lady = dragonLady({
  animation: { motion: 'idle', mood: 'neutral' },
  at_each_3: { motion: 'no', mood: 'angry' },
  at_each_3_2: { motion: 'no', mood: 'bored' },
  at_each_3_3: { motion: 'nod', mood: 'shy' },
  at_each_3_4: { motion: 'happy', mood: 'happy' },
  at_3: { motion: 'happy', mood: 'love' },
  at_5_2: { motion: 'still', mood: 'shocked' },
  at_each_6_2: { motion: 'lookAround', mood: 'shy' },
  at_each_6_4: { motion: 'nod', mood: 'happy' },
  at_6: { motion: 'still', mood: 'love' },
  at_win: { motion: 'still', mood: 'worried' },
  at_win3: { motion: 'still', mood: 'love' },
});
/**
 * Jeans and red shorts change places at step 7, the pull that is one too many, so both layers must
 * name the same step. The wet look is there from the start and stays. He shouts until the fourth
 * pull, then holds up his arm, which is what the swipe of step 5 is aimed at. The well and the
 * park each have a figure of him, and the acts for step 6 and the ending are for the one in the
 * park.
 */
const man = person('man', {
  wears: 'tshirt',
  color: 'navy',
  mood: 'worried',
  slots: {
    after_7: { wear: 'shorts', color: 'red', hidden },
    shang: { wear: 'tshirt', color: 'navy' },
    before_7: { wear: 'jeans' },
    shi: { look: 'wet' },
  },
  acts: {
    animation: { motion: 'shout', mood: 'worried' },
    at_4: { motion: 'holdUp', mood: 'happy' },
    at_5: { motion: 'wave', mood: 'joy' },
    at_each_6: { motion: 'still', mood: 'shy' },
    at_6: { motion: 'still', mood: 'love' },
    at_7: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'still', mood: 'shy' },
  },
});

/**
 * Three places follow each other: the street until `3_2`, the well until `5_2`, then the park.
 * Each pull lifts `nanSk`, from -836 to -746, -664, -570 and -500, and `talk4` moves with him, 481
 * higher each time, so change both numbers together. One button flies off per pull. Step 7 is the
 * same upward swipe on `shenti` as step 4 and opens after it, which makes a fifth pull the losing
 * move; his hand has to be swiped instead. In the park five strokes bring him from x 150 to 14,
 * towards her at -130.
 */
export default propBoxScene({
  id: 30541,
  name: '伞下的女人',
  title: '给伞下的女人找个对象',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: {
    at: [0, 30],
    width: 740,
    of: {
      street: street(),
      ...speakers(),
      san: picture('icon:umbrella', { at: [165, 75], size: 340 }),
      nv: figure(waiting, { at: [165, -330] }),
      rain: rain(),
    },
  },
  bubbles: {
    ...BUBBLES,
    talk3: { ...BUBBLES.talk3, who: ['nvSk', 'nvSk2'] },
    talk4: { at: [0, -350], who: ['nanSk', 'nanSk2'] },
  },
  sounds: {
    slide: { sound: 'zip' },
    once_2: { sound: 'smoke' },
    ...Object.fromEntries(
      ['each_4', 'each_4_2', 'each_4_3', '4'].map(pull => [`once_${pull}`, { sound: 'boing' } as const]),
    ),
    bgm: { music: 'playful' },
    bgm_5_2: { music: 'party' },
  },
  lines: {
    start: ['talk1', '伞下那女的，站了一下午'],
    start2: ['talk2', '伞外下大雨，她伞里下小雨'],
    each_3: ['talk3', '轻点，这是角，不是喇叭'],
    each_3_2: ['talk3', '谁让你按的，别停'],
    each_3_3: ['talk3', '另外那个，也有点痒'],
    each_3_4: ['talk3', '从来没人敢碰我的角'],
    each_4: ['talk4', '崩了一个，头出来了'],
    each_4_2: ['talk4', '又崩一个，胳膊出来了'],
    each_4_3: ['talk4', '就剩一个扣了，省着点'],
    each_6: ['talk3', '你干嘛'],
    each_6_2: ['talk3', '有人看着呢'],
    each_6_3: ['talk3', '就牵一下'],
    each_6_4: ['talk3', '手真凉，我喜欢'],
    lose: ['talk4', '扣子都没了，你还拉'],
    win: ['talk3', '你手咋这么凉'],
    win2: ['talk4', '井里泡大的，裤子是新买的'],
    win3: ['talk3', '巧了，我是雨里淋大的'],
  },
  vain: {
    san1: ['talk2', '这是沙滩伞，她又不晒太阳'],
    san20: ['talk2', '这把也漏，跟她那把是姐妹'],
    san22: ['talk2', '这把自己会下雨'],
    gaoSk: ['talk1', '我淋惯了，给她'],
    before_5: { after_4: { shenti: ['talk4', '别拽裤子，抓我的手往上拉'], old_5: ['talk4', '就是这只手，往上拉'] } },
    aiSk: ['talk2', '我不急，先管伞下那位'],
  },
  things: {
    san1: { what: 'icon:umbrella-on-ground', at: [-270, ROW], size: 120 },
    san20: { what: drawProp('icon:umbrella', { broken: 1 }), at: [-90, ROW], size: 120 },
    san21: { what: 'icon:closed-umbrella', at: [90, ROW], size: 110 },
    san22: { what: 'icon:umbrella-with-rain-drops', at: [270, ROW], size: 120 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动收着的伞给女人',
      takes: 'san21',
      onto: 'nvren',
      ends: ['san1', 'san20', 'san22'],
      says: ['talk2', '一撑开，掉下块蓝布，人呢'],
    },
    {
      id: 2,
      tips: '右滑蓝布',
      by: 'right',
      behind: 1,
      at: [165, -190],
      size: 300,
      says: ['talk3', '谁掀我帘子，角一见风就痒'],
    },
    {
      id: 3,
      tips: '点击她的角五次',
      by: 'tap',
      times: 5,
      of: ['jiao1', 'jiao2', 'jiao3'],
      after: 2,
      says: ['talk3', '行，我心软了，给我找个对象'],
      next: ['talk4', '救命，轻点拉，我裤子就四个扣', 3.5],
    },
    {
      id: 4,
      tips: '上滑井里的男人四次',
      by: 'up',
      times: 4,
      of: 'shenti',
      after: 3,
      says: ['talk4', '扣子崩完了，别拉裤子，搭把手呀'],
    },
    {
      id: 5,
      tips: '上滑他伸出来的手',
      by: 'up',
      behind: 4,
      at: [112, -185],
      size: 130,
      says: ['talk4', '走，带我去见她'],
      next: ['talk3', '这谁呀，湿漉漉的'],
    },
    {
      id: 6,
      tips: '左滑他的手五次',
      by: 'left',
      times: 5,
      of: 'shou',
      after: 5,
      says: ['talk3', '牵上了，别松'],
    },
    {
      id: 7,
      extra: true,
      by: 'up',
      of: 'shenti',
      after: 4,
      trap: '您已游戏失败，只能拉四下',
      says: ['talk4', '哎，哎，裤子'],
    },
  ],
  goes: {
    each_4: { nanSk: [0, -746], talk4: [0, -265] },
    each_4_2: { nanSk: [0, -664], talk4: [0, -183] },
    each_4_3: { nanSk: [0, -570], talk4: [0, -89] },
    4: { nanSk: [0, -500], talk4: [0, -19] },
    5: { nanSk: [0, -450], talk4: [0, 31] },
    '5_2': { talk4: [170, 120], talk3: [-130, 150] },
    each_6: { nanSk2: [115, -440] },
    each_6_2: { nanSk2: [85, -440] },
    each_6_3: { nanSk2: [55, -440] },
    each_6_4: { nanSk2: [20, -440] },
    6: { nanSk2: [14, -440], talk4: [20, 120] },
  },
  game: {
    before_3_2: group({
      street: street(),
      before_2: group({
        ...speakers(),
        nvren: group(
          {
            before_1: group({
              po: picture(drawProp('icon:umbrella', { broken: 1 }), { at: [0, 270], size: 330 }),
              she: figure(waiting, { at: [0, -210] }),
            }),
          },
          { at: [165, -190], size: [240, 460] },
        ),
        after_1: group(
          {
            bu: picture(drawProp('dustSheet', { color: 'blue' }), { size: [260, 430] }),
            san: picture('icon:umbrella', { at: [0, 260], size: 330 }),
          },
          { at: [165, -190], hidden },
        ),
      }),
      rain: rain(),
      after_2: group(
        {
          nvSk: figure(lady, { at: [40, -560], scale: 1.35 }),
          bar1: heartBar(3, 5, [-290, -150]),
          jiao1: touched([120, 120], { at: [-30, 130] }),
          jiao2: touched([100, 120], { at: [60, 130] }),
          jiao3: touched([120, 120], { at: [150, 130] }),
        },
        { hidden },
      ),
      yan: picture('smoke', { at: [40, -150], size: 420, hidden }),
    }),
    after_3_2: group(
      {
        before_5_2: group({
          yard: picture(backdrop('village', 'evening')),
          // Without its roof, and nothing of him is seen below the rim.
          jing: window([300, 200], { well: picture('well', { stands: [0, -82], size: 330 }) }, { at: [0, -478] }),
          kou: window([420, 828], { nanSk: figure(man, { at: [0, -836], scale: 0.85 }) }, { at: [0, -14] }),
          after_each_4: picture('button', { at: [190, -540], size: 40, hidden }),
          after_each_4_2: picture('button', { at: [-200, -575], size: 40, hidden }),
          after_each_4_3: picture('button', { at: [130, -615], size: 40, hidden }),
          after_4: picture('button', { at: [-120, -630], size: 40, hidden }),
          shenti: touched([240, 300], { at: [0, -320] }),
        }),
      },
      { hidden },
    ),
    after_5_2: group(
      {
        street: picture(backdrop('park', 'evening')),
        nvSk2: figure(lady, { at: [-130, -440] }),
        nanSk2: figure(man, { at: [150, -440], scale: 1 }),
        bar2: heartBar(6, 5, [310, -150]),
        shou: touched([200, 200], { at: [60, -230] }),
      },
      { hidden },
    ),
  },
});
