// Miss Fang lies over her desk at three in the morning. What is wrong with her is that she is made of plastic.

import { oval, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { written as letters } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  component,
  cover,
  figure,
  photoOf,
  picture,
  portrait,
  standee,
  window,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

const FANG = { hair: 'bob', wears: 'blouseAndSkirt' } as const;
const couple = photoOf([person('woman', { ...FANG, mood: 'joy' }), person('father', { mood: 'joy' })]);
/** She doesn't shake her head at anybody: she is only a picture. */
const plastic = (look: object) => standee(person('woman', { ...FANG, pose: 'desk', ...look }));
const boss = (motion: 'walk' | 'point', size = 1) =>
  figure(person('boss', { acts: { animation: { motion, mood: 'happy' } } }), { scale: size, hidden: true });
const placed = <T extends { place: object }>(thing: T, place: object): T => ({
  ...thing,
  place: { ...thing.place, ...place },
});
const CAUGHT = '您被老板留下加班了，是否复活';

/** The window of the store room. What blocks it stands on the sill. */
const WINDOW = [-110, 120] as const;
const frame = drawing(
  () =>
    rect(8, 8, 454, 394, 'none', 6, 'stroke="#7f86c9" stroke-width="18"') +
    rect(228, 10, 14, 390, '#7f86c9') +
    rect(-14, 380, 498, 30, '#969ddb', 6),
  () => ({ x: -14, y: 0, width: 498, height: 410 }),
);
const across = (who: 'woman' | 'father', motion: 'eat' | 'still', mood: 'joy' | 'shocked', x: number, look = {}) =>
  figure(person(who, { ...look, pose: 'desk', acts: { animation: { motion, mood } } }), {
    at: [x, -300],
    scale: 0.72,
    hidden: true,
  });
/** Three thousand rows of it. */
const table = drawing(
  () =>
    rect(0, 0, 140, 110, '#ffffff', 6) +
    rect(0, 0, 140, 22, '#2fb37a', 6) +
    [22, 51, 80].map(y => rect(0, y, 140, 3, '#b9d9c9') + letters('啊啊啊啊', 8, y + 4, 124, 24, '#5b4668')).join('') +
    [35, 70, 105].map(x => rect(x - 1, 0, 3, 110, '#b9d9c9')).join(''),
  () => ({ x: 0, y: 0, width: 140, height: 110 }),
);
/** One day has a ring around it, and below stands where to meet. */
const calendar = drawing(
  () =>
    rect(0, 10, 120, 110, '#ffffff', 12, 'stroke="#cfc4dc" stroke-width="3"') +
    rect(0, 10, 120, 28, '#3d8bfd', 12) +
    [30, 90].map(x => rect(x - 5, 0, 10, 22, '#cfc4dc', 5)).join('') +
    [46, 68].flatMap(y => [14, 40, 66, 92].map(x => rect(x, y, 13, 13, '#b3a5c7', 3))).join('') +
    oval(72, 74, 17, 15, 'none', 'stroke="#e8364f" stroke-width="6"') +
    letters('公司对面见', 6, 92, 108, 25, '#e8364f'),
  () => ({ x: -2, y: 0, width: 124, height: 122 }),
);
const boards = moving(
  { low: 'plank', middle: { what: 'plank', at: [0, -75] }, high: { what: 'plank', at: [0, -150] } },
  { animation: 'still', animation2: 'fallOff' },
);

export default clueHunt({
  id: 23960,
  name: '凌晨的办公室',
  levelType: '找茬',
  closes: '3119_22',
  TimerNum: 300,
  teller: 'man',
  lines: { '3119_22': ['', '老板很感动，让塑料人当了方姐的主管', 3] },
  sounds: { catangry: { sound: 'cat' } },
  scenes: {
    1: {
      title: '检查方姐的工位',
      opens: ['凌晨三点，保安大叔报案\n说方姐死在工位上了', 3],
      picture: {
        office1: picture(backdrop('office', 'night')),
        desk1: picture('desk', { stands: [0, -363], scale: 1.35 }),
        screen1: picture('computer', { stands: [0, -77], scale: 0.95 }),
        fang1: picture(plastic({ view: 'back' }), { stands: [10, -425], angle: 7 }),
        chair1: picture('officeChair', { stands: [0, -455] }),
      },
      clues: {
        coffee: clue(
          drawProp('cup', { full: 1 }),
          { stands: [-193, -94], scale: 1.2 },
          '咖啡',
          '咖啡满满一杯，她一口没喝',
          '点击桌上的咖啡',
        ),
        phone: clue(
          drawProp('phone', { chat: [-1, -1] }),
          { stands: [215, -85], size: 78 },
          '手机',
          '老公发来消息，问她锅带了没',
          '点击桌上的手机',
        ),
        table: clue(table, { at: [0, 72], size: 100 }, '表格', '表格填了三千行，全是啊啊啊啊', '点击电脑屏幕'),
        hair: clue(
          'wig',
          { at: [5, -70], size: 165, unseen: true },
          '头发',
          '加了一夜班，头发一点都不油',
          '点击方姐的头发',
        ),
      },
      question: {
        asks: '老公还等着那口锅，接下来去哪查',
        right: '去她家',
        wrong: '去找老板',
        answer: '来得正好，这份表格你填一下',
        revive: CAUGHT,
      },
    },
    2: {
      title: '搜查方姐的家',
      opens: ['方姐家没有人\n只有一只不太高兴的猫', 3],
      picture: {
        home: picture(backdrop('livingRoom', 'night')),
        rainInWindow: window(
          [158, 240],
          {
            rain1: picture('rain', { at: [0, 30], size: 220, opacity: 190 }),
            rain2: picture('rain', { at: [14, 0], size: 220, opacity: 190, hidden: true }),
            rain3: picture('rain', { at: [-12, -30], size: 220, opacity: 190, hidden: true }),
          },
          { at: [-170, 275] },
        ),
      },
      clues: {
        umbrella: clue(
          'icon:closed-umbrella',
          { at: [-300, -330], size: 130 },
          '雨伞',
          '下这么大雨，伞没带，锅带走了',
          '点击左下角的雨伞',
        ),
        calendar: clue(calendar, { at: [10, 50], size: 96 }, '日历', '今天画了个圈，写着公司对面见', '点击墙上的日历'),
        photo: clue(couple, { at: [300, 130], size: 96 }, '合影', '谈了十年恋爱，吃了九年火锅', '点击墙上的合影'),
        carton: clue('carton', { stands: [250, -442], scale: 1.2 }, '纸箱', '这箱子，蹲一个人刚刚好', '点击地上的纸箱'),
        receipt: clue(
          'icon:receipt',
          { at: [-60, -145], angle: 14, size: 90 },
          '小票',
          '假发六十八，还包邮',
          '点击沙发上的小票',
        ),
        sauce: clue(
          'sauceJar',
          { stands: [145, -160], size: 74 },
          '火锅底料',
          '火锅底料开过封了，猫一口没分到',
          '点击猫，再|点击猫身后的罐子',
        ),
      },
      above: {
        blackcat: figure(
          animal('cat', {
            color: 'black',
            mood: 'bored',
            acts: { animation2: { motion: 'leave', mood: 'angry' } },
          }),
          { at: [145, -178], scale: 0.72 },
        ),
        cateye: picture('anger', { at: [207, -10], size: 56, has: [component('NodeAnimation', { motion: 'beat' })] }),
        catclick: area([170, 230], { at: [145, -70] }),
      },
      question: {
        asks: '雨这么大，他俩去哪了',
        right: '公司对面',
        wrong: '回公司加班',
        answer: '主动回来加班，我没看错你',
        revive: CAUGHT,
      },
    },
    3: {
      title: '搜查公司仓库',
      opens: ['公司仓库有扇大窗\n正好能看见对面', 3],
      picture: {
        store: picture(backdrop('room', 'night')),
        windowworld: window(
          [430, 370],
          {
            restaurant: picture(backdrop('restaurant', 'festive'), { scale: 0.62, at: [0, 60] }),
            womenface: across('woman', 'eat', 'joy', -90, FANG),
            manface: across('father', 'eat', 'joy', 95),
            womenlook: across('woman', 'still', 'shocked', -90, FANG),
            manlook: across('father', 'still', 'shocked', 95),
            table3: picture('roundTable', { stands: [0, -230], scale: 0.8 }),
            hotpot3: picture('hotpot', { stands: [0, -112], size: 120 }),
            windowhole: picture(backdrop('street', 'night'), { scale: 0.7 }),
          },
          { at: WINDOW, hidden: true },
        ),
        frame3: picture(frame, { at: WINDOW, size: [498, 410] }),
        boxes3: picture('carton', { stands: [-60, -318], scale: 0.8 }),
        drawers3: picture('drawers', { stands: [255, -312], scale: 1.1 }),
      },
      clues: {
        rule: clue(
          'icon:page-facing-up',
          { at: [247, -145], size: 170, unseen: true },
          '公司规定',
          '公司规定，人在座位上就算加班',
          '点击抽屉，再|点击抽屉里的纸',
        ),
        stand: clue(
          'icon:label',
          { at: [270, 130], size: 100 },
          '价签',
          '塑料模特，买一送一',
          '拖动锤子到木板，|点击价签',
        ),
        radio: clue(
          'icon:radio',
          { at: [-60, -175], size: 120 },
          '录音机',
          '录音机里全是打字声，还有叹气',
          '点击地上的录音机',
        ),
        faces: clue(
          portrait(person('woman', { ...FANG, mood: 'joy' })),
          { at: [WINDOW[0], WINDOW[1] - 70], size: 220, unseen: true, through: true },
          '对面的人',
          '那个吃火锅的，不就是方姐吗',
          '点击窗前的纸箱，|点击对面的火锅',
        ),
      },
      above: {
        policy: picture(drawProp('drawers', { open: 2, inside: ['page-facing-up'] }), {
          stands: [255, -312],
          scale: 1.1,
          hidden: true,
        }),
        boxclose: picture('carton', { at: WINDOW, size: [440, 350] }),
        muban: figure(boards, { at: [270, 20] }),
        groundtool: picture('icon:hammer', { at: [-290, -350], size: 120 }),
        room: cover({ opacity: 60, through: true }),
      },
      question: {
        asks: '对面那位发现你了，她是谁',
        right: '方姐本人',
        wrong: '方姐的鬼魂',
        answer: '是诡也得打卡，你先替她',
        revive: CAUGHT,
      },
    },
    4: {
      title: '别让老板发现',
      opens: ['原来方姐找了个假人替她加班\n可是老板来巡楼了', 3.5],
      picture: {
        office4: picture(backdrop('office', 'night')),
        zoulu: placed(boss('walk'), { at: [-480, -580] }),
        fang4: picture(plastic({ slots: { face: { face: 'asleep', hidden: true } } }), { stands: [90, -520] }),
        desk4: picture('desk', { stands: [90, -633], scale: 1.35 }),
        medal: picture('icon:sports-medal', { at: [90, -280], size: 90, hidden: true }),
      },
      question: {
        asks: '小方怎么一动不动',
        right: '她上班太专心',
        wrong: '她是塑料的',
        answer: '那她的活，今晚你来干',
        revive: CAUGHT,
      },
    },
  },
  wrong: {
    mankill: placed(boss('point'), { at: [0, -520] }),
    shou: picture('icon:hand-with-fingers-splayed', { at: [250, -260], angle: 60, size: 260, hidden: true }),
    tou: placed(boss('point', 2), { at: [0, -1130] }),
  },
  kill: figure(
    moving(
      {
        pile: 'exerciseBook',
        more: { what: 'exerciseBook', at: [-120, -60] },
        most: { what: 'exerciseBook', at: [110, -90] },
      },
      { animation: 'strike' },
    ),
    { at: [0, -200], scale: 3, loop: false },
  ),
});
