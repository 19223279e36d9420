// Faces: a mood is a row of eyes + brows + mouth. All in head space.
import {
  dot,
  drop,
  flip,
  type Hex,
  heart,
  INK,
  line,
  mirrored,
  mix,
  oval,
  pair,
  path,
  points,
  rect,
  type Svg,
  shape,
} from '../draw.ts';
import { type Measures, type Piece, SHADE, shadeOn } from './body.ts';
import { faceOutline } from './skin.ts';

const EYE = { x: 25, y: 6 };

interface Look {
  readonly eyes: keyof typeof EYES;
  readonly mouth: keyof typeof MOUTHS;
  /** A tilt above 0 lifts the inner end (sad), below 0 lowers it (angry). */
  readonly brow: readonly [height: number, tilt: number];
  /** How far the eyelids hang (0..1), and how they slant. */
  readonly lid?: number;
  readonly slant?: number;
  /** Where the eyes look. */
  readonly look?: readonly [x: number, y: number];
  /** One brow goes up. */
  readonly lift?: number;
  readonly blush?: boolean;
  readonly flush?: boolean;
  readonly tears?: boolean;
  readonly sweat?: boolean;
  readonly drool?: boolean;
  /** A greenish face. */
  readonly pale?: Hex;
  /** A red nose, blue lips, and breath that can be seen. */
  readonly frozen?: boolean;
}

export const MOODS = {
  neutral: { eyes: 'open', brow: [0, 0], mouth: 'smile' },
  happy: { eyes: 'open', brow: [4, 1], mouth: 'grin', blush: true },
  joy: { eyes: 'laugh', brow: [6, 1], mouth: 'grin', blush: true },
  sad: { eyes: 'open', lid: 0.22, look: [0, 3], brow: [1, 7], mouth: 'frown' },
  cry: { eyes: 'squeezed', brow: [0, 8], mouth: 'wail', blush: true, tears: true },
  angry: { eyes: 'open', lid: 0.3, slant: -6, brow: [-7, -9], mouth: 'grit', flush: true },
  scared: { eyes: 'wide', brow: [9, 7], mouth: 'wobble', sweat: true },
  smug: { eyes: 'open', lid: 0.45, look: [4, 1], brow: [3, -3], lift: 5, mouth: 'smirk' },
  sleepy: { eyes: 'closed', brow: [2, 3], mouth: 'small' },
  love: { eyes: 'hearts', brow: [6, 1], mouth: 'grin', blush: true },
  shocked: { eyes: 'wide', brow: [11, 2], mouth: 'round' },
  dizzy: { eyes: 'crosses', brow: [3, 5], mouth: 'wobble' },
  kiss: { eyes: 'closed', brow: [5, 2], mouth: 'pucker', blush: true },
  asleep: { eyes: 'closed', brow: [3, 1], mouth: 'snore' },
  worried: { eyes: 'open', look: [-3, 1], brow: [4, 8], mouth: 'small', sweat: true },
  bored: { eyes: 'open', lid: 0.5, look: [0, 2], brow: [0, 0], mouth: 'flat' },
  shy: { eyes: 'open', look: [-5, 4], brow: [3, 6], mouth: 'small', blush: true },
  wink: { eyes: 'wink', brow: [5, 1], mouth: 'grin', blush: true },
  evil: { eyes: 'open', lid: 0.3, slant: -5, brow: [-5, -8], mouth: 'grin' },
  disgusted: { eyes: 'open', lid: 0.4, look: [5, 0], brow: [-3, -4], mouth: 'tongue' },
  sick: { eyes: 'open', lid: 0.4, look: [0, 3], brow: [1, 7], mouth: 'wobble', sweat: true, pale: '#9fc46a' },
  cold: { eyes: 'squeezed', brow: [1, 5], mouth: 'grit', blush: true, frozen: true },
  hungry: { eyes: 'open', look: [0, 4], brow: [5, 4], mouth: 'round', drool: true },
} satisfies Record<string, Look>;
export type Mood = keyof typeof MOODS;

/** What is seen of an oval below a line that slants by `rise` for each unit: under an eyelid. */
function below(top: number, rise: number, x: number, y: number, w: number, h: number, fill: Hex): Svg {
  const [up, wide, high] = [top - y, w ** -2, h ** -2];
  const a = wide + rise ** 2 * high;
  const b = rise * up * high - x * wide;
  const root = b ** 2 - a * (x ** 2 * wide + up ** 2 * high - 1);
  const isLow = y > top + rise * x;
  if (root <= 0) return isLow ? oval(x, y, w, h, fill) : '';
  const [right, left] = [1, -1].map(way => {
    const at = (way * Math.sqrt(root) - b) / a;
    return `${at.toFixed(2)} ${(top + rise * at).toFixed(2)}`;
  });
  return path(`M${right}A${w} ${h} 0 ${isLow ? 1 : 0} 1 ${left}Z`, fill);
}

