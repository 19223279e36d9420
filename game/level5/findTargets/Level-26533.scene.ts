// The dearest work of art in the museum is a messy room. Visitors lose things in it, and nobody can tell them from the art.
// The artist lives there: he can't afford anything else.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, carried, collage, figure, group, picture, portrait, standee } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says, sized } from './findTargets.scene.ts';

/** The picture, size, place and name of each, and the latest that its owner has heard about it. */
const LOST = {
  umbrella: ['icon:closed-umbrella', 110, [-300, 30], '雨伞', 'man', '我的伞，刚有人出价八十万'],
  phone: ['phone', 90, [60, -40], '手机', 'woman', '响了一上午，都说是背景音乐'],
  glove: ['icon:gloves', 90, [-140, -70], '手套', 'oldWoman', '旁边写着，手的孤独'],
  hat: ['icon:billed-cap', 90, [210, 60], '帽子', 'man', '保安不让我摸自己的帽子'],
  ticket: ['icon:admission-tickets', 90, [-40, 110], '门票', 'boy', '门票比我爸的车还贵'],
  glasses: ['icon:glasses', 96, [310, -130], '眼镜', 'oldMan', '没戴眼镜，看啥都是艺术'],
  cup: ['icon:bubble-tea', 84, [146, -122], '奶茶', 'girl', '喝了一半，那一半更值钱'],
  keys: ['icon:key', 80, [-310, -140], '钥匙', 'man', '评论家说，这是回不去的家'],
  bag: ['icon:handbag', 110, [-170, 100], '手提包', 'woman', '我放下歇会儿，就开始排队了'],
  sandwich: ['icon:sandwich', 84, [24, -136], '三明治', 'man', '我的午饭，别拍照了'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, ...Says]>>;
type Lost = keyof typeof LOST;

const ART: Readonly<Record<string, readonly [PropName, number, number, number, number?]>> = {
  socks: ['icon:socks', 250, -30, 80, 20],
  banana: ['icon:banana', -60, 20, 70],
  rubbish: ['rubbish', 70, 70, 110],
  pizza: ['icon:pizza', -230, -30, 80, 30],
  chair: ['chair', 300, 70, 110, 80],
  can: ['can', 230, -140, 70, 90],
  book: ['icon:open-book', -90, -150, 90],
  slippers: ['slippers', -200, -140, 76],
  shirt: ['icon:t-shirt', -230, 180, 100, 16],
  briefs: ['icon:briefs', 120, 170, 70, -20],
};

/** The work of art: a room, hung on a wall. */
const canvas = drawing(
  () =>
    rect(-366, -240, 732, 460, '#c9913f', 10) +
    rect(-354, -228, 708, 436, '#e8b765', 6) +
    rect(-342, -216, 684, 412, '#fbf6ee', 4),
);

export default findTargets({
  id: 26533,
  name: '乱糟糟的一屋',
  title: '找出游客丢的12样东西',
  levelType: '找茬',
  view: { at: [0, 30], width: 700 },
  unseen: 'plain',
  bubbles: {
    guard: { at: [240, -250], tail: 'right', voice: 'man' },
    lodger: { at: [-80, -220], who: 'artist', voice: 'man' },
  },
  lines: {
    start: ['guard', '这是艺术，两百万，别碰'],
    last: ['guard', '被子底下怎么还有呼噜声'],
    artist_2: ['guard', '这个也是展品，活的'],
    win: ['lodger', '关灯轻点，我明天还得展'],
  },
  vain: {
    socks: ['guard', '这双袜子有保险'],
    rubbish: ['guard', '垃圾别扔，上个月刚修复的'],
    art: [
      ['guard', '这件不是丢的，是展的'],
      ['guard', '旧是旧，那是百年的旧'],
    ],
    guardSk: ['guard', '我也站成展品了'],
  },
  picture: {
    room: picture(backdrop('room')),
    canvas: picture(canvas, { at: [0, 20] }),
    art: group(
      Object.fromEntries(
        Object.entries(ART).map(([name, [what, x, y, size, angle = 0]]) => [
          name,
          picture(what, sized(what, size, { at: [x, y], angle })),
        ]),
      ),
    ),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(LOST).map(([name, [what, size, at, card, ...says]]): [string, Hideout] => [
        name,
        {
          what,
          place: sized(what, size, { at }),
          size: [Math.max(84, size), Math.max(84, size)],
          card,
          tip: `点击${card}`,
          says,
        },
      ]),
    ) as { readonly [L in Lost]: Hideout }),
    child: {
      what: standee(person('boy', { pose: 'floor', mood: 'asleep' }), 0.42),
      found: standee(person('boy', { pose: 'floor', mood: 'joy' }), 0.42),
      place: { stands: [-290, -330] },
      card: '孩子',
      icon: portrait(person('boy', { mood: 'joy' })),
      tip: '拖开脏衣服，点击下面的男孩',
      says: ['boy', '妈，我看懂了，很困'],
      cover: {
        what: carried(
          collage(['icon:jeans', -30, 0, 100, 30], ['icon:t-shirt', 30, 10, 110, -20], ['icon:coat', 0, 40, 100]),
          { at: [-290, -270] },
        ),
        gesture: 'carry',
        lies: [-300, -400],
      },
    },
    artist: {
      what: standee(person('man', { pose: 'lie', wears: 'pyjamas', mood: 'asleep', hair: 'messy' }), 0.44),
      found: standee(person('man', { pose: 'floor', wears: 'pyjamas', mood: 'sleepy', hair: 'messy' }), 0.44),
      place: { stands: [-80, -440] },
      card: '艺术家',
      icon: portrait(person('man', { wears: 'pyjamas', mood: 'sleepy', hair: 'messy' })),
      tip: '拖开被子，点击睡觉的艺术家',
      says: ['lodger', '我就住这，房租太贵'],
      cover: {
        what: carried('quilt', { at: [-70, -390], size: [230, 130] }),
        gesture: 'carry',
        lies: [120, -390],
      },
    },
  },
  front: {
    guardSk: figure(person('policeman', { mood: 'smug' }), { at: [280, -450], scale: 0.42 }),
  },
});
