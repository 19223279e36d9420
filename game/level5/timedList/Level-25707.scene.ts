// A fairy drama has lost what happens between its pictures. The author is paid by the episode, and knows what to do when nothing is left.

import { line, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [368, 127, 204];
const strip = drawing(
  () =>
    rect(0, 0, 356, 124, '#3b3145', 16) +
    Array.from(
      { length: 12 },
      (_, i) => rect(10 + i * 29, 6, 16, 8, '#fbe9cf', 2) + rect(10 + i * 29, 110, 16, 8, '#fbe9cf', 2),
    ).join('') +
    rect(8, 20, 340, 84, '#fff4de', 6) +
    line('118,62 134,62', '#c9a06a', 6) +
    line('222,62 238,62', '#c9a06a', 6),
  () => ({ x: 0, y: 0, width: 356, height: 124 }),
);
const his = (more: Parameters<typeof person<'scholar'>>[1] = {}) => person('scholar', { color: 'white', ...more });
const hers = (more: Parameters<typeof person<'consort'>>[1] = {}) => person('consort', { color: 'sky', ...more });

const event = <const Id extends number>(
  id: Id,
  name: string,
  icon: PropName,
  before: readonly Actor[],
  after: readonly Actor[],
  says: string,
) => {
  const [x, y] = [((id % 2) - 0.5) * -ACROSS, TOP - Math.floor((id - 1) / 2) * DOWN];
  return {
    before,
    after,
    id,
    name,
    icon,
    at: [x, y] as const,
    size: 78,
    says: ['author', says] as const,
    tip: `拖动${name}到第${id}集`,
  };
};
const EVENTS = [
  event(
    1,
    '下雨',
    'icon:cloud-with-rain',
    [hers()],
    [hers({ mood: 'love' }), his({ mood: 'happy', slots: { u: { icon: 'umbrella', at: 'head', size: 170 } } })],
    '没有雨，谁给谁打伞',
  ),
  event(
    2,
    '误会',
    'icon:speech-balloon',
    [hers({ mood: 'happy' }), his({ mood: 'happy' })],
    [hers({ mood: 'angry' }), his({ mood: 'angry' })],
    '一句话能说清，就是不说',
  ),
  event(
    3,
    '吐血',
    'drops',
    [his()],
    [his({ mood: 'sick', slots: { b: { look: 'lipstick' } } })],
    '放心，番茄酱，论桶买的',
  ),
  event(
    4,
    '失忆',
    'icon:dizzy',
    [his({ mood: 'love' })],
    [his({ mood: 'neutral', slots: { q: { icon: 'draw:question', at: 'head', size: 130 } } })],
    '忘得真准，就忘了她一个',
  ),
  event(
    5,
    '渡劫',
    'lightning',
    [his({ mood: 'smug' })],
    [his({ mood: 'shocked', hair: 'spiky', slots: { d: { look: 'dirty' } } })],
    '雷劈九道，发型先没了',
  ),
  event(
    6,
    '闭关',
    'icon:hourglass-done',
    [his()],
    [his({ mood: 'asleep', slots: { b: { look: 'longBeard' } } })],
    '进去十八，出来要叫爷爷',
  ),
  event(7, '掉包', 'icon:mirror', [hers()], [hers(), hers({ color: 'red', mood: 'evil' })], '两个她，工资开一份'),
  event(
    8,
    '成亲',
    'redVeil',
    [hers({ mood: 'happy' })],
    [hers({ color: 'red', slots: { v: { look: 'redVeil' } } })],
    '别急着吃糖，还有三十集呢',
  ),
  event(
    9,
    '掉下山',
    'icon:mountain',
    [hers({ mood: 'shocked' })],
    [hers({ mood: 'happy', slots: { l: { look: 'leafOnTeeth' } } })],
    '底下有树，每回都是那棵',
  ),
  event(
    10,
    '回忆',
    'icon:film-frames',
    [hers({ mood: 'cry' }), his({ mood: 'cry' })],
    [hers({ mood: 'happy' }), his({ mood: 'happy' })],
    '把前九集再放一遍',
  ),
] as const;

export default placing({
  id: 25707,
  name: '仙侠剧情理不清',
  title: '补上中间的剧情',
  levelType: '搞笑',
  view: { at: [0, 140], width: 740 },
  bubbles: {
    author: { at: [-195, -384], voice: 'woman' },
    boss: { at: [200, -384], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['author', '前因后果都在，就差中间'],
    win: ['boss', '拍完了，还得再加三十集'],
    win2: ['author', '那让他俩再失忆一次'],
  },
  vain: {
    item1: ['author', '这集得多把伞出来'],
    item2: ['author', '好好的俩人，下一秒不理了'],
    item3: ['author', '找嘴上还挂着红的'],
    item4: ['author', '刚才还爱她，现在问她是谁'],
    item5: ['author', '找头发炸了的那集'],
    item6: ['author', '找胡子最长的那集'],
    item7: ['author', '一个她，变两个她'],
    item8: ['author', '盖头都盖上了，你看看'],
    item9: ['author', '她回来时，牙上沾着树叶'],
    item10: ['author', '俩人先哭，想着想着笑了'],
    else: ['author', '这么接，观众要退票'],
  },
  behind: {
    studio: picture(backdrop('heaven')),
    strips: group(
      Object.fromEntries(
        EVENTS.map(({ id, at, before, after }) => {
          const faces = (who: readonly Actor[], x: number) =>
            who.map(
              (one, i) =>
                [
                  `f${x}${i}`,
                  picture(portrait(one, '#e3d5f5'), {
                    at: [x + (i - (who.length - 1) / 2) * 46, 0],
                    size: who.length > 1 ? 56 : 72,
                  }),
                ] as const,
            );
          return [
            `strip${id}`,
            picture(
              strip,
              { at },
              {
                ...Object.fromEntries([...faces(before, -114), ...faces(after, 114)]),
                number: words(`${id}`, { letters: 18, color: '#b0713d' }, { at: [-158, 30] }),
              },
            ),
          ];
        }),
      ),
    ),
    authorSk: figure(
      person('woman', {
        hair: 'bun',
        wears: 'hoodie',
        mood: 'sleepy',
        slots: { g: { look: 'glasses' } },
        acts: { at_win2: { motion: 'idle', mood: 'smug' } },
      }),
      { at: [-205, -668], scale: 0.56 },
    ),
    bossSk: figure(person('boss'), { at: [205, -668], scale: 0.56 }),
  },
  cards: EVENTS,
});
