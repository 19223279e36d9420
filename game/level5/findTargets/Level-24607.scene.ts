// It is the year of the rabbit. Not all that has long ears at the lantern fair is one, and some have left theirs at home: a riddle,
// a misspelt sign, stars that nobody has joined. Only one is alive, until the moon's own comes down for a sugar figure.
// She has switched off the light behind her.

import { dot, line, oval, recoloured, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  type Piece,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { findTargets } from './findTargets.scene.ts';

/**
 * Two ears mirrored about x = 0, standing on y = 0 because y grows downwards in a drawing. The
 * same pair goes on objects of any size, since like() scales it to 0.55 of the object.
 */
const ears = (colour: string, inner = '#ffb3c7') =>
  drawing(
    () =>
      [-1, 1]
        .map(side => {
          // The pivot is the foot of the ear, (18, 0) or (-18, 0), so both feet stay put while the
          // tips lean outwards by 10 degrees. The inner oval takes the same turn, or it would slip
          // out of the outer one.
          const turn = `transform="rotate(${side * 10} ${side * 18} 0)"`;
          return oval(side * 18, -30, 11, 34, colour, turn) + oval(side * 18, -28, 5, 24, inner, turn);
        })
        .join('') as string,
  );
/**
 * Eyes, nose and cheeks without a head, so that it fits on whatever was mistaken for a rabbit. The
 * scissors get it directly, the bun and the turnip through like().
 */
const face = drawing(
  () =>
    dot(-16, 0, 5, '#402a32') +
    dot(16, 0, 5, '#402a32') +
    oval(0, 9, 6, 4, '#ff7f9f') +
    oval(-26, 10, 7, 4, '#ffb3c7') +
    oval(26, 10, 7, 4, '#ffb3c7'),
);

/** Looks like a rabbit, and once somebody has seen it, even more so. */
const like = (what: Art | PropName, size: number, faceAt: number, earsAt?: number, colour = '#ffffff') => {
  // Ears come first in the list and the object after them, then the face in the found state. An
  // earsAt of 0 counts as no ears at all, just like leaving it out. For the bun, size 100 gives
  // ears of 55 and a face of 42; the donkey lantern takes `what` alone and so never gets a face.
  const parts: Piece[] = [...(earsAt ? ([[ears(colour), 0, earsAt, size * 0.55]] as const) : []), [what, 0, 0, size]];
  return { what: collage(...parts), found: collage(...parts, [face, 0, faceAt, size * 0.42]) };
};

/**
 * One oval for the body and two for the ears, all in a single colour so that they merge into one
 * outline. It is laid on a yellow square, which serves as the lit window.
 */
const shade = drawing(
  () => oval(0, 26, 34, 24, '#4a3558') + oval(-14, -22, 9, 34, '#4a3558') + oval(16, -20, 9, 34, '#4a3558'),
);
/**
 * Its two leaves already do for ears, which is why the target calls like() without earsAt and just
 * gains a face when found.
 */
const turnip = drawing(
  () =>
    oval(-16, -62, 12, 36, '#57b44b', 'transform="rotate(-16 -16 -40)"') +
    oval(16, -62, 12, 36, '#6cc75e', 'transform="rotate(16 16 -40)"') +
    oval(0, 10, 44, 46, '#fffaf2') +
    oval(0, 56, 8, 16, '#fffaf2'),
);

/** A riddle to be guessed, as at every lantern fair. */
const riddle = (...rows: readonly string[]) =>
  drawing(
    () =>
      rect(-62, -50, 124, 100, '#ffe9c2', 6, 'stroke="#e0313a" stroke-width="5"') +
      rows.map((row, i) => written(row, -54, i * 28 - 42, 108, 26, i < 2 ? '#4a3558' : '#e0313a')).join(''),
  );
/** The hours of the day are called after animals. */
const hour = (sign: string) =>
  drawing(
    () =>
      rect(-5, 0, 10, 60, '#8a5a34') +
      rect(-32, -38, 64, 64, '#f0d3a2', 8) +
      written(sign, -26, -32, 52, 52, '#4a3558'),
  );

/** Riddles hang on it. */
const rack = drawing(
  () => rect(0, 0, 126, 7, '#8a5a34', 3) + rect(4, 0, 7, 150, '#8a5a34') + rect(115, 0, 7, 150, '#8a5a34'),
);

/** Nobody has joined these stars yet. */
const STARS = '0,52 -34,34 -30,4 -40,-58 -10,-6 10,-6 40,-58 30,4 34,34'.split(' ');
/**
 * Ready-made markup rather than a drawing, because both states of the constellation put these same
 * dots into their own drawing.
 */
const stars = STARS.map(star => {
  // An entry such as '-34,34' becomes x = -34 and y = 34. The exclamation marks below rely on
  // every entry being a full pair.
  const [x, y] = star.split(',').map(Number);
  return dot(x!, y!, 5, '#ffe08a');
}).join('');
/**
 * Leaves 10 around the centres of the outermost stars: they reach from -40 to 40 across and from
 * -58 to 52 down. Both states share this box, so joining the stars doesn't shift or resize them.
 */
const room = () => ({ x: -50, y: -68, width: 100, height: 130 });
/**
 * The found state repeats the first star at the end of the list, so nine stars give nine strokes
 * and a closed outline. The strokes are drawn before the dots, which therefore stay whole. The
 * target spreads this object and adds its place and words.
 */
const constellation = {
  what: drawing(() => stars, room),
  found: drawing(() => line([...STARS, STARS[0]].join(' '), '#ffe08a', 3) + stars, room),
};
/** One stroke too many turns "free" into a rabbit. */
const sale = (text: string) =>
  drawing(
    () =>
      rect(-66, -22, 132, 44, '#ffe9c2', 6, 'stroke="#e0313a" stroke-width="4"') +
      written(text, -58, -16, 116, 32, '#e0313a'),
  );
/**
 * All that tells this bun from an ordinary one before it is found. Afterwards like() supplies a
 * face and ears instead, so these are not used there.
 */
const redEyes = drawing(() => dot(-14, 0, 5, '#e0313a') + dot(14, 0, 5, '#e0313a'));
/**
 * The one part of the living rabbit to be seen at first. The whole animal then appears at foundAt,
 * 76 further left, since it needs more room than its tail.
 */
const tail = drawing(() => dot(0, 0, 20, '#ffffff') + dot(-13, 9, 12, '#ffffff') + dot(-11, -11, 12, '#ffffff'));

/**
 * The water is a smaller oval inside the rim and has to be drawn after it, or the rim would cover
 * it. In both states of the jar target the vat is the last piece, after the legs or the scholar,
 * so that they seem to stick in it.
 */
const vat = drawing(
  () =>
    shape('6,12,0 114,12,0 108,72 84,118,0 36,118,0 12,72', '#8a5f46') +
    oval(60, 12, 57, 13, '#6d4836') +
    oval(60, 13, 48, 9, '#7fc3ea'),
);

/** A dormer in the roof, with a light in it. */
const dormer = drawing(
  () =>
    rect(-84, -76, 168, 160, '#5b4a63') +
    rect(-66, -66, 132, 132, '#8a5a34', 4) +
    shape('-112,-72,0 0,-128,0 112,-72,0', '#3f3a63'),
);

/** On its stick. */
const sugarRabbit = drawing(() => {
  // Read as four rows of five: red stays, green is multiplied by 0.69, blue by 0.19, and opacity
  // stays. White thus comes to 255, 176, 48, which is #ffb030, the tint of the sugar target on the
  // stall. The two have to change together.
  const amber = '1 0 0 0 0 0 0.69 0 0 0 0 0 0.19 0 0 0 0 0 1 0';
  return rect(-4, -30, 8, 140, '#f0dcb4', 3) + recoloured(amber, collage(['icon:bunny', 0, 0, 96]).svg());
});

/**
 * The title promises fifteen, and that is the number of targets below; adding or dropping one
 * means changing the title too. What is under `vain` answers a tap without counting, and its keys
 * repeat names from `picture`. The moon rabbit waits under a cloud that is swiped sideways, and
 * answers with its `early` line before its turn. The group after_win starts hidden. Its dark disc
 * has a radius of 95, half the moon's size of 190, and the same centre, so it covers the moon
 * exactly. The second winning line is spoken by `guest`, who stands in that group.
 */
export default findTargets({
  id: 24607,
  name: '灯会上找兔子',
  title: '找到15只兔子',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [-60, -410], width: 560 },
  unseen: 'plain',
  bubbles: {
    seller: { at: [240, -60], who: 'sellerSk', tail: 'right' },
    rabbit: { at: [54, -210], who: 'guest', tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['seller', '灯油涨价，今晚全靠月亮'],
    start_2: ['seller', '兔子十五只，地上会跑的就一只'],
    last: ['', '还差一只，地上真没了'],
    win: ['seller', '咋黑了，谁把月亮关了'],
    win_2: ['rabbit', '我呀，下班随手关灯'],
  },
  vain: {
    donkey: ['man', '我是驴灯，驴年才点呢'],
    tiger: ['seller', '寅时归老虎管'],
    dragon: ['seller', '辰时归龙管'],
    elephant: ['seller', '这条谜底是大象'],
  },
  picture: {
    street: picture(backdrop('ancientStreet', 'moonless')),
    dormer: picture(dormer, { at: [-30, 58] }),
    moon: picture(drawProp('moon', { full: true }), { at: [0, 250], size: 190 }),
    stall: picture('stall', { stands: [240, -290], scale: 0.8 }),
    rack: picture(rack, { at: [40, -152] }),
    table: picture('table', { stands: [-160, -200], size: 116 }),
    donkey: picture(like('icon:red-paper-lantern', 120, 4, 66, '#9a8f96').what, { at: [-176, 110] }),
    elephant: picture(riddle('长鼻子', '大耳朵', '猜动物'), { at: [250, 100] }),
    tiger: picture(hour('寅'), { at: [148, -600] }),
    dragon: picture(hour('辰'), { at: [304, -600] }),
  },
  targets: {
    moonRabbit: {
      what: standee(animal('rabbit', { mood: 'sleepy' }), 0.32),
      found: standee(
        animal('rabbit', { mood: 'joy', slots: { cup: { icon: 'bubble-tea', at: 'handRight', size: 120 } } }),
        0.4,
      ),
      place: { stands: [0, 170] },
      tip: '左滑月亮前面的云，|点击兔子',
      says: ['girl', '下面好热闹，给我留个糖人'],
      cover: {
        what: touched(drawProp('cloud', { dark: true }), { at: [0, 236], size: 250 }),
        gesture: 'sideways',
        early: ['girl', '先找地上的，我在加班'],
      },
    },
    stars: {
      ...constellation,
      place: { at: [-270, 250] },
      tip: '点击左上角连成兔子的星星',
      says: ['baby', '站了一万年，总算有人连我'],
    },
    sale: {
      what: sale('兔费试吃'),
      found: sale('免费试吃'),
      place: { at: [-190, -34] },
      tip: '点击写着“兔费试吃”的招牌',
      says: ['woman', '就多写一点，咋蹦出只兔子'],
    },
    baby: {
      what: standee(person('baby', { slots: { hat: { look: 'bunnyEarsHat' } } }), 0.6),
      found: standee(person('baby', { mood: 'joy', slots: { hat: { look: 'bunnyEarsHat' } } }), 0.6),
      place: { stands: [-318, -262] },
      tip: '点击长着长耳朵的宝宝',
      says: ['baby', '奶奶说，这是老虎耳朵'],
    },
    shadow: {
      what: collage(['icon:yellow-square', 0, 0, 130], [shade, 0, -6, 100]),
      place: { at: [-30, 36] },
      tip: '点击窗户上的影子',
      says: ['girl', '这是我的手，手酸了'],
    },
    bun: {
      what: collage(['steamedBun', 0, 0, 100], [redEyes, 0, -4, 38]),
      found: like('steamedBun', 100, -4, 34).found,
      place: { stands: [-160, -136] },
      tip: '点击桌上红眼睛的馒头',
      says: ['woman', '面发得慢，耳朵刚长出来'],
    },
    riddle: {
      what: riddle('红眼睛', '短尾巴', '猜动物'),
      found: collage([riddle('', '', ''), 0, 0], ['icon:rabbit-face', 0, 0, 84]),
      place: { at: [40, -196] },
      tip: '点击写着“红眼睛”的灯谜',
      says: ['woman', '猜对了，谜底就是兔子'],
    },
    sugar: {
      what: collage(['icon:chopsticks', 0, -50, 10], ['icon:bunny', 0, 0, 96]),
      found: collage(['icon:bunny', 0, 0, 110]),
      place: { at: [150, -150], tint: '#ffb030' },
      tip: '点击摊上的兔子糖人',
      says: ['oldMan', '舔一口五文，看一眼免费'],
    },
    scissors: {
      what: collage(['icon:scissors', 0, 0, 120]),
      found: collage(['icon:scissors', 0, 0, 120], [face, 0, 0, 46]),
      place: { at: [30, -570] },
      tip: '点击倒立的剪刀',
      says: ['woman', '窗花没剪完，我先站会儿'],
    },
    jar: {
      what: collage(['icon:leg', -22, 62, 90, 176], ['icon:leg', 22, 62, 90, 184], [vat, 0, 0, 150]),
      found: collage([standee(person('scholar', { mood: 'dizzy' }), 0.5), 0, 60], [vat, 0, 0, 150]),
      place: { stands: [-205, -395] },
      tip: '点击水缸里像耳朵的两只脚',
      says: ['man', '捞月亮，把自己捞进去了'],
    },
    turnip: {
      ...like(turnip, 130, -10),
      place: { stands: [-20, -350] },
      tip: '点击两片叶子的萝卜',
      says: ['girl', '兔子爱吃我，我就长得像它'],
    },
    hour: {
      what: hour('卯'),
      found: collage([hour('卯'), 0, 0], ['icon:rabbit-face', 0, 50, 60]),
      place: { at: [226, -600] },
      tip: '点击写着“卯”字的木牌',
      says: ['oldMan', '寅虎卯兔，读过书的呀'],
    },
    hair: {
      what: standee(person('servant', { view: 'back' }), 0.62),
      found: standee(person('servant', { mood: 'shy' }), 0.62),
      place: { stands: [-300, -620] },
      tip: '点击梳着两个发髻的姑娘',
      says: ['woman', '梳了一早上，你说像兔子'],
    },
    official: {
      what: standee(
        person('official', { mood: 'asleep', slots: { ears: { look: 'bunnyEarsHat', color: 'black' } } }),
        0.6,
      ),
      found: standee(
        person('official', { mood: 'shocked', slots: { ears: { look: 'bunnyEarsHat', color: 'black' } } }),
        0.6,
      ),
      place: { stands: [-112, -640] },
      tip: '点击官帽上长耳朵的大人',
      says: ['man', '我闺女给安的，别告诉皇上'],
    },
    alive: {
      what: tail,
      found: standee(animal('rabbit', { mood: 'joy' }), 0.5),
      place: { at: [222, -424] },
      size: [80, 80],
      foundAt: { stands: [146, -446] },
      behind: { greens: picture('icon:leafy-green', { at: [300, -405], size: 160 }) },
      tip: '点击青菜后面露出来的短尾巴',
      says: ['boy', '总算有人找到真的了'],
    },
  },
  front: {
    sellerSk: figure(person('oldMan', { wears: 'scholar', color: 'brown' }), { at: [240, -330], scale: 0.5 }),
    after_win: group(
      {
        night: picture(
          drawing(() => rect(-450, -800, 900, 1600, '#1b1638')),
          { at: [0, 0], opacity: 150 },
        ),
        dark: picture(
          drawing(() => dot(0, 0, 95, '#4b4675')),
          { at: [0, 250] },
        ),
        guest: picture(
          standee(
            animal('rabbit', { mood: 'joy', slots: { treat: { icon: sugarRabbit, at: 'handLeft', size: 150 } } }),
            0.62,
          ),
          { stands: [44, -490] },
        ),
      },
      { hidden: true },
    ),
  },
});
