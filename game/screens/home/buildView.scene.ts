// The family's home: nineteen things wait in it for somebody with a hammer.

import { dot, INK, line, oval, shape } from '../../../art/draw.ts';
import { type Drawing, drawing, drawUi, moving, person, UI } from '../../../art/index.ts';
import { FALL, FURNISHINGS, RAIN, ROOMS } from '../../../art/places/dollhouse.ts';
import { cloud } from '../../../art/places/space.ts';
import { goldCounter } from '../../../workshop/kit/gold.ts';
import { atEdges, ground, screen, WIDEST } from '../../../workshop/kit/interface.ts';
import { component, figure, group, picture, type Thing, window, words } from '../../../workshop/kit/scene.ts';

const { knob, press, sticker } = screen('buildView');

/** From places in the drawing of the house to places around the middle of its ridge. */
const [MIDDLE, RIDGE] = [330, 379];
const place = ([x, y]: readonly [number, number]) => [x - MIDDLE, -y] as const;

/** Puts a drawing where it has drawn itself. */
function drawnAt(what: Drawing, [x, y]: readonly [number, number] = [MIDDLE, 0], hidden = false): Thing {
  const box = what.box();
  return picture(what, { at: [box.x + box.width / 2 - x, y - box.y - box.height / 2], hidden });
}

// ---- what can be built ------------------------------------------------------------------------------

/** Numbers of the things, from the back of the rooms to the front. */
const BACK_TO_FRONT = [8, 10, 2, 18, 13, 1, 7, 17, 14, 16, 6, 9, 4, 11, 12, 19, 15];
/** Clothes are on people. */
const CLOTHES = { 3: [250, 578], 5: [334, 626] } as const;

const things = Object.fromEntries(
  Object.entries(FURNISHINGS).map(([id, { at, found, built }]) => [
    id,
    group(
      { 1: drawnAt(found, at), 2: drawnAt(built, at, true) },
      { at: place(at), z: BACK_TO_FRONT.indexOf(Number(id)) },
    ),
  ]),
);

/** What comes within reach earlier lies on top: no lock is in the way of a hammer. */
const mark = (id: string, at: readonly [number, number]): Thing =>
  group(
    {
      lock: picture(drawUi('mark', 'lock', 'ink', 21), { at: [0, 0], opacity: 210 }),
      unlock: group(
        {
          plate: picture(drawUi('knob', undefined, 'primary'), { at: [0, 0] }),
          tool: picture('icon:hammer', { at: [0, 3], size: 60 }),
        },
        { hidden: true, has: [component('NodeAnimation', { size: 7, seconds: 1.2 })] },
      ),
    },
    { at: place(at), size: [92, 92], z: -Number(id) },
  );
const marks = Object.fromEntries([
  ...Object.entries(FURNISHINGS).map(([id, { at }]) => [id, mark(id, at)] as const),
  ...Object.entries(CLOTHES).map(([id, at]) => [id, mark(id, at)] as const),
]);

// ---- the family -------------------------------------------------------------------------------------

const RAGS = { rags: { wear: 'raggedDress' } } as const;
export const MOTHER = { hair: 'bun', hairColor: 'brown', wears: 'sundress', color: 'teal', shoes: 'sneakers' } as const;
const mother = person('woman', {
  ...MOTHER,
  slots: {
    ...RAGS,
    yupeng: { icon: 'umbrella', size: 400 },
    yupeng2: { icon: 'bucket', at: 'beside', dx: -300, size: 130 },
    shuiliu1: { icon: 'draw:leak', at: 'beside', dx: -300, dy: -120, size: 170 },
    zhuzi1: { icon: 'droplet', dx: -150, dy: -130, size: 44 },
    zhuzi2: { icon: 'droplet', dx: 30, dy: -100, size: 44 },
    zhuzi3: { icon: 'droplet', dx: 180, dy: -140, size: 44 },
  },
  idle: 'animation1',
  acts: {
    animation1: { motion: 'knock', seconds: 4, mood: 'worried', hides: ['clothes'] },
    animation2: { motion: 'knock', seconds: 4, mood: 'shy', hides: ['rags'] },
    animation3: { motion: 'idle', mood: 'happy', hides: ['clothes'] },
    animation4: { motion: 'idle', mood: 'joy', hides: ['rags'] },
  },
});
const baby = person('girl', {
  hairColor: 'red',
  slots: { ...RAGS, snack: { icon: 'poultry-leg', at: 'handRight', size: 130 } },
  acts: {
    animation: { motion: 'cry', mood: 'cry', hides: ['clothes', 'snack'] },
    fed: { motion: 'eat', mood: 'joy', seconds: 2.4, hides: ['clothes'] },
    animation1: { motion: 'idle', mood: 'happy', hides: ['clothes', 'snack'] },
    animation2: { motion: 'idle', mood: 'worried', hides: ['rags', 'snack'] },
    animation3: { motion: 'idle', mood: 'joy', hides: ['rags', 'snack'] },
  },
});
/** Above their heads. */
const talkers = {
  talk_mother: group({}, { at: place([252, 449]) }),
  talk_baby: group({}, { at: place([330, 510]) }),
  talk_dog: group({}, { at: place([560, 668]) }),
};

