// A man sits at the running track and finds fault with every woman who passes. She does all that
// he says, and his score goes up. What he picks on for a living are bones: the fish is ready.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * Wears nothing of her own, because the looks dress her from the first one on and replace things
 * slot by slot: the sneakers give way to heels at 592, and the sash goes at 148 when the princess
 * dress comes. The view is 'back' for the run and 'front' for the scenes before and after it. The
 * at_ acts go with keys in lines, so she stands with hands on hips while she asks at won what is
 * left to pick on, and waves as she leaves at won_3. sulks matches no line; it is a short act of
 * half a second.
 */
const woman = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'ponytail',
    wears: 'nothing',
    shoes: 'none',
    mood: 'happy',
    acts: {
      sulks: { motion: 'stomp', mood: 'angry', seconds: 0.5 },
      at_won: { motion: 'handsOnHips', mood: 'angry' },
      at_won_3: { motion: 'wave', mood: 'joy' },
    },
  });
/** Each right card makes more of her. */
const looks: readonly Look[] = [
  { has: { yi: { wear: 'casual', color: 'teal' }, xie: { shoes: 'sneakers' } } },
  { at: 740, has: { dai: { look: 'sash', color: 'red' } } },
  { at: 592, has: { xie: { shoes: 'heels', color: 'red' } } },
  { at: 444, has: { yi: { wear: 'sundress', color: 'yellow' } } },
  { at: 296, has: { pi: { look: 'cape', color: 'red' } } },
  { at: 148, has: { yi: { wear: 'princess' }, dai: 'none' } },
  { at: 0, has: { guang: { icon: 'draw:sparkles', at: 'behind', size: 460 } } },
];
/**
 * The player reads the answer off this face, so the two acts of a wall have to differ clearly, as
 * his shaking and his dancing do at the fourth. The sixth is the exception: both acts are the same
 * smug talk, and his face gives nothing away. Mind the numbering: among the acts 5_2 is his
 * pleasure at the right thing, while among the slots after_5_1 holds the right thing, the bottle,
 * and after_5_2 the glass of water. Those slots and the fish bone start hidden, so that he isn't
 * holding them from the beginning.
 */
const critic = person('man', {
  hair: 'curly',
  wears: 'hoodie',
  color: 'grey',
  mood: 'bored',
  slots: {
    jing: { look: 'glasses' },
    after_5_1: { icon: 'draw:sauceBottle', at: 'handRight', size: 110, hidden: true },
    after_5_2: { icon: 'draw:glassOfWater', at: 'handRight', size: 90, hidden: true },
    after_won_2: { icon: 'draw:fishBone', at: 'handLeft', size: 170, hidden: true },
  },
  // How he would like what she stands under: "3_2" the right thing of the third wall, "3_1" the other one.
  acts: {
    '1_1': { motion: 'no', mood: 'bored' },
    '1_2': { motion: 'clap', mood: 'happy' },
    '2_1': { motion: 'push', mood: 'scared' },
    '2_2': { motion: 'clap', mood: 'joy' },
    '3_1': { motion: 'coverEyes', mood: 'angry' },
    '3_2': { motion: 'think', mood: 'happy' },
    '4_1': { motion: 'shake', mood: 'scared' },
    '4_2': { motion: 'dance', mood: 'joy' },
    '5_1': { motion: 'point', mood: 'disgusted' },
    '5_2': { motion: 'nod', mood: 'happy' },
    '6_1': { motion: 'talk', mood: 'smug' },
    '6_2': { motion: 'talk', mood: 'smug' },
    beaten: { motion: 'shake', mood: 'dizzy' },
    at_won_2: { motion: 'still', mood: 'happy' },
    at_lost: { motion: 'no', mood: 'bored' },
  },
});

/**
 * Nothing falls here, so the walls alone move the score. Six right things at -148 take off exactly
 * 888, and the stops 740, 592, 444, 296, 148 and 0 are the very numbers in looks; change from, a
 * wall's worth or the number of walls, and the looks must follow. A wrong thing is worth 0, so a
 * single mistake leaves 148 at the end and the last look never comes. On the sixth wall the hammer
 * takes off as much as the fish. The critic is man on the road but nan, nan2 and nan3 elsewhere,
 * and the bubbles find him by those names.
 */
