// On the night of the red moon all monsters lock themselves in. What they are afraid of sings, and has just grown a tail.

import { flip, line, path } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  fullLength,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

/**
 * Stands at (-235, -435), the very spot where wolf1 waits hidden, so one can take the place of the
 * other without a jump. The wolf's bubble talkWolf keeps the voice girl, and so the two speak as
 * one.
 */
const girl = person('woman', {
  hair: 'braid',
  mood: 'worried',
  acts: { animation: { motion: 'lookAround', mood: 'worried' } },
});
/**
 * Seen twice. On the roof nvhai shows it small, tinted dark and fading over four seconds, as a
 * hint; wolf1 is the same animal in full color. Both come from this one definition, so a change to
 * its mood or slots reaches the hint as well.
 */
const wolf = animal('wolf', {
  mood: 'joy',
  slots: { mic: { icon: 'microphone', at: 'handRight', size: 90 } },
  acts: { animation: { motion: 'dance', mood: 'joy' } },
});
/** Round the head and over both ears, with the face left free. */
const wrapped = drawing(
  () =>
    path(
      'M0 -84C52 -84 78 -46 78 0C78 46 52 78 0 78C-52 78 -78 46 -78 0C-78 -46 -52 -84 0 -84ZM0 -44C-30 -44 -46 -24 -46 6C-46 36 -28 56 0 56C28 56 46 36 46 6C46 -24 30 -44 0 -44Z',
      '#f3e6cf',
      'fill-rule="evenodd"',
    ) +
    [-1, 1]
      .map(
        s =>
          line(flip('50,-40 74,-26', s), '#cdb995', 4) +
          line(flip('50,0 77,8', s), '#cdb995', 4) +
          line(flip('44,36 66,44', s), '#cdb995', 4),
      )
      .join('') +
    line('-34,-74 0,-62 36,-72', '#cdb995', 4),
  () => ({ x: -78, y: -84, width: 156, height: 162 }),
);
/**
 * The bandage is a drawing laid on the face as a slot. Its inner outline is cut out by the evenodd
 * rule, from -46 to 46 across and -44 to 56 down, so the scared face shows through. Size 162 is
 * the height of its box, from -84 to 78. The full length in the coffin and the portrait in the
 * window are both made from this person, so they wear it alike.
 */
const mummy = person('zombie', {
  pose: 'swaddled',
  mood: 'scared',
  slots: { ears: { icon: wrapped, at: 'face', size: 162 } },
});
/**
 * The frightened state of the dog that starts out angry. Color, place and scale match gou, at
 * (170, -440) and 0.7, so swapping the two reads as a change of mood. The clue uses a portrait of
 * this one and names e_gou as what it belongs to, so it goes with the frightened dog and not the
 * angry one.
 */
const dog = animal('dog', { color: 'black', mood: 'scared', acts: { animation: 'coverEars' } });
/**
 * Hidden at first and needed for the second closing line, whose bubble talkZombie hangs on
 * zombie1. The mood is cry both at rest and in the act, so the face stays the same when the
 * animation starts.
 */
const zombie = person('zombie', {
  mood: 'cry',
  acts: { animation: { motion: 'coverEars', mood: 'cry' } },
});
/** With the horns of a goat. */
const goatSkull = collage(
  [
    drawing(
      () =>
        [-1, 1]
          .map(
            s =>
              line(flip('14,0 40,-26 62,-22 66,4', s), '#8f7f6a', 15) +
              line(flip('14,0 40,-26 62,-22 66,4', s), '#cbb994', 9),
          )
          .join(''),
      () => ({ x: -76, y: -36, width: 152, height: 50 }),
    ),
    0,
    34,
    128,
  ],
  ['icon:skull', 0, 0, 84],
);
/**
 * The closed and the open coffin both stand here, so the lid can go without a shift. The mummy and
 * the area to swipe take only their x from it, 282 and 290; their height of -270 is written out
 * and has to be changed by hand if the coffin moves up or down.
 */
const COFFIN = [290, -435] as const;

/**
 * One scene without a question, so there are no wrong or kill entries as in levels that ask. Six
 * of the sixteen clues start hidden. Four have something over them in above: a pumpkin, a heap of
 * soil and two plain areas for dog and coffin. The area for the dog stays put while gou gives way
 * to e_gou, so it can take both taps. The red moon has the center of the pale one, (-235, 210),
 * and at size 150 covers its 130 completely; the clue moon lies there too, unseen. The tail is
 * placed beside the girl, so it must move along with girl1.
 */
