// A monkey has lain under a mountain for five hundred years, and fruit holds it
// up. All he wants is to turn over; the monk who comes for him tucks him in again,
// and he finds the blanket too warm.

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

/** He has brought something to tuck him in with. */
const kindMonk = person('oldMan', {
  wears: 'scholar',
  color: 'orange',
  hair: 'none',
  mood: 'happy',
  slots: { stone: { icon: 'draw:boulder', at: 'head', size: 230 } },
  acts: { talk: { motion: 'talk', mood: 'happy' } },
});

/** On the rock behind the fruit: he has not been locked in at all. */
const carving = drawing(() => written('到此一睡', -236, -60, 472, 120, '#453052'));

const [MONKEY, MONK] = [
  { at: [-125, -468], scale: 0.5, angle: 90 },
  { at: [265, -655], scale: 0.44 },
] as const;

const peach = drawProp('token', { color: '#ffb3c1', show: 'icon:peach' });
const banana = drawProp('token', { color: '#fff0a8', show: 'icon:banana' });
const grapes = drawProp('token', { color: '#d9c2ff', show: 'icon:grapes' });
const pear = drawProp('token', { color: '#cdeeb0', show: 'icon:pear' });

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
    talk1: { at: [-235, -415], voice: 'boy' },
    talk2: { at: [235, -425], tail: 'right', voice: 'oldMan' },
    talk3: { at: [-180, -330], voice: 'boy', mood: 'happy' },
    talk4: { at: [150, 40], tail: 'right', voice: 'oldMan' },
    talk5: { at: [-60, -65], voice: 'boy', who: 'face' },
  },
  lines: {
    start: ['talk1', '压了五百年，想翻身'],
    start2: ['talk2', '连三个，石头有路走'],
    coin1: ['talk1', '果子不掉，石头掉'],
    coin2: ['talk2', '底下没通，石头不走'],
    coin3: ['talk1', '凉飕飕的，谁掀我被子'],
    coin4: ['talk2', '当年怕冷，我盖的'],
    early: ['talk2', '不急，先消十五个'],
    win: ['talk3', '舒服，五百年没翻过身了'],
    win2: ['talk4', '翻好了吧，盖上石头，别着凉'],
    win3: ['talk3', '师父，夏天了，换床薄的'],
    lose: ['talk5', '没事，五百年后再来，我不出门'],
  },
  data: { rows: [{ id: 1, tips: '拖动果子，三个一样的连成一排' }] },
  coins: [
    [peach, 1],
    [banana, 1],
    [grapes, 1],
    [pear, 1],
  ],
  stones: ['boulder', drawProp('boulder', { color: '#b8a79a' }), drawProp('boulder', { color: '#a5b08f' })],
  game: {
    carving: picture(carving, { at: [0, -235] }),
    guowang: figure(monkey, MONKEY),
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
