// At the fun fair the children wait at the lost-and-found for their parents, who don't want to go home yet. One of those who
// wait has a moustache, and the tall man at the roller coaster is two boys. The mounted policewoman looks out of a painted wall.
// When all are back, the policeman is gone.

import { dot, line, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person, type RoleName } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  headOf,
  type Piece,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * Taken from the second parameter of `person`, so it follows that signature; NonNullable removes
 * the undefined that an optional parameter brings.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * The options are spread after the joyful mood, so a mood passed in wins: the policewoman with
 * 'shocked' is shocked, the father with {} is joyful. The waiting children are made by it too,
 * with 'bored' and 0.38.
 */
const adult = (role: RoleName, options: Options = {}, scale = 0.4): Art =>
  standee(person(role, { mood: 'joy', ...options } as Options), scale);
/**
 * The castle comes before the pile and the bucket after it, so sand covers the foot of the castle
 * but not the bucket.
 */
const sandpit = collage(['icon:castle', -56, 50, 70], ['sandPile', 0, 0, 200], ['icon:bucket', 84, -24, 50]);
/**
 * Seven rows, from nine balls at the bottom to three at the top. (8 - row) / 2 is the middle index
 * of a row, which centres it: row 0 runs from -84 to 84, row 6 from -21 to 21. Steps of 21 are
 * less than the width of 26, so the balls overlap without gaps. Neighbours in a row differ in
 * colour, since the index moves by 3 modulo 4.
 */
const balls = drawing(() =>
  repeat(7, row =>
    repeat(9 - row, i =>
      dot((i - (8 - row) / 2) * 21, -row * 17, 13, ['#f2455f', '#ffc93a', '#4aa8ee', '#3fbf7f'][(i * 3 + row) % 4]!),
    ),
  ),
);

/** Whoever wants to ride has to be as tall as the line. */
const coat = drawing(
  () =>
    shape('-20,-104,0 20,-104,0 38,-60 42,0,0 -42,0,0 -38,-60', '#8d6a4d') +
    line('0,-100 0,-2', '#6c4d38', 3) +
    dot(8, -22, 4, '#f2d9a8'),
);
/**
 * The order of the layers makes the joke: the coat covers the lower boy, his head is drawn once
 * more over it, and a second piece of coat closes below his face, so that he peeps out between the
 * buttons. The head with the moustache comes last, on top. He is no target: he stands in `picture`
 * and has an answer in `vain`.
 */
const twoBoys = collage(
  [standee(person('schoolboy'), 0.24), 0, 0],
  [coat, 0, 26],
  [headOf(person('schoolboy')), 0, 30, 40],
  [drawing(() => shape('-39,-50,0 0,-44 39,-50,0 42,0,0 -42,0,0', '#7d5c42') + dot(0, -26, 4, '#f2d9a8')), 0, -1],
  [
    headOf(person('boy', { mood: 'smug', slots: { beard: { look: 'moustache', color: 'black' } } } as Options)),
    0,
    104,
    74,
  ],
);
/** A painted rider, with a hole for the face of whoever wants to be photographed. */
const wall = collage(
  [
    drawing(
      () =>
        rect(-96, -106, 192, 212, '#b9804f', 8) +
        rect(-86, -96, 172, 192, '#a9dcf2', 4) +
        rect(-86, 62, 172, 34, '#8fcf7c') +
        shape('-18,-32 6,-32 20,-16 24,30,0 -36,30,0 -32,-16', '#d2474f') +
        line('-6,-28 -6,26', '#ffd35a', 5),
    ),
    0,
    0,
  ],
  ['icon:horse', 6, -34, 130],
  [drawing(() => line('0,-18 4,12', '#d2474f', 15) + line('4,14 -4,20', '#5a3a33', 13)), 2, -26],
  [headOf(person('woman', { hair: 'bun', hairColor: 'black' } as Options)), -6, 56, 66],
);

/**
 * Two halves, so that the grandmother can be put between them in the collage and the ring goes
 * round her.
 */
const hoop = (part: 'back' | 'front') => drawProp('hulaHoop', { part });

/** A ride with a rider, which stays there without him: the ride, how large, the rider, how high, and whether he sits behind it. */
const ride = (what: Art | PropName, size: number, rider: Art, high: number, isBehind = false) => {
  // Later pieces lie over earlier ones, so in this order the rider is in front of his ride.
  const pieces: Piece[] = [
    [what, 0, 0, size],
    [rider, 0, high],
  ];
  // Reversed, the rider is drawn first and the ride hides part of him, as with the father at 104
  // behind the Ferris wheel. `left` is the same ride at the same size; the scene puts it at the
  // same place in `picture`, so the ride is still there when the parent has gone to the children.
  return { what: collage(...(isBehind ? pieces.toReversed() : pieces)), left: collage([what, 0, 0, size]) };
};
/**
 * The explicit undefined gives both kinds of parent the same shape: `rides` reads `left` from all
 * of them and skips those without one.
 */
const alone = (what: Art) => ({ what, left: undefined });

