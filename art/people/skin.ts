// The bare figure: head, trunk, limbs and plain underwear.
import {
  dark,
  flip,
  light,
  line,
  mirrored,
  type Outline,
  oval,
  type Points,
  pair,
  points,
  shape,
  tube,
} from '../draw.ts';
import { type Figure, GROUND, type Measures, type Piece } from './body.ts';
import { around, drape, limbs, trunk } from './cut.ts';

export const faceOutline = ({ jaw, cheeks = 0 }: Measures): Points => [
  [0, -64],
  [40, -50],
  [57, -10],
  [55 + cheeks * 5, 18],
  [37 + jaw * 8 + cheeks * 8, 45 + jaw * 2],
  [15 + jaw * 8, 58 + jaw * 2],
  [0, 60 + jaw * 2],
];
const ear = (m: Measures, x: number) => oval(x, 6, 11, 13, m.skin) + oval(x * 1.02, 7, 5, 7, m.skinShade);
/** From the side the near ear lies on the head, over short or tied hair. */
export const nearEar = (m: Measures) => ear(m, -49);

export function nakedHead(m: Measures): Piece[] {
  const horn = (s: number) =>
    shape(flip('30,-50,0 52,-92 74,-104,0 72,-70 54,-34,0', s), '#ffe6b0') +
    line(flip('44,-70 60,-62', s), '#e0b878', 4);
  const wrinkles =
    m.old && !m.back
      ? pair(
          s => line(flip('44,8 50,13', s), m.skinShade, 2.5) + line(flip('21,27 28,34 29,41', s), m.skinShade, 2.5),
        ) + line('-16,-38 0,-40 16,-38', m.skinShade, 2.5)
      : '';
  const stitches =
    m.stitches && !m.back
      ? line('20,-48 44,-30', dark(m.skin, 0.5), 3) +
        [0, 1, 2]
          .map(i =>
            line(
              [
                [24 + i * 7, -38 + i * 5 - 3],
                [29 + i * 7, -47 + i * 5],
              ],
              dark(m.skin, 0.5),
              3,
            ),
          )
          .join('')
      : '';
  return [
    {
      bone: 'head',
      z: 70,
      svg:
        (m.horns ? pair(horn) : '') +
        (m.side ? '' : pair(s => ear(m, s * 57))) +
        mirrored(faceOutline(m), m.skin) +
        (m.side ? nearEar(m) : '') +
        wrinkles +
        stitches,
    },
  ];
}

