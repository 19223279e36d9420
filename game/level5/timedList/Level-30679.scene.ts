// Grandmother wants to see "the one where it rains". Nine channels have lost their pictures, and when all are back it rains on every one.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  artOf,
  backdrop,
  figure,
  group,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [246, 186, 178];
/** A still: two heads and what stands between them. */
const still = (colour: string, left: Actor, right: Actor, thing: PropName): Art =>
  drawing(
    () => {
      const { x, y, width, height } = artOf(thing).box();
      const scale = 46 / Math.max(width, height);
      return (
        rect(0, 0, 200, 112, colour, 8) +
        `<g transform="translate(46 62) scale(.86)">${portrait(left, colour).svg()}</g>` +
        `<g transform="translate(154 62) scale(.86)">${portrait(right, colour).svg().replaceAll('round', 'round')}</g>` +
        `<g transform="translate(100 34) scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})">${artOf(thing).svg()}</g>`
      );
    },
    () => ({ x: 0, y: 0, width: 200, height: 112 }),
  );
const rain = drawing(
  () =>
    repeat(26, i =>
      line(
        [
          [(i * 47) % 200, (i * 29) % 100, 0],
          [((i * 47) % 200) - 6, ((i * 29) % 100) + 16, 0],
        ],
        '#5fb8ff',
        3,
      ),
    ),
  () => ({ x: 0, y: 0, width: 200, height: 112 }),
);
const set = drawing(
  () => rect(0, 0, 232, 176, '#4a3558', 14) + rect(10, 10, 212, 122, '#2a2440', 8) + dot(214, 154, 6, '#f23d55'),
  () => ({ x: 0, y: 0, width: 232, height: 176 }),
);

const drama = <const Id extends number>(id: Id, name: string, icon: Art, about: string, says: string) => {
  const [x, y] = [(((id - 1) % 3) - 1) * ACROSS, TOP - Math.floor((id - 1) / 3) * DOWN];
  return {
    about,
    id,
    name,
    icon,
    at: [x, y + 16] as const,
    size: [204, 114] as const,
    empty: null,
    says: ['granny', says] as const,
    tip: `拖动${name}到“${about}”`,
  };
};
const DRAMAS = [
  drama(
    1,
    '古装剧',
    still('#cfe0c4', person('consort', { mood: 'happy' }), person('scholar', { mood: 'shocked' }), 'icon:mountain'),
    '跳崖三次头发没乱',
    '她家的发胶，哪买的',
  ),
  drama(
    2,
    '商战剧',
    still('#d5dde8', person('clerk', { mood: 'dizzy' }), person('boss', { mood: 'angry' }), 'icon:money-bag'),
    '失忆还记得谁欠钱',
    '你爷爷也这样',
  ),
  drama(
    3,
    '爱情剧',
    still('#ffdfea', person('woman', { mood: 'cry' }), person('man', { mood: 'cry' }), 'icon:umbrella'),
    '一把伞撑了四十集',
    '手不酸，我看着都酸',
  ),
  drama(
    4,
    '警匪剧',
    still('#e3d9ee', person('policeman', { mood: 'shocked' }), person('thief', { mood: 'cry' }), 'handcuffs'),
    '抓了半天是亲弟弟',
    '妈做的饭，还是一人一份',
  ),
  drama(
    5,
    '医疗剧',
    still('#d9f0ee', person('doctor'), person('nurse', { mood: 'love' }), 'heartMonitor'),
    '神医治不了嘴硬',
    '他倒是说呀，急死我了',
  ),
  drama(
    6,
    '僵尸片',
    still('#c9d3c4', person('undead'), person('official', { mood: 'scared' }), 'talisman'),
    '憋住气就看不见你',
    '吃饱了，谁憋得住',
  ),
  drama(
    7,
    '家庭剧',
    still('#ffe7c4', person('oldWoman', { mood: 'angry' }), person('mother', { mood: 'angry' }), 'remote'),
    '婆媳抢一个遥控器',
    '这婆婆演得不像，我没这么凶',
  ),
  drama(
    8,
    '武侠片',
    still('#e8dcc0', person('soldier', { hair: 'topknot' }), person('oldMan', { mood: 'smug' }), 'sword'),
    '打一招，说半小时',
    '说完天都黑了，还打不打',
  ),
  drama(
    9,
    '豪门剧',
    still('#f5e0a8', person('poorGirl'), person('prince', { mood: 'smug' }), 'icon:ring'),
    '洗盘子洗进了豪门',
    '他家一定有好多盘子',
  ),
] as const;

export default placing({
  id: 30679,
  name: '一句话猜剧',
  title: '帮奶奶找回剧照',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部错误次数' },
  view: { at: [0, -330], width: 740 },
  bubbles: {
    granny: { at: [-110, -396], voice: 'oldWoman' },
    boy: { at: [190, -330], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['granny', '我要看那个，下雨的那个'],
    win: ['boy', '奶奶，九个台都在下雨'],
    win2: ['granny', '那就从头开始看'],
  },
  vain: { else: ['granny', '串台了，换一张'] },
  behind: {
    room: picture(backdrop('room', 'night')),
    sets: group(
      Object.fromEntries(
        DRAMAS.map(({ id, about, at: [x, y] }) => [
          `set${id}`,
          picture(
            set,
            { at: [x, y - 16] },
            { about: words(about, { letters: 23, color: '#ffe9b8' }, { at: [-6, -66], size: [204, 30] }) },
          ),
        ]),
      ),
    ),
    grannySk: figure(person('oldWoman', { slots: { g: { look: 'glasses' } } }), { at: [-190, -640], scale: 0.64 }),
    boySk: figure(person('boy', { wears: 'pyjamas', acts: { at_win: { motion: 'still', mood: 'shocked' } } }), {
      at: [190, -620],
      scale: 0.66,
    }),
  },
  before: {
    after_win: group(Object.fromEntries(DRAMAS.map(({ id, at }) => [`rain${id}`, picture(rain, { at })])), {
      hidden: true,
    }),
  },
  cards: DRAMAS,
});
