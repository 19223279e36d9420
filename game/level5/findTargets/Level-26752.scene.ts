// The water bill is split by heads, and when the reader comes, twenty people are not at home: only their shadows are. The
// last one is the reader himself, who lives there: nobody is at home behind the last window, as he has locked it himself.

import { dot, line, group as moved, oval, recoloured, rect, repeat } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, type PropName, person, type RoleName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  artOf,
  collage,
  figure,
  figureBox,
  fullLength,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * Five storeys of 156 start at 419 and end at 1199, where the ground begins. The step is the same
 * as between the rows in PLACES, so windows and storeys have to change together.
 */
const yard = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#2c2a55') +
    repeat(5, row => rect(0, 419 + row * 156, 750, 156, row % 2 ? '#7c5a58' : '#886360')) +
    repeat(5, row => rect(0, 410 + row * 156, 750, 16, '#4b3a52')) +
    rect(0, 1199, 750, 357, '#56506f'),
  () => COVERED,
);

/**
 * At 0.9 a window takes 111.6 by 120.6 of a grid step of 148 by 156, which leaves gaps of about
 * 36. The curtain is sized from the same three numbers and so fits its window.
 */
const [WIDTH, HEIGHT, SHOWN] = [124, 134, 0.9];
/**
 * Four rows of five, for red, green, blue and alpha. The colour rows ignore their input and give a
 * constant, while alpha is 0.9 of what it was, so just the outline survives.
 */
const black = '0 0 0 0 0.2 0 0 0 0 0.12 0 0 0 0 0.2 0 0 0 0.9 0';
/**
 * Lit, the inside keeps its colours; unlit, it becomes a shadow with the window bars over it. The
 * clip cuts whatever is larger than the glass of 108 by 118, and the fixed box keeps all windows
 * equally large whatever is inside. All panes share one clip id, which holds as long as the clip
 * is the same for each.
 */
const pane = (inside: string, isLit: boolean) =>
  drawing(
    () =>
      rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, '#5a3a33', 8) +
      rect(-54, -59, 108, 118, isLit ? '#cfeaf7' : '#ffdf94', 4) +
      `<clipPath id="pane"><rect x="-54" y="-59" width="108" height="118"/></clipPath><g clip-path="url(#pane)">${isLit ? inside : recoloured(black, inside)}</g>` +
      (isLit ? '' : rect(-2, -59, 4, 118, '#8a5c47') + rect(-54, -2, 108, 4, '#8a5c47')),
    () => ({ x: -WIDTH / 2, y: -HEIGHT / 2, width: WIDTH, height: HEIGHT }),
  );
/** Somebody has put out the light: only his eyes are left. */
const dark = (eyes: string) =>
  drawing(
    () =>
      rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, '#5a3a33', 8) +
      rect(-54, -59, 108, 118, '#2a2444', 4) +
      eyes +
      rect(-2, -59, 4, 118, '#4b3340') +
      rect(-54, -2, 108, 4, '#4b3340'),
    () => ({ x: -WIDTH / 2, y: -HEIGHT / 2, width: WIDTH, height: HEIGHT }),
  );
/**
 * The eyes sit at x -20 and 20, with the pupils 2 further left, so this one looks aside. It is the
 * farmer's window until he is found.
 */
const SOMEBODY = dark(repeat(2, i => oval(i * 40 - 20, 28, 12, 10, '#fff0a8') + dot(i * 40 - 22, 29, 6, '#2a2444')));
/**
 * The same eyes with narrow pupils: nothing else tells the cat from the farmer, so the two windows
 * should stay alike otherwise.
 */
const CAT = dark(repeat(2, i => oval(i * 40 - 20, 28, 12, 10, '#fff0a8') + oval(i * 40 - 20, 28, 3, 9, '#2a2444')));
/** From the chest up. */
const somebody = (who: Actor) => {
  // Takes 560 as the line of the feet, so this is where the head begins: 60 for a height of 500.
  // Moving up by it brings tall and short people to the same height in the window, and the chest
  // and legs run out below the glass.
  const top = 560 - figureBox(who).height;
  return moved(`translate(0 -44) scale(.46) translate(0 ${-top})`, fullLength(who).svg());
};
/** On his hands, so that only his feet are seen. */
const upsideDown = (who: Actor) =>
  moved('translate(0 -48) scale(.46) rotate(180) translate(0 -560)', fullLength(who).svg());
/** Below the window sill, with a plant on his head. */
const hiding = (who: Actor, isFound: boolean) =>
  moved(`translate(0 ${isFound ? 34 : 62})`, somebody(who)) +
  moved(`translate(0 ${isFound ? -38 : -16}) scale(${isFound ? 0.5 : 0.72})`, something('icon:potted-plant'));