export function nakedBody(m: Figure): Piece[] {
  const { shoulder, chest, waist, hip } = m.rows;
  const vest = m.tail || m.horns ? m.skin : '#f4efe8';
  const neck = mirrored(
    [
      [m.neck, m.chin - 14, 0],
      [m.neck, m.top, 0.6],
      [m.neck + 5, m.top + 6],
      [0, m.top + 12],
    ],
    m.skinShade,
  );
  const skin = mirrored(
    [
      [0, m.top],
      [m.neck + 2, m.top - 3, 0.4],
      [shoulder.w - 8, shoulder.y - 6],
      ...trunk(m),
      [hip.w - 4, m.crotch, 0.5],
      [0, m.crotch + 8],
    ],
    m.skin,
  );
  const lines = [
    [
      [3, 12],
      [m.chest * 0.45, 17],
      [m.chest * 0.82, 0],
    ],
    [
      [6, 34],
      [m.chest * 0.34, 32],
    ],
    [
      [6, 50],
      [m.chest * 0.3, 48],
    ],
  ];
  const muscles =
    m.muscles && !m.back
      ? lines
          .map(l =>
            pair(s =>
              line(
                points(l).map(([x, y]) => [x * s, chest.y + y]),
                m.skinShade,
                4,
              ),
            ),
          )
          .join('')
      : '';
  // Plain underwear, cut low enough to stay hidden under every neckline.
  const edge = m.bare
    ? [
        [0, waist.y + 17],
        [waist.w + 0.5, waist.y + 13, 0],
      ]
    : m.lashes && !m.young
      ? [
          [0, chest.y],
          [m.chest * 0.5, chest.y - 9],
          [m.chest + 0.5, chest.y - 2, 0],
        ]
      : [
          [0, m.top + 40],
          [m.neck + 8, m.top + 24, 0.3],
          [m.neck + 13, m.top - 1, 0],
          [m.neck + 19, m.top, 0],
          [m.chest + 0.5, chest.y],
        ];
  const underwear = mirrored(
    [...edge, ...trunk(m, 0.5, ['waist', 'hip']), [hip.w, m.crotch + 4, 0], [0, m.crotch + 10]],
    vest,
  );
  const belly = m.horns ? oval(0, waist.y + 4, m.waist * 0.66, m.torso * 0.34, light(m.skin, 0.35)) : '';
  return [
    ...(m.tail
      ? [{ bone: 'skirt', z: 20, svg: mist(m) }]
      : [...around(m, 'leg', 20, [0, 1], [0], m.skin, { start: 1 }), ...limbs('foot', 20, shape(foot(m), m.skin))]),
    { bone: 'body', z: 30, svg: skin + muscles + underwear + belly + neck },
    // Sets the arm off from a bare chest.
    ...(m.bare || m.skin === vest ? around(m, 'arm', 59.9, [0.16, 1], [0], m.skinShade, { shadow: 3 }) : []),
    ...around(m, 'arm', 60, [0, 1], [0], m.skin, { start: 0.7 }),
    ...limbs('finger', 60, finger(m)),
    ...limbs('hand', 60, hand(m)),
  ];
}

/** Mist, which ghosts have instead of legs. */
function mist(m: Figure) {
  const { at } = drape(m, GROUND - 54, m.hip + 26, { ease: -3 });
  const rags = points('1,0 0.64,-34 0.35,22 0.18,-20 0,30');
  const side = (s: number): Points => [
    [...at(s, 0), 0],
    at(s, 0.3),
    at(s, 0.7),
    ...rags.map(([across, px]) => [...at(s * across, 1, px), 0.6]),
  ];
  return shape([...side(1), ...side(-1).slice(0, -1).reverse()], m.skin, 'opacity=".92"');
}

/** Shadowed mitten with a thumb; also drawn over things that are held. */
export function hand(m: Measures, colour = m.skin) {
  const [x, y] = m.armAxis[2];
  const r = m.arm * 0.95;
  const ahead = m.side ? -r : r;
  const at = (outline: Outline) => points(outline).map(([px, py]) => [x + px * ahead, y + py * r]);
  return (
    shape(at('-0.7,-0.2 0.6,-0.2 1.05,0.9 0.35,2 -0.6,1.5'), colour) +
    shape(at('-0.6,-0.2 -0.1,0.3 -0.7,1.25 -1.25,1.1'), colour) +
    line(at('-0.2,0.5 -0.45,1.1'), m.skinShade, 1.8)
  );
}
/** Hidden in the fist until it points. */
const finger = (m: Measures) => {
  const [x, y] = m.armAxis[2];
  const r = m.arm;
  return shape(
    tube([
      [x, y + r * 0.3, r * 0.42],
      [x, y + r * 1.6, r * 0.36],
    ]),
    m.skin,
  );
};

/** Foot outline, turned slightly outwards; shoes are the same outline, a little larger. */
export function foot(m: Measures, grow = 0) {
  const [x, y] = m.legAxis[2];
  const w = m.thigh * 0.62 + grow;
  const toe = m.side ? 1.35 : 1;
  return points([
    [x - w * 0.8, y - 6],
    [x + w * 0.6, y - 6],
    [x + w * 1.5 * toe, y + 6],
    [x + w * 1.6 * toe, GROUND, 0.3],
    [x - w, GROUND, 0.3],
    [x - w * 1.05, y + 6],
  ]);
}
