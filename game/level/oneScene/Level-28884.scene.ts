// He says he's working late, and his photo is odd. Every lie in it belongs to her birthday.

import { COVERED, drawProp, drawUi, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  component,
  figure,
  group,
  picture,
  story,
  touched,
  window,
} from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';

const hidden = true;
const FRAME = [640, 800] as const;
const ring = (at: readonly [number, number]) => picture(drawUi('mark', 'tick', 'right', 24), { at, hidden });
const tiny = (icon: `icon:${string}`, at: readonly [number, number], size: number) =>
  picture(icon as 'icon:balloon', { at, size });

const him = person('man', {
  wears: 'suit',
  color: 'navy',
  slots: { jing: { look: 'glasses' } },
  acts: {
    animation: { motion: 'still', mood: 'neutral' },
    xi: { motion: 'wave', mood: 'joy' },
    duan: { motion: 'carry', mood: 'sad' },
  },
});
const mum = person('mother', {
  color: 'wine',
  slots: { mao: { look: 'partyHat' } },
  acts: { animation: { motion: 'still', mood: 'happy' }, xi: { motion: 'clap', mood: 'joy' } },
});
/** On the photo she gives nothing away yet. */
const colleague = person('mother', {
  color: 'wine',
  acts: { animation: { motion: 'still', mood: 'happy' } },
});
const her = person('woman', {
  hair: 'long',
  wears: 'pyjamas',
  acts: { animation: { motion: 'lookAround', mood: 'worried' }, xi: { motion: 'jump', mood: 'joy' } },
});