/**
 * Centres a picture on the origin and fits its longer side to 96: a box of 200 by 100 is scaled by
 * 0.48 to 96 by 48. `hiding` above may use it before its declaration because it isn't called until
 * the targets are built.
 */
const something = (what: Art | PropName) => {
  const art = artOf(what);
  const { x, y, width, height } = art.box();
  const scale = 96 / Math.max(width, height);
  return moved(`scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})`, art.svg());
};

/** The shadow's name in a tip, and its owner's line to the reader. */
const TENANTS = {
  emperor: ['头上挂珠帘的影子', 'man', '唱戏的，戏服没脱，人不在'],
  mother: ['短头发的影子', 'woman', '我妈说，我不在家'],
  officer: ['戴大盖帽的影子', 'man', '我在值班，在别处值'],
  chef: ['戴高帽的影子', 'man', '我炒菜不用水，用油'],
  girl: ['两根辫子的影子', 'girl', '老师说不能撒谎，所以我没说话'],
  farmer: ['黑窗户里的圆眼睛', 'man', '灯都关了，你还能看见我'],
  granny: ['梳小髻的影子', 'oldWoman', '耳朵背，听不见要钱'],
  boss: ['宽肩膀的影子', 'man', '我出差了，刚出到门口'],
  nurse: ['长着肩膀的茶壶影子', 'woman', '我是茶壶，水是昨天的'],
  boy: ['头顶盆栽的影子', 'boy', '我是盆栽，今天浇过了'],
  captain: ['戴船长帽的影子', 'man', '我家在海上，水自带'],
  consort: ['梳宫廷头的影子', 'woman', '唱戏的，跟楼上皇上一家'],
  worker: ['戴安全帽的影子', 'man', '水管是我修的，能抵吗'],
  pupil: ['长着胳膊的兔子影子', 'girl', '这是手影，手影不算人头'],
  witch: ['尖帽子的影子', 'woman', '化装舞会，别当真'],
  grandpa: ['长着肩膀的台灯影子', 'oldMan', '我是台灯，费电不费水'],
  athlete: ['两只脚朝上的影子', 'man', '倒立呢，水表也跟着倒走了'],
  bride: ['戴头纱的影子', 'woman', '明天就嫁出去了，别算我'],
  baby: ['头顶一撮毛的影子', 'baby', '我只喝奶'],
} as const satisfies Readonly<Record<string, readonly [string, ...Says]>>;
/**
 * Nineteen names; the reader behind the curtain is the twentieth. Their order in the table decides
 * who gets which window.
 */
type Tenant = keyof typeof TENANTS;
/**
 * Just the tenants whose key differs from their role; the others are looked up under their own
 * name.
 */
const ROLE: Readonly<Record<string, RoleName>> = {
  officer: 'policeman',
  granny: 'oldWoman',
  pupil: 'schoolgirl',
  grandpa: 'oldMan',
};
/** Not everybody behind a window looks like somebody. */
const under = (icon: string, size: number, dy: number) => ({ slots: { lid: { icon, at: 'head', size, dy, z: 95 } } });
/**
 * The lampshade is the same in both states, but the nurse's teapot shrinks from 250 to 130 once
 * she is found. For other names the lookup gives undefined, and spreading that adds nothing.
 */
const disguised = (isFound: boolean): Readonly<Record<string, object>> => ({
  grandpa: under('draw:lampshade', 190, 50),
  nurse: isFound ? under('teapot', 130, 10) : under('teapot', 250, 110),
});
/**
 * The cast hides a misspelt key from the compiler, so a new tenant must be named after a role or
 * be entered in ROLE.
 */
const roleOf = (name: string) => ROLE[name] ?? (name as RoleName);
const forearm = drawing(() => rect(-17, -40, 34, 80, '#ffcfa8'));
/** It has thrown the shadow of a rabbit. */
const rabbitHand =
  line('33,12 27,-12', '#ffcfa8', 8) +
  line('41,12 45,-12', '#ffcfa8', 8) +
  rect(30, 20, 14, 44, '#ffcfa8', 5) +
  dot(37, 17, 12, '#ffcfa8') +
  line('31,20 42,20', '#eda97c', 2.5);
/** Whoever is found is ashamed. */
const behindPane = (name: string, isFound: boolean) => {
  const who = person(roleOf(name), { ...(isFound && { mood: 'shy' }), ...disguised(isFound)[name] });
  if (name === 'athlete') return upsideDown(who);
  // Her shadow isn't made from her at all. Fitted to 96 and scaled by 1.5, the hand is 144 long;
  // moved down by 14, it reaches from -58 to 86 if upright, so the arm leaves through the lower
  // edge at 59.
  if (name === 'pupil' && !isFound)
    return moved('translate(0 14) scale(1.5)', something(collage([forearm, 0, -60], ['icon:rabbit-face', 0, 0, 92])));
  if (name === 'pupil') return somebody(who) + rabbitHand;
  return name === 'boy' ? hiding(who, isFound) : somebody(who);
};

