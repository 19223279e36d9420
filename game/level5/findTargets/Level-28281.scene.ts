// He is late and looks for twelve things, which he wears, stands on or carries. His wife never answers, as he telephones with his
// shoe. Nothing else there is his: he is in the wrong flat, and so is the child on his back in the wrong hands. The picture on the
// wall shows whose it is.

import { dot, line, group as moved, rect, shape } from '../../../art/draw.ts';
import { drawIcon, drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  collage,
  figure,
  picture,
  portrait,
  shadowless,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { amid, findTargets, type Hideout, unseen } from './findTargets.scene.ts';

const baby = portrait(person('baby', { mood: 'joy' }));
const neighbour = { wears: 'pyjamas', slots: { curlers: { look: 'curlersHat' } } } as const;
const family = collage(
  [drawing(() => rect(-66, -78, 132, 156, '#c9913f', 6) + rect(-56, -68, 112, 136, '#fff3d9', 3)), 0, 0],
  [portrait(person('woman', { ...neighbour, mood: 'joy' })), -6, 16, 86],
  [baby, 22, -36, 56],
);
/** In the colour of his skin. */
const hand = drawing(() =>
  drawIcon('raised-back-of-hand')
    .svg()
    .replace(/#ffc83d/gi, '#ffcfa8')
    .replace(/#d67d00/gi, '#e59d74'),
);
/** What he takes for his own moustache, a patch, a handkerchief and a full pocket. */
const moustache = drawing(
  () =>
    rect(-46, -7, 12, 14, '#f59ab0', 4) +
    rect(-36, -7, 60, 14, '#4a3024', 2) +
    line('-34,0 22,0', '#6a4a38', 3) +
    shape('24,-7,0 46,0,0 24,7,0', '#e9c08f') +
    shape('38,-3,0 46,0,0 38,3,0', '#2b2233'),
);
const patch = drawing(
  () =>
    rect(-30, -24, 60, 48, '#8a5430', 7, 'stroke="#d9a066" stroke-width="3" stroke-dasharray="7 5"') +
    rect(10, -7, 20, 14, '#6b3d20', 5) +
    rect(-24, -29, 40, 6, '#5fae46', 2),
);
/** His coat, which he has spread out as a mat. */
const mat = drawing(
  () =>
    shape(
      '-96,-34,0.1 96,-34,0.1 176,-16,0.3 168,8,0.3 106,-4 128,44,0.1 -128,44,0.1 -106,-4 -168,8,0.3 -176,-16,0.3',
      '#b87f86',
    ) +
    shape('-34,-34,0.1 0,-14 34,-34,0.1 22,-42,0.2 -22,-42,0.2', '#96606a') +
    line('0,-14 0,44', '#96606a', 4) +
    [-2, 14, 30].map(y => dot(12, y, 5, '#ffe08a')).join('') +
    line('-92,22 -52,22', '#96606a', 5) +
    line('52,22 92,22', '#96606a', 5),
);
/** The coat as it hangs, in the colours of the mat. */
const coat = drawing(() =>
  drawIcon('coat')
    .svg()
    .replace(/#ffdea7/gi, '#b87f86')
    .replace(/#f3ad61|#f3c07b|#e19747/gi, '#96606a'),
);
/** It lies under his bare foot, and rings. */
const ringing = drawing(() => moved('scale(1 0.5) rotate(-78)', drawIcon('mobile-phone').svg()));
const pocket = drawing(
  () =>
    rect(-18, -20, 36, 26, '#4aa8ff', 5) +
    line('18,-12 30,-10 28,2 18,2', '#4aa8ff', 6) +
    rect(-26, 0, 52, 46, '#4a78bd', 6, 'stroke="#3a639f" stroke-width="3"'),
);
type HisThing = readonly [Art | PropName, number, readonly [number, number], number, string, string, PropName?];
/** The picture, size, place on him, angle and name of each, his surprise, and what it is if that isn't seen. */
const ON_HIM = {
  hat: ['icon:billed-cap', 116, [4, 186], 0, '帽子', '头上？难怪今天高了一截'],
  glasses: ['icon:glasses', 146, [7, 112], 0, '眼镜', '戴着找了一早上'],
  pencil: [moustache, 84, [2, 58], 0, '铅笔', '我说这胡子怎么带橡皮', 'icon:pencil'],
  keys: ['icon:key', 54, [-66, 44], 200, '钥匙', '耳边叮叮响，我以为来钱了'],
  wallet: [patch, 56, [-34, -330], 5, '钱包', '我说这补丁怎么还能打开', 'wallet'],
  cup: [pocket, 54, [46, -244], 0, '水杯', '兜里鼓鼓的，我当是腿粗', 'cup'],
  tie: ['necktie', 46, [4, -180], 90, '领带', '当裤腰带系了，怪不得脖子凉快'],
} as const satisfies Readonly<Record<string, HisThing>>;
type Thing = keyof typeof ON_HIM;
/** On his face they lie close together. */
const SIZES: { readonly [thing: string]: readonly [number, number] } = {
  glasses: [130, 56],
  pencil: [108, 60],
  keys: [64, 92],
};

export default findTargets({
  id: 28281,
  name: '眼皮底下的东西',
  title: '帮他找齐12样东西',
  levelType: '找茬',
  set: { swipeReach: 80 },
  view: { at: [0, 60], width: 560 },
  unseen: 'plain',
  bubbles: {
    he: { at: [-128, 130], who: 'hisHead', tail: 'right', voice: 'man' },
    wife: { at: [-80, -400], who: 'phoneDull', voice: 'woman' },
    she: { at: [270, 130], tail: 'right', who: 'after_win_3', mood: 'angry' },
  },
  lines: {
    start: ['he', '喂，老婆，要迟到了，东西全没了'],
    start_2: ['he', '屋里翻遍了，没一样是我的'],
    last: ['he', '老婆咋老不吭声，光有一股味'],
    win: ['he', '齐了老婆，我带儿子出门了'],
    win_2: ['wife', '儿子在我怀里呢，你在谁家'],
    win_3: ['she', '我家，把孩子放下'],
  },
  vain: {
    he1: ['he', '别翻我，没看我正打电话吗'],
    cap: ['he', '这么小的帽子，谁买的'],
    specs: ['he', '这副不是我的，我看得可清楚了'],
    mug: ['he', '杯子也换了，老婆又乱花钱'],
    heel: ['he', '老婆啥时候爱穿高跟鞋了'],
    before_umbrella: { parasol: ['he', '这把没见过，我那把不知插哪儿了'] },
    after_umbrella: { parasol: ['he', '我有伞了，这把是谁的'] },
    telephone: ['he', '咱家啥时候装的座机'],
    family: ['he', '墙上这女的谁呀，老婆追星了'],
    shoeCover: ['he', '别掰我手，老婆生气了，半天没吭声'],
    worn: ['he', '这只在呢，那只不知道去哪了'],
  },
  picture: {
    hall: picture(backdrop('hallway')),
    mat: picture(mat, { at: [0, -268], size: [440, 150] }),
    ringing: picture(ringing, { at: [-62, -436], size: 96 }),
    family: picture(family, { at: [-264, 196] }),
    // All that lies about belongs to others.
    shelf: picture('wallShelf', { at: [285, 56], size: 160 }),
    cap: picture('icon:billed-cap', { stands: [248, 58], size: 62 }),
    specs: picture('icon:glasses', { stands: [324, 58], size: 66 }),
    mug: picture('icon:teacup-without-handle', { stands: [-330, -112], size: 52 }),
    telephone: picture('icon:telephone', { stands: [-262, -112], size: 70 }),
    heel: picture('highHeel', { stands: [190, -440], size: 70 }),
    parasol: picture('icon:closed-umbrella', { stands: [310, -440], size: 104 }),
  },
  targets: {
    child: {
      what: standee(person('baby', { mood: 'joy' }), 0.62),
      place: { stands: [-96, -140] },
      card: '儿子',
      icon: baby,
      tip: '点击他背后的宝宝',
      says: ['he', '我说我后背咋会打嗝'],
      behind: {
        brolly: picture('icon:closed-umbrella', { at: [0, 96], size: 320, angle: -45 }),
        he1: picture(
          amid({ motion: 'phone' }, person('clerk', { mood: 'worried', wears: 'casual', shoes: 'none' }), 1.25),
          {
            stands: [0, -450],
          },
        ),
        hisHead: area([100, 120], { at: [0, 90] }),
      },
    },
    coat: {
      what: unseen(220, 120),
      place: { at: [-110, -268] },
      twin: { what: unseen(220, 120), place: { at: [110, -268] } }, // on both sides of his legs
      card: '外套',
      icon: coat,
      tip: '点击他脚边的地垫',
      says: ['he', '我说这地垫咋还有袖子'],
    },
    ...(Object.fromEntries(
      Object.entries<HisThing>(ON_HIM).map(
        ([name, [what, size, at, angle, card, says, icon = what]]): [string, Hideout] => [
          name,
          {
            what: shadowless(what),
            place: { at, size, angle },
            size: SIZES[name] ?? [92, 92],
            card,
            icon,
            tip: toTap(card),
            says: ['he', says],
          },
        ],
      ),
    ) as { readonly [T in Thing]: Hideout }),
    umbrella: {
      what: unseen(90, 80),
      place: { at: [0, 272] },
      card: '雨伞',
      icon: 'icon:closed-umbrella',
      tip: '点击他头顶上的伞把',
      says: ['he', '插在背后呢，怪不得信号这么好'],
    },
    phone: {
      what: unseen(120, 80),
      place: { at: [-62, -430] },
      card: '手机',
      icon: 'icon:mobile-phone',
      tip: '点击他光脚踩着的手机',
      says: ['he', '我说脚咋一直麻，老婆打了八十个'],
    },
    shoe: {
      what: 'icon:running-shoe',
      place: { at: [98, 30], size: 124, angle: 70 },
      card: '鞋',
      tip: '左滑他捂着耳朵的手，|点击鞋',
      says: ['he', '我说电话里咋一股脚味'],
      cover: {
        what: touched(hand, { at: [94, 28], size: 116 }),
        gesture: 'left',
        quiet: true,
      },
    },
  },
  front: {
    worn: picture('icon:running-shoe', { at: [36, -440], size: 90 }),
    after_win_3: figure(person('woman', { ...neighbour, mood: 'angry', acts: { animation: 'handsOnHips' } }), {
      at: [262, -450],
      scale: 0.95,
      hidden: true,
    }),
  },
});