export default runScene({
  id: 30041,
  name: '他在路边挑刺',
  title: '看他脸色，选他爱看的',
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  tail: 'right',
  bubbles: {
    talkNv: { at: [-160, 35], who: ['runner1', 'runner2'] },
    talkNan: { at: [180, 35], who: ['nan', 'nan3', 'nan2'], tail: 'right' },
    talkBian: { at: [225, -145], who: 'man', tail: 'right' },
  },
  lines: {
    open: ['talkNan', '跑姿两分，鞋带一分'],
    open_2: ['talkNv', '你谁呀，站这儿打分'],
    start: ['talkBian', '站过来，我的脸不会骗人'],
    rise_1: ['talkRun', '他夸人了，我听错了吧'],
    rise_2: ['talkRun', '走路都带风了'],
    rise_3: ['talkRun', '跑着跑着，跑出条裙子'],
    rise_4: ['talkRun', '披上这个，谁还坐公交'],
    rise_5: ['talkRun', '我都不敢认我自己了'],
    rise_6: ['talkRun', '这下，看谁还挑刺'],
    nothing: ['talkBian', '不表态，扣印象分'],
    won: ['talkNv', '这身行头，还有什么刺可挑'],
    won_2: ['talkNan', '有，鱼刺，都挑干净了'],
    won_3: ['talkNv', '您慢慢挑，我跑步去了'],
    lost: ['talkNan', '不及格，我回去继续挑鱼'],
  },
  runner: woman('back'),
  looks,
  counts: 'icon:bone',
  from: 888,
  goal: 0,
  reach: 100,
  unit: -10,
  seconds: 6,
  hintsFirst: true, // his bubble is next to the wall
  tool: { what: 'icon:hammer', onto: 'man', use: 'takes' },
  vain: { moveTool: ['talkBian', '锤子放下，我还没挑完呢'] },
  stages: [
    {
      hint: ['talkBian', '跑这么快，是心虚吗'],
      right: ['跑慢动作', 'icon:sloth', -148, '三分钟迈一步，他看入迷了'],
      wrong: ['跑得更快', 'icon:person-running', 0, '他说，没看清，重跑'],
    },
    {
      hint: ['talkBian', '两手空空，去谁家'],
      right: ['拎只鸡', 'icon:rooster', -148, '鸡说它也想评一评', { icon: 'rooster', at: 'handRight', size: 130 }],
      wrong: ['拎公文包', 'icon:briefcase', 0, '他说，像来催债的', { icon: 'briefcase', at: 'handRight', size: 130 }],
    },
    {
      hint: ['talkBian', '脑袋上没有重点'],
      right: [
        '顶朵大花',
        'icon:sunflower',
        -148,
        '蜜蜂也来凑热闹了',
        [
          { icon: 'sunflower', at: 'head', size: 150 },
          { icon: 'honeybee', at: 'head', size: 60, dx: -100, dy: 125 },
        ],
      ],
      wrong: ['顶个灯泡', 'icon:light-bulb', 0, '他说，亮得看不见人', { icon: 'light-bulb', at: 'head', size: 130 }],
    },
    {
      hint: ['talkBian', '背影太孤单了'],
      right: [
        '带只鸭子',
        'icon:duck',
        -148,
        '一二一，它比我整齐',
        { icon: 'duck', at: 'feet', size: 150, dx: 100, z: 90 },
      ],
      wrong: ['带个影子', 'icon:bust-in-silhouette', 0, '他说，影子比你会跑'],
    },
    {
      hint: ['talkBian', '我这个人，就爱吃醋'],
      right: ['递他一瓶醋', 'sauceBottle', -148, '他说，正好，一会儿蘸着吃'],
      wrong: ['递他一杯水', 'glassOfWater', 0, '他说，这水有三个缺点'],
    },
    {
      hint: ['talkBian', '最后，我还有一肚子意见'],
      right: ['请他吃鱼', 'icon:fish', -148, '鱼刺多，他挑到天黑'],
      wrong: ['跟他讲理', 'icon:speech-balloon', 0, '他挑出了八个错别字'],
      third: ['一锤定音', 'icon:hammer', -148, '安静了，原来他有开关'],
      firstWillDo: true,
      tip: '拖动角色到“请他吃鱼”下面',
    },
  ],
  road: {
    ...endlessWay(
      ['#b9dfa4', '#d98a6a', '#ffffff'],
      [
        picture('tree', { stands: [-372, 0], scale: 0.6 }),
        picture('bench', { stands: [-340, -386], scale: 0.6 }),
        picture('tree', { stands: [-372, -700], scale: 0.6 }),
      ],
    ),
    man: figure(critic, { at: [295, -455], scale: 0.62, z: 50 }), // his face is what she goes by: nothing may cover it
    showItemLayer: group({}),
  },
  before: {
    park1: picture(backdrop('park')),
    runner1: figure(woman('front'), { at: [-160, -490] }),
    nan: figure(critic, { at: [180, -490] }),
  },
  won: {
    park2: picture(backdrop('park', 'evening')),
    runner2: figure(woman('front'), { at: [-160, -490] }),
    nan2: figure(critic, { at: [180, -490] }),
  },
  lost: {
    park3: picture(backdrop('park', 'evening')),
    runner3: figure(woman('front'), { at: [-160, -490] }),
    nan3: figure(critic, { at: [180, -490] }),
  },
});
