// He plays a game about pigs all day, and she wants a divorce. He becomes
// the world's champion, and the first prize is three hundred pigs, as a note under the ticket has said all along. He has to feed
// those, she takes over the ones in the game, and now he wants the divorce.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, carried, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from '../../level/propBox/propBox.scene.ts';

const hidden = true;
const FRONT = -445;
const PURSE = -560;

const husband = person('man', {
  wears: 'hoodie',
  color: 'navy',
  mood: 'happy',
  slots: { phones: { look: 'headphones' } },
  acts: {
    at_start2: { motion: 'no', mood: 'angry' },
    at_split: { motion: 'idle', mood: 'happy' },
    at_spoilt: { motion: 'still', mood: 'cry' },
  },
});
const champion = person('man', {
  wears: 'hoodie',
  color: 'navy',
  mood: 'joy',
  slots: { phones: { look: 'headphones' }, cup: { icon: 'trophy', at: 'handRight', size: 120 } },
  acts: {
    animation: 'happy',
    at_6: 'happy',
    at_10: { motion: 'idle', mood: 'love' },
    at_11: { motion: 'still', mood: 'cry' },
    at_win3: { motion: 'still', mood: 'shocked', hides: ['phones'] },
    at_win4: { motion: 'handsOnHips', mood: 'angry', hides: ['phones', 'cup'] },
  },
});
/** She sits in his chair, with his headphones. */
const gamer = person('mother', { pose: 'sit', mood: 'joy', slots: { phones: { look: 'headphones' } } });
const wife = person('mother', {
  mood: 'angry',
  slots: {
    after_17: { look: 'builderHat', hidden },
    after_18: { icon: 'safety-vest', at: 'chest', size: 150, hidden },
    after_19: { icon: 'draw:mop', at: 'handRight', size: 200, hidden },
  },
  acts: {
    animation: 'handsOnHips',
    at_6: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry', hides: ['after_19'] },
  },
});
const suitor = person('man', {
  wears: 'suit',
  color: 'purple',
  mood: 'smug',
  slots: { after_16: { icon: 'draw:banknotes', at: 'handRight', size: 120, hidden } },
});
const beauty = person('beauty', {
  mood: 'love',
  slots: { after_11: { icon: 'draw:banknotes', at: 'handLeft', size: 120, hidden } },
});

const gamePoster = drawProp('poster', { show: 'pig' });

/** Three hundred heads of what, nobody asks. */
const prize = drawing(
  () => rect(0, 0, 176, 46, '#f2455f', 8) + written('头奖：三百头', 10, 7, 156, 32, '#fff4de'),
  () => ({ x: 0, y: 0, width: 176, height: 46 }),
);

/** Side by side, so that a thumb has the one that it means. */
const NOTES = [
  [-105, 25],
  [0, 25],
  [105, 25],
  [-52, -42],
  [52, -42],
  [-75, 55],
  [30, 55],
  [135, 55],
] as const;
/** Notes in a purse. Those from number six on come only later. */
const purse = <const Name extends string>(name: Name, x: number) =>
  group(
    Object.fromEntries(
      Array.from({ length: 8 }, (_, i) => [
        `${name}_${i + 1}`,
        carried('banknotes', { at: NOTES[i]!, size: 100, hidden: i >= 5 }),
      ]),
    ) as Record<`${Name}_${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`, ReturnType<typeof carried>>,
    { at: [x, PURSE], hidden },
  );