/**
 * Counted from the left and row by row downwards: window 7 is in column 2 of row 1, at 0, 14, and
 * window 24 is the last, at 296, -454.
 */
const PLACES = Array.from({ length: 25 }, (_, i) => [-296 + (i % 5) * 148, 170 - Math.floor(i / 5) * 156] as const);
/** Windows with only a thing in them. */
const THINGS = {
  7: 'icon:potted-plant',
  11: collage(['suit', 0, 0, 110], ['icon:top-hat', 0, 76, 64]),
} as const;
/** There the game has its own buttons. */
const NONE = [0, 4];
/**
 * Of 25 windows two hold things, two are left out, 20 is the cat's and 24 the reader's. That
 * leaves 19, one for each tenant; with one tenant more, FREE[i] would be undefined and building
 * the targets would fail.
 */
const FREE = PLACES.map((_, i) => i).filter(i => !(i in THINGS) && !NONE.includes(i) && i !== 20 && i !== 24);
/**
 * Wears the same cap as readerSk in the yard, so that the face in the mirror can be recognised;
 * change both together.
 */
const reader = person('clerk', { mood: 'shocked', slots: { cap: { look: 'builderHat', color: 'blue' } } });

/** It hangs in a window, and whoever stands before it is in there as well. */
const MIRROR = drawing(
  () =>
    pane(somebody(reader), true).svg() +
    rect(-55, -60, 110, 120, 'none', 12, 'stroke="#f2b632" stroke-width="9"') +
    line('-40,-18 -12,-46', '#ffffff', 6) +
    line('-40,2 8,-46', '#ffffff', 4),
  () => ({ x: -WIDTH / 2, y: -HEIGHT / 2, width: WIDTH, height: HEIGHT }),
);

/**
 * The i-th tenant goes to the i-th free window, first as a shadow and then as a lit pane. Keys
 * such as thing7 in `vain` are made from the numbers in THINGS and must follow them. The mirror
 * looks the same before and after it is found, as its curtain does the hiding.
 */
export default findTargets({
  id: 26752,
  name: '大杂院里二十人',
  title: '数出20个在家的人',
  levelType: '找茬',
  TimerNum: 90,
  view: { at: [-70, 60], width: 640 },
  unseen: 'plain',
  bubbles: { reader: { at: [-52, -482], who: 'readerSk' } },
  lines: {
    start: ['reader', '收水费，按人头算，有人吗'],
    start_2: ['reader', '收完我就下班，到家没几步路'],
    last: ['reader', '就剩那家，没人，我早上锁的门'],
    himself_2: ['reader', '那我这份，能不能打个折'],
  },
  vain: {
    thing7: ['reader', '这是盆花，喝得倒不少'],
    thing11: ['reader', '衣服帽子都在，人没在里面'],
    cat: ['reader', '猫舔毛，不用水'],
    himselfCover: ['reader', '这家没人，门是我早上锁的'],
    readerSk: ['reader', '我站院里呢，要数在家的'],
  },
  picture: {
    yard: picture(yard),
    cat: picture(CAT, { at: PLACES[20]!, scale: SHOWN }),
    ...(Object.fromEntries(
      Object.entries(THINGS).map(([place, what]) => [
        `thing${place}`,
        picture(pane(something(what), false), { at: PLACES[Number(place)]!, scale: SHOWN }),
      ]),
    ) as { readonly [P in keyof typeof THINGS as `thing${P}`]: ReturnType<typeof picture> }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TENANTS).map(([name, [where, ...says]], i): [string, Hideout] => [
        name,
        {
          what: name === 'farmer' ? SOMEBODY : pane(behindPane(name, false), false),
          found: pane(behindPane(name, true), true),
          place: { at: PLACES[FREE[i]!]!, scale: SHOWN },
          tip: toTap(where),
          says,
        },
      ]),
    ) as { readonly [T in Tenant]: Hideout }),
    himself: {
      what: MIRROR,
      found: MIRROR,
      place: { at: PLACES[24]!, scale: SHOWN },
      tip: '左滑最后一扇窗的窗帘，|点击窗户里的人',
      says: ['man', '坏了，镜子，我也住这'],
      cover: {
        what: touched(drawProp('curtains'), { at: PLACES[24]!, size: [WIDTH * SHOWN, HEIGHT * SHOWN] }),
        gesture: 'left',
        quiet: true,
      },
    },
  },
  front: {
    readerSk: figure(
      person('clerk', {
        slots: { cap: { look: 'builderHat', color: 'blue' }, bill: { icon: 'clipboard', at: 'handRight', size: 130 } },
      }),
      {
        at: [-74, -665],
        scale: 0.37,
      },
    ),
  },
});
