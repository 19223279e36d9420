// Mother kicks at the door, and grandmother and the boy have a party. An exercise book on
// everything, and they have been learning. Mother's hands were full: she brings a games console.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, landing, touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -445;
const WINDOW = { at: [-75, 170], size: 170 } as const;
const CABINET = { stands: [310, -235], size: 135 } as const;

const book = (at: XY, size = 84, angle = 0) => picture('exerciseBook', { at, size, angle, hidden: true });

const grandma = person('oldWoman', {
  color: 'pink',
  slots: {
    shades: { look: 'sunglasses' },
    cape: { look: 'cape', color: 'red', hidden: true },
  },
  acts: { animation: { motion: 'dance', mood: 'joy' }, at_lose: { motion: 'still', mood: 'shocked' } },
});
const flying = person('oldWoman', {
  color: 'pink',
  pose: 'fly',
  slots: { shades: { look: 'sunglasses' }, cape: { look: 'cape', color: 'red' } },
});
const boy = person('schoolboy', {
  wears: 'nothing',
  mood: 'shocked',
  slots: {
    before_6: { wear: 'hoodie', color: 'yellow' },
    trousers: { wear: 'jeans' },
    hat: { look: 'partyHat' },
    after_6: { wear: 'schoolBoy', hidden: true },
  },
});
const mum = person('mother', {
  mood: 'angry',
  slots: {
    gift: { icon: 'wrapped-gift', at: 'chest', size: 130, dy: 60, z: 70 },
    console: { icon: 'video-game', at: 'chest', size: 130, dy: 50, z: 71, hidden: true },
  },
  acts: {
    animation: { pose: 'hold', motion: 'kickDoor', mood: 'angry' },
    at_19: { pose: 'hold', motion: 'idle' },
    at_lose: { pose: 'hold', motion: 'no', mood: 'angry' },
    at_win: { pose: 'hold', motion: 'idle', mood: 'joy' },
    at_win2: { pose: 'hold', motion: 'idle', mood: 'love', shows: ['console'], hides: ['gift'] },
    at_win3: { pose: 'hold', motion: 'nod', mood: 'happy', shows: ['console'], hides: ['gift'] },
  },
});
export default trayScene({
  id: 31312,
  name: '有人在踹门',
  title: '用作业本装学习，最后贴门',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-80, -115], who: 'nanSk' },
    talk2: { at: [-270, -20], who: 'mumSk' },
    talk3: { at: [-120, 0], who: 'mumSk' },
    talk4: { at: [-60, 170], who: 'after_win4' },
    talk5: { at: [90, -20], who: 'nvSk' },
  },
  lines: {
    start: ['talk2', '快开门，不开我踹了'],
    start2: ['talk1', '坏了，我妈回来了，外婆快收摊'],
    lose: ['talk3', '还在玩呢，当我看不见'],
    win: ['talk3', '放假第一天就写作业呀'],
    win2: ['talk3', '我抱着游戏机，腾不出手敲门'],
    win3: ['talk3', '看来用不上，我去换成练习册'],
    win4: ['talk4', '别换，给我'],
  },
  vain: {
    mumSk: {
      nvBox: ['talk2', '谁在门后面蹦呢，开门'],
      nanBox: ['talk2', '听见你了，快开门'],
      brought: ['talk2', '别从门缝塞东西，开门'],
      else: ['talk2', '磨蹭啥呢，开门'],
    },
    before_6: { nanSk: ['talk1', '先给我本作业，我这身太像在玩'] },
    nanSk: { clothBox: ['talk1', '我不披，外婆想飞'], else: ['talk1', '我上床写去，显得刻苦'] },
    windowBox: { nvBox: ['talk5', '窗还关着呢，我又不是苍蝇'] },
    bed: { nanBox: ['talk5', '床边归我蹦，除非我能飞走'] },
    nvSk: {
      brought: ['talk5', '我都退休了，还写作业'],
      else: ['talk5', '给我找块红布，我从窗户飞'],
      clothBox: ['talk5', '披上，外婆会飞'],
    },
  },
  tray: { what: 'exerciseBook', count: 9, size: 92 },
  steps: [
    { id: 1, tips: '拖动作业本到游戏机', area: [180, 120, { at: [120, 125] }] },
    { id: 2, tips: '拖动作业本到披萨', area: [120, 90, { at: [75, -410] }] },
    { id: 3, tips: '拖动作业本到篮球', area: [110, 110, { at: [195, -390] }] },
    { id: 7, tips: '拖动作业本给小狗', area: [110, 140, { at: [315, -380] }] },
    { id: 8, tips: '拖动作业本到音箱', area: [90, 120, { at: [315, 20] }] },
    {
      id: 6,
      tips: '拖动作业本给男孩',
      area: [120, 200, { at: [-70, -340] }],
    },
    { id: 5, tips: '双击窗户，双击柜子，拖动红布给外婆，再|拖动外婆到窗户' },
    {
      id: 4,
      tips: '双击窗户，|拖动作业本给窗外的同学',
      area: [130, 120, { at: [-75, 170], hidden: true }],
    },
    {
      id: 9,
      tips: '拖动男孩到床上，再|拖动作业本给床上的男孩',
      area: [190, 130, { at: [185, -180], hidden: true }],
    },
    { id: 19, tips: '都在学习了，再|拖动一本作业本到门上', area: [60, 420, { at: [-187, -230] }] },
  ],
  game: {
    room: picture(backdrop('room')),
    sky: picture('window', WINDOW),
    friend: figure(person('boy', { mood: 'joy', pose: 'desk', acts: { animation: 'wave' } }), {
      at: [-105, 85],
      scale: 0.38,
    }),
    after_win4: figure(
      person('oldWoman', {
        color: 'pink',
        pose: 'desk',
        mood: 'joy',
        slots: { shades: { look: 'sunglasses' }, cape: { look: 'cape', color: 'red' } },
      }),
      { at: [-42, 85], scale: 0.35, hidden: true },
    ),
    frame: picture('windowFrame', WINDOW),
    after_4: book([-75, 110], 64),
    window1: picture('window', WINDOW),
    window2: area([0, 0], { hidden: true }),
    telly: picture(drawProp('television', { on: 1 }), { at: [120, 130], size: 180 }),
    pad: picture('icon:video-game', { at: [120, 60], size: 90 }),
    after_1: book([120, 130], 110),
    box: picture('loudspeaker', { stands: [315, -40], size: 80 }),
    after_8: book([315, 15]),
    cabinet: picture('wardrobe', CABINET),
    cabinet2: picture(drawProp('wardrobe', { open: 1 }), { ...CABINET, hidden: true }),
    bed: picture('bed', { stands: [160, -250], size: 230 }),
    readingNode: figure(person('schoolboy', { pose: 'bed', mood: 'worried' }), {
      at: [160, -260],
      scale: 0.5,
      hidden: true,
    }),
    after_9: book([160, -207], 60),
    ...landing({ mumSk: figure(mum, { at: [-300, FLOOR], scale: 0.75 }) }, 19, FLOOR - 20),
    nvSk: figure(grandma, { at: [55, FLOOR + 60], scale: 0.7 }),
    nanSk: figure(boy, { at: [-80, FLOOR], scale: 0.72 }),
    pizza: picture('icon:pizza', { at: [75, -410], size: 110 }),
    after_2: book([75, -400]),
    ball: picture('icon:basketball', { at: [195, -395], size: 100 }),
    after_3: book([195, -395]),
    dogSk: figure(animal('dog', { mood: 'happy', acts: { at_7: { motion: 'still', mood: 'bored' } } }), {
      at: [315, FLOOR],
      scale: 0.42,
    }),
    after_7: book([315, -410]),
    flying: figure(flying, { at: [-75, 60], scale: 0.6, hidden: true }),
    nvNode: area([120, 240], { at: [55, -260] }),
    windowNode: area([190, 190], { at: [-75, 170], hidden: true }),
    bedNode: area([240, 160], { at: [160, -180], hidden: true }),
  },
  boxes: {
    windowBox: touched([180, 180], { at: WINDOW.at }),
    carbinetBox: touched([140, 190], { at: [310, -140] }),
    clothBox: carried(drawProp('cape', { color: 'red' }), { at: [310, -130], size: 100, hidden: true }),
    nvBox: carried(undefined, { at: [55, -210], size: [110, 320], hidden: true }),
    nanBox: carried(undefined, { at: [-80, -300], size: [110, 280], hidden: true }),
  },
});