type Eye = Pick<Look, 'lid' | 'slant' | 'look'> & { readonly iris?: Hex };
const EYES = {
  open: (m: Measures, o: Eye, s: number) => {
    const [lx, ly] = o.look ?? [0, 0];
    const big = m.young ? 1.1 : 1;
    const lid = o.lid ?? 0;
    const slant = (o.slant ?? 0) * s;
    const [w, h] = [13.5 * big, 15 * big];
    const top = -h + 2 * h * lid;
    const iris = o.iris ?? (m.eerie ? (m.tail ? '#6b4a7d' : '#c2552d') : '#7d4533');
    const part = (x: number, y: number, width: number, height: number, fill: Hex) =>
      lid ? below(top, slant / w, x, y, width, height, fill) : oval(x, y, width, height, fill);
    const round = (x: number, y: number, r: number, fill: Hex) => part(lx - s + x, ly + y, r, r, fill);
    return (
      part(0, 0, w, h, '#fff') +
      round(0, 0, 11 * big, iris) +
      round(0, 0, 7 * big, '#241317') +
      round(4, -4, 3.8, '#fff') +
      round(-4, 5, 1.8, '#fff') +
      line(
        lid
          ? [
              [-w, top - slant],
              [w, top + slant],
            ]
          : [
              [-w, -5],
              [-w * 0.55, -h + 2],
              [0, -h],
              [w * 0.55, -h + 2],
              [w, -5],
            ],
        INK,
        4.5,
      ) +
      (m.lashes
        ? line(
            [
              [s * (w - 1), lid ? top + slant * s : -6],
              [s * (w + 6), (lid ? top + slant * s : -6) - 5],
            ],
            INK,
            4,
          )
        : '')
    );
  },
  wide: (m: Measures, _: Eye, s: number) =>
    oval(0, -1, 15, 17.5, '#fff') +
    dot(0, 1, 5.5, '#241317') +
    dot(2, -1, 1.8, '#fff') +
    line('-14,-9 -8,-17 0,-19 8,-17 14,-9', INK, 4) +
    (m.lashes
      ? line(
          [
            [s * 14, -9],
            [s * 19, -14],
          ],
          INK,
          4,
        )
      : ''),
  laugh: (m: Measures, _: Eye, s: number) =>
    line('-13,5 0,-8 13,5', INK, 5.5) +
    (m.lashes
      ? line(
          [
            [s * 13, 4],
            [s * 19, 0],
          ],
          INK,
          4,
        )
      : ''),
  closed: (m: Measures, _: Eye, s: number) =>
    line('-13,0 0,8 13,0', INK, 5) +
    (m.lashes
      ? line(
          [
            [s * 11, 2],
            [s * 18, 5],
          ],
          INK,
          4,
        )
      : ''),
  squeezed: (_m: Measures, _: Eye, s: number) =>
    line(
      [
        [-s * 12, 0],
        [0, 3],
        [s * 13, -4],
      ],
      INK,
      5,
    ) +
    line(
      [
        [-s * 10, 8],
        [0, 3],
      ],
      INK,
      4,
    ),
  wink: (m: Measures, o: Eye, s: number): Svg => (s < 0 ? EYES.open(m, o, s) : EYES.laugh(m, o, s)),
  hearts: () => heart(0, 1, 16, '#f92f60') + dot(-6, -6, 3, '#ffb3c6'),
  crosses: () => line('-9,-8 9,8', INK, 5) + line('9,-8 -9,8', INK, 5),
};

const TONGUE = '#ff6a7d';
const MOUTH = '#8c1636';
const MOUTHS = {
  flat: () => line('-12,39 12,39', MOUTH, 4),
  tongue: () => line('-15,40 0,37 15,41', MOUTH, 4) + shape('-2,39,0 12,40,0 12,50 4,55 -2,49', TONGUE),
  snore: () => oval(3, 41, 6, 7, MOUTH),
  smile: () => line('-13,35 0,41 13,35', MOUTH, 4),
  small: () => line('-6,38 0,40 6,38', MOUTH, 4),
  frown: () => line('-13,43 0,36 13,43', MOUTH, 4),
  smirk: () => line('-9,40 4,41 17,33', MOUTH, 4) + line('16,30 20,34', MOUTH, 3),
  pucker: (m: Measures) => {
    // from the side the lips stand out from the face
    const x = m.side ? 43 : 0;
    return shape(
      [
        [x - 7, 34],
        [x, 35, 0.4],
        [x + 6, 33],
        [x + 8, 38],
        [x + 4, 40, 0.3],
        [x + 8, 43],
        [x + 5, 48],
        [x, 46, 0.4],
        [x - 7, 46],
        [x - 9, 40],
      ],
      '#e8365d',
    );
  },
  round: () => oval(0, 41, 8, 11, MOUTH) + oval(0, 47, 5, 4, TONGUE),
  grin: () =>
    shape('-19,31,0.3 0,33 19,31,0.3 13,45 0,51 -13,45', MOUTH) +
    shape('-9,46 0,42 9,46 0,50.5', TONGUE) +
    shape('-16,32,0.2 0,34 16,32,0.2 13,37.5,0.4 0,39 -13,37.5,0.4', '#fff'),
  wail: () => shape('-18,48,0.5 -12,35 0,31 12,35 18,48,0.5 0,51', MOUTH) + shape('-10,48 0,42 10,48 0,50.5', TONGUE),
  grit: () =>
    rect(-17, 33, 34, 14, MOUTH, 7) +
    rect(-14, 35.5, 28, 9, '#fff', 4) +
    [-7, 0, 7]
      .map(x =>
        line(
          [
            [x, 36],
            [x, 44],
          ],
          '#e3c9d2',
          1.8,
        ),
      )
      .join(''),
  wobble: () =>
    shape('-18,42 -9,35 0,38 9,35 18,42 9,47 0,44 -9,47', MOUTH) +
    shape('-13,41 -8,38 0,40.5 8,38 13,41 0,42.5', '#fff'),
};
const fangs = pair(s => shape(flip('7,34,0 14,33,0 11,43,0.3', s), '#fff'));