export default story({
  id: 28884,
  name: '放大再看看',
  title: '两指放大照片，找五处不对劲',
  loses: { at: 1, back: 'mistake' },
  levelType: '找茬',
  view: { at: [0, 60], width: 740 },
  messageAt: [0, -604],
  bubbles: {
    nan_talk: { at: [-100, 190], who: ['nan3', 'nan2', 'nan'] },
    ma_talk: { at: [180, 170], who: 'ma2', tail: 'right', voice: 'oldWoman' },
  },
  vain: {
    ye: ['', '天是真黑了，这个没骗我'],
    pen: ['', '花是真的，花后面就难说了'],
    c1: 'tooSmall',
    c2: 'tooSmall',
    c3: 'tooSmall',
    c4: 'tooSmall',
    c5: 'tooSmall',
    kuang: ['', '没看出来，两指放大，换个地方找找'],
  },
  lines: {
    start: ['', '他说同事都走了，就他在加班'],
    start2: ['', '这不是加班，他就在门后面'],
    win: ['nan_talk', '嘘，她来了'],
    win2: ['ma_talk', '生日快乐，这帽子勒得我眼晕'],
    tooSmall: ['', '这儿有点怪，太小了看不清'],
    lose: ['nan_talk', '蜡烛还点着，咱俩先吹了'],
  },
  steps: [
    { id: 1, tips: '放大照片，|点击他的键盘', says: ['', '有个键是巧克力，他给谁留的'] },
    { id: 2, tips: '放大照片，|点击他的领带', says: ['', '领带上有奶油，谁喂的'] },
    { id: 3, tips: '放大照片，|点击他的眼镜', says: ['', '眼镜照出俩气球，他对面是啥地方'] },
    { id: 4, tips: '放大照片，|点击墙上的钟', says: ['', '十二点是块蛋糕，过了零点是啥日子'] },
    { id: 5, tips: '放大照片，|点击花盆后面的同事', says: ['', '还藏着个女的，等等，妈'] },
  ],
  game: {
    chuang: picture(backdrop('bedroom', 'night')),
    shouji: group(
      {
        ke: picture(ground('#2c2438', { size: [690, 1120] }).art!, { at: [0, -70], size: [690, 1120] }),
        kuang: window(
          FRAME,
          {
            imgNode: group(
              {
                qiang: picture(ground('#cdd6ec', { size: [1100, 1200] }).art!, { size: [1100, 1200] }),
                diban: picture(ground('#a9b2cc', { size: [1100, 350] }).art!, { at: [0, -430], size: [1100, 350] }),
                ye: picture(drawProp('window', { night: 1 }), { at: [-200, 220], size: 200 }),
                zhong: picture('wallClock', { at: [170, 230], size: 130 }),
                xi4: tiny('icon:shortcake', [170, 276], 20),
                tong: window(
                  [190, 150],
                  { ta: figure(colleague, { at: [0, -375], scale: 0.84 }) },
                  { at: [232, -200] },
                ),
                pen: picture('plant', { stands: [232, -398], size: 270 }),
                nan: figure(him, { at: [-60, -350], scale: 1.12 }),
                xi31: tiny('icon:balloon', [-90, 118], 16),
                xi32: tiny('icon:balloon', [-34, 118], 16),
                xi2: picture('foam', { at: [-60, -40], size: 30 }),
                zhuo: picture('table', { stands: [-60, -395], size: 430 }),
                jian: tiny('icon:keyboard', [-60, -142], 130),
                xi1: tiny('icon:chocolate-bar', [-22, -134], 20),
                dian: touched(FRAME, { at: [0, 0] }),
                c4: touched([150, 150], { at: [170, 230] }),
                c5: touched([190, 200], { at: [232, -190] }),
                c3: touched([170, 100], { at: [-60, 120] }),
                c2: touched([130, 190], { at: [-60, -40] }),
                c1: touched([190, 90], { at: [-60, -142] }),
                q1: ring([30, -120]),
                q2: ring([-20, -20]),
                q3: ring([20, 150]),
                q4: ring([225, 285]),
                q5: ring([300, -130]),
              },
              { size: FRAME },
            ),
          },
          { at: [0, -10], has: [component('doubleFingerScaleCtl', { maxScale: 3 })] },
        ),
        hong: group({
          fenshou: button(
            '分手',
            [260, 96],
            { at: [0, -482] },
            { kind: 'rose', letters: 44, parts: { click: area([0, 0]) } },
          ),
        }),
      },
      { at: [0, 0] },
    ),
    guodao: group(
      {
        lang: picture(backdrop('room', 'night')),
        men: picture('door', { stands: [60, -322], scale: 1.1 }),
        feng: picture(ground('#ffe08a', { size: [170, 14] }).art!, {
          at: [60, -296],
          size: [170, 14],
          has: [component('NodeAnimation', { motion: 'fade', size: 60, seconds: 1 })],
        }),
        nv: figure(her, { at: [-200, -420], scale: 1 }),
        menBox: touched([240, 420], { at: [60, -100] }),
      },
      { hidden },
    ),
    jingxi: group(
      {
        ting: picture(backdrop('livingRoom', 'evening')),
        qiu1: picture('icon:balloon', { at: [-290, 130], size: 130 }),
        qiu2: picture('icon:balloon', { at: [300, 60], size: 130 }),
        cai: picture('confetti', { at: [0, 120], size: 420 }),
        nan2: figure(him, { at: [-60, -390], scale: 0.98, starts: 'xi' }),
        ma2: figure(mum, { at: [180, -390], scale: 0.94, starts: 'xi' }),
        zhuozi: picture('roundTable', { stands: [60, -440], size: 170 }),
        dangao: picture('icon:birthday-cake', { stands: [60, -365], size: 120 }),
        after_win2: figure(her, { at: [-255, -410], scale: 0.96, starts: 'xi', hidden }),
        before_win2: picture(ground('#120d2c').art!, { size: [760, COVERED.height], opacity: 232 }),
      },
      { hidden },
    ),
    zao: group(
      {
        lang2: picture(backdrop('room', 'night')),
        men3: picture('lightBeam', { at: [0, -60], size: 420 }),
        nan3: figure(him, { at: [-20, -400], scale: 1.05, starts: 'duan' }),
        dan: picture('icon:birthday-cake', { at: [-20, -140], size: 170 }),
      },
      { hidden },
    ),
  },
});
