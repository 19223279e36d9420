// Interface pieces, without words: the game writes its own. Most can be stretched; their corners and the darker lower lip
// lie inside their insets.
import {
  dark,
  dot,
  group,
  type Hex,
  heart as heartShape,
  line,
  type Outline,
  oval,
  pair,
  path,
  rect,
  repeat,
  type Svg,
  shape,
  star as starShape,
} from './draw.ts';
import { type Drawing, drawing, shared } from './things/drawing.ts';
import { moved, turned } from './things/forms.ts';
import { unknown } from './things/nearest.ts';

export const UI = {
  ink: '#4a3558',
  paper: '#ffffff',
  cream: '#fff4de',
  edge: '#f3d9b1',
  shade: '#4a355833',
  soft: '#8d7a99',
  faint: '#b9a9c2',
  primary: '#ffb02e',
  secondary: '#5fb8ff',
  video: '#3fc58a',
  right: '#2fb36f',
  wrong: '#f23d55',
  gold: '#fcb62e',
  quiet: '#cfc6da',
  plum: '#8f6ad0',
  rose: '#f2607c',
  slate: '#6f86b8',
} as const;
/** The lower lip of what is raised, and the rim of white words on it. */
export const LIP = {
  primary: '#e2850f',
  secondary: '#2f86d6',
  video: '#23935f',
  quiet: '#a79db5',
  plum: '#6b48a8',
  rose: '#c83a5e',
  slate: '#4d6293',
  paper: '#d9cfe2',
} as const;
/** The purpose of a button: primary does it, video costs one, secondary is the other way, quiet says no. */
export type Kind = keyof typeof LIP;

/** Edges that keep their size at each side while the rest is stretched. */
export interface Insets {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}
export interface Piece {
  readonly svg: Svg;
  readonly width: number;
  readonly height: number;
  /** Missing from marks and signs, which are never stretched. */
  readonly insets?: Insets;
}
const even = (edge: number): Insets => ({ left: edge, right: edge, top: edge, bottom: edge });
const mark = (svg: Svg, width: number, height = width): Piece => ({ svg, width, height });
const BOLD = 'stroke-linecap="round" stroke-linejoin="round"';

// ---- signs: drawn around 0,0 in a 48 px square, one colour ---------------------------------------------
type Sign = (c: Hex, hole: Hex) => Svg;
const strokes =
  (...lines: Outline[]): Sign =>
  c =>
    lines.map(outline => line(outline, c, 8, BOLD)).join('');
const arrowhead = (x: number, c: Hex, size = 13, more = '') =>
  path(
    `M${x - size * 0.6} ${-size}L${x + size * 0.8} 0L${x - size * 0.6} ${size}Z`,
    c,
    `stroke="${c}" stroke-width="7" ${BOLD} ${more}`,
  );
const stroke = (d: string, c: Hex, width = 8) => path(d, 'none', `stroke="${c}" stroke-width="${width}" ${BOLD}`);
const forward: Sign = c => line('-18,16 -12,-2 6,-7', c, 8, BOLD) + arrowhead(10, c, 11, 'transform="translate(0 -7)"');
export const SIGNS = {
  back: strokes('7,-15,0 -9,0,0 7,15,0'),
  next: strokes('-7,-15,0 9,0,0 -7,15,0'),
  close: strokes('-12,-12 12,12', '12,-12 -12,12'),
  tick: strokes('-15,1,0 -5,12,0 16,-12,0'),
  plus: strokes('0,-14 0,14', '-14,0 14,0'),
  play: c => arrowhead(0, c, 15),
  skip: c => arrowhead(-13, c, 10) + arrowhead(7, c, 10) + line('22,-12 22,12', c, 7, BOLD),
  replay: c =>
    stroke('M-15 -9A18 18 0 1 1 -17 6', c) + arrowhead(0, c, 8, 'transform="translate(-15 -10) rotate(152)"'),
  undo: (c, hole) => group('scale(-1 1)', forward(c, hole)),
  home: c => shape('0,-24,0.2 25,-2,0.2 17,-2,0 17,20,0.1 -17,20,0.1 -17,-2,0 -25,-2,0.2', c),
  modes: c => pair(s => rect(s * 11.5 - 8.5, -20, 17, 17, c, 5) + rect(s * 11.5 - 8.5, 3, 17, 17, c, 5)),
  search: c => dot(-4, -4, 13, 'none', `stroke="${c}" stroke-width="7"`) + line('7,7 18,18', c, 8, BOLD),
  gear: (c, hole) =>
    repeat(8, i => turned(i * 45, rect(-6, -24, 12, 14, c, 4))) + dot(0, 0, 17, c) + dot(0, 0, 7, hole),
  share: forward,
  note: c =>
    oval(-12, 14, 9, 7, c) +
    oval(13, 9, 9, 7, c) +
    rect(-9, -16, 6, 30, c, 3) +
    rect(16, -21, 6, 30, c, 3) +
    line('-6,-14 19,-19', c, 8, BOLD),
  speaker: c =>
    shape('-22,-8,0.2 -10,-8,0 4,-20,0.2 4,20,0.2 -10,8,0 -22,8,0.2', c) +
    line('12,-9 16,0 12,9', c, 6, BOLD) +
    line('19,-16 26,0 19,16', c, 6, BOLD),
  film: (c, hole) => rect(-26, -19, 52, 38, c, 10) + arrowhead(0, hole, 8),
  lock: (c, hole) => stroke('M-10 -2v-8a10 10 0 0 1 20 0v8', c, 7) + rect(-18, -4, 36, 28, c, 8) + dot(0, 9, 5, hole),
} satisfies Record<string, Sign>;
export type SignName = keyof typeof SIGNS;
export const sign = (name: SignName, x: number, y: number, colour: Hex = UI.paper, scale = 1, hole: Hex = UI.ink) =>
  moved(x, y, (SIGNS[name] as Sign)(colour, hole), scale);