/** The role of each, his ride, his place, his name in a tip, and why he can't come yet. */
const PARENTS = {
  dad1: [
    'father',
    ride('icon:ferris-wheel', 230, adult('father', {}, 0.18), 104, true),
    [-250, 34],
    '摩天轮顶上的爸爸',
    'man',
    '我恐高，所以闭着眼再坐一圈',
  ],
  mum1: [
    'mother',
    ride('icon:carousel-horse', 140, adult('mother', { pose: 'sit' }), 60, true),
    [-40, 30],
    '骑木马的妈妈',
    'woman',
    '孩子太小，我替他骑',
  ],
  dad2: [
    'worker',
    ride('icon:roller-coaster', 200, adult('worker', { pose: 'hang' }, 0.26), 60),
    [170, 50],
    '过山车上举手的爸爸',
    'man',
    '排了两小时，下来还得再排',
  ],
  mum2: [
    'beauty',
    alone(collage([adult('beauty', { hair: 'wavy' }), 0, 0], ['cottonCandy', 4, 44, 110])),
    [-310, -180],
    '脸埋在棉花糖里的妈妈',
    'woman',
    '我减肥，这是空气',
  ],
  dad3: [
    'clerk',
    ride(balls, 190, adult('clerk', { pose: 'floor' }, 0.34), 8, true),
    [-150, -190],
    '球堆顶上的黑头发',
    'man',
    '我腰不好，球里软和',
  ],
  mum3: [
    'teacher',
    ride('icon:playground-slide', 170, adult('teacher', { pose: 'sit' }, 0.38), 34, true),
    [20, -200],
    '滑滑梯的妈妈',
    'woman',
    '刚才卡住了，不怪我，是滑梯窄',
  ],
  dad4: [
    'farmer',
    alone(
      collage(
        ['icon:balloon', -14, 74, 70],
        ['icon:balloon', 26, 84, 70],
        [adult('farmer', { pose: 'hang' }, 0.2), 0, 0],
        ['cloud', 0, -14, 150],
      ),
    ),
    [70, 190],
    '长着气球的云',
    'man',
    '气球给孩子买的，我试试结不结实',
  ],
  mum4: [
    'nurse',
    ride(
      'icon:fountain',
      170,
      adult('nurse', { slots: { gun: { icon: 'water-pistol', at: 'handRight', size: 120 } } } as Options, 0.3),
      60,
      true,
    ),
    [170, -190],
    '喷泉后面的妈妈',
    'woman',
    '谁家孩子，敢滋我',
  ],
  dad5: [
    'athlete',
    alone(
      standee(animal('bear', { mood: 'joy', slots: { watch: { icon: 'watch', at: 'handRight', size: 70 } } }), 0.45),
    ),
    [300, -190],
    '戴手表的大熊',
    'man',
    '玩偶服借我穿十分钟，就十分钟',
  ],
  mum5: [
    'maid',
    ride(sandpit, 200, adult('maid', { pose: 'floor' }, 0.27), 4, true),
    [-130, -370],
    '沙堆上的丸子头',
    'woman',
    '城堡还差个阳台',
  ],
  dad6: [
    'boss',
    alone(
      standee(
        person('schoolboy', { mood: 'bored', slots: { beard: { look: 'moustache', color: 'black' } } } as Options),
        0.42,
      ),
    ),
    [224, -655],
    '长胡子的小学生',
    'man',
    '装小孩，门票半价呀',
  ],
  mum6: [
    'oldWoman',
    alone(collage([hoop('back'), 0, -12, 116], [adult('oldWoman'), 0, 0], [hoop('front'), 0, -40, 116])),
    [170, -385],
    '转呼啦圈的奶奶',
    'oldWoman',
    '爸妈没找着，奶奶也不回去',
  ],
} as const satisfies Readonly<
  Record<
    string,
    readonly [RoleName, ReturnType<typeof ride> | ReturnType<typeof alone>, readonly [number, number], string, ...Says]
  >
>;
/**
 * Object.fromEntries forgets which keys it was given; the cast of the targets gets them back from
 * here.
 */
type Parent = keyof typeof PARENTS;
/** They have brought along what they speak of. */
const HOLDS: { readonly [parent: string]: Options['slots'] } = {
  mum2: { candy: { icon: 'draw:cottonCandy', at: 'head', size: 170, dx: 14, dy: 50 } },
  dad4: { balloon: { icon: 'balloon', at: 'head', size: 190, dx: 20, dy: -15 } },
};

/**
 * The index makes the name: 2 is `kid2`, to whom a line in `vain` belongs, so a new order would
 * give the lines to others. The first girl is `before_win` instead, and her counterpart
 * `girlRides` waits in the hidden `after_win`.
 */
const KIDS = ['girl', 'boy', 'schoolgirl', 'schoolboy', 'baby', 'girl'] as const;
/**
 * Six places, 90 apart, from -325 to 125. The moustached pupil at 224 stands almost where a
 * seventh would be.
 */
