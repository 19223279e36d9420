// A king had his roof made of coins, and a hundred stones lie on it. Both are gone in the end, and he is glad that he had no
// workmen to pay. Some coins seem to be of a fifth and a sixth kind: ice is water, and the sun is a star.
// His daughter has held an umbrella all the time, and not because of the stones.

import { drawProp, person } from '../../../art/index.ts';
import { type Art, area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { buried, stonesScene } from './fallingStones.scene.ts';

const BEARD = { look: 'beard', color: 'grey' } as const;
const king = person('prince', {
  hairColor: 'grey',
  wears: 'emperor',
  color: 'red',
  mood: 'worried',
  slots: { beard: BEARD },
  acts: {
    shengli: { motion: 'happy', mood: 'joy' },
    weeps: { motion: 'cry', mood: 'cry' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/** Without his cape. */
const bareKing = person('man', {
  hairColor: 'grey',
  mood: 'cry',
  slots: { beard: BEARD, crown: { icon: 'crown', at: 'head' } },
});
const UMBRELLA = { icon: 'icon:closed-umbrella', at: 'handLeft', size: 110 } as const;
const princess = person('princess', {
  mood: 'scared',
  slots: { umbrella: UMBRELLA },
  acts: { point: { motion: 'point', mood: 'worried' } },
});
const star = drawProp('token', { color: '#ffc83d', show: 'icon:star' });
const heart = drawProp('token', { color: '#ff7a8a', show: 'icon:red-heart' });
const drop = drawProp('token', { color: '#5fb8ff', show: 'icon:droplet' });
const clover = drawProp('token', { color: '#5fd08a', show: 'icon:four-leaf-clover' });
const ice = drawProp('token', { color: '#e6e3ee', show: 'icon:ice' });
const sun = drawProp('token', { color: '#e6e3ee', show: 'icon:sun' });
/** Upside down it holds a good part of the roof. */
const full = collage(
  [star, -62, 0, 52],
  [drop, 62, 0, 52],
  [clover, -26, 16, 52],
  [heart, 28, 18, 52],
  [star, 0, 48, 52],
  ['icon:umbrella', 0, 0, 200, 180],
);
const happyPrincess = person('princess', {
  mood: 'joy',
  slots: {
    before_win3: UMBRELLA,
    after_win3: { icon: full, at: 'handLeft', size: 230, dy: -38, hidden: true },
  },
  idle: 'clap',
  acts: { clap: 'happy', at_win3: { motion: 'give', mood: 'smug' } },
});

const [KING, PRINCESS] = [
  { at: [-265, -655], scale: 0.44 },
  { at: [265, -655], scale: 0.44 },
] as const;

const coin = (look: Art, column: number, row: number) => picture(look, { at: [column * 118, row * 118], size: 108 });

/** A piece of the roof, with stones on it. */
const roof = group({
  stones: group({
    0: picture('boulder', { at: [-130, 160], size: 66 }),
    1: picture('boulder', { at: [-62, 158], size: 72 }),
    2: picture('boulder', { at: [10, 160], size: 66 }),
    3: picture('boulder', { at: [84, 158], size: 72 }),
    4: picture('boulder', { at: [150, 160], size: 60 }),
  }),
  row: group({ 0: coin(star, -1, 0.4), 1: coin(star, 0, 0.4), 2: coin(heart, 1, 0.4) }),
  below: group({ 0: coin(drop, -1, -0.6), 1: coin(clover, 0, -0.6), 2: coin(star, 1, -0.6) }),
});

export default stonesScene({
  id: 29185,
  name: '石头砸下来了',
  title: '让石头全漏光',
  levelType: '动脑',
  room: 'palace',
  view: { at: [0, 70], width: 620, of: { hall: picture(backdrop('palace')), roof } },
  bubbles: {
    talk1: { at: [-235, -425], who: 'guowang', voice: 'oldMan' },
    talk2: { at: [235, -425], who: 'nv', tail: 'right', voice: 'girl' },
    talk3: { at: [150, -70], who: 'nv2', tail: 'right', voice: 'girl', mood: 'happy' },
    talk4: { at: [-150, -70], who: 'guowang', voice: 'oldMan', mood: 'happy' },
    talk5: { at: [-60, -65], voice: 'oldMan', who: 'face' },
  },
  lines: {
    start: ['talk1', '石头走，金币留'],
    start2: ['talk2', '我来接着，带伞了'],
    first: ['talk1', '轻点，那是屋顶'],
    coin1also: ['talk2', '太阳也是颗星'],
    coin3also: ['talk1', '冻硬了也是水'],
    early: ['talk1', '先消十五个再清'],
    win: ['talk3', '父王，石头没了，金币也没了'],
    win2: ['talk4', '没事，省了请工人的钱'],
    win3: ['talk3', '没省，工钱在我伞里呢'],
    lose: ['talk5', '早知道就铺瓦片了'],
  },
  tips: '拖动金币，三个一样的连成一排（冰算水，太阳算星）',
  coins: [
    [star, 1, sun],
    [heart, 1],
    [drop, 1, ice],
    [clover, 1],
  ],
  stones: ['boulder', drawProp('boulder', { color: '#b8a79a' }), drawProp('boulder', { color: '#8f96b0' })],
  game: {
    guowang: figure(king, KING),
    nv: figure(princess, PRINCESS),
    nv2: figure(happyPrincess, { ...PRINCESS, hidden: true }),
    face: area([110, 90], { at: [-95, -175] }),
    jiesuan: figure(buried(bareKing, ['boulder', star, 'boulder', heart]), {
      at: [-95, -490],
      scale: 0.8,
      hidden: true,
    }),
  },
});
