// Parents sell what their baby has scribbled, and the title makes the
// price. The last buyer wants to know what the master asks for his cry.

import { dot, line, oval, path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

/**
 * The common ground line: mother, baby and buyer all stand on it.
 */
const FLOOR = -150;
/**
 * Frames a scribble: the brown board is 200 by 240 and the paper lies 12 inside it on each side,
 * so marks belong between 12 and 188 across and 12 and 228 down. They are drawn last, over the
 * paper, and a call without any gives a blank sheet.
 */
const sheet = (...what: string[]) =>
  drawing(
    () => rect(0, 0, 200, 240, '#8a5a38', 6) + rect(12, 12, 176, 216, '#fffdf6') + what.join(''),
    () => ({ x: 0, y: 0, width: 200, height: 240 }),
  );
/**
 * Work n belongs to step n, so a swap here has to be made in the steps too. The empty third sheet
 * is the joke of step 3. The seventh is torn by painting everything below the zigzag in the
 * frame's brown; both its paths must share the zigzag points or a gap opens. In the eighth each
 * blue oval gets a paper-coloured one 8 smaller on top, which leaves a ring, and the sizes must
 * run from 80 down to 26 or a large one would cover the small ones.
 */
const WORKS = [
  sheet(dot(104, 130, 12, '#2b2230')),
  sheet(
    path(
      'M40 60 Q170 30 150 110 Q120 190 40 170 Q20 60 110 50 Q180 110 90 200 Q20 140 160 70 Q170 200 60 120 Q110 40 130 190',
      'none',
      'stroke="#2b2230" stroke-width="6"',
    ),
  ),
  sheet(),
  sheet(line('78,50 88,200', '#e0344a', 8), line('122,40 108,205', '#3b7dd8', 8)),
  sheet(oval(100, 140, 34, 38, '#c98f3a'), ...[60, 82, 104, 126, 146].map(x => oval(x, 88, 9, 26, '#c98f3a'))),
  sheet(oval(100, 150, 78, 62, '#ffe9a8'), oval(100, 150, 60, 46, '#ffdf86')),
  sheet(
    path('M12 12 H188 V110 L150 130 L120 104 L84 136 L50 108 L12 128 Z', '#ffffff'),
    path('M12 128 L50 108 L84 136 L120 104 L150 130 L188 110 V228 H12 Z', '#8a5a38'),
  ),
  sheet(
    ...[80, 62, 44, 26].map(
      size => oval(100, 130, size, size, '#3b7dd8') + oval(100, 130, size - 8, size - 8, '#fffdf6'),
    ),
  ),
  sheet(rect(40, 120, 60, 80, '#f2a33c'), path('M30 124 L100 60 V124 Z', '#e0344a')),
];

/**
 * Mother and buyer share this with the cases turned round: she laughs at a right name, he at a
 * wrong one.
 */
const LAUGHS = { motion: 'laugh', mood: 'joy' } as const;
/**
 * It shows the slot shan, so it fits only a person who has one, here the mother. The thunder in
 * sounds goes with it on both wrong answers.
 */
const STRUCK = { motion: 'hit', mood: 'shocked', shows: ['shan'] } as const;
/**
 * The buyer's counterpart, tied in the same way to his slot han.
 */
const SWEATS = { motion: 'scared', mood: 'worried', shows: ['han'] } as const;
const mother = person('mother', {
  color: 'wine',
  mood: 'happy',
  slots: { shan: { icon: 'draw:lightning', at: 'head', size: 150, hidden: true } },
  acts: {
    at_right: LAUGHS,
    at_right_2: LAUGHS,
    at_right_3: LAUGHS,
    at_wrong: STRUCK,
    at_wrong_2: STRUCK,
    at_win2: { motion: 'still', mood: 'smug' },
    at_lose2: { motion: 'bow', mood: 'shy' },
  },
});
/**
 * Right has three acts and wrong has two, matching the numbered lines below; a further line such
 * as right_4 would need its own act here and for the mother.
 */
const buyer = person('boss', {
  color: 'purple',
  slots: { glasses: { look: 'sunglasses' }, han: { look: 'sweat', hidden: true } },
  mood: 'smug',
  acts: {
    animation: { motion: 'think', mood: 'smug' },
    at_right: SWEATS,
    at_right_2: SWEATS,
    at_right_3: SWEATS,
    at_wrong: LAUGHS,
    at_wrong_2: LAUGHS,
    at_win: { motion: 'clap', mood: 'love' },
    at_win4: { motion: 'pray', mood: 'love' },
    at_lose: { motion: 'crossArms', mood: 'bored' },
  },
});
/**
 * He sleeps through the whole sale and wakes at win3, where his single line is the cry that the
 * buyer then wants to price.
 */
const master = person('baby', {
  mood: 'asleep',
  slots: { bi: { icon: 'crayon', at: 'handRight', size: 70 } },
  acts: {
    animation: { motion: 'sleep', pose: 'lie', mood: 'asleep' },
    at_win3: { motion: 'cry', pose: 'floor', mood: 'cry' },
  },
});

/**
 * With loses at 2 the first wrong name costs one picture and the second ends the sale, so wrong_2
 * is the last of its kind. The works become only_1 to only_9, and just the first starts visible,
 * since hidden is i > 0. All nine share one place, so two visible at once would cover each other.
 * The price starts at 1, the sum the mother names in her first line.
 */
export default wordGridScene({
  id: 29033,
  name: '字越拼越值钱',
  title: '给九张涂鸦起名，价钱翻十倍',
  loses: { at: 2 },
  levelType: '搞笑',
  sounds: { once_wrong: { sound: 'thunder' }, once_wrong_2: { sound: 'thunder' } },
  view: { at: [0, 60], width: 720 },
  bubbles: {
    talk1: { at: [-275, 125], who: 'mama' },
    talk2: { at: [285, 108], who: 'maijia', tail: 'right' },
    talk3: { at: [-145, -30], who: 'dashi' },
  },
  lines: {
    start: ['talk1', '儿子画的，卖一块钱买糖'],
    start2: ['talk2', '等等，这幅叫什么名字'],
    right: ['talk2', '说到我心里了，翻十倍'],
    right_2: ['talk2', '有道理，我的车先不换了'],
    right_3: ['talk2', '再翻十倍，我给我妈打个电话'],
    wrong: ['talk2', '不像，这幅我白拿了'],
    wrong_2: ['talk2', '我家马桶也叫这个名字'],
    lose: ['talk2', '算了，看着像小孩画的'],
    lose2: ['talk1', '本来就是小孩画的'],
    win: ['talk2', '大师在哪，我要见他'],
    win2: ['talk1', '睡觉呢，别吵'],
    win3: ['talk3', '哇'],
    win4: ['talk2', '这一声，多少钱'],
  },
  grid: { columns: 6, rows: 6, between: '天地人大小上下中日木火土石田禾米' },
  steps: [
    { id: 1, word: '孤独', asks: ['talk2', '就一个点，看得我想哭'], says: ['talk1', '孤独，它想找另一个点'] },
    { id: 2, word: '加班', asks: ['talk2', '乱成一团，像我昨晚的脑子'], says: ['talk1', '加班，画到半夜两点'] },
    { id: 3, word: '留白', asks: ['talk2', '什么都没画，高级'], says: ['talk1', '留白，纸也是进口的'] },
    { id: 4, word: '暗恋', asks: ['talk2', '两条线离得近，就是没碰上'], says: ['talk1', '暗恋，差一点点'] },
    { id: 5, word: '烟火气', asks: ['talk2', '一个手印，油乎乎的'], says: ['talk1', '烟火气，拿鸡腿印的'] },
    { id: 6, word: '温泉', asks: ['talk2', '湿了一片，摸着还热'], says: ['talk1', '温泉，刚出来的'] },
    { id: 7, word: '离别', asks: ['talk2', '撕成两半，另一半呢'], says: ['talk1', '离别，那半张他咽了'] },
    { id: 8, word: '开会', asks: ['talk2', '绕来绕去，又回到原地'], says: ['talk1', '开会，绕了一下午'] },
    { id: 9, word: '首付', asks: ['talk2', '这房子，怎么只有半间'], says: ['talk1', '首付，另外半间慢慢画'] },
  ],
  game: {
    hall: picture(backdrop('room'), { tint: '#f3ecff' }),
    ...Object.fromEntries(
      WORKS.map((work, i) => [`only_${i + 1}`, picture(work, { at: [55, 10], size: 175, hidden: i > 0 })]),
    ),
    scoreLabel: words('￥1', { letters: 38, color: '#c0392b', rim: '#ffffff' }, { at: [55, -120] }),
    mama: figure(mother, { at: [-275, FLOOR], scale: 0.58 }),
    dashi: figure(master, { at: [-165, FLOOR], scale: 0.46 }),
    maijia: figure(buyer, { at: [270, FLOOR], scale: 0.57 }),
  },
});