// ---- surfaces --------------------------------------------------------------------------------------------
const slab = (width: number, height: number, face: Hex, lip: Hex, r: number) =>
  rect(0, 8, width, height - 8, lip, r) + rect(0, 0, width, height - 10, face, r);
const TAIL = 44;
/** Where a tail leaves its bubble, from the nearer end. */
const TAIL_AT = 86;
type TailSide = 'left' | 'right';
/** Bubbles look the same to both sides; `draw` draws one whose tail is at the left. */
const spoken = (width: number, height: number, tail: TailSide, draw: (c: Hex) => Svg): Piece => {
  const both = moved(0, 7, draw(UI.shade)) + draw(UI.paper);
  const [near, far] = [TAIL_AT + 40, 46];
  return {
    svg: tail === 'left' ? both : group(`translate(${width} 0) scale(-1 1)`, both),
    width,
    height: height + TAIL,
    insets: { left: tail === 'left' ? near : far, right: tail === 'left' ? far : near, top: 46, bottom: 46 + TAIL },
  };
};

export const PIECES = {
  button(kind: Kind = 'primary', width = 300, height = 96): Piece {
    const svg =
      slab(width, height, UI[kind], LIP[kind], 32) + rect(20, 9, width - 40, 8, '#ffffff', 4, 'opacity=".45"');
    return { svg, width, height, insets: { left: 34, right: 34, top: 34, bottom: 44 } };
  },
  /** Round button with a sign, or empty for a picture. */
  knob(name?: SignName, kind: Kind = 'paper', r = 44): Piece {
    const pale = kind === 'paper';
    const svg =
      dot(r, r + 6, r, LIP[kind]) +
      dot(r, r, r, UI[kind]) +
      (pale ? '' : oval(r, r * 0.3 + 2, r * 0.5, r * 0.1, '#ffffff', 'opacity=".45"')) +
      (name ? sign(name, r, r, pale ? UI.ink : UI.paper, r / 44, UI[kind]) : '');
    return mark(svg, r * 2, r * 2 + 6);
  },
  toggle(on = false): Piece {
    const x = on ? 86 : 30;
    const svg =
      rect(0, 0, 116, 64, on ? LIP.video : LIP.quiet, 32) +
      rect(0, 0, 116, 58, on ? UI.video : UI.quiet, 29) +
      dot(x, 33, 27, UI.shade) +
      dot(x, 28, 26, UI.paper) +
      (on ? sign('tick', x, 28, UI.video, 0.62) : '');
    return mark(svg, 116, 64);
  },

  panel: (width = 600, height = 700): Piece => ({
    svg:
      rect(0, 10, width, height - 10, '#d9a968', 44) +
      rect(0, 0, width, height - 12, UI.edge, 44) +
      rect(14, 14, width - 28, height - 40, UI.cream, 32),
    width,
    height,
    insets: even(56),
  }),
  /** Header of a panel. Its folded tails reach 34 px past the panel on both sides. */
  ribbon(width = 420, kind: Kind = 'plum'): Piece {
    const end =
      shape('-74,26,0 0,26,0 -22,62,0 0,98,0 -74,98,0', dark(UI[kind], 0.18)) +
      shape('-74,88,0 -42,88,0 -74,112,0', dark(LIP[kind], 0.35));
    const svg =
      moved(width, 0, end) +
      group('scale(-1 1)', end) +
      rect(42, 8, width - 84, 82, LIP[kind], 16) +
      rect(42, 0, width - 84, 82, UI[kind], 16) +
      rect(60, 9, width - 120, 6, '#ffffff', 3, 'opacity=".35"');
    return { svg, width, height: 112, insets: { left: 90, right: 90, top: 30, bottom: 30 } };
  },
  /** The task of a level, or the words of the story: at the upper or lower end of the screen. */
  messageBox: (width = 640, height = 150): Piece => ({
    svg:
      rect(0, 8, width, height - 8, UI.shade, 34) +
      rect(0, 0, width, height - 8, UI.paper, 34) +
      rect(10, 10, width - 20, height - 28, UI.cream, 26),
    width,
    height,
    insets: even(44),
  }),
  /** Words that somebody says; the tail points down to him, from the left or the right end. It hangs below `height`. */
  bubble: (tail: TailSide = 'left', width = 320, height = 130): Piece =>
    spoken(
      width,
      height,
      tail,
      c => rect(0, 0, width, height, c, 40) + moved(TAIL_AT, height, shape('-24,-8,0 24,-8,0 -26,36,0.1', c)),
    ),
  /** A thought of somebody. */
  thought: (tail: TailSide = 'left', width = 320, height = 130): Piece =>
    spoken(
      width,
      height,
      tail,
      c =>
        rect(0, 0, width, height, c, 56) + dot(TAIL_AT - 8, height + 12, 15, c) + dot(TAIL_AT - 32, height + 29, 8, c),
    ),
  /** The paper of a talk bubble, or of a thought, with room for a tail below. */
  speech: (isThought = false, width = 320, height = 130): Piece => {
    const paper = (c: Hex) => rect(0, 0, width, height, c, isThought ? 56 : 40);
    const svg = moved(0, 7, paper(UI.shade)) + paper(UI.paper);
    return { svg, width, height: height + TAIL, insets: { left: 46, right: 46, top: 46, bottom: 46 + TAIL } };
  },
  /** Its tail points down. Its root is hidden in the paper. */
  speechTail: (isThought = false): Piece => {
    const tail = (c: Hex) => (isThought ? dot(22, 52, 13, c) + dot(22, 82, 8, c) : shape('0,0,0 44,0,0 22,100,0.1', c));
    return mark(tail(UI.paper), 44, 100);
  },
  /** Line of a list: a task, an offer, a setting. */
  row: (width = 600, height = 140, face: Hex = UI.paper): Piece => ({
    svg: slab(width, height, face, dark(face, 0.14), 30),
    width,
    height,
    insets: even(40),
  }),
  /** Sunken field: search box, gift code. */
  field: (width = 400, height = 88): Piece => ({
    svg: rect(0, 0, width, height, '#e2cfb4', 34) + rect(4, 8, width - 8, height - 12, UI.paper, 30),
    width,
    height,
    insets: even(40),
  }),
  toast: (width = 420, height = 88): Piece => ({
    svg: rect(0, 0, width, height, UI.ink, 40, 'opacity=".92"'),
    width,
    height,
    insets: even(42),
  }),
  /** Dark capsule for numbers: gold, hearts, countdown. */
  pill: (width = 180, height = 64): Piece => ({
    svg: rect(0, 0, width, height, UI.ink, height / 2, 'opacity=".9"'),
    width,
    height,
    insets: even(height / 2 - 1),
  }),

  /** An empty bar, for `fill` to grow in: 5 px further in on all sides. */
  track: (width = 400, height = 40): Piece => ({
    svg: rect(0, 0, width, height, UI.ink, height / 2) + rect(5, 5, width - 10, height - 10, '#6d5680', height / 2 - 5),
    width,
    height,
    insets: even(height / 2 - 1),
  }),
  fill: (kind: Kind = 'video', width = 390, height = 30): Piece => ({
    svg: rect(0, 0, width, height, UI[kind], height / 2) + rect(13, 5, 26, 6, '#ffffff', 3, 'opacity=".5"'),
    width,
    height,
    insets: { ...even(height / 2 - 1), left: 42 },
  }),

  /** Item card: bright when it can be chosen. Its picture goes into the middle. */
  card(width = 220, height = 250, { chosen = false } = {}): Piece {
    const svg =
      rect(0, 8, width, height - 8, chosen ? LIP.primary : '#c99fd0', 36) +
      rect(0, 0, width, height - 10, chosen ? UI.primary : '#e9cdee', 36) +
      rect(11, 11, width - 22, height - 32, UI.paper, 27) +
      rect(24, 24, width - 48, height - 58, chosen ? '#ffe3a8' : '#eadcf2', 20);
    return { svg, width, height, insets: even(48) };
  },
  /**
   * Card of a level: its picture goes to x 10, y 10, with round corners of 24; its name below. `now` marks the next one to play.
   */
  levelCard: (width = 330, height = 230, now = false): Piece => ({
    svg: slab(width, height, now ? UI.primary : UI.paper, now ? LIP.primary : '#bcd0e2', 32),
    width,
    height,
    insets: even(44),
  }),

  // ---- marks -----------------------------------------------------------------------------------------------
  heart(full = true, r = 34): Piece {
    const shineAt = `transform="rotate(-35 ${-r * 0.45} ${-r * 0.4})"`;
    const shine = full ? oval(-r * 0.45, -r * 0.4, r * 0.2, r * 0.13, '#ff9fb0', shineAt) : '';
    return mark(moved(r + 2, r + 2, heartShape(0, 0, r, full ? UI.wrong : UI.quiet) + shine), r * 2 + 4);
  },
  coin: (r = 34): Piece =>
    mark(
      dot(r, r, r, LIP.primary) +
        dot(r, r - 2, r - 2, UI.gold) +
        dot(r, r - 2, r * 0.72, '#ffd36b') +
        starShape(r, r - 1, r * 0.48, LIP.primary),
      r * 2,
    ),
  star: (full = true, r = 40): Piece =>
    mark(
      starShape(r, r + 4, r, full ? LIP.primary : LIP.quiet) + starShape(r, r, r * 0.97, full ? '#ffc83d' : UI.quiet),
      r * 2,
      r * 2 + 4,
    ),
  right: (): Piece => stamp(UI.right, line('34,62,0 53,81,0 88,42,0', '#ffffff', 15, BOLD)),
  wrong: (): Piece => stamp(UI.wrong, line('40,40 80,80', '#ffffff', 15) + line('80,40 40,80', '#ffffff', 15)),
  /** Small round mark with a sign: lock, tick, video … */
  mark: (name: SignName, kind: keyof typeof UI = 'ink', r = 34): Piece =>
    mark(dot(r, r, r, UI.paper) + dot(r, r, r - 5, UI[kind]) + sign(name, r, r, UI.paper, r / 50, UI[kind]), r * 2),
  /** Something new waits here. */
  badge: (r = 15): Piece => mark(dot(r, r, r, UI.paper) + dot(r, r, r - 4, UI.wrong), r * 2),
  /** Light that turns behind a prize. */
  rays: (r = 420, colour: Hex = '#ffe08a'): Piece => {
    const ray = shape(
      [
        [0, 0, 0],
        [-r * 0.12, -r, 0],
        [r * 0.12, -r, 0],
      ],
      colour,
    );
    return mark(
      moved(
        r,
        r,
        repeat(12, i => turned(i * 30, ray)),
      ),
      r * 2,
    );
  },
};
function stamp(c: Hex, drawn: Svg): Piece {
  return mark(dot(60, 60, 60, '#ffffff') + dot(60, 60, 52, c) + drawn, 120);
}
export type PieceName = keyof typeof PIECES;

