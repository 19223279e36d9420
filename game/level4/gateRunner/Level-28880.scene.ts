// She is having a baby, now, and her husband faints first. She runs to the hospital herself. If she is late, he finds an empty
// bed, and behind him she is as round as before. A woman is having a baby, and runs to the hospital herself.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

const hidden = true;
/** From lying down to flying. */
const looks: readonly Look[] = [
  {
    has: {
      yi: { wear: 'pyjamas' },
      du: { look: 'roundBelly', color: 'sky' },
      xie: { shoes: 'slippers', color: 'pink' },
      han: { look: 'sweat' },
      yan: { look: 'eyeBags' },
      zhen: { icon: 'draw:pillow', at: 'handLeft', size: 150 },
    },
  },
  { at: 21, has: { zhen: 'none', yan: 'none' } },
  { at: 41, has: { han: 'none', xie: { shoes: 'sneakers', color: 'red' } } },
  { at: 61, has: { bao: { icon: 'draw:suitcase', at: 'handRight', size: 170 } } },
  { at: 81, has: { pi: { look: 'cape', color: 'red' } } },
];
const mother = person('mother', {
  wears: 'nothing',
  shoes: 'none',
  mood: 'happy',
  acts: {
    at_2_1: { motion: 'wave', pose: 'sit', mood: 'joy' },
    at_4: { motion: 'run', seconds: 0.6 },
    at_lost_2: { motion: 'shake', mood: 'worried' },
  },
});
const after = person('mother', {
  pose: 'cradle',
  wears: 'pyjamas',
  mood: 'joy',
  acts: { at_won_2: { motion: 'laugh', mood: 'joy' } },
});
const father = person('father', {
  mood: 'scared',
  acts: {
    at_open_2: { motion: 'faint', mood: 'dizzy' },
    at_lost: { motion: 'lookAround', mood: 'shocked', view: 'left' },
  },
});
const fainted = person('father', {
  pose: 'lie',
  acts: { lies: { motion: 'still', mood: 'dizzy' }, at_won_3: { motion: 'still', mood: 'sleepy' } },
});
const nurse = person('nurse', { mood: 'happy', acts: { at_won: { motion: 'clap', mood: 'joy' } } });
const chasing = person('nurse', { mood: 'shocked', acts: { runs: { motion: 'run', mood: 'shocked' } } });
/** The chair as it comes towards us. */
const wheelchair = drawing(
  () =>
    line('-78,-250 -78,-40', '#b3173f', 12) +
    line('78,-250 78,-40', '#b3173f', 12) +
    rect(-74, -246, 148, 170, '#f2415a', 14) +
    oval(-92, -74, 15, 74, '#2f2a3a') +
    oval(92, -74, 15, 74, '#2f2a3a') +
    oval(-92, -74, 6, 56, '#8a93a5') +
    oval(92, -74, 6, 56, '#8a93a5') +
    rect(-80, -96, 160, 24, '#b3173f', 8),
  () => ({ x: -108, y: -256, width: 216, height: 256 }),
);
const baby = person('baby', { pose: 'swaddled', mood: 'happy' });

