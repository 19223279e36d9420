// A monkey has lain under a mountain for five hundred years, and fruit holds it
// up. All he wants is to turn over. The monk wants to fetch a holy book from the far
// west with him; it has been the monkey's pillow all the time. He is so hungry
// that he takes the moon for a banana, and a lamp for a pear.

import { line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { buried, stonesScene } from './fallingStones.scene.ts';

const monkey = animal('monkey', { mood: 'bored', acts: { shengli: { motion: 'happy', mood: 'joy' } } });
const monk = person('oldMan', {
  wears: 'scholar',
  color: 'orange',
  hair: 'none',
});

const kindMonk = person('oldMan', {
  wears: 'scholar',
  color: 'orange',
  hair: 'none',
  mood: 'happy',
  acts: { talk: { motion: 'talk', mood: 'happy' }, at_win3: { motion: 'still', mood: 'shocked' } },
});

/** On the rock behind the fruit: he has not been locked in at all. */
const carving = drawing(() => written('到此一睡', -236, -60, 472, 120, '#453052'));

/** A book, lying flat. */
const pillow = drawing(
  () =>
    rect(-55, -15, 110, 30, '#2f6fa8', 6) +
    rect(-49, -9, 104, 18, '#fff6dc') +
    line('-49,-3 55,-3', '#d9c79a', 2) +
    line('-49,3 55,3', '#d9c79a', 2),
);
const cover = drawing(
  () =>
    rect(-60, -80, 120, 160, '#2f6fa8', 6) +
    line('-46,-80 -46,80', '#fff6dc', 3) +
    rect(-30, -66, 62, 116, '#fff6dc', 4) +
    written('真/经', -26, -62, 54, 108, '#3a2a4a'),
);

const [MONKEY, MONK] = [
  { at: [-125, -468], scale: 0.5, angle: 90 },
  { at: [265, -655], scale: 0.44 },
] as const;

const peach = drawProp('token', { color: '#ffb3c1', show: 'icon:peach' });
const banana = drawProp('token', { color: '#fff0a8', show: 'icon:banana' });
const grapes = drawProp('token', { color: '#d9c2ff', show: 'icon:grapes' });
const pear = drawProp('token', { color: '#cdeeb0', show: 'icon:pear' });

const moon = drawProp('token', { color: '#5b5f96', show: 'icon:crescent-moon' });
const lamp = drawProp('token', { color: '#e6e3ee', show: 'icon:light-bulb' });

export default stonesScene({
  id: 29186,
  name: '头顶一百块石头',
  title: '漏光石头，让猴子翻个身',
  levelType: '动脑',
  room: 'cave',
  view: {
    at: [0, 0],
    width: 620,
    of: {
      cave: picture(backdrop('cave')),
      monkey: figure(monkey, { at: [0, -200] }),
      one: picture('boulder', { at: [-190, 90], size: 190 }),
      two: picture(drawProp('boulder', { color: '#b8a79a' }), { at: [0, 130], size: 220 }),
      three: picture('boulder', { at: [190, 90], size: 190 }),
    },
  },
  bubbles: {
    talk1: { at: [-235, -415], who: 'guowang', voice: 'boy' },
    talk2: { at: [235, -425], who: 'nv2', tail: 'right' },
    talk3: { at: [-180, -330], who: 'guowang', voice: 'boy', mood: 'happy' },
    talk4: { at: [150, 40], who: 'nv3', tail: 'right' },
    talk5: { at: [-60, -65], voice: 'boy', who: 'face' },
  },
  lines: {
    start: ['talk1', '饿得看啥都像果子'],
    start2: ['talk2', '快连三个，咱去取经'],
    coin1: ['talk1', '果子不掉，石头掉'],
    coin2: ['talk2', '底下没通，石头不走'],
    coin3: ['talk1', '凉飕飕的，谁掀我被子'],
    coin4: ['talk2', '当年怕冷，我盖的'],
    coin2also: ['talk2', '那是月亮，别啃'],
    coin4also: ['talk1', '这梨咋还发亮'],
    early: ['talk2', '不急，先消十五个'],
    win: ['talk4', '翻好了吧，取经去，十万八千里'],
    win2: ['talk3', '等下，我带上枕头'],
    win3: ['talk4', '五百年，你就没翻翻'],
    win4: ['talk3', '压着呢，咋翻'],
    lose: ['talk5', '没事，五百年后再来，我不出门'],
  },
  tips: '拖动果子，三个一样的连成一排（月亮算香蕉，灯泡算梨）',
  coins: [
    [peach, 1],
    [banana, 1, moon],
    [grapes, 1],
    [pear, 1, lamp],
  ],
  stones: ['boulder', drawProp('boulder', { color: '#b8a79a' }), drawProp('boulder', { color: '#a5b08f' })],
  game: {
    carving: picture(carving, { at: [0, -235] }),
    before_win2: picture(pillow, { at: [-235, -513] }),
    guowang: figure(monkey, MONKEY),
    after_win2: picture(cover, { at: [25, -440], hidden: true }),
    nv2: figure(monk, MONK),
    nv3: figure(kindMonk, { ...MONK, hidden: true }),
    face: area([110, 90], { at: [-95, -175] }),
    jiesuan: figure(buried(animal('monkey', { mood: 'bored' }), ['boulder', peach, 'boulder']), {
      at: [-95, -490],
      scale: 0.8,
      hidden: true,
    }),
  },
});
