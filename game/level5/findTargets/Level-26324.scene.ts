// He has heard that one can pick up bargains here, which is said with the same word as leaks. He finds twelve, and they water
// his garden all at once.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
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
import { findTargets, type Hideout } from './findTargets.scene.ts';

const ink = drawing(() => dot(0, 0, 7, '#3a3350') + dot(10, -12, 4, '#3a3350'));
const rice = drawing(() => [0, 9, -8, 3, -4].map((x, i) => dot(x, -i * 5, 3.4, '#fff7e0')).join(''));
const crumbs = drawing(() => [0, 12, -10].map((x, i) => rect(x, -i * 6, 8, 7, '#7a3d12', 2)).join(''));
const water = 'icon:droplet';

/** A thing, and what runs out of it: where, and how large that is. */
const leaking = (what: Art | PropName, size: number, leak: Art | PropName, x: number, drop = 30) => {
  const { width, height } = artOf(what).box();
  const low = -(size * height) / Math.max(width, height) / 2;
  const thing: Piece = [what, 0, 0, size];
  return {
    what: collage(thing, [leak, x, low - 10, drop]),
    found: collage(thing, [leak, x, low - 8, drop], [leak, x - 18, low - 22, drop], [leak, x + 16, low - 26, drop]),
  };
};

/** Where it lies, its name on the card, and how it is praised. */
const BARGAINS = {
  bucket: [leaking('icon:bucket', 100, water, 10), [-290, 30], '漏底水桶', '提到家剩半桶，省力'],
  teapot: [leaking('icon:teapot', 104, water, -20), [-140, 50], '漏嘴茶壶', '走到哪泡到哪'],
  umbrella: [leaking('icon:umbrella', 110, water, 26), [150, 60], '漏雨伞', '晴天打，一滴不漏'],
  boot: [leaking('icon:hiking-boot', 100, water, 14), [300, 20], '漏水靴', '能进就能出，公平'],
  basin: [leaking('basin', 120, water, 0), [-200, -120], '漏水盆', '洗完脚不用倒水'],
  vase: [leaking('icon:amphora', 100, water, 6), [-50, -110], '漏水花瓶', '花不怕涝'],
  wallet: [leaking('wallet', 96, 'icon:coin', 16, 28), [100, -110], '漏财钱包', '钱花得快，以后不怪你'],
  sack: [leaking('sack', 110, rice, 20, 26), [250, -130], '漏米袋', '你走到哪，鸡跟到哪'],
  pen: [leaking('icon:fountain-pen', 90, ink, -24, 20), [-310, -270], '漏墨钢笔', '写得快，一滴一个字'],
  snack: [leaking('snackBag', 96, crumbs, 10, 24), [-140, -290], '漏底薯片', '吃不胖，全漏了'],
  tyre: [leaking('tyre', 110, 'wind', 10, 50), [30, -290], '漏气轮胎', '越骑越稳，最后不用骑'],
} as const satisfies Readonly<
  Record<string, readonly [Pick<Hideout, 'what' | 'found'>, readonly [number, number], string, string]>
>;
type Bargain = keyof typeof BARGAINS;
const rug = (colour: string) =>
  drawing(
    () =>
      rect(-360, -70, 720, 140, colour, 10) + rect(-350, -60, 700, 120, 'none', 6, 'stroke="#fff2d6" stroke-width="5"'),
  );

export default findTargets({
  id: 26324,
  name: '捡漏小能手',
  title: '捡12样会漏的',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, -60], width: 720 },
  unseen: 'plain',
  bubbles: {
    he: { at: [-250, 170], voice: 'man' },
    seller: { at: [230, 170], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['he', '听说这里能捡漏'],
    start_2: ['seller', '能，都漏'],
    last: ['seller', '就剩一样漏的，我自己用着呢'],
    win: ['he', '凑齐了，浇菜地一趟就够'],
  },
  vain: {
    cup: ['seller', '这杯子不漏，所以贵'],
    violin: ['seller', '小提琴不漏，就是跑调'],
    lamp: ['seller', '台灯不漏，它漏电'],
    chair: ['seller', '凳子结实，我坐过'],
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
    cup: picture('cup', { at: [10, 40], size: 84 }),
    violin: picture('icon:violin', { at: [-312, -120], size: 76 }),
    lamp: picture('lamp', { at: [170, -280], size: 100 }),
    chair: picture('stool', { at: [300, -290], size: 100 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(BARGAINS).map(([name, [looks, at, card, says]]): [string, Hideout] => [
        name,
        { ...looks, place: { at }, card, tip: `点击${card}`, says: ['seller', says] },
      ]),
    ) as { readonly [B in Bargain]: Hideout }),
    cap: {
      what: shadowless(collage()),
      found: shadowless(collage()),
      place: { at: [300, 170], size: [130, 120] },
      card: '漏风帽子',
      icon: collage(['icon:top-hat', 0, 0, 100], [drawing(() => dot(0, 0, 11, '#bfe3f5')), 8, 12]),
      tip: '上滑老板的帽子，再点击帽子',
      says: ['seller', '透气，三十年没捂过头'],
      cover: {
        what: touched([150, 90], { at: [256, 262] }),
        gesture: 'up',
      },
    },
  },
  front: {
    heSk: figure(person('father', { mood: 'happy', acts: { at_win: { motion: 'jump', mood: 'joy' } } }), {
      at: [-280, 90],
      scale: 0.4,
    }),
    sellerSk: figure(
      person('oldMan', {
        wears: 'overalls',
        mood: 'smug',
        slots: {
          before_capCover: { look: 'topHat' },
          after_capCover: { icon: 'top-hat', at: 'handRight', size: 170, hidden: true },
        },
        acts: { at_cap: { motion: 'laugh', mood: 'joy', hides: ['after_capCover'] } },
      }),
      { at: [260, 90], scale: 0.4 },
    ),
    after_win: group(
      Object.fromEntries(
        Array.from({ length: 6 }, (_, i) => [
          `cabbage${i}`,
          picture(collage(['icon:leafy-green', 0, 0, 100], ['drops', 0, 80, 60]), { stands: [-310 + i * 124, -455] }),
        ]),
      ),
      { hidden: true },
    ),
  },
});