const kidAt = (i: number) => [-325 + i * 90, -655] as const;
/**
 * Two adults go behind one child, 27 to either side and 65 higher: 0 and 1 to -352 and -298, 10
 * and 11 to 98 and 152. The index is the order in PARENTS, so dad3 and mum3 (4 and 5) come to
 * `kid2`, who has spoken of dad3. Whoever reorders the parents separates them from their children,
 * and a thirteenth would find no child there.
 */
const behind = (i: number) => [kidAt(Math.floor(i / 2))[0] + (i % 2 ? 27 : -27), -590] as const;

/**
 * The twelve of PARENTS and the partner behind the wall make the 13 of the title, which has to be
 * changed along with them. Several names are put together from keys: the bubble `truant` points at
 * `dad2Ride`, which exists because dad2 has a ride that stays. In the end the girl and the officer
 * take the places of mum1 and dad2, read from PARENTS, so they move along when those are moved.
 */
export default findTargets({
  id: 26174,
  name: '游乐园里找人',
  title: '找到13个贪玩的大人',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, -130], width: 740 },
  unseen: 'plain',
  bubbles: {
    officer: { at: [322, -395], who: 'officerSk', tail: 'right' },
    kid: { at: [-200, -500], who: 'kid1', voice: 'girl' },
    rider: { at: [-20, 216], who: 'girlRides', tail: 'right', voice: 'girl' },
    truant: { at: [72, 235], who: 'dad2Ride', tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['officer', '谁家大人走丢了'],
    last: ['officer', '我搭档骑马巡逻去了，哪来的马'],
    win: ['rider', '谁家警察走丢了'],
    win_2: ['truant', '我在上班，上面看得远'],
  },
  vain: {
    partnerCover: ['woman', '我是画上的，画得像吧'],
    before_dad3: { kid2: ['girl', '我爸的头发是黑的，球有黑的吗'] },
    before_dad4: { kid3: ['boy', '我爸抓着气球，越走越高'] },
    before_mum5: { kid4: ['baby', '我妈扎丸子头，挖着挖着没了'] },
    before_dad6: { kid5: ['girl', '我们没丢，就是有人扎脸'] },
    before_dad5: { kids: ['kid', '我爸上厕所都看手表'] },
    kids: ['kid', '我作业还没写，他们还没玩够'],
    bear: ['', '我是真熊，我也找我爸'],
    twoBoys: ['boy', '我是大人，我俩都是大人'],
    officerSk: ['officer', '我在上班，我不玩，真不玩'],
  },
  picture: {
    meadow: picture(backdrop('meadow', 'festive')),
    rides: group(
      Object.fromEntries(
        Object.entries(PARENTS).flatMap(([name, [, { left }, stands]]) =>
          left ? [[`${name}Ride`, picture(left, { stands })]] : [],
        ),
      ),
    ),
    twoBoys: picture(twoBoys, { stands: [326, -22] }),
    bear: picture(standee(animal('bear', { mood: 'happy' }), 0.45), { stands: [50, -420] }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(PARENTS).map(([name, [role, { what }, stands, where, ...says]], i): [string, Hideout] => [
        name,
        {
          what,
          found: adult(role, { mood: 'shy', slots: HOLDS[name] } as Options, 0.36),
          place: { stands },
          foundAt: { stands: behind(i) },
          tip: toTap(where),
          says,
        },
      ]),
    ) as { readonly [P in Parent]: Hideout }),
    partner: {
      what: adult('policewoman', { mood: 'shocked' }, 0.35),
      found: adult('policewoman', { mood: 'shy' }, 0.34),
      place: { stands: [-272, -376] },
      foundAt: { stands: [224, -440] },
      tip: '左滑画着马的木板，|点击木板后面的女警察',
      says: ['woman', '我在巡逻，骑马巡逻'],
      cover: {
        what: touched(wall, { at: [-272, -246], scale: 0.8 }),
        gesture: 'left',
        quiet: true,
      },
    },
  },
  front: {
    kids: group(
      Object.fromEntries(
        KIDS.map((kid, i) => [
          i === 0 ? 'before_win' : `kid${i}`,
          picture(adult(kid, { mood: 'bored' }, 0.38), { stands: kidAt(i) }),
        ]),
      ),
    ),
    after_win: group(
      {
        girlRides: picture(
          ride(
            'icon:carousel-horse',
            140,
            adult('girl', {
              pose: 'sit',
              slots: { horn: { icon: 'megaphone', at: 'handRight', size: 130 } },
            } as Options),
            60,
            true,
          ).what,
          { stands: PARENTS.mum1[2] },
        ),
        officerRides: picture(ride('icon:roller-coaster', 200, adult('policeman', { pose: 'hang' }, 0.3), 60).what, {
          stands: PARENTS.dad2[2],
        }),
      },
      { hidden: true },
    ),
    old_win: group({
      officerSk: figure(person('policeman', { slots: { horn: { icon: 'megaphone', at: 'handLeft', size: 100 } } }), {
        at: [322, -655],
        scale: 0.5,
      }),
    }),
  },
});
