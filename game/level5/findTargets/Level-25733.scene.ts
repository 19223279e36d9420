// The optician has lost his glasses and takes everything for a pair. The owl wears them, and has been
// tried on as a whole: the only pair through which he saw well. With them on he sees what his shop really sells, and his customer what she has paid for.

import { dot, line, oval, path, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, area, backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/**
 * As he wears them: two whole doughnuts of 80 with their centres 80 apart, so that they just
 * touch.
 */
const rings = collage(['icon:doughnut', -40, 0, 80], ['icon:doughnut', 40, 0, 80]);
const glass = drawing(() => rect(-56, -84, 112, 168, '#a8703f', 16) + rect(-46, -74, 92, 148, '#d6eef7', 10));
/** There is only one. */
const reflected = collage([glass, 34, 20], ['icon:doughnut', 30, -22, 62], ['icon:doughnut', -42, -36, 76]);
/** Nearly as yellow as its eyes. */
const RIM = '#f7b51c';
/**
 * Calls make for the left eye with -1 and the right with 1, so one description multiplied by side
 * gives both. The fixed box lets glasses and eyelids be laid on the owl with the same numbers.
 */
const bothEyes = (make: (side: number) => string) =>
  drawing(
    () => [-1, 1].map(make).join(''),
    () => ({ x: -50, y: -22, width: 100, height: 44 }),
  );
/**
 * For side = 1 the ring reaches from about 8 to 44; one line joins it to the middle, where it
 * meets its mirror image, and the other leads outwards as the temple.
 */
const hisGlasses = bothEyes(
  side =>
    `<circle cx="${side * 25.7}" cy="0" r="18" fill="none" stroke="${RIM}" stroke-width="4.5"/>` +
    line(`${side * 8},-2 0,-5`, RIM, 4.5) +
    line(`${side * 43},-2 ${side * 49},-5`, RIM, 4.5),
);
/**
 * Two lids for each eye, the upper ending at -3 and the lower starting at 4, which leaves a narrow
 * slit open.
 */
const blinks = bothEyes(
  side => rect(side * 25.7 - 20, -21, 40, 18, '#6d4534') + rect(side * 25.7 - 20, 4, 40, 17, '#6d4534'),
);
const owl = collage(['icon:owl', 0, 0, 131], [hisGlasses, 0, 30, 100]);
/**
 * Built with the same numbers as the owl with glasses, so that when it covers that one only the
 * eyes seem to change.
 */
const shortSighted = collage(['icon:owl', 0, 0, 131], [blinks, 0, 30, 100]);
/** It has them in its name. */
const cobra = drawing(
  () =>
    oval(0, 46, 44, 14, '#7a6a34') +
    oval(0, 32, 34, 12, '#8f7d40') +
    line('8,30 -4,14 0,-10', '#8f7d40', 18) +
    path('M0 -56Q34 -44 28 -14Q20 10 0 14Q-20 10 -28 -14Q-34 -44 0 -56z', '#8f7d40') +
    path('M0 -36Q13 -26 11 -8Q8 6 0 10Q-8 6 -11 -8Q-13 -26 0 -36z', '#e6d796') +
    line('0,-44 0,-30 -5,-24', '#ef4058', 3) +
    line('0,-30 5,-24', '#ef4058', 3) +
    oval(0, -52, 15, 12, '#a3904c') +
    dot(-6, -54, 3, '#2c2638') +
    dot(6, -54, 3, '#2c2638'),
  () => ({ x: -46, y: -66, width: 92, height: 128 }),
);

/** An eight, which is a pair of glasses to whoever lies on his side. */
const eight = (x: number, y: number) =>
  [-1, 1].map(i => dot(i * x, i * y, 27, '#2c2638') + dot(i * x, i * y, 15, '#ffffff')).join('');
/**
 * The eight stands upright here, its two rings 25 above and below the middle. It reaches 52 from
 * the centre and so stays inside the white disc of 66.
 */
const ball = drawing(
  () => dot(0, 0, 100, '#2c2638') + dot(-38, -58, 14, '#6a6280') + dot(0, 0, 66, '#ffffff') + eight(0, 25),
  () => ({ x: -100, y: -100, width: 200, height: 200 }),
);
/**
 * The same eight turned on its side, without the ball: this is what he wears. The rings reach from
 * -52 to 52, and the box leaves a margin of 2.
 */
const lying = drawing(
  () => eight(25, 0),
  () => ({ x: -54, y: -28, width: 108, height: 56 }),
);

const glassesCase = drawing(
  () =>
    rect(-50, -18, 100, 36, '#7a3b52', 18) + line('-48,-2 48,-2', '#4f2438', 3) + rect(-8, -8, 16, 12, '#e8b765', 3),
);

/** Where it lies, how a tip calls it, and how the optician sees the world through it. */
const PAIRS = {
  owl: [owl, -290, 176, 110, '猫头鹰', '这副看得最清，就是会眨眼'],
  tape: ['icon:videocassette', -142, 176, 110, '录像带', '看啥都像老电影'],
  cuffs: ['handcuffs', 60, 176, 130, '手铐', '这副有点紧，摘不下来'],
  panda: ['icon:panda', 222, 172, 110, '熊猫', '这副是熬夜款'],
  scissors: ['icon:scissors', -316, 22, 92, '剪刀', '看啥都是两半的'],
  pretzel: ['icon:pretzel', 290, 20, 110, '扭着的面包圈', '这副咸的'],
  headphones: ['icon:headphone', 306, -76, 88, '耳机', '看不清，但是听得清'],
  cobra: [cobra, -300, -66, 76, '眼镜蛇', '眼镜蛇，好歹姓眼镜'],
  rings: [reflected, 286, -300, 140, '镜子前的甜甜圈', '配一片，镜子送一片'],
  ball: [ball, -200, -78, 88, '桌上的8号球', '躺着看，这副八百度'],
  bicycle: ['icon:bicycle', 250, -540, 200, '自行车', '度数太大，还带脚蹬'],
} as const satisfies Readonly<Record<string, readonly [PropName | Art, number, number, number, string, string]>>;
/**
 * Taken from the keys of PAIRS, so a new pair does not compile until icons has an entry for it
 * too.
 */
type Pair = keyof typeof PAIRS;

/**
 * What appears on his face, which may differ from what lies in the shop: the single doughnut has
 * become two, and the ball just its eight. Names are written differently from those in PAIRS:
 * icons lose their prefix, and the handcuffs take draw: instead.
 */
const icons = {
  owl,
  tape: 'videocassette',
  cuffs: 'draw:handcuffs',
  panda: 'panda',
  scissors: 'scissors',
  pretzel: 'pretzel',
  headphones: 'headphone',
  cobra,
  rings,
  ball: lying,
  bicycle: 'bicycle',
} as const satisfies Readonly<Record<Pair, string | Drawing>>;
/**
 * One entry for each pair, with the names kept in the type, which Object.fromEntries alone would
 * lose.
 */
const each = <V>(make: (name: Pair) => V) =>
  Object.fromEntries((Object.keys(PAIRS) as Pair[]).map(name => [name, make(name)])) as { readonly [P in Pair]: V };

/**
 * Each pair has a hidden slot on his face and an act, at_owl for the owl, that shows the slot of
 * the same name; the two must keep matching. The headphones sit at -44 instead of -4. The
 * generated acts are cast to an empty record, so their names are unknown to the type checker.
 */
const optician = person('doctor', {
  mood: 'worried',
  slots: {
    ...each(
      name =>
        ({ icon: icons[name], at: 'face', size: 150, dy: name === 'headphones' ? -44 : -4, hidden: true }) as const,
    ),
    after_glasses: { look: 'glasses', color: 'gold', hidden: true },
    hat: { look: 'topHat' },
  },
  acts: {
    ...(Object.fromEntries(
      Object.keys(PAIRS).map(name => [`at_${name}`, { motion: 'lookAround', shows: [name] }]),
    ) as unknown as Readonly<Record<never, never>>),
    at_glasses: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * The case in her hand is there from the start, the pretzel on her face hidden until the second
 * closing line, when her joy turns to anger.
 */
const customer = person('mother', {
  mood: 'worried',
  slots: {
    before_win_2: { icon: glassesCase, at: 'handRight', size: 90 },
    after_win_2: { icon: 'pretzel', at: 'face', size: 150, dy: -4, hidden: true },
  },
  acts: { at_glasses: { motion: 'clap', mood: 'joy' }, at_win_2: { motion: 'still', mood: 'angry' } },
});

/**
 * Eleven pairs and the real glasses make the 12 of the title. The glasses are an empty drawing
 * with a box of their own, exactly where the owl sits, because the owl already shows them; the
 * player taps the same spot again. The owl without glasses waits hidden there too, so whoever
 * moves the owl must change its place in PAIRS, in glasses and in after_glasses.
 */
export default findTargets({
  id: 25733,
  name: '考考你的眼神',
  title: '找出12样像眼镜的东西',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [90, -180], width: 560 },
  unseen: 'plain',
  bubbles: {
    he: { at: [88, -40], who: 'opticianSk', tail: 'right' },
    customer: { at: [-225, -235], who: 'customerSk' },
  },
  lines: {
    start: ['he', '欢迎光临，先帮我找下眼镜'],
    last: ['he', '像的都试了，真的那副呢'],
    win: ['he', '奇怪，我开的怎么是杂货店'],
    win_2: ['customer', '那我配的是这副？还掉渣'],
  },
  vain: {
    // Things that his box overlaps answer before him.
    before_win: {
      cup: ['he', '杯底够厚，可惜只有一片'],
      basketball: ['he', '就一个圈，戴上是独眼龙'],
      lights: ['he', '三片的，给二郎神留着'],
      case: ['he', '眼镜盒在，里面空的，像我钱包'],
    },
    before_glasses: {
      opticianSk: ['he', '帽子底下找过了，只有头发'],
      hat: ['he', '帽子底下找过了，只有头发'],
    },
    customerSk: ['customer', '我配的在盒里，闻着还挺香'],
  },
  picture: {
    shop: picture(backdrop('shop')),
    cup: picture('cup', { at: [-150, 18], size: 66 }),
    case: picture(glassesCase, { at: [-100, -88], size: 84 }),
    lights: picture('trafficLight', { stands: [136, -650], size: 60 }),
    basketball: picture('icon:basketball', { at: [-128, -612], size: 84 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(PAIRS).map(([name, [what, x, y, size, called, says]]): [string, Hideout] => [
        name,
        { what, place: { at: [x, y], size }, tip: toTap(called), says: ['he', says] },
      ]),
    ) as { readonly [P in Pair]: Hideout }),
    glasses: {
      what: drawing(() => ''),
      found: drawing(() => ''),
      place: { at: [-290, 176], size: [110, 110] },
      hidden: true,
      asked: true,
      tip: '再点一次猫头鹰，它戴着眼镜',
      says: ['he', '怪不得，就这副看得清'],
    },
  },
  front: {
    after_glasses: picture(shortSighted, { at: [-290, 176], size: 110, hidden: true }),
    opticianSk: figure(optician, { at: [0, -650], scale: 1 }),
    hat: area([120, 130], { at: [0, -108] }),
    customerSk: figure(customer, { at: [-255, -655], scale: 0.7 }),
  },
});
