// The cook's wife has torn up the menu and is gone. The kitchen serves what the names say,
// so there is one dish that she must be in.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const icon = (name: string, x: number, y: number, size: number, more: { angle?: number } = {}) =>
  picture(`icon:${name}`, { at: [x, y], size, ...more });

export default wordHalvesScene({
  id: 23359,
  name: '拼个词变张画',
  title: '把菜名拼完整',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: {
      room: picture(backdrop('restaurant')),
      plate: picture('plate', { at: [0, -60], size: 520 }),
      donkey: icon('donkey', 0, 40, 260, { angle: 180 }),
    },
  },
  teller: 'man',
  who: person('chef'),
  endPage: {
    chef: figure(person('chef', { mood: 'shocked' }), { at: [-210, -290], scale: 0.8 }),
    wife: figure(person('mother', { mood: 'smug', acts: { animation: 'handsOnHips' } }), {
      at: [120, -230],
      scale: 0.7,
    }),
    cake: icon('moon-cake', 120, -190, 230),
    plate: picture('plate', { at: [120, -250], size: 380 }),
  },
  bubbles: { talkEnd: { at: [150, 145], tail: 'right', voice: 'woman', who: 'wife' } },
  lines: {
    start: ['', '老婆撕了菜单，人也没影了，先拼菜吧'],
    no: ['', '这道菜，客人端回来了'],
    end: ['talkEnd', '把我写进菜单，问过我没'],
  },
  columns: 4,
  place: size => picture('plate', { size }),
  list: [
    ['炸酱', '面', { noodles: icon('spaghetti', 0, -26, 120), bomb: icon('bomb', 10, 34, 84) }],
    ['狮子', '头', { bowl: picture('bowl', { at: [0, -34], size: 140 }), lion: icon('lion', 0, 24, 100) }],
    ['蚂蚁', '上树', { tree: icon('deciduous-tree', 10, 0, 150), ant: icon('ant', -34, -26, 70, { angle: 70 }) }],
    [
      '驴',
      '打滚',
      { dust: picture('dust', { at: [0, -48], size: 150 }), donkey: icon('donkey', 0, 10, 120, { angle: 180 }) },
    ],
    ['口水', '鸡', { chicken: icon('rooster', 10, 4, 130), water: icon('sweat-droplets', -48, -30, 60) }],
    [
      '过桥',
      '米线',
      { bridge: picture('bridge', { at: [0, -34], size: 160 }), noodles: icon('steaming-bowl', 0, 34, 84) },
    ],
    ['虎皮', '青椒', { tiger: icon('tiger', 0, -12, 140), pepper: icon('bell-pepper', 10, 50, 64) }],
    ['棉花', '糖', { cloud: icon('cloud', 0, 14, 140), candy: icon('candy', 0, -30, 80) }],
    ['松鼠', '桂鱼', { fish: icon('fish', 0, -30, 130), squirrel: icon('chipmunk', 4, 36, 84) }],
    ['佛跳', '墙', { wall: icon('brick', 0, -28, 88), monk: icon('person-in-lotus-position', 0, 36, 80) }],
    [
      '鱼香',
      '肉丝',
      {
        pork: icon('bacon', 0, -40, 84, { angle: 90 }),
        fish: icon('tropical-fish', -22, 24, 104),
        perfume: picture('perfume', { at: [50, 26], size: 54 }),
      },
    ],
    [
      '猫',
      '耳朵',
      { cat: icon('cat-face', 0, -10, 110), ear: icon('ear', 60, 26, 70), other: icon('ear', -60, 26, 70) },
    ],
    ['羊蝎', '子', { goat: icon('goat', 0, 20, 120), scorpion: icon('scorpion', 20, -36, 80) }],
    ['豆腐', '脑', { tofu: picture('tofu', { at: [0, -34], size: 120 }), brain: icon('brain', 0, 30, 90) }],
    ['蝴蝶', '酥', { butterfly: icon('butterfly', 0, 20, 130), crust: icon('croissant', 0, -30, 80) }],
    [
      '夫妻',
      '肺片',
      {
        lungs: icon('lungs', 0, -24, 120),
        husband: picture(portrait(person('chef', { mood: 'worried' })), { at: [-38, 34], size: 76 }),
        wife: icon('white-question-mark', 42, 30, 60),
      },
      '夫妻肺片，咋就剩个夫',
    ],
    [
      '鸳鸯',
      '锅',
      {
        one: icon('duck', -30, 30, 84),
        two: icon('duck', 34, 30, 84),
        pot: picture('pot', { at: [0, -34], size: 140 }),
      },
    ],
    [
      '老婆',
      '饼',
      {
        cake: icon('moon-cake', 0, -22, 120),
        wife: picture(portrait(person('mother', { mood: 'smug' })), { at: [0, 26], size: 96 }),
      },
      '老婆，你躲饼里干啥',
    ],
    ['小笼', '包', { bag: icon('handbag', 0, -14, 130), steam: icon('dumpling', 0, 44, 80) }],
    [
      '八宝',
      '饭',
      { rice: icon('cooked-rice', 0, -24, 130), gem: icon('gem-stone', -26, 36, 64), ring: icon('ring', 34, 38, 64) },
    ],
  ],
  game: { room: picture(backdrop('restaurant')) },
});
