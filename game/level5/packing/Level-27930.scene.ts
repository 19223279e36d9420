// A husband bets that her things for three days won't go into one suitcase. They do; his toothbrush doesn't.
// One suitcase for three days.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { packingScene } from './packing.scene.ts';

/** The suitcase, open and seen from above: its handle on one side, its wheels on the other. */
const open = drawing(
  () =>
    rect(318, -120, 42, 240, 'none', 20, 'stroke="#8f93a6" stroke-width="15"') +
    [-190, 190].map(y => rect(-352, y - 34, 40, 68, '#3b3145', 14) + dot(-334, y, 9, '#8f93a6')).join('') +
    rect(-328, -296, 656, 592, '#2f86d8', 46) +
    rect(-312, -280, 624, 560, '#5fb0f0', 34) +
    [-160, 0, 160].map(y => rect(284, y - 20, 34, 40, '#ffc83d', 8)).join(''),
);

/**
 * The letters in the plan are the keys of the pieces, so a letter changed in one must be changed
 * in the other. Each of the six rows has six entries, a bracketed pair counting as one:
 * '(A/F)FGEE(E/H)' is a pair, F, G, E, E and a pair. The backslash in 'FF(F\\G)HHH' has to be
 * doubled, since a single one would vanish from the string and leave '(FG)'. In the lines, the
 * first entry is either empty or a key of the bubbles: win names talk1, the man's, and win2 names
 * talk2, the woman's.
 */
export default packingScene({
  id: 27930,
  name: '塞得下算我输',
  title: '把行李全塞进箱子',
  levelType: '动脑',
  view: {
    at: [0, -120],
    width: 700,
    of: {
      room: picture(backdrop('bedroom')),
      woman: figure(person('woman', { wears: 'sundress', mood: 'happy', slots: { glasses: { look: 'sunglasses' } } }), {
        at: [-170, -460],
      }),
      bag: picture('suitcase', { at: [120, -160], size: 300 }),
    },
  },
  ground: '#a9cdf0',
  plan: ['AAA(A/B)CC', 'ADDBBC', 'AD(D/E)EBC', '(A/F)FGEE(E/H)', 'FGGGEH', 'FF(F\\G)HHH'],
  pieces: {
    A: { name: '裙子', color: '#ffc1d6', look: 'icon:dress', says: '裙子就一条，要拍三百张' },
    B: { name: '帽子', color: '#fff0a8', look: 'icon:womans-hat', says: '帽子是拍照的，不是戴的' },
    C: { name: '雨伞', color: '#c9d9ff', look: 'icon:closed-umbrella', says: '雨伞是单人的，淋不着我' },
    D: { name: '小熊', color: '#f0d2b0', look: 'icon:teddy-bear', says: '有小熊陪我睡，够了' },
    E: { name: '吹风机', color: '#d9c2ff', look: 'hairDryer', says: '酒店的吹风机没有灵魂' },
    F: { name: '高跟鞋', color: '#ffb3a8', look: 'icon:high-heeled-shoe', says: '爬山穿的，照片里好看' },
    G: { name: '汤锅', color: '#d8f0d0', look: 'icon:pot-of-food', says: '汤锅小号的，一个人刚好' },
    H: { name: '围巾', color: '#bfe8e8', look: 'icon:scarf', says: '围巾够长，小熊跟我一人一头' },
  },
  bubbles: {
    talk1: { at: [-210, 60], who: 'man' },
    talk2: { at: [160, 60], who: 'woman', tail: 'right' },
  },
  lines: {
    start: ['', '三天的行李，塞得下算我输'],
    late: ['', '看吧，飞机都飞走了'],
    win: ['talk1', '行，我输了，我牙刷放哪'],
    win2: ['talk2', '你也去呀，票给小熊买了'],
  },
  endPage: {
    room: picture(backdrop('hallway')),
    man: figure(
      person('man', {
        mood: 'shocked',
        slots: { brush: { icon: 'toothbrush', at: 'handRight', size: 130, grip: [0.8, 0.8], turn: 80 } },
        acts: { animation: 'still' },
      }),
      { at: [-228, -480] },
    ),
    woman: figure(
      person('woman', {
        wears: 'sundress',
        mood: 'happy',
        slots: { glasses: { look: 'sunglasses' } },
        acts: { animation: 'handsOnHips' },
      }),
      { at: [150, -480] },
    ),
    bag: picture('suitcase', { stands: [300, -497], scale: 0.9 }),
  },
  game: { place: picture(backdrop('bedroom')), suitcase: picture(open, { at: [4, 4], size: 706 }) },
});
