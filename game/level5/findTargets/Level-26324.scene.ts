// He has heard that one can pick up bargains here, which is said with the same word as leaks: 漏. All that has it in its
// name is his, while the things that drip are sound. At home he finds whom he has left behind.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  artOf,
  backdrop,
  collage,
  figure,
  group,
  type Piece,
  picture,
  shadowless,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/**
 * Besides being a picture, this is the mark by which leaking knows a thing that has been mended.
 * The cup, the teapot and the umbrella wear the same drops without a bandage, which makes them the
 * false ones.
 */
const water = 'icon:droplet';

/** A thing, and what runs out of it: where, and how large that is. What has been mended before keeps dry until it is bought. */
const leaking = (what: Art | PropName, size: number, leak: Art | PropName, x: number, drop = 30) => {
  // True for the bucket and the boot. The wallet loses coins, so it gets no bandage and shows its
  // leak from the start.
  const isMended = leak === water;
  const { width, height } = artOf(what).box();
  // The lower edge of the thing, measured from its middle, when its longer side is scaled to size.
  // A box of 100 by 80 at size 100 is 80 high, so the edge lies at -40. The leak and the bandage
  // are both placed from here, which lets them fit things of any proportion.
  const low = -(size * height) / Math.max(width, height) / 2;
  const thing: Piece = [what, 0, 0, size];
  // One drop just under the edge and two further down on either side. For a square box at size 100
  // and x 10, the edge is at -50 and the drops are at (10, -58), (-8, -72) and (26, -76).
  const runs: readonly Piece[] = [
    thing,
    [leak, x, low - 8, drop],
    [leak, x - 18, low - 22, drop],
    [leak, x + 16, low - 26, drop],
  ];
  // Before it is found, a mended thing shows only a bandage, 28 above the edge and 36 large at
  // size 100; another shows a single piece of its leak. Afterwards all three drops run, and the
  // card uses that same picture.
  return {
    what: isMended
      ? collage(thing, ['icon:adhesive-bandage', x, low + size * 0.28, size * 0.36])
      : collage(thing, [leak, x, low - 10, drop]),
    found: collage(...runs),
    ringed: true as const,
    icon: collage(...runs),
  };
};
/** A thing in which only the word leaks. */
const named = (what: Art | PropName, size: number) => ({ what: collage([what, 0, 0, size]) });

/**
 * Drawn with y growing downwards, unlike places in the scene: the rim is at -44 and the spout ends
 * at 50.
 */
const funnel = drawing(
  () => shape('-50,-44 50,-44 12,8 12,50 -12,42 -12,8', '#f08a5a') + oval(0, -44, 50, 13, '#c9653c'),
);
/**
 * The handle comes first so that the bowl covers its lower end. The nine holes fill a grid of
 * three by three: number 5 is in the last column of the second row, at (-4, 14).
 */
const skimmer = drawing(
  () =>
    line('-10,-6 52,-52', '#a8713f', 10) +
    oval(-22, 14, 42, 36, '#b4b8cc') +
    oval(-22, 14, 35, 29, '#d9dcea') +
    repeat(9, i => dot(-40 + (i % 3) * 18, Math.floor(i / 3) * 16 - 2, 4.5, '#7d829c')),
);
/**
 * The heading takes up y -44 to -10, and the three lines of text follow at 6, 23 and 40, inside a
 * sheet that ends at 50.
 */
const exam = drawing(
  () =>
    rect(-38, -50, 76, 100, '#ffffff', 6, 'stroke="#b4b8cc" stroke-width="3"') +
    written('试题', -30, -44, 60, 34, '#e0313a') +
    repeat(3, i => line(`-26,${i * 17 + 6} 26,${i * 17 + 6}`, '#9aa0b8', 4)),
);
/** Out of the net, and glad of it. */
const escaped = collage(['landingNet', 26, 14, 96], ['icon:tropical-fish', -30, -22, 62]);
const live = collage(['lamp', 0, 0, 100], ['icon:high-voltage', 34, -32, 34]);

/** Only a bare head knows of the hole. */
const airy = collage(['icon:top-hat', 0, 0, 100], [drawing(() => dot(0, 0, 11, '#bfe3f5')), 8, 12]);

/** Where it lies, its name on the card, and how it is praised. */
const BARGAINS = {
  bucket: [leaking('icon:bucket', 100, water, 10), [-290, 30], '漏底水桶', '提到家剩半桶，省力'],
  hourglass: [named('icon:hourglass-not-done', 92), [-140, 44], '沙漏', '漏了一辈子，还没漏完'],
  parrot: [named('icon:parrot', 100), [150, 56], '漏嘴鹦鹉', '别听它的，进价不是两块'],
  boot: [leaking('icon:hiking-boot', 100, water, 14), [300, 20], '漏水靴', '能进就能出，公平'],
  funnel: [named(funnel, 92), [-196, -124], '漏斗', '它姓漏，祖传的'],
  exam: [named(exam, 92), [-76, -120], '漏题试卷', '考完了才漏的，便宜'],
  wallet: [leaking('wallet', 96, 'icon:coin', 16, 28), [50, -110], '漏财钱包', '钱花得快，以后不怪你'],
  cheese: [named('icon:cheese-wedge', 92), [180, -124], '漏洞奶酪', '漏洞百出，一个不收钱'],
  skimmer: [named(skimmer, 104), [-300, -276], '漏勺', '不漏还卖不出去呢'],
  fish: [named(escaped, 116), [-160, -280], '漏网之鱼', '整条河就它没被捞着'],
  lamp: [named(live, 116), [10, -276], '漏电台灯', '别摸，它自己都吓得直闪'],
} as const satisfies Readonly<
  Record<
    string,
    readonly [
      Pick<Hideout, 'found' | 'icon' | 'ringed'> & { readonly what: Art },
      readonly [number, number],
      string,
      string,
    ]
  >