export default clueHunt({
  id: 25486,
  name: '红月亮之夜',
  levelType: '找茬',
  view: { at: [0, -100], width: 740 },
  TimerNum: 300,
  teller: 'girl',
  bubbles: {
    talkWolf: { at: [-225, 90], who: 'wolf1', voice: 'girl', mood: 'happy' },
    talkZombie: { at: [50, -120], who: 'zombie1', mood: 'sad' },
  },
  lines: {
    win1: ['talkWolf', '嗷呜~月亮一红，我就想唱歌'],
    win2: ['talkZombie', '姐，去年你唱到天亮，今年来首短的吧'],
  },
  vain: { nvhai: ['', '屋顶上那影子，一晃就没了'] },
  sounds: { creak: { sound: 'door' }, dig: { sound: 'scratch' }, bark: { sound: 'dog' }, howl: { sound: 'haunt' } },
  scenes: {
    1: {
      title: '查查怪物怕什么',
      opens: ['红月亮之夜，怪物都不敢出门\n我得查查是什么把它们吓成这样', 3.5],
      picture: {
        hill: picture(backdrop('hauntedHouse', 'moonless')),
        paleMoon: picture(drawProp('moon', { full: 1 }), { at: [-235, 210], size: 130 }),
        yueliang: picture(drawProp('moon', { full: 1, color: 'red' }), { at: [-235, 210], size: 150, hidden: true }),
        nvhai: picture(fullLength(wolf), {
          at: [-10, 318],
          size: 78,
          tint: '#17203a',
          has: [component('NodeAnimation', { motion: 'fade', size: 100, seconds: 4 })],
        }),
        coffin: picture('coffin', { stands: COFFIN }),
        coffinOpen: picture(drawProp('coffin', { open: 1 }), { stands: COFFIN, hidden: true }),
        girl1: figure(girl, { at: [-235, -435], scale: 0.88 }),
        wolf1: figure(wolf, { at: [-235, -435], scale: 0.95, hidden: true }),
        zombie1: figure(zombie, { at: [20, -590], scale: 0.85, hidden: true }),
      },
      clues: {
        sign: clue(
          'sign',
          { stands: [-90, -215], size: 120 },
          '告示',
          '告示写着：红月亮之夜，耳塞自备',
          '点击路边的告示',
        ),
        skull: clue(
          goatSkull,
          { at: [-110, -404], size: 90, hidden: true },
          '骷髅头',
          '骷髅头在找耳朵，找着了好堵上',
          '点击地上的南瓜，再|点击骷髅头',
        ),
        mummy: clue(
          fullLength(mummy),
          { at: [COFFIN[0] - 8, -270], size: 110, hidden: true },
          '木乃伊',
          '木乃伊多缠了三层，全缠在耳朵上',
          '上滑棺材盖，|点击木乃伊，|看完再点一下',
          {
            face: picture(portrait(mummy), { at: [0, 60], size: 420 }),
            said: words('别唱了', { letters: 60, color: '#ffffff' }, { at: [0, -230] }),
          },
        ),
        grave: clue(
          'gravestone',
          { stands: [90, -235], size: 110 },
          '墓碑',
          '墓碑上新刻了一行：这里隔音不好',
          '点击路边的墓碑',
        ),
        bat: clue('icon:bat', { at: [-310, 60], size: 110 }, '蝙蝠', '蝙蝠说它靠耳朵吃饭，今晚请假', '点击左边的蝙蝠'),
        lock: clue(
          'icon:locked',
          { at: [5, -60], size: 76 },
          '门锁',
          '鬼屋锁得死死的，是诡从里面锁的',
          '点击鬼屋的门锁',
        ),
        ghost: clue(
          'icon:ghost',
          { at: [13, 165], size: 84 },
          '小鬼',
          '小鬼冲我吐舌头，隔着三层玻璃',
          '点击楼上窗口的小鬼',
        ),
        owl: clue(
          'icon:owl',
          { at: [285, 75], size: 100 },
          '猫头鹰',
          '猫头鹰上了一辈子夜班，今晚调休',
          '点击右边树上的猫头鹰',
        ),
        web: clue(
          'icon:spider-web',
          { at: [310, -85], size: 100 },
          '蜘蛛网',
          '蜘蛛连夜织了张网，说能隔音',
          '点击右边树上的蜘蛛网',
        ),
        broom: clue(
          'icon:broom',
          { at: [180, -120], size: 120 },
          '扫把',
          '巫婆跑得太急，扫把都忘了骑',
          '点击屋边的扫把',
        ),
        mic: clue(
          'icon:microphone',
          { at: [30, -310], size: 90 },
          '话筒',
          '地上有个话筒，音量拧到了最大',
          '点击路上的话筒',
        ),
        hand: clue(
          'icon:raised-hand',
          { at: [40, -385], size: 100, tint: '#8fd39a', hidden: true },
          '僵尸的手',
          '坟里伸出只手，比划着要关小点声',
          '点击地上的土堆，再|点击那只手',
        ),
        candy: clue(
          'icon:candy',
          { at: [-70, -315], size: 76 },
          '润喉糖',
          '润喉糖是我爱吃的那个味，真巧',
          '点击地上的润喉糖',
        ),
        dog: clue(
          portrait(dog),
          { at: [165, -320], size: 110, unseen: true, of: 'e_gou', hidden: true },
          '恶犬',
          '恶犬一看见我就捂耳朵，它认识我吗',
          '点击两次恶犬',
        ),
        moon: clue(
          drawProp('moon', { full: 1, color: 'red' }),
          { at: [-235, 210], size: 140, unseen: true, hidden: true },
          '红月亮',
          '月亮红了，我嗓子怎么有点痒',
          '点击左上角的红月亮',
        ),
        tail: clue(
          'furTail',
          { at: [-155, -300], size: 120, hidden: true },
          '尾巴',
          '这条尾巴好蓬松，等下，怎么长在我身上',
          '点击我身后的尾巴',
        ),
      },
      above: {
        gulutou_box: picture('icon:jack-o-lantern', { at: [-110, -395], size: 120 }),
        jiangshishou_box: picture('soil', { at: [60, -400], size: [150, 74] }),
        gou: figure(animal('dog', { color: 'black', mood: 'angry' }), { at: [170, -440], scale: 0.7 }),
        e_gou: figure(dog, {
          at: [170, -440],
          scale: 0.7,
          hidden: true,
        }),
        gou_box: area([130, 200], { at: [170, -330] }),
        monaiyi_box: area([190, 330], { at: [COFFIN[0], -270] }),
      },
    },
  },
});
