// Three yuan signs make a work of art, but a ticket has its price, too, and the guard wears somebody's glove. The artist has lost himself,
// too, and sleeps below his picture. He knows why the guard has never been paid: there is a price on what he stands on.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  backdrop,
  carried,
  collage,
  figure,
  group,
  picture,
  portrait,
  shadowless,
  standee,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says, sized } from './findTargets.scene.ts';

/** On the guard's hand. */
const worn = shadowless(collage(['icon:gloves', 0, 0, 100, 180]));

/** The picture, size, place and name of each, and the latest that its owner has heard about it. */
const LOST = {
  umbrella: ['icon:closed-umbrella', 140, [-264, 110], '雨伞', 'man', '标签还没撕，就有人出八十万'],
  phone: ['phone', 96, [-166, 50], '手机', 'woman', '当耳朵用，怪不得听见它响'],
  glove: [worn, 58, [239, -350], '手套', 'oldWoman', '保安，你手上那只是我的'],
  hat: ['icon:billed-cap', 180, [4, 186], '帽子', 'man', '保安不让我摸自己的帽子'],
  ticket: ['icon:admission-tickets', 96, [0, -146], '门票', 'boy', '门票比我爸的车还贵'],
  glasses: ['icon:glasses', 190, [0, 96], '眼镜', 'oldMan', '没戴眼镜，看啥都是艺术'],
  cup: ['icon:bubble-tea', 84, [0, 16], '奶茶', 'girl', '喝了一口，反倒更值钱了'],
  keys: ['icon:key', 80, [166, 40], '钥匙', 'man', '当耳环？怪不得我回不了家'],
  bag: ['icon:handbag', 120, [-276, -60], '手提包', 'woman', '三十九块包邮的，现在排队看'],
  sandwich: ['icon:sandwich', 120, [0, -66], '三明治', 'man', '我的午饭，别拍照了'],
} as const satisfies Readonly<
  Record<string, readonly [PropName | Art, number, readonly [number, number], string, ...Says]>
>;
/**
 * The ten keys of LOST as a union, which `as const` keeps literal. Object.fromEntries below gives
 * back a plain string-keyed record, so the cast with this type is what restores the single names
 * on the targets. With the child and the artist the ten make the twelve of the title, so an entry
 * added or taken away here has to be matched there. In each tuple everything after the card name
 * is gathered by `...says`: first the voice, then the line.
 */
type Lost = keyof typeof LOST;

/**
 * Each tuple is picture, x, y, size and an angle, which falls back to 0 as for the banana. The
 * table is read twice, once for the pieces and once for their prices, so moving a piece moves its
 * tag too. A tag hangs half the size plus 4 below the centre: the socks at y -20 with size 70 get
 * theirs at -20 - 35 - 4 = -59. The angle plays no part in that sum, so a piece that is turned a
 * lot, such as the chair at 80, may need another look after a change.
 */
const ART: Readonly<Record<string, readonly [PropName, number, number, number, number?]>> = {
  socks: ['icon:socks', 290, -20, 70, 20],
  banana: ['icon:banana', 276, 180, 70],
  rubbish: ['rubbish', 250, -130, 110],
  pizza: ['icon:pizza', -170, 190, 70, 30],
  chair: ['chair', 296, 90, 90, 80],
  can: ['can', 136, -146, 60, 90],
  slippers: ['slippers', -170, -136, 76],
};

/** Whatever is art has its price beside it. */
const price = drawing(
  () =>
    rect(-24, -13, 48, 26, '#ffffff', 4, 'stroke="#8a7f99" stroke-width="2"') +
    written('¥¥¥', -20, -9, 40, 18, '#e0313a'),
);

/** What a shop writes on its goods is no price for a work of art. */
const cheap = drawing(
  () =>
    rect(-24, -13, 48, 26, '#ffe36b', 4, 'stroke="#8a7f99" stroke-width="2"') +
    written('¥39', -20, -9, 40, 18, '#4a3558'),
);

/** What works of art stand on. */
const plinth = drawing(
  () =>
    rect(-62, -40, 124, 40, '#a394c4', 4) +
    rect(-70, -46, 140, 12, '#c3b7dd', 4) +
    rect(-24, -31, 48, 26, '#ffffff', 4, 'stroke="#8a7f99" stroke-width="2"') +
    written('¥¥¥', -20, -27, 40, 18, '#e0313a'),
);

