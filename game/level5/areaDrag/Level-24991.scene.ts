// Her father won't let her spend a coin on his boat, or on himself. But he never refuses a bun: in
// the end one of his notes has been bitten. As long as his net is torn, dinner comes in through the leak. So has one that she has kept since her schooldays.

import { dot, type Hex, line, oval, path, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, carried, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

/**
 * Stands for hidden: true when written alone in braces. Both bitten notes and the bun that can be
 * carried use it, as they wait for a later moment.
 */
const hidden = true;
/**
 * Height of the deck. Mast, pole, father and daughter stand on it, while the hull has its own
 * fixed -335; move one and the other has to follow, or the feet leave the boat.
 */
const DECK = -330;

/**
 * The straight edge is at x 0 and the cloth swells out to -165, so the sail belongs on the left of
 * a mast. At -265 and 165 wide, its right side comes to about -182, next to the mast at -185. The
 * red band and the spar are drawn after the white cloth, which would otherwise cover them.
 */
const sail = drawing(
  () =>
    shape('0,-230,0 -40,-110 -165,0,0 0,0,0', '#ffffff') +
    shape('-24,-128,0 -72,-70,0 0,-70,0 0,-128,0', '#e0313a') +
    line('0,-230 0,0', '#c9b8a0', 5),
);

/** The sea comes in through the floor. */
const jet = drawing(
  () =>
    shape('-9,0 -5,-40 -30,-58 -38,-40 -26,-78 0,-84 26,-78 38,-40 30,-58 5,-40 9,0', '#8fd6f5') +
    oval(0, 2, 44, 12, '#6fc0e8') +
    oval(0, 1, 26, 6, '#bfe9fb'),
);
/** Holds the anchor, or what serves as one. */
const rope = drawing(() => line('0,0 0,95', '#e3c48f', 6));
/** Hung up to dry, torn or mended. */
const net = (torn: boolean) =>
  drawing(
    () =>
      repeat(7, i => line(`${i * 24 - 72},0 ${i * 20 - 60},150`, '#4f7f8f', 4)) +
      repeat(torn ? 3 : 6, i =>
        line(`${i * 1.5 - 72},${i * 26 + 10} 0,${i * 26 + 22} ${72 - i * 1.5},${i * 26 + 10}`, '#4f7f8f', 4),
      ) +
      line('-78,0 78,0', '#c98a4b', 9),
    () => ({ x: -82, y: -6, width: 164, height: 162 }),
  );

/** Taken for a filling. */
const bitten = (paper: Hex, light: Hex, ink: Hex) =>
  drawing(
    () =>
      path(
        'M62 0H-62V-14A15 15 0 0 1 -42 -28A15 15 0 0 1 -20 -42A15 15 0 0 1 -2 -66H62Z',
        paper,
        `stroke="${ink}" stroke-width="4"`,
      ) +
      rect(4, -56, 48, 46, light, 4) +
      dot(28, -33, 18, paper) +
      line('20,-44 28,-34 36,-44', '#ffffff', 4) +
      line('28,-34 28,-22', '#ffffff', 4),
    () => ({ x: -64, y: -68, width: 128, height: 70 }),
  );

/**
 * Given only to the fish in spot 3, so it moves while the jet under it stays still. It belongs to
 * the was group, and once the leak is stuck up nothing leaps.
 */
const leaps = component('NodeAnimation', { motion: 'float', size: 12, seconds: 0.8 });

/**
 * Built for both sides of spot 8, without and with the raincoat. The notes are in both but hidden
 * until at_win. In the win play spot 8 comes last, so it is the coated version that shows them.
 * at_9 has to work without the coat too, since the lose play pays the shark before anything else.
 */
const father = (coat: boolean) =>
  person('oldMan', {
    wears: coat ? 'raincoat' : 'casual',
    color: coat ? 'yellow' : 'grey',
    mood: coat ? 'joy' : 'happy',
    slots: {
      hat: { look: 'strawHat' },
      notes: { icon: bitten('#ff7a8f', '#ffc0ca', '#c9485f'), at: 'handRight', size: 165, hidden },
    },
    acts: {
      at_3: 'happy',
      at_9: { motion: 'scared', mood: 'shocked' },
      at_win: { motion: 'give', mood: 'shy', shows: ['notes'] },
    },
  });
/**
 * Her bitten note is the same drawing as her father's in browner colours, and stays hidden until
 * win3, the last line. at_win2 leaves it out, so that his joke about the filling comes before her
 * secret. She is placed as mainSk under spot 3, listed before the hull, and not in the body.
 */
const daughter = person('woman', {
  hair: 'ponytail',
  wears: 'casual',
  color: 'red',
  mood: 'worried',
  slots: { old: { icon: bitten('#b5a46a', '#e2d6a3', '#7d6f3c'), at: 'handRight', size: 165, hidden } },
  acts: {
    at_win: { motion: 'hug', mood: 'cry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'still', mood: 'shy', shows: ['old'] },
    at_8: { motion: 'clap', mood: 'joy' },
    at_9: { motion: 'scared', mood: 'shocked' },
  },
});

/**
 * Seven notes serve spots 1 to 7, and spot 8 takes the bun. That bun lies hidden at the very place
 * of spot 7, with a corner of money on it, and the win play drags it only after a note has gone
 * in. The win play also mends net 4 before leak 3, and leak 3 before engine 1, in line with not_3
 * and not_1. dadSk and bunSk repeat the place and reach of spots 8 and 7, so move them in pairs.
 * In spot 9 the first of the four sharks keeps place and size, and its name is one that talk3
 * lists.
 */
export default renovationScene({
  id: 24991,
  name: '老爸的破渔船',
  title: '给老爸的渔船换新',
  TimerNum: 180,
  levelType: '暖心',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-70, 110], who: ['new_8', 'pa_8'] },
    talk2: { at: [110, 90], who: 'mainSk', tail: 'right' },
    talk3: { at: [305, -335], who: ['pa_9', 'one'], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk2', '爸，船底都喷水了，我给你修修'],
    start2: ['talk3', '谁给钱，我叫谁兄弟'],
    win: ['talk1', '你给的都攒着呢，就一张缺了口'],
    win2: ['talk1', '包子里那张，我当是新馅呢'],
    win3: ['talk2', '你当年塞的，我也咬过'],
    not_1: ['talk1', '船底还漏着，开得快沉得快'],
    not_3: ['talk1', '别堵，晚饭都打那儿进来'],
  },
  vain: {
    dadSk: { brought: ['talk1', '爸不要，塞哪个兜我都掏出来'] },
    mainSk: { gold: ['talk2', '不是给我，给船'], bun: ['talk2', '我吃过了，这个是给我爸的'] },
    bun: ['talk2', '包子是给我爸的'],
    bunSk: ['talk2', '我爸吃包子，从来不看馅'],
  },
  tray: { what: 'banknotes', count: 7, size: 116 },
  behind: {
    sky: picture(backdrop('cliff')),
    sea: picture('seaFront', { at: [0, -480], size: [1500, 1060] }),
    mast: picture(drawProp('bambooPipe', { color: '#a8713f' }), { stands: [-185, DECK], size: [24, 560] }),
    pole: picture(drawProp('bambooPipe', { color: '#a8713f' }), { stands: [255, DECK], size: [20, 450] }),
  },
  spots: [
    {
      id: 2,
      tips: '拖动钱到当帆的被子',
      at: [-265, 80],
      reach: [160, 210],
      was: [drawProp('quilt', { color: 'pink' }), 165],
      becomes: [sail, 165],
      says: ['talk2', '我的被子总算能洗了'],
    },
    {
      id: 6,
      tips: '拖动钱到绑着的手电筒',
      at: [-185, 215],
      reach: [120, 110],
      was: ['icon:flashlight', 80],
      becomes: group({
        glow: picture('glow', { at: [-185, 215], size: 170 }),
        lamp: picture('icon:red-paper-lantern', { at: [-185, 215], size: 60 }),
        neighbour: picture('icon:sailboat', { at: [345, 62], size: 60 }),
      }),
      says: ['talk1', '对面的船喊话，说别照了'],
    },
    {
      id: 4,
      tips: '拖动钱到破渔网',
      at: [255, 20],
      reach: [140, 150],
      was: [net(true), 150],
      becomes: group({
        net: picture(net(false), { at: [255, 20], size: 150 }),
        fish: picture('icon:fish', { at: [240, 10], size: 80 }),
      }),
      says: ['talk1', '以前鱼遛我，现在我遛鱼'],
    },
    {
      id: 8,
      tips: '拖动包子给老爸',
      at: [-90, -130],
      reach: [130, 330],
      was: figure(father(false), { at: [-90, DECK], scale: 0.68 }),
      becomes: figure(father(true), { at: [-90, DECK], scale: 0.68 }),
      says: ['talk1', '包子里还塞钱？行，你买的雨衣我穿'],
    },
    {
      id: 3,
      tips: '拖动钱到漏水的船底',
      at: [5, -305],
      reach: [110, 100],
      under: {
        mainSk: figure(daughter, { at: [95, DECK], scale: 0.66 }),
        dadSk: area([130, 330], { at: [-90, -130] }),
        hull: picture('boat', { at: [0, -335], size: [640, 200] }),
      },
      was: group({
        jet: picture(jet, { at: [5, -305], size: 85 }),
        dinner: picture('icon:tropical-fish', { at: [8, -262], size: 62, has: [leaps] }),
      }),
      becomes: ['icon:adhesive-bandage', 75],
      says: ['talk1', '漏了十五年，鱼都拿它当门'],
    },
    {
      id: 1,
      tips: '拖动钱到当桨的扫帚',
      at: [-300, -290],
      reach: [130, 180],
      was: ['icon:broom', 160],
      becomes: group({
        engine: picture('engine', { at: [-300, -300], size: 130 }),
        foam: picture('splash', { at: [-335, -390], size: 100 }),
      }),
      says: ['talk1', '总算不用扫着走了'],
    },
    {
      id: 5,
      tips: '拖动钱到当锚的炒锅',
      at: [60, -405],
      reach: [120, 90],
      was: group({
        rope: picture(rope, { at: [40, -345] }),
        pan: picture('pan', { at: [60, -405], size: 120 }),
      }),
      becomes: group({
        cable: picture(rope, { at: [60, -325] }),
        anchor: picture('icon:anchor', { at: [60, -405], size: 90 }),
        wok: picture('pan', { at: [-190, -300], size: 90 }),
      }),
      says: ['talk1', '锅捞上来了，晚上炖鱼'],
    },
    {
      id: 7,
      tips: '拖动钱到包子里',
      at: [190, -290],
      reach: [120, 110],
      was: ['filledBun', 100],
      says: ['talk2', '藏好了，这招跟我爸学的'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，不能拖动钱给鲨鱼',
      at: [290, -400],
      reach: [130, 120],
      was: ['icon:shark', 150],
      becomes: group({
        one: picture('icon:shark', { at: [290, -400], size: 150 }),
        two: picture('icon:shark', { at: [190, -440], size: 130 }),
        three: picture('icon:shark', { at: [-160, -440], size: 130 }),
        four: picture('icon:shark', { at: [-300, -420], size: 140 }),
      }),
      says: ['talk3', '兄弟们，这条船给钱'],
    },
  ],
  body: {
    bunSk: area([120, 110], { at: [190, -290] }),
    bun: carried(
      'filledBun',
      { at: [190, -290], size: 100, hidden },
      {
        corner: picture('banknotes', { at: [40, 24], size: 50, angle: 30 }),
      },
    ),
  },
});