export default runScene({
  id: 28880,
  name: '准妈妈冲冲冲',
  title: '帮助孕妇平安生下孩子',
  loses: { at: 'score' },
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkMa: { at: [-195, 35], who: ['runner1', 'ma2'] },
    talkBa: { at: [0, 35], who: ['ba1', 'ba3'], mood: 'scared' },
    talkYun: { at: [-120, -500], who: 'ba2' },
    talkHui: { at: [230, -10], who: 'runner3', tail: 'right' },
    talkHu: { at: [0, 35], who: 'hu' },
  },
  lines: {
    open: ['talkMa', '老公，我要生了，现在'],
    open_2: ['talkBa', '别急别急，我先晕一会儿'],
    start: ['talkRun', '状态到一百，孩子才肯出来'],
    missed: ['', '漏了一样，孩子踢了一脚'],
    missed_2: ['', '又漏一样，他两只脚都踢'],
    caught: ['', '这个不能碰，快丢掉'],
    nothing: ['talkRun', '等不了了，快选一个'],
    won: ['talkHu', '恭喜，母子平安'],
    won_2: ['talkMa', '他爸呢，也平安吗'],
    won_3: ['talkYun', '生了吗，那我再晕一会儿'],
    lost: ['talkBa', '坏了，产床空着，人呢'],
    lost_2: ['talkHui', '没生成，他嫌我状态不到一百'],
  },
  runner: mother,
  company: {
    before_4: group({
      after_2_1: group(
        {
          hu0: figure(chasing, { at: [85, 95], scale: 0.7, starts: 'runs' }),
          yi: picture(wheelchair, { stands: [0, 0], scale: 0.95 }),
        },
        { hidden },
      ),
    }),
  },
  looks,
  counts: 'icon:red-heart',
  from: 0,
  goal: 100,
  reach: 90,
  unit: 2,
  sums: 'scaled',
  good: { 四物汤: 'icon:pot-of-food', 药包: 'sack' },
  bad: { 病毒: 'icon:microbe', 麝香: 'perfume' },
  calls: '孕妇',
  stages: [
    {
      falls: [3, 2],
      right: ['坐轮椅', 'icon:manual-wheelchair', 15, '下坡，护士在后面追我'],
      wrong: ['坐过山车', 'icon:roller-coaster', -5, '孩子说，再来一圈'],
    },
    {
      falls: [3, 3],
      hint: '又疼了，书上怎么说的',
      right: ['深呼吸', 'icon:face-exhaling', 14, '吸，呼，路人也跟着我呼'],
      wrong: ['念出声', 'icon:open-book', -4, '念到第八章，书名叫养猪'],
    },
    {
      falls: [3, 3],
      hint: '医生问宫缩几分钟，选大的那个',
      right: ['2*8', '', '2*8', '十六，孩子数学归我教'],
      wrong: ['+9', '', '+9', '九，孩子数学归他爸教'],
    },
    {
      falls: [3, 3],
      hint: '老公醒了，站着直打晃',
      right: ['让他接着晕', 'icon:person-in-bed', 14, '他一晕，路上安静多了'],
      wrong: ['让他来扶我', 'icon:man', -5, '扶了两步，变成我背他'],
    },
    {
      falls: [3, 2],
      hint: '门缝太窄，肚子过不去',
      right: ['推不开的门', 'door', 2, '撞门上了，门说它往两边开'],
      wrong: ['拉不开的门', 'door', 2, '肚子先撞的，门说它往两边开'],
      third: ['产房', 'icon:hospital', 17, '医生，我来了，孩子也来了'],
      opening: 'away',
      tip: '左滑左边的门，|右滑右边的门，进产房',
      fallTip: '接住四物汤和药包，后面那两扇门都别选，往两边滑开',
    },
  ],
  road: endlessWay(
    ['#cfe3ef', '#f2d9e0', '#ffffff'],
    [
      picture('icon:ambulance', { stands: [-330, 0], size: 130 }),
      picture('streetLamp', { stands: [361, -260], scale: 0.6 }),
      picture('icon:baby-bottle', { stands: [-330, -420], size: 90 }),
      picture('icon:hospital', { stands: [330, -620], size: 130 }),
      picture('tree', { stands: [-372, -780], scale: 0.6 }),
    ],
  ),
  before: {
    jia: picture(backdrop('bedroom')),
    // He has room to fall.
    runner1: figure(mother, { at: [-215, -480] }),
    ba1: figure(father, { at: [0, -480] }),
  },
  won: {
    fang: picture(backdrop('hospital')),
    hu: figure(nurse, { at: [10, -470] }),
    ma2: figure(after, { at: [-180, -490] }),
    hai2: figure(baby, { at: [-180, -340], scale: 0.75 }),
    ba2: figure(fainted, { at: [65, -720], scale: 0.9, starts: 'lies' }),
  },
  lost: {
    fang3: picture(backdrop('hospital')),
    chuang: picture('bed', { stands: [-200, -420] }),
    ba3: figure(father, { at: [0, -500] }),
    after_lost_2: group({ runner3: figure(mother, { at: [230, -470], scale: 0.9 }) }, { hidden }),
  },
});