/**
 * The found state of a lost thing: the same picture with a tick at its lower right. The offset
 * grows with the picture while the tick stays at 34, so it keeps its place in proportion: at size
 * 140 it sits at 42, -28, at size 58 at 17.4, -11.6. The picture itself keeps its size, because
 * the parts of the face have to stay where they are after they have been found.
 */
const ticked = (what: PropName | Art, size: number) =>
  collage([what, 0, 0, size], ['icon:check-mark-button', size * 0.3, -size * 0.2, 34]);

/** The work of art, hung on a wall: a face, and all that is in it has been lost by somebody. */
const canvas = drawing(
  () =>
    rect(-366, -240, 732, 460, '#c9913f', 10) +
    rect(-354, -228, 708, 436, '#e8b765', 6) +
    rect(-342, -216, 684, 412, '#fbf6ee', 4) +
    oval(0, 0, 150, 146, '#ffdcb8'),
);

/**
 * The tables above become targets here. Each thing gets an area at least 84 wide, so the glove of
 * 58 gets 84 by 86, and the umbrella 140 by 140. The glove also needs its own icon, as its picture
 * is a turned collage made for the guard's hand. The ticket belongs to LOST and not to ART, so the
 * prices group misses it and its tag is placed by hand. The two cheap tags are placed by hand as
 * well, near the bag and the umbrella, and have to be moved along with them.
 */
export default findTargets({
  id: 26533,
  name: '乱糟糟的一屋',
  title: '找出游客丢的12样东西',
  levelType: '找茬',
  view: { at: [0, 30], width: 700 },
  unseen: 'plain',
  bubbles: {
    guard: { at: [240, -238], who: 'guardSk', tail: 'right' },
    lodger: { at: [-80, -220], who: 'artist' },
  },
  lines: {
    start: ['guard', '这脸叫丢三落四'],
    start_2: ['guard', '进来都要票，票可不便宜'],
    last: ['guard', '嘘，哪件展品在打呼噜'],
    artist_2: ['guard', '展品咋还会说话'],
    win: ['lodger', '你不也会吗，看看脚底下'],
    win_2: ['guard', '难怪不发工资，光给我掸灰'],
  },
  vain: {
    socks: ['guard', '这双袜子有保险'],
    rubbish: ['guard', '垃圾别扔，上个月刚修复的'],
    art: [
      ['guard', '别碰，碰掉个角，够你还三辈子'],
      ['guard', '旧是旧，那是百年的旧'],
    ],
    guardSk: ['guard', '别摸，我可贵了'],
    plinth: ['guard', '馆长让我站这，还叫我别眨眼'],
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
    cheap: group({
      one: picture(cheap, { at: [-276, -128], size: 48 }),
      two: picture(cheap, { at: [-210, 130], size: 48 }),
    }),
    prices: group(
      Object.fromEntries(
        Object.entries(ART).map(([name, [, x, y, size]]) => [
          `${name}Price`,
          picture(price, { at: [x, y - size / 2 - 4], size: 48 }),
        ]),
      ),
    ),
    ticketPrice: picture(price, { at: [0, -186], size: 48 }),
    plinth: picture(plinth, { stands: [280, -458], size: 124 }),
    guardSk: figure(
      person('policeman', {
        mood: 'smug',
        acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win_2: { motion: 'still', mood: 'cry' } },
      }),
      { at: [280, -422], scale: 0.41 },
    ),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(LOST).map(([name, [what, size, at, card, ...says]]): [string, Hideout] => [
        name,
        {
          what,
          found: ticked(what, size), // rings would hide the face
          foundAt: { at },
          icon: name === 'glove' ? 'icon:gloves' : what,
          place: sized(what, size, { at }),
          size: [Math.max(84, size), name === 'umbrella' || name === 'bag' ? 140 : 86],
          card,
          tip: toTap(card),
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
      tip: '拖开脏衣服，|点击脏衣服下面的男孩',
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
      tip: '拖开被子，|点击睡觉的艺术家',
      says: ['lodger', '我在这呀，我找了自己三天'],
      cover: {
        what: carried(
          'quilt',
          { at: [-70, -390], size: [230, 130] },
          { quiltPrice: picture(price, { at: [70, -30], size: 60 }) },
        ),
        gesture: 'carry',
        early: ['guard', '这件叫赖床，还会喘气，特逼真'],
        quiet: true,
        lies: [72, -400],
      },
    },
  },
});