/** Curled up on somebody's bed. */
const sleepingCat = drawing(
  () =>
    oval(14, 4, 46, 26, '#f3ad61') +
    line('2,-20 6,-8', '#d3883e', 6) +
    line('18,-22 21,-9', '#d3883e', 6) +
    line('34,-17 35,-6', '#d3883e', 6) +
    line('58,10 44,26 8,28 -10,24', '#e0974a', 11) +
    shape('-32,-14,0 -46,-24,0 -48,-2,0', '#f3ad61') +
    shape('-20,-14,0 -6,-24,0 -4,-2,0', '#f3ad61') +
    oval(-26, 2, 25, 20, '#f7bb78') +
    line('-43,2 -37,6 -31,2', INK) +
    line('-21,2 -15,6 -9,2', INK) +
    dot(-26, 10, 3, '#e0705f'),
);

/** Walls in a house that lets the rain in. */
const DAMP = '#cfc6cb';

// ---- the house --------------------------------------------------------------------------------------

const house = group(
  {
    rooms: { ...drawnAt(ROOMS), place: { ...drawnAt(ROOMS).place, tint: DAMP } },
    buildNode: group(things),
    rainNode: window([632, 500], { rain: picture(RAIN, { at: [0, 0] }) }, { at: [0, -410] }),
    bed1: picture('icon:mouse', { at: place([128, 306]), size: 40 }),
    bed2: picture(sleepingCat, { at: place([136, 314]), size: 70, hidden: true }),
    mother: group({ motherEffect: figure(mother, { scale: 0.37 }) }, { at: place([252, 656]) }),
    baby: group({ babyEffect: figure(baby, { scale: 0.36 }) }, { at: place([330, 660]) }),
    toyNode: picture('icon:teddy-bear', { at: place([372, 640]), size: 50, hidden: true }),
    upgradParentNode: group(marks),
    handNode: picture('icon:backhand-index-pointing-up', {
      at: place([158, 520]),
      size: 84,
      hidden: true,
      through: true,
      has: [component('NodeAnimation', { motion: 'beat', size: 10, seconds: 0.4 })],
    }),
    buildEffect: group(
      {
        pro: figure(moving({ dust: 'puff' }, { animation: { motion: 'pop', seconds: 1.2 } }), { at: [0, -60] }),
        hammer: figure(moving({ hammer: 'icon:hammer' }, { animation: { motion: 'swing', seconds: 0.3 } }), {
          at: [10, -50],
        }),
      },
      { hidden: true },
    ),
    ...talkers,
    msgNode: group(
      {
        bubble: picture(drawUi('bubble', 'left', 340, 116), { at: [0, 0] }),
        lbMsg: words('', { letters: 30 }, { at: [0, 22], size: [296, 88] }),
      },
      { hidden: true },
    ),
  },
  { at: [0, RIDGE] },
);

// ---- around it --------------------------------------------------------------------------------------

const HILL = 750;
/** A wave that ends as it begins, so that hills stand side by side. */
const hill = drawing(
  () => {
    const crest = Array.from({ length: 9 }, (_, i) => [(i - 1) * 125, 34 + 26 * Math.sin(((i - 1) * Math.PI) / 3)]);
    return shape([...crest, [900, 160, 0], [-150, 160, 0]], '#b5ddab');
  },
  () => ({ x: 0, y: 0, width: HILL + 2, height: 120 }),
);
const HILLS = Math.ceil(WIDEST / HILL / 2); // at either side of the one in the middle
const hills = Object.fromEntries(
  Array.from({ length: 2 * HILLS + 1 }, (_, i) => [`hill${i}`, picture(hill, { at: [(i - HILLS) * HILL, -220] })]),
);
const sky = drawing(() => cloud(0, 0, 1.1));

/** On two hosts the buttons in the upper right corner reach further down. */
const underHost = (layout: 'ksBtn' | 'common_mangoBtnCtl') =>
  component(layout, { btns: [{ node: 'head/love/btnShop' }], moveX: 0, moveY: -16 });

const love = group(
  {
    track: picture(drawUi('track', 506, 52), { at: [-47, 0] }),
    imgProLove: picture(drawUi('fill', 'rose', 496, 42), { at: [-295, 0], anchor: [0, 0.5], hidden: true }),
    lbLoveCount: words('', { letters: 28, color: UI.paper }, { at: [-47, 0] }),
    iconLoveNode: picture(drawUi('heart', true, 42), { at: [-303, 0] }),
    btnShop: sticker(
      'icon:shopping-bags',
      '爱心商店',
      'btnClick_shop',
      { at: [289, 0], has: [underHost('ksBtn'), underHost('common_mangoBtnCtl')] },
      92,
    ),
  },
  { at: [0, -186] },
);

const head = group(
  {
    btnSet: knob('gear', 'btnClick_set', { at: [-303, -84] }),
    gold: goldCounter({ at: [-130, -84] }),
    love,
  },
  { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
);

export default group(
  {
    sky: ground('#c3e8fa', { has: [component('BlockInput')] }),
    haze: ground('#dcf2fc', { at: [0, -803] }),
    cloud1: picture(sky, { at: [-285, 367] }),
    cloud2: picture(sky, { at: [315, 337] }),
    rainSky: ground('#66748c', { opacity: 115 }),
    ...hills,
    meadow: ground('#a1cf97', { at: [0, -1329] }),
    house,
    head,
    foot: group(
      { btnPlay: press('primary', '去闯关', 'btnClick_play', { at: [0, 236], width: 440, letters: 48 }) },
      { size: [750, 0], anchor: [0.5, 0], has: atEdges({ bottom: 0 }) },
    ),
  },
  { size: [750, 1334], has: [component('buildView', { fall: FALL })] },
);