>;
/**
 * Eleven keys; the cap, which needs a cover and so stands apart, is the twelfth. The cast under
 * targets relies on this type, because Object.fromEntries forgets the names.
 */
type Bargain = keyof typeof BARGAINS;
/**
 * The pattern is centred on its own origin and its border is set in by 10 all round, unfilled so
 * that the colour shows. The scene lays three of these at y 36, -134 and -290, and the places in
 * BARGAINS follow those three rows; a rug that is moved leaves its goods behind.
 */
const rug = (colour: string) =>
  drawing(
    () =>
      rect(-360, -70, 720, 140, colour, 10) + rect(-350, -60, 700, 120, 'none', 6, 'stroke="#fff2d6" stroke-width="5"'),
  );

/**
 * Spreading looks gives the leaking things their found picture, ring and icon, while the merely
 * named ones bring only what. The cap's own art is empty, because the hat is seen on the seller:
 * on his head as before_capCover, then in his hand as after_capCover. It takes two steps, a swipe
 * up over his head and then a tap on the area at [300, 170], which lies where the hat is held out.
 * Once the cap is found, at_cap hides the one in his hand.
 */
export default findTargets({
  id: 26324,
  name: '捡漏小能手',
  title: '捡12样会漏的',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, 140], width: 740 },
  unseen: 'plain',
  bubbles: {
    he: { at: [-250, 296], who: 'heSk' },
    kid: { at: [-150, 130], who: 'kidSk' },
    seller: { at: [230, 170], who: 'sellerSk', tail: 'right' },
  },
  lines: {
    start: ['he', '听说这里能捡漏'],
    start_2: ['seller', '能，沾个漏字的，都归你'],
    last: ['seller', '就剩一样漏风的，我自己用着呢'],
    last_2: ['kid', '爸，你数数，漏没漏啥'],
    win: ['he', '一样没漏，回家'],
    win_2: ['kid', '爸，你把我漏这儿了'],
  },
  vain: {
    capCover: ['seller', '帽子戴得好好的，风老往里钻'],
    cup: ['seller', '杯子没打补丁，那是它出的汗'],
    violin: ['seller', '小提琴不漏，就是跑调'],
    teapot: ['seller', '茶壶不漏，它那叫倒'],
    umbrella: ['seller', '伞没打补丁，刚淋过雨罢了'],
    chair: ['seller', '凳子结实，我坐过'],
    kidSk: ['kid', '爸一捡便宜就忘事'],
    heSk: ['he', '别看我，我一滴不漏'],
    sellerSk: ['seller', '老主顾，都漏给你'],
  },
  picture: {
    street: picture(
      backdrop('meadow'),
      {},
      {
        rug1: picture(rug('#d9587a'), { at: [0, 36] }),
        rug2: picture(rug('#4f8fd0'), { at: [0, -134] }),
        rug3: picture(rug('#e8a13a'), { at: [0, -290] }),
      },
    ),
    cup: picture(collage(['cup', 0, 0, 84], [water, -6, -52, 26], [water, 22, -60, 22]), { at: [10, 40] }),
    violin: picture('icon:violin', { at: [-312, -120], size: 76 }),
    teapot: picture(collage(['icon:teapot', 0, 0, 90], [water, -50, -8, 26]), { at: [306, -120] }),
    umbrella: picture(collage(['icon:closed-umbrella', 0, 0, 96], [water, -30, -48, 26]), { at: [160, -280] }),
    chair: picture('stool', { at: [300, -290], size: 100 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(BARGAINS).map(([name, [looks, at, card, says]]): [string, Hideout] => [
        name,
        { ...looks, place: { at }, card, tip: toTap(card), says: ['seller', says] },
      ]),
    ) as { readonly [B in Bargain]: Hideout }),
    cap: {
      what: shadowless(collage()),
      found: shadowless(collage()),
      place: { at: [300, 170], size: [130, 120] },
      card: '漏风帽子',
      icon: airy,
      tip: '上滑老板的帽子，再|点击帽子',
      says: ['seller', '透气，三十年没捂过头'],
      cover: {
        what: touched([150, 90], { at: [256, 262] }),
        gesture: 'up',
        quiet: true,
      },
    },
  },
  front: {
    before_win_2: group({
      heSk: figure(person('father', { mood: 'happy', acts: { at_win: { motion: 'jump', mood: 'joy' } } }), {
        at: [-280, 84],
        scale: 0.36,
      }),
    }),
    kidSk: figure(person('girl', { mood: 'bored', acts: { at_win_2: { motion: 'cry', mood: 'cry' } } }), {
      at: [-176, 90],
      scale: 0.34,
    }),
    sellerSk: figure(
      person('oldMan', {
        wears: 'overalls',
        mood: 'smug',
        slots: {
          before_capCover: { look: 'topHat' },
          after_capCover: { icon: airy, at: 'handRight', size: 170, hidden: true },
        },
        acts: { at_cap: { motion: 'laugh', mood: 'joy', hides: ['after_capCover'] } },
      }),
      { at: [260, 90], scale: 0.4 },
    ),
  },
});
