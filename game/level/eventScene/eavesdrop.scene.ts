// A room with ten hiding places, from which somebody may listen to a telephone call.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type PaletteName, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, type Vain, window } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
/** The middle of who looks out of something there. */
const out = (x: number, y: number, scale = 0.5) => ({ at: [x, y - 330 * scale], scale, ...hidden }) as const;
/** Whole, where nothing hides her legs. */
const whole = (who: Call['listener'], pose: 'stand' | 'crouch') =>
  ({ ...who, body: Object.assign({}, 'body' in who && who.body, { pose }) }) as Call['listener'];
const suitcase = drawProp('suitcase', { open: 1 });
/** The door has swung into the next room. */
const doorway = drawing(
  () =>
    rect(-80, -280, 160, 280, '#ecc9ae', 6) +
    rect(-70, -270, 140, 270, '#443a6b') +
    shape('-70,-270,0 -36,-254,0 -36,-16,0 -70,0,0', '#d5935e') +
    dot(-43, -130, 5, '#f8b52c'),
);
/** From the plug down to the computer. */
const cord = drawing(() => line('0,0 4,22 -14,40 -22,64', '#4a3558', 6));
/** The pot in pieces, and its earth. */
const smashed = collage(
  ['soil', 0, 0, 110],
  ['icon:herb', 30, 12, 70],
  [drawProp('shards', { color: '#e0713f' }), 0, -6, 130],
);
const TIPS = [
  '双击打开门，|拖动猫到门外',
  '拖动桌上的锁到门',
  '左滑拉上窗帘',
  '下滑拔掉电脑插头',
  '拖动书到监控',
  '拖动玩具熊到垃圾桶',
  '拖动锤子到花盆',
  '下滑打开抽屉，|拖动胶带到行李箱',
  '双击床上的被子',
  '拖动袜子到通风口',
] as const;
/** Answers for when only the call is left. */
const afterAll = (answers: Vain): Vain => TIPS.reduce<Vain>((rest, _, i) => ({ [`after_${i + 1}`]: rest }), answers);
type Ten<T> = readonly [T, T, T, T, T, T, T, T, T, T];

interface Call {
  readonly id: number;
  readonly name: string;
  readonly title: string;
  readonly caller: 'girl' | 'woman';
  readonly wears: 'pyjamas' | 'hoodie';
  readonly listener: Parameters<typeof figure>[0];
  readonly wall: PaletteName;
  readonly curtain: 'red' | 'teal';
  /** Her words about each place once it is closed: door, lock, curtain, plug, camera, bear, plant, suitcase, quilt, vent. */
  readonly says: Ten<string>;
  /** The words that she hears from each that isn't. */
  readonly found: Ten<string>;
  /** The beginning, the call that she hears, both ends, and the end of time. */
  readonly lines: { readonly [line in 'start' | 'call' | 'lose' | 'late' | 'win' | 'win2']: string };
}

