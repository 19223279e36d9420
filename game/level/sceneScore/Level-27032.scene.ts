// Eight people pose for a photograph, each above something he says. All eight lie, and so does the photographer.

import { line } from '../../../art/draw.ts';
import { drawing, drawUi, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene } from './sceneScore.scene.ts';

const hidden = true;
const COLUMNS = [-280, -93, 93, 280];
const ROWS = [-125, -560];
const SCALE = 0.64;
const spotOf = (place: number) => [COLUMNS[(place - 1) % 4]!, ROWS[place <= 4 ? 0 : 1]!] as const;

const SAID = [
  '地我扫了',
  '我马上到',
  '我在减肥',
  '我早睡了',
  '沙子进眼了',
  '我穿秋裤了',
  '本子忘带了',
  '我可省钱了',
] as const;
const labelOf = (place: number) => {
  const [x, y] = spotOf(place);
  return group(
    {
      di: picture(drawUi('messageBox', 400, 130), { size: [184, 62] }),
      hua: words(SAID[place - 1]!, { letters: 28 }, { at: [0, 3], size: [160, 40] }),
    },
    { at: [x, y - 34] },
  );
};
const tickOf = (place: number) => {
  const [x, y] = spotOf(place);
  return picture(drawUi('right'), { at: [x + 71, y + 14], size: 44, hidden });
};
/** One for each place: "pos1", "pos2" … */
const named = <N extends string, T>(name: N, of: (place: number) => T) =>
  Object.fromEntries(SAID.map((_, i) => [`${name}${i + 1}`, of(i + 1)])) as {
    readonly [place in `${N}${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`]: T;
  };
const talkAt = (place: number, voice: 'man' | 'woman' | 'girl' | 'boy') => {
  const [x, y] = spotOf(place);
  return { at: [Math.min(x, 250), y + 335], tail: x > 0 ? 'right' : 'left', who: `person${place}`, voice } as const;
};
const posed = { scale: SCALE };

/** On a diet, asleep long ago, not in tears and warmly dressed. */
const liars = {
  hungry: person('girl', {
    mood: 'joy',
    slots: {
      tui1: { icon: 'poultry-leg', at: 'handRight', size: 120 },
      tui2: { icon: 'poultry-leg', at: 'handLeft', size: 120 },
    },
  }),
  awake: person('man', {
    mood: 'bored',
    hair: 'messy',
    slots: { yan: { look: 'eyeBags' }, ji: { icon: 'mobile-phone', at: 'handRight', size: 110 } },
  }),
  tearful: person('boy', {
    mood: 'cry',
    slots: { lei: { look: 'tears' } },
    acts: { animation: { motion: 'cry', mood: 'cry' } },
  }),
  frozen: person('beauty', {
    mood: 'cold',
    wears: 'sundress',
    color: 'sky',
    acts: { animation: { motion: 'shake', mood: 'cold' } },
  }),
} as const;