export default propBoxScene({
  id: 25807,
  name: '打游戏能养家吗',
  title: '让爱打游戏的老公养家',
  sounds: { works: { sound: 'done' } },
  loses: { at: 'score', seconds: 180 },
  levelType: '搞笑',
  view: { at: [0, -215], width: 750 },
  bubbles: {
    mama_talk: { at: [-90, -30] },
    baba_talk: { at: [170, -30], who: ['him', 'baba'], tail: 'right' },
    nver_talk: { at: [-230, -130] },
    champion_talk: { at: [90, -30], who: 'after_6' },
    gamer_talk: { at: [230, 10], tail: 'right' },
    ke_talk: { at: [230, -30], who: 'xs', tail: 'right' },
  },
  lines: {
    start: ['mama_talk', '天天养游戏里的猪，离婚吧'],
    start2: ['baba_talk', '离就离，等我当了冠军，你别哭'],
    split: ['', '钱一人一半...'],
    budget: ['baba_talk', '五沓正好，多花一沓就比不了赛'],
    no_1: ['baba_talk', '别急，猪都卡成照片了'],
    no_2: ['baba_talk', '我喊猪往左，它往右'],
    no_3: ['baba_talk', '猪又晕了，吐我一屏'],
    no_4: ['baba_talk', '猪没事，是我腰没了'],
    spoilt: ['baba_talk', '完了，门票钱给猪买帽子了'],
    spoilt2: ['baba_talk', '比不了赛，这把白养了'],
    champion: ['baba_talk', '我是冠军了，奖金全归老婆'],
    win: ['mama_talk', '真拿了？奖品呢'],
    win2: ['champion_talk', '三百头活猪，都牵上楼了'],
    win3: ['gamer_talk', '你喂真的，游戏里的我来'],
    win4: ['champion_talk', '天天养游戏里的猪，离婚吧'],
    late: ['mama_talk', '天黑了，我带女儿回娘家'],
    lose: ['mama_talk', '钱没了，家也没了'],
    lose2: ['baba_talk', '我还有三万头猪，游戏里的'],
  },
  vain: {
    mao: ['mama_talk', '工地还招人，搬一天一沓'],
    yi: ['mama_talk', '路口缺人指挥，就是费嗓子'],
    diba: ['mama_talk', '这楼十八层，拖完才给钱'],
    baba: {
      gold: ['mama_talk', '这是我和女儿的钱'],
      gold2: ['baba_talk', '别给我，给我的装备'],
      diba: ['baba_talk', '拖把我不会，我只会拖鼠标'],
      mao: ['baba_talk', '猪又不会掉下来砸我'],
      yi: ['baba_talk', '不穿，猪认得我'],
    },
    area_1: { gold: ['mama_talk', '这是我和女儿的钱'] },
    guanjun: ['baba_talk', '奖杯太沉，我一步都走不动'],
    mama: { gold2: ['mama_talk', '你的钱，我不要'], gold: ['mama_talk', '别管我，给女儿'] },
    nver: { gold2: ['mama_talk', '你的钱，我们不要'] },
    gold: ['mama_talk', '这是我和女儿的钱'],
    gold2: ['baba_talk', '省着点，还要买门票'],
    after_5: {
      gold2: 'champion',
      mama: { gold2: ['mama_talk', '又是钱，这个家缺的是钱吗'] },
      nver: { gold2: ['nver_talk', '我有压岁钱，爸爸呢'] },
    },
  },
  things: {
    mao: { what: byItself({ look: 'builderHat' }), at: [-330, 40], size: 80 },
    yi: { what: 'icon:safety-vest', at: [-240, 40], size: 80 },
    diba: { what: 'mop', at: [-30, -380], size: 150 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动老公的钱到旧电脑',
      takes: 'gold2',
      at: [290, -88],
      size: 110,
      was: drawProp('television', { color: '#d9c9a0', snow: 1, on: 1 }),
      now: [drawProp('computer', { show: 'pig' }), 150],
      says: ['baba_talk', '不卡了，猪跑得比我还快'],
    },
    {
      id: 2,
      tips: '拖动老公的钱到旧键盘',
      takes: 'gold2',
      after: 1,
      at: [195, -112],
      size: 80,
      was: 'icon:keyboard',
      gets: ['sparkles', 80],
      says: ['baba_talk', '会发光，喂猪都有节奏'],
    },
    {
      id: 3,
      tips: '拖动老公的钱到破桌子',
      takes: 'gold2',
      after: [1, 2],
      on: [250, -240],
      size: 190,
      was: collage(['table', 0, 0, 190, 4]),
      now: ['desk', 190],
      says: ['baba_talk', '桌子稳了，猪都不晃了'],
    },
    {
      id: 4,
      tips: '拖动老公的钱到小板凳',
      takes: 'gold2',
      after: [1, 2, 3],
      on: [320, -440],
      size: 100,
      was: 'stool',
      now: ['officeChair', 170],
      says: ['baba_talk', '坐着不腰疼，能再喂一万头'],
    },
    {
      id: 5,
      tips: '拖动老公的钱到比赛门票',
      takes: 'gold2',
      after: [1, 2, 3, 4],
      at: [230, 180],
      size: 90,
      was: 'icon:ticket',
      gets: ['icon:check-mark-button', 50],
      says: ['baba_talk', '养猪大赛，我去去就回'],
    },
    {
      id: 6,
      tips: '拖动拿冠军的老公给老婆',
      takes: 'guanjun',
      gone: true,
      onto: ['mama', 'nver'],
      after: 5,
      ends: 'diba',
      says: ['champion_talk', '老婆，我能养家了，别离了'],
    },
    {
      id: 7,
      extra: true,
      takes: 'gold2',
      at: [90, 190],
      size: 120,
      was: gamePoster,
      gets: [collage([gamePoster, 0, 0, 120], ['icon:top-hat', 12, 24, 34]), 120],
      trap: '您的操作已失误，不能把钱拿去买游戏皮肤',
      says: ['mama_talk', '又花钱，给猪买了顶礼帽'],
    },
    {
      id: 8,
      extra: true,
      takes: 'gold',
      at: [-200, 200],
      size: 110,
      was: 'icon:derelict-house',
      now: ['icon:house', 120],
      says: ['mama_talk', '房子大了，拖地要拖两天'],
    },
    {
      id: 9,
      extra: true,
      takes: 'gold',
      after: 8,
      at: [-200, 200],
      size: 120,
      now: ['icon:castle', 130],
      says: ['mama_talk', '更大了，叫女儿吃饭得打电话'],
    },
    {
      id: 10,
      extra: true,
      takes: 'gold2',
      onto: 'guanjun',
      after: 5,
      says: ['ke_talk', '冠军哥哥，我从小就爱猪'],
    },
    { id: 11, extra: true, takes: 'gold2', onto: 'xs', after: 10, says: ['ke_talk', '钱我替你养着，不用找我'] },
    { id: 12, extra: true, takes: 'gold', onto: 'nver', says: ['mama_talk', '先给孩子吃，我闻闻就饱了'] },
    { id: 13, extra: true, takes: 'gold', onto: 'nver', after: 12, says: ['mama_talk', '好好念书，别学你爸养猪'] },
    { id: 14, extra: true, takes: 'gold', onto: 'nver', after: 13, says: ['nver_talk', '妈，再给点，同学都有'] },
    { id: 15, extra: true, takes: 'gold', onto: 'nver', after: 14, says: ['nver_talk', '妈，这是我男朋友'] },
    { id: 16, extra: true, takes: 'gold', onto: 'ny', after: 15, says: ['nver_talk', '妈，他说他先替我们拿着'] },
    { id: 17, extra: true, takes: 'mao', onto: 'mama', says: ['mama_talk', '为了孩子，妈搬了三车砖'] },
    { id: 18, extra: true, takes: 'yi', onto: 'mama', says: ['mama_talk', '为了孩子，妈喊哑了嗓子'] },
    { id: 19, extra: true, takes: 'diba', onto: 'mama', says: ['mama_talk', '为了孩子，妈拖了十八层楼'] },
  ],
  room: {
    room: picture(backdrop('room', 'evening')),
    ledge: picture('wallShelf', { at: [-200, 135], size: 170 }),
    rack: picture('wallShelf', { at: [-285, -5], size: 180 }),
    prize: picture(prize, { at: [230, 118] }),
    pin: picture('icon:pushpin', { at: [238, 212], size: 34 }),
  },
  game: {
    nver: group(
      {
        before_13: figure(
          person('girl', {
            mood: 'hungry',
            slots: { after_12: { icon: 'steaming-bowl', at: 'handRight', size: 130, hidden } },
            acts: { at_12: { motion: 'idle', mood: 'joy' } },
          }),
          { at: [0, -120], scale: 0.5 },
        ),
        after_13: group(
          {
            before_14: figure(
              person('girl', {
                hair: 'ponytail',
                color: 'blue',
                slots: { books: { icon: 'books', at: 'handRight', size: 110 } },
              }),
              { at: [0, -120], scale: 0.6 },
            ),
          },
          { hidden },
        ),
        after_14: figure(person('woman', { hair: 'ponytail', color: 'pink' }), { at: [0, -120], scale: 0.62, hidden }),
      },
      { at: [-255, FRONT + 120], size: [130, 260] },
    ),
    before_win3: group({ mama: figure(wife, { at: [-120, FRONT], scale: 0.68 }) }),
    after_win3: group(
      {
        seat: picture('officeChair', { stands: [295, -440], size: 112 }),
        gamer: figure(gamer, { at: [295, FRONT + 25], scale: 0.68 }),
      },
      { hidden },
    ),
    baba: figure(husband, { at: [105, FRONT], scale: 0.68 }),
    guanjun: carried(
      undefined,
      { at: [700, -260], size: [170, 360], hidden },
      { him: figure(champion, { at: [0, -185], scale: 0.68 }) },
    ),
    ny: figure(suitor, { at: [-600, FRONT - 10], scale: 0.62, hidden }),
    after_6: figure(champion, { at: [150, FRONT], scale: 0.68, hidden }),
    xs: figure(beauty, { at: [600, FRONT], scale: 0.66, hidden }),
    gold: purse('gold', -185),
    gold2: purse('gold2', 185),
    after_win4: picture('icon:trophy', { stands: [222, FRONT - 26], size: 70, hidden }),
    after_win2: group(
      {
        one: picture('pig', { stands: [-320, FRONT - 20], size: 100 }),
        two: picture('pig', { stands: [60, FRONT - 20], size: 110 }),
        three: picture('pig', { stands: [148, FRONT], size: 76 }),
        four: picture('pig', { stands: [-130, FRONT - 10], size: 90 }),
      },
      { hidden },
    ),
  },
});