export const eavesdrop = ({ id, name, title, caller, wears, listener, wall, curtain, says, found, lines }: Call) =>
  eventScene({
    component: 'EavesdropLevelBase',
    id,
    name,
    title,
    loses: { at: 1, seconds: 90 },
    levelType: '动脑',
    view: { at: [0, -40], width: 740 },
    bubbles: {
      nv_talk: { at: [5, 140], tail: 'right', voice: 'girl' },
      nan_talk: { at: [130, 60], voice: 'man', mood: 'happy', who: '' },
      mama_talk: { at: [0, 0], who: TIPS.map((_, i) => `mama${i + 1}`), voice: 'woman' },
    },
    lines: {
      ...Object.fromEntries(found.map((text, i) => [`found${i + 1}`, ['mama_talk', text]] as const)),
      start: ['nv_talk', lines.start],
      not_1: ['nv_talk', '门关着呢，猫又不会穿墙'],
      call: ['nv_talk', lines.call],
      lose: ['nv_talk', lines.lose],
      late: ['nv_talk', lines.late],
      win: ['nv_talk', lines.win],
      win2: ['nan_talk', lines.win2],
    },
    steps: [
      ...TIPS.map((tips, i) => ({ id: i + 1, tips, says: ['nv_talk', says[i]!] as const })),
      { id: 11, tips: '拖动手机给女孩' },
    ],
    vain: {
      nv: ['nv_talk', '先看看我妈藏哪了'],
      ...afterAll({ nv: ['nv_talk', '哪都没人了，好想听听他的声音'] }),
      diannao: { chuizi: ['nv_talk', '别砸，我寒假作业在里面'], else: ['nv_talk', '关机没用，得拔插头'] },
      before_7: { flower: ['nv_talk', '这花老往我这边歪'] },
      before_6: { lajitong: ['nv_talk', '空的，装个熊正好'] },
      before_10: {
        tongfeng: { brought: ['nv_talk', '这个堵不住，还是喘得慌'], else: ['nv_talk', '上面好像有人喘气'] },
      },
      before_5: {
        jiankong: {
          chuizi: ['nv_talk', '砸了我妈更起疑，挡住就行'],
          brought: ['nv_talk', '挡不严，红灯还瞪着咱'],
          else: ['nv_talk', '红灯亮着，得找东西挡住'],
        },
      },
      before_8: { xinglixiang: ['nv_talk', '箱子没拉好，贴上就没人钻了'] },
      chuanglian_open: ['nv_talk', '窗帘开着，谁都能趴那听'],
      before_2: { before_8: { zhuozi: ['nv_talk', '抽屉里有胶带，桌上有锁'] } },
      bed: ['nv_talk', '床底下看过了，就剩灰了'],
      else: ['nv_talk', '嘘，小点声'],
    },
    sounds: { hammer: { sound: 'crash' } },
    game: {
      room: picture(backdrop('room', wall)),
      tongfeng: picture('vent', { at: [-175, 318], size: 120 }),
      mama10: figure(listener, out(-175, 300, 0.42)),
      wazi: picture('icon:socks', { at: [-175, 305], size: 90, ...hidden }),
      chuang: picture('window', { at: [45, 250], size: [150, 190] }),
      mama3: figure(listener, out(45, 230, 0.42)),
      chuanglian_close: picture(drawProp('curtains', { color: curtain }), {
        at: [45, 245],
        size: [200, 230],
        ...hidden,
      }),
      chuanglian_open: touched(drawProp('curtains', { open: 1, color: curtain }), { at: [45, 245], size: [200, 230] }),
      jiankong: picture('cctv', { at: [190, 300], size: 100 }),
      after_found5: picture(drawProp('tablet', { on: 1 }), { at: [190, 290], size: 134, ...hidden }),
      monitor: window(
        [118, 82],
        { mama5: figure(listener, { at: [0, -108], scale: 0.32, ...hidden }) },
        { at: [190, 290] },
      ),
      shu: picture('icon:books', { at: [190, 300], size: 120, ...hidden }),
      door_open: picture(doorway, { stands: [-285, -195], size: [160, 280] }),
      mama2: figure(whole(listener, 'stand'), { at: [-268, -192], scale: 0.52, ...hidden }),
      door_close: touched('door', { stands: [-285, -195], size: [160, 280] }),
      door_box: area([160, 280], { at: [-285, -55] }),
      suo: picture('icon:locked', { at: [-235, -20], size: 70, ...hidden }),
      bed: picture('bed', { stands: [20, -215], size: 370 }),
      nv: figure(
        person(caller, {
          wears,
          pose: 'sit',
          mood: 'worried',
          acts: { talks: { motion: 'phone', mood: 'love' }, caught: { motion: 'scared', mood: 'shocked' } },
        }),
        { at: [20, -190], scale: 0.72 },
      ),
      nv_box: area([200, 270], { at: [20, -60] }),
      beizi2: picture('quilt', { at: [20, -190], size: [250, 60], ...hidden }),
      mama9: figure(listener, out(135, -54, 0.5)),
      beizi1: touched('quilt', { at: [135, -140], size: 130 }),
      zhuozi: picture('desk', { stands: [290, -195], size: 170 }),
      chouti: picture(drawProp('desk', { open: 1 }), { stands: [290, -195], size: 170, ...hidden }),
      /** Dark, behind the one that is on. */
      diannaoOff: picture('computer', { stands: [305, -108], size: 110 }),
      diannao: picture(drawProp('computer', { on: 1 }), { stands: [305, -108], size: 110 }),
      screen: window(
        [100, 58],
        { mama4: figure(listener, { at: [0, -80], scale: 0.24, ...hidden }) },
        { at: [305, -48] },
      ),
      socket: picture('socket', { at: [335, 112], size: 64 }),
      chazuo_box: touched(
        'icon:electric-plug',
        { at: [335, 74], size: 76 },
        { cord: picture(cord, { at: [-10, -68] }) },
      ),
      suo_s: carried('icon:locked', { at: [222, -74], size: 72 }),
      chouti_box: touched([110, 70], { at: [300, -155] }),
      jiaobu: carried('tape', { at: [300, -165], size: 84, ...hidden }),
      mao: carried('cat', { at: [-190, -290], size: 130 }),
      mama1: figure(whole(listener, 'crouch'), { at: [-190, -345], scale: 0.5, ...hidden }),
      flower: picture('plant', { stands: [-310, -400], size: 110 }),
      huapen_sui: picture(smashed, { stands: [-310, -400], size: 120, ...hidden }),
      mama7: figure(listener, out(-310, -270, 0.5)),
      wawa: carried('icon:teddy-bear', { at: [-70, -330], size: 120 }),
      mama6: figure(listener, out(-70, -290, 0.5)),
      xiong: picture('icon:teddy-bear', { at: [-190, -370], size: 90, ...hidden }),
      lajitong: picture('bin', { stands: [-190, -500], size: 110 }),
      after_found8: picture(suitcase, { stands: [240, -480], size: 130, ...hidden }),
      mama8: figure(listener, out(240, -335, 0.55)),
      xinglixiang: group(
        {
          before_found8: picture('suitcase', { stands: [0, 0], size: 150 }),
          after_found8: window(
            [230, 58],
            { front: picture(suitcase, { stands: [0, -29], size: 130 }) },
            { at: [0, 29], ...hidden },
          ),
        },
        { at: [240, -480], size: [150, 220], anchor: [0.5, 0] },
      ),
      fengtiao: picture('tape', { at: [240, -400], size: 90, ...hidden }),
      siwa: carried('icon:socks', { at: [80, -400], size: 96 }),
      chuizi: carried('icon:hammer', { at: [-300, -590], size: 100 }),
      shu_s: carried('icon:books', { at: [-140, -595], size: 110 }),
      phone: carried('icon:mobile-phone', { at: [40, -580], size: 110 }),
    },
  });