export default sceneScoreScene({
  id: 27032,
  name: '八个人站错了',
  title: '谁说的话，谁站上去',
  loses: {},
  levelType: '动脑',
  view: {
    at: [0, -120],
    width: 740,
    of: {
      park: picture(backdrop('park')),
      hungry: figure(liars.hungry, { at: [-275, -390], scale: 1.05 }),
      awake: figure(liars.awake, { at: [-95, -480], scale: 0.95 }),
      tearful: figure(liars.tearful, { at: [95, -390], scale: 1.05 }),
      frozen: figure(liars.frozen, { at: [270, -480], scale: 0.95 }),
    },
  },
  messageAt: [0, 325],
  sounds: { kacha: { sound: 'camera' } },
  bubbles: {
    talk1: talkAt(1, 'man'),
    talk2: talkAt(2, 'woman'),
    talk3: talkAt(3, 'girl'),
    talk4: talkAt(4, 'man'),
    talk5: talkAt(5, 'boy'),
    talk6: talkAt(6, 'woman'),
    talk7: talkAt(7, 'boy'),
    talk8: talkAt(8, 'woman'),
  },
  lines: {
    '10001': ['', '合影了，自己说的话自己认领'],
    wrong1: ['', '他说不是他说的，他那句更假'],
    wrong2: ['', '别光听嘴，看看手里和脸上'],
    wrong3: ['', '找个最不像的，准是他'],
    needs1: ['talk1', '话是我说的，先给我个扫把'],
    needs8: ['talk8', '话是我说的，包还没拿呢'],
    win: ['', '都别动，这是最后一张'],
    win2: ['', '刚才谁眨眼了，再来最后一张'],
  },
  steps: [
    { id: 1, tips: '拖动扫把给拿簸箕的人，|拖动拿簸箕的人到“地我扫了”', says: ['talk1', '扫了呀，扫了一眼'] },
    { id: 2, tips: '拖动拿牙刷的人到“我马上到”', says: ['talk2', '到了到了，到洗手间了'] },
    { id: 3, tips: '拖动拿鸡腿的人到“我在减肥”', says: ['talk3', '在减，左边减完减右边'] },
    { id: 4, tips: '拖动黑眼圈的人到“我早睡了”', says: ['talk4', '我睡了，是手机睡不着'] },
    { id: 5, tips: '拖动流眼泪的人到“沙子进眼了”', says: ['talk5', '真是沙子，它还骂我'] },
    { id: 6, tips: '拖动发抖的人到“我穿秋裤了”', says: ['talk6', '穿了呀，去年穿的'] },
    { id: 7, tips: '拖动拿本子的人到“本子忘带了”', says: ['talk7', '忘了，是它自己跟来的'] },
    {
      id: 8,
      tips: '拖动包给拿银行卡的人，|拖动拿银行卡的人到“我可省钱了”',
      says: ['talk8', '打一折，我就刷了十次卡'],
    },
  ],
  game: {
    park: picture(backdrop('park'), { at: [0, 125], scale: 1.16 }),
    sheng: picture(
      drawing(
        () => line('-375,0 0,14 375,0', '#a9744f', 6),
        () => ({ x: -375, y: 0, width: 750, height: 20 }),
      ),
      { at: [0, 282], size: [750, 20] },
    ),
    labelLayer: group(named('label', labelOf)),
    ticks: group(named('gou', tickOf)),
  },
  boxes: {
    ...named('pos', place => area([176, 370], { at: [spotOf(place)[0], spotOf(place)[1] + 160] })),
    person1: figure(
      person('father', {
        mood: 'smug',
        slots: {
          boji: { icon: 'draw:dustpan', at: 'handLeft', size: 120 },
          saoba: { icon: 'broom', at: 'handRight', size: 170, hidden },
        },
      }),
      posed,
      { move: area([0, 0]) },
    ),
    person2: figure(
      person('woman', {
        hair: 'messy',
        wears: 'pyjamas',
        mood: 'sleepy',
        slots: { shua: { icon: 'toothbrush', at: 'handRight', size: 130 } },
      }),
      posed,
      { move: area([0, 0]) },
    ),
    person3: figure(liars.hungry, { scale: 0.78 }, { move: area([0, 0]) }),
    person4: figure(liars.awake, posed, { move: area([0, 0]) }),
    person5: figure(liars.tearful, { scale: 0.78 }, { move: area([0, 0]) }),
    person6: figure(liars.frozen, posed, { move: area([0, 0]) }),
    person7: figure(
      person('schoolboy', { mood: 'shy', slots: { ben: { icon: 'draw:exerciseBook', at: 'handRight', size: 130 } } }),
      { scale: 0.78 },
      { move: area([0, 0]) },
    ),
    person8: figure(
      person('mother', {
        mood: 'happy',
        slots: {
          ka: { icon: 'credit-card', at: 'handLeft', size: 100 },
          bao: { icon: 'handbag', at: 'handRight', size: 150, hidden },
        },
      }),
      posed,
      { move: area([0, 0]) },
    ),
    saoba: carried('icon:broom', { at: [-187, 245], size: 110 }),
    bao: carried('icon:handbag', { at: [187, 250], size: 100 }),
  },
});
