// A centipede with bare cold feet is on its way to a girl's warm bed. A boy whose family sells shoes fires them at its feet; who ties the laces is another matter.

import { dot, line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  figure,
  group,
  picture,
  seatIn,
  story,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';

const SEGMENTS = 20;
const [SKIN, EDGE] = ['#e9965a', '#b5622f'];

/** A round piece of it, with bare feet or with shoes on. */
const segment = (shoes: boolean) =>
  drawing(
    () =>
      line('30,78 20,104', EDGE, 9) +
      line('70,78 80,104', EDGE, 9) +
      (shoes
        ? oval(16, 110, 17, 9, '#ef3b4d') + oval(84, 110, 17, 9, '#ef3b4d')
        : oval(17, 108, 13, 8, '#ffd9bd') + oval(83, 108, 13, 8, '#ffd9bd')) +
      dot(50, 50, 44, EDGE) +
      dot(50, 50, 38, SKIN) +
      oval(40, 34, 12, 7, '#ffffff55'),
    () => ({ x: -4, y: 0, width: 108, height: 120 }),
  );
const headOf = (mouth: string) =>
  drawing(
    () =>
      line('34,14 22,-14', EDGE, 6) +
      line('66,14 78,-14', EDGE, 6) +
      dot(50, 50, 46, EDGE) +
      dot(50, 50, 40, '#f3ab72') +
      dot(34, 44, 12, '#ffffff') +
      dot(66, 44, 12, '#ffffff') +
      dot(35, 49, 6, '#3c3350') +
      dot(67, 49, 6, '#3c3350') +
      line(mouth, '#8a3a2a', 5),
    () => ({ x: 0, y: -18, width: 100, height: 116 }),
  );
const [head, gladHead] = [headOf('36,72 50,66 64,72'), headOf('34,66 50,76 66,66')];

const boy = person('boy', {
  mood: 'happy',
  slots: { shoe: { icon: 'running-shoe', at: 'handRight', size: 90 } },
  acts: { fire: { motion: 'throw', mood: 'angry', seconds: 0.3 }, glad: { motion: 'happy', mood: 'joy' } },
});
const girl = person('girl', { wears: 'pyjamas', pose: 'bed', mood: 'scared' });
const [BED, BED_SCALE] = [[205, -655], 0.55] as const;

const free = words('免费', { letters: 22, color: '#ffd36b', rim: '#4a3558' }, { at: [66, 34] });

export default withParts(
  story({
    id: 29257,
    name: '别让它爬过来',
    title: '给蜈蚣的脚都穿上鞋',
    levelType: '动脑',
    loses: { at: 1, back: 'mistake', offer: '原地复活并赠送一次5倍子弹' },
    view: {
      at: [0, 0],
      width: 620,
      of: {
        room: picture(backdrop('bedroom', 'night')),
        body: group(
          Object.fromEntries(
            [4, 3, 2, 1].map(i => [`s${i}`, picture(segment(i > 2), { at: [i * 100 - 230, -10], size: 140 })]),
          ),
        ),
        head: picture(head, { at: [-230, 10], size: 160 }),
        shoe: picture('icon:running-shoe', { at: [250, 80], size: 110 }),
      },
    },
    teller: 'woman',
    messageAt: [0, 345],
    bubbles: {
      talk1: { at: [-60, -350], voice: 'boy' },
      talk2: { at: [215, -290], tail: 'right', voice: 'girl', mood: 'scared' },
      talk3: { at: [-190, 75], voice: 'monster', mood: 'happy' },
    },
    lines: {
      start: ['talk2', '蜈蚣脚冷，要钻我被窝'],
      start2: ['talk1', '不怕，我家卖鞋的'],
      guide: ['', '连续点击屏幕射击'],
      part1: ['', '这几双合脚，尾巴先回去了'],
      part2: ['', '它问能不能开发票'],
      part3: ['', '左右好像穿反了，它说没事'],
      part4: ['', '它问有没有带灯的'],
      part5: ['', '最后一只，是个大脚趾'],
      stop: ['', '热水来了，它先泡会儿脚'],
      big: ['', '整箱发货，一次五只'],
      lose: ['talk2', '它脚好冰，我去睡沙发'],
      win: ['talk3', '暖和了，我自己走回去'],
      win2: ['talk2', '等等，明天谁给它系鞋带'],
    },
    data: {
      rows: [{ id: 1, tips: '点击蜈蚣光着的脚' }],
      typeConfigs: {
        hp: [
          { low: 6, high: 7 },
          { low: 7, high: 8 },
          { low: 8, high: 9 },
          { low: 8, high: 10 },
          { low: 10, high: 10 },
        ],
      },
    },
    sounds: { fire: { sound: 'swipe' }, hit: { sound: 'put' }, part: { sound: 'coins' } },
    game: {
      room: picture(backdrop('room', 'night')),
      bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] + 29], scale: BED_SCALE }),
      girl: figure(girl, seatIn('bed', BED, girl, BED_SCALE)),
      bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] + 29], scale: BED_SCALE }),
      bodies: group({
        ...Object.fromEntries(
          Array.from({ length: SEGMENTS }, (_, i) => [
            `segment${SEGMENTS - i}`,
            group(
              { bare: picture(segment(false), { size: 66 }), shod: picture(segment(true), { size: 66, hidden: true }) },
              { at: [-900, 0] },
            ),
          ]),
        ),
        segment0: picture(head, { at: [-900, 0], size: 78 }),
      }),
      hpTxts: group(
        Object.fromEntries(
          [1, 2, 3, 4, 5].map(i => [
            `hp${i}`,
            words('', { letters: 34, color: '#ffffff', rim: '#d8342a' }, { at: [-900, 0] }),
          ]),
        ),
      ),
      parade: group(
        {
          ...Object.fromEntries(
            [5, 4, 3, 2, 1].map(i => [`pair${i}`, picture(segment(true), { at: [i * 92 - 250, -10], size: 124 })]),
          ),
          glad: picture(gladHead, { at: [-250, 6], size: 146 }),
        },
        { at: [0, -30], hidden: true },
      ),
      bullets: group({}),
      shoe: picture('icon:running-shoe', { size: 56, hidden: true }),
      hearts: figure(moving({ hearts: drawProp('hearts') }, { animation: 'pop' }), { hidden: true }),
      touchNode: area([750, 930], { at: [0, -70] }),
      fireman: figure(boy, { at: [-60, -650], scale: 0.62 }),
      btnStopMove10s: button(
        '泡泡脚',
        [170, 80],
        { at: [-275, -500] },
        { kind: 'secondary', letters: 32, parts: { free } },
      ),
      btn5PowerBullet: button(
        '整箱发',
        [170, 80],
        { at: [-275, -600] },
        { kind: 'secondary', letters: 32, parts: { free } },
      ),
    },
  }),
);
