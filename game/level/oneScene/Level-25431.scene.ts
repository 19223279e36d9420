// A guard does whatever the sign says, and its characters can be taken off. The button is the bell for going home.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, story, touched, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';

const hidden = true;
const MOST = 6;
/** The text of the sign, and all that may be left of it for the button to be pressed. */
const SIGNS = [
  { text: '别按我', allows: ['按我', '按'], tips: '点击牌子上的字，只留“按我”，再|点击按钮' },
  { text: '停止使用', allows: ['使用', '用'], tips: '点击牌子上的字，只留“使用”，再|点击按钮' },
  { text: '小心有电', allows: ['有电', '电', '有'], tips: '点击牌子上的字，只留“有电”，再|点击按钮' },
  {
    text: '按一下扣十分',
    allows: ['按一下十分', '按一下', '按十分', '按下', '按'],
    tips: '点击牌子上的字，只留“按一下十分”，再|点击按钮',
  },
  { text: '千万别不按', allows: ['千万别不按', '别不按', '千万按', '万按', '按'], tips: '牌子一个字不少，再|点击按钮' },
] as const;

const button = drawing(
  () =>
    rect(-100, -34, 200, 44, '#6d6880', 16) +
    rect(-78, -74, 156, 56, '#c22038', 20) +
    oval(0, -74, 78, 32, '#f4455a') +
    oval(-22, -82, 30, 10, '#ff9aa6'),
  () => ({ x: -104, y: -110, width: 208, height: 124 }),
);

const guard = person('policeman', {
  slots: { bei: { icon: 'draw:thermos', at: 'handLeft', size: 100 } },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    kan: { motion: 'point', mood: 'neutral' },
    hao: { motion: 'nod', mood: 'happy' },
    lan: { motion: 'handsOnHips', mood: 'angry' },
    leng: { motion: 'still', mood: 'shocked' },
  },
});
const worker = (color: 'blue' | 'orange' | 'teal' | 'red') =>
  person('worker', { color, acts: { animation: { motion: 'jump', mood: 'joy' } } });

export default story({
  id: 25431,
  name: '别按那个按钮',
  title: '改改牌子，按五次红按钮',
  levelType: '动脑',
  view: { at: [0, -72], width: 740 },
  bubbles: {
    men_talk: { at: [-200, -27], who: 'wei' },
    zuo_talk: { at: [40, 0], tail: 'right' },
    wei_talk: { at: [235, 150], tail: 'right', who: 'wei2' },
    gong_talk: { at: [130, 150], tail: 'right', who: 'gong3' },
  },
  vain: { wei: ['men_talk', '看牌子，别看我'] },
  lines: {
    start: ['men_talk', '牌子写啥我听啥，别跟我商量'],
    '1': ['men_talk', '让按就按，灯亮了'],
    '2': ['men_talk', '让用就用，风扇转了'],
    '3': ['men_talk', '有电就好，来点音乐'],
    '4': ['men_talk', '按就按，门缝里谁在乐'],
    '5': ['men_talk', '别不按，那不就是按嘛'],
    win: ['gong_talk', '原来是下班铃，你咋不早按'],
    win2: ['wei_talk', '牌子上没写呀'],
    sits: ['zuo_talk', '牌子没让按，谁也别想按'],
  },
  sounds: { bgm: { music: 'playful' } },
  data: { signs: SIGNS, rows: SIGNS.map(({ tips }, i) => ({ id: i + 1, tips })) },
  game: {
    chang: picture(backdrop('garage')),
    before_1: picture('ceilingLamp', { at: [110, 60], size: 100 }),
    deng: picture(drawProp('ceilingLamp', { on: 1 }), { at: [110, 45], size: 140, hidden }),
    feng0: picture('fan', { stands: [325, -310], size: 100 }),
    feng: picture('wind', { at: [280, -120], size: 130, hidden }),
    yin: picture('notes', { at: [290, -20], size: 120, hidden }),
    men: picture(ground('#ffe9a0', { size: [400, 26] }).art!, { at: [-117, -215], size: [400, 26], hidden }),
    paizi: group(
      {
        ban: picture(drawUi('card', 590, 150)),
        ding1: picture('nail', { at: [-262, 46], size: 26 }),
        ding2: picture('nail', { at: [262, 46], size: 26 }),
      },
      { at: [0, 235] },
    ),
    wei: figure(guard, { at: [-230, -445], scale: 0.82 }),
    zhuo: picture('crate', { stands: [110, -420], size: 260 }),
    hit: group({
      anniu: touched(button, { at: [110, -186] }),
      ...Object.fromEntries(
        Array.from({ length: MOST }, (_, i) => [
          `zi${i + 1}`,
          group(
            { [`zi${i + 1}_z`]: words('', { letters: 78, color: '#d33a4c' }), click: area([0, 0]) },
            { at: [0, 235], size: [90, 110] },
          ),
        ]),
      ),
    }),
    zuo: figure(person('policeman', { pose: 'sit', acts: { animation: { motion: 'crossArms', mood: 'smug' } } }), {
      at: [110, -230],
      scale: 0.8,
      hidden,
    }),
    winNode: group(
      {
        menkou: picture(backdrop('street', 'evening')),
        men5: picture('palaceGate', { stands: [-190, -260], size: 300 }),
        gong1: figure(worker('orange'), { at: [-250, -360], scale: 0.8 }),
        gong2: figure(worker('teal'), { at: [-80, -400], scale: 0.92 }),
        gong3: figure(worker('red'), { at: [110, -420], scale: 1 }),
        wei2: figure(guard, { at: [275, -400], scale: 0.92, starts: 'leng' }),
      },
      { hidden },
    ),
  },
});