/** Where somebody looks who does not look at us. */
const GAZES = { left: [-8, 1], right: [8, 1], up: [0, -7], down: [0, 7] } as const;
/** How much of a pale face's own colour is lost. */
const PALENESS = 0.3;

const breath = () =>
  [...points('44,50,9 55,46,12 67,51,9 57,56,10')]
    .map(([x, y, r]) => dot(x, y, r!, '#ffffff', 'opacity=".85"'))
    .join('');

export interface FaceOptions {
  readonly gaze?: keyof typeof GAZES;
  readonly lips?: Hex;
  readonly iris?: Hex;
  readonly brow?: Hex;
}
export function face(
  m: Measures,
  mood: Mood,
  { gaze, lips, iris, brow = m.old ? '#a59a9a' : '#5a3a31' }: FaceOptions = {},
): Piece[] {
  if (m.back) return [];
  const o: Look = { ...MOODS[mood], ...(gaze && { look: GAZES[gaze] }) };
  const [height, tilt] = o.brow;
  const eye = (s: number) =>
    `<g transform="translate(${s * EYE.x} ${EYE.y})">${EYES[o.eyes](m, { ...o, iris }, s)}</g>`;
  const eyebrow = (s: number) => {
    const y = -19 - height - (o.lift && s > 0 ? o.lift : 0);
    const thick = m.lashes ? 4 : 6;
    return line(
      flip(
        [
          [13, y - tilt * 0.6],
          [25, y - 3],
          [36, y + tilt * 0.6 + 2],
        ],
        s,
      ),
      brow,
      thick,
    );
  };
  const ring = m.eerie ? pair(s => oval(s * EYE.x, EYE.y + 3, 20, 20, mix(m.skin, '#4b4a86', 0.32))) : '';
  const shade = `opacity="${SHADE}"`; // whoever has changed colour has his nose in it
  const nose =
    m.lashes || m.young
      ? line('-3,22 0,24.5 4,22', shadeOn(m), 3.5, shade)
      : shape('0,9 6,22 0,27 -6,22', shadeOn(m), shade);
  const shut = MOUTHS[o.mouth](m);
  const bare = o.frozen ? shut.replaceAll(MOUTH, '#5468c9') : shut;
  const mouth = lips ? shut.replaceAll(MOUTH, lips).replaceAll('stroke-width="4"', 'stroke-width="6.5"') : bare;
  return [
    {
      bone: 'head',
      z: 72,
      svg: [
        ring,
        o.pale ? mirrored(faceOutline(m), o.pale, `opacity="${PALENESS}"`) : '',
        o.pale ? pair(s => oval(s * 39, 28, 12, 8, o.pale!, 'opacity=".6"')) : '',
        o.flush ? pair(s => oval(s * 36, 26, 14, 9, '#f0442e', 'opacity=".35"')) : '',
        o.blush || (m.young && !o.pale) ? pair(s => oval(s * 40, 27, 11, 7, '#ff6f6f', 'opacity=".38"')) : '',
        pair(eye),
        pair(eyebrow),
        o.frozen ? oval(0, 23, 9, 7, '#f0442e', 'opacity=".55"') : '',
        nose,
        mouth,
        m.horns || m.stitches ? fangs : '',
        o.frozen ? breath() : '',
        o.tears ? tears() : '',
        o.drool ? drop(12, 60, 6, '#6cc7f5') : '',
        o.sweat ? drop(50, -24, 7, '#6cc7f5') : '',
      ].join(''),
    },
  ];
}

export const tears = () =>
  pair(
    s =>
      shape(flip('19,14,0.3 33,14,0.3 36,36 37,58 30,64 23,58 22,36', s), '#6cc7f5', 'opacity=".9"') +
      line(flip('28,24 30,52', s), '#d8f2ff', 3),
  );