/** A piece as part of a larger drawing: `at(PIECES.button('video'), 20, 40)`. */
export const at = ({ svg }: Piece, x: number, y: number, scale = 1) => moved(x, y, svg, scale);

interface UiDrawing extends Drawing {
  readonly insets?: Insets;
  /** The same piece, as small as its edges allow: enough for whoever stretches it. */
  readonly folded?: Drawing;
}

/** Of the middle, which is the same everywhere, so much is kept. */
const MIDDLE = 8;
/** These say something else before their width. */
const WIDTH_IS_SECOND: readonly PieceName[] = ['button', 'bubble', 'thought', 'speech'];

function fold(name: PieceName, options: readonly unknown[], { width, height, insets }: Piece): Drawing | undefined {
  if (!insets || name === 'fill') return undefined; // a bar may be shown in part, and not stretched
  const [wide, high] = [insets.left + insets.right + MIDDLE, insets.top + insets.bottom + MIDDLE];
  const smaller = [...options];
  const place = WIDTH_IS_SECOND.includes(name) ? 1 : 0;
  smaller[place] = Math.min(width, wide);
  if (name !== 'ribbon') smaller[place + 1] = Math.min((options[place + 1] as number | undefined) ?? height, high);
  const piece = (PIECES[name] as (...all: unknown[]) => Piece)(...smaller);
  return drawing(
    () => piece.svg,
    () => ({ x: 0, y: 0, width: piece.width, height: piece.height }),
  );
}
/** A piece as a picture of its own: `drawUi('button', 'video', 360)`. */
export function drawUi<Name extends PieceName>(name: Name, ...options: Parameters<(typeof PIECES)[Name]>): UiDrawing {
  if (!Object.hasOwn(PIECES, name)) throw unknown('interface piece', name, Object.keys(PIECES));
  return shared(['ui', name, ...options], () => {
    const piece = (PIECES[name] as (...all: typeof options) => Piece)(...options);
    const { svg, width, height, insets } = piece;
    const folded = fold(name, options, piece);
    return {
      ...(folded && { folded }),
      ...drawing(
        () => svg,
        () => ({ x: 0, y: 0, width, height }),
      ),
      insets,
    };
  });
}
