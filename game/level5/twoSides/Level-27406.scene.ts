// A mother swaps her daughter for a clever child. In her hands it goes grey, and the slow one learns at play, until her mother
// wants to swap again, and doesn't know whose child that is. The clever one has never unpacked her suitcase.

import { person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { twoSides } from './twoSides.scene.ts';

/**
 * Lets a part be marked with the bare word in its options. Such parts wait unseen from the start;
 * the figures and the room below use it for what a gift leaves behind.
 */
const hidden = true;
/** The cleverness of each child by now. */
const score = (text: string, x: number) =>
  words(text, { letters: 44, color: '#ffe14d', rim: '#4a3558' }, { at: [x, -448], size: [200, 56] });
/**
 * One figure for three places: the street at the beginning, the room, and the ending, where
 * "starts" picks another first act for the street and the ending. The ruler is in her hand unless
 * an act hides it. All three acts of the ending do, so a new act for that scene has to hide "jiao"
 * too, or the ruler comes back in the middle of the talk.
 */
const mother = person('mother', {
  color: 'wine',
  slots: { jiao: { icon: 'straight-ruler', at: 'handRight', size: 120 } },
  acts: {
    animation: { motion: 'idle', view: 'left', mood: 'angry' },
    wants: { motion: 'point', mood: 'smug' },
    animation2: { motion: 'throw', mood: 'disgusted' },
    leng: { motion: 'think', mood: 'worried', hides: ['jiao'] },
    at_win3: { motion: 'point', mood: 'smug', hides: ['jiao'] },
    at_win4: { motion: 'still', mood: 'shocked', hides: ['jiao'] },
  },
});
/**
 * The child on the left. The numbers in the slot names are places in the list of gifts, counted
 * from one: used5 is the glasses, the fifth gift, and after_3_1 the short hair that follows the
 * third, the haircut. Whoever reorders the gifts must rename these slots as well. The body itself
 * has no hair, because the ponytail and the short cut are slots that take turns; hair of its own
 * would show under both.
 */
const clever = person('schoolgirl', {
  hair: 'none',
  mood: 'worried',
  slots: {
    before_3_1: { hair: 'ponytail', color: 'black' },
    after_3_1: { hair: 'short', color: 'black', hidden },
    after_1_1: { hair: 'tuft', color: 'white', hidden },
    used1: { icon: 'books', at: 'handLeft', size: 110, hidden },
    used5: { look: 'glasses', hidden },
    after_7_1: { look: 'eyeBags', hidden },
    used11: { icon: 'watch', at: 'handRight', size: 70, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    animation2: { motion: 'throw', mood: 'sad' },
    at_lose: { motion: 'idle', mood: 'sad' },
  },
});
/**
 * The child on the right, with slots numbered in the same way, so here they are even: 4, 8 and 10.
 * What is too big to wear or hold stands in the room instead, as used2, used6 and used12 do. The
 * act at_lose2 bears the name of the line lose2, which this child speaks.
 */
const slow = person('girl', {
  mood: 'happy',
  slots: {
    used4: { look: 'bowHat', color: 'red', hidden },
    used8: { icon: 'admission-tickets', at: 'handRight', size: 84, hidden },
    used10: { icon: 'hamburger', at: 'handLeft', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    animation2: { motion: 'throw', mood: 'bored' },
    at_lose2: { motion: 'idle', mood: 'bored' },
  },
});

/**
 * Gifts alternate, with a number in the name and without, and the play file's string of sides
 * relies on that order. Each has an answer for either side, so a wrong choice is spoken to as
 * well. A bubble lists several figures because the same person is drawn anew in each scene: ma1 in
 * the street, thrower1 in the room, ma2 at the end. The street begins in view above the room,
 * while the ending is hidden. There the suitcase exists twice, before_win5 on the floor and
 * after_win5 in the child's hand, so that it seems to be picked up.
 */
export default twoSides({
  id: 27406,
  name: '换来的聪明娃',
  title: '名字带数的给左，不带的给右',
  levelType: '动脑',
  view: { at: [30, -55], width: 750 },
  left: ['左边孩子', clever],
  right: ['右边孩子', slow],
  bubbles: {
    ma_talk: { at: [-100, 150], who: ['ma1', 'thrower1', 'ma2'] },
    zuo_talk: { at: [-230, 130], who: ['cj2_man1Sk', 'zuo2'] },
    you_talk: { at: [200, 130], who: ['cj2_man2Sk', 'you2'], tail: 'right' },
  },
  vain: {
    doorBox: [
      ['talk2', '别推，我推半天了'],
      ['talk2', '门没锁，把手也拧不动'],
    ],
    item6Box: ['talk2', '积木是给我的吧'],
    thrower1: ['talk1', '妈妈只管挑，自己不学'],
  },
  lines: {
    start: ['ma_talk', '都怪我女儿太笨了，看我把聪明小孩换成我的孩子', 4.5],
    shut: ['ma_talk', '门口谁在笑，关门，不许偷学'],
    win: ['ma_talk', '为什么聪明的孩子在我手里也这么平庸，难道是我的问题？', 4.5],
    win2: ['you_talk', '我就说，学习没有那么困难', 2.5],
    win3: ['ma_talk', '谁家孩子这么聪明，换给我吧'],
    win4: ['you_talk', '您家的，您上回不要的'],
    win5: ['zuo_talk', '幸好，我箱子都没打开'],
    lose: ['zuo_talk', '妈妈你就当没有生过我吧，我记得我以前不是这样的', 3.5],
    lose2: ['you_talk', '原来我真的是天生就是笨小孩', 2.5],
  },
  // What the mother wants has a number.
  gifts: [
    {
      name: '三百页的数字游戏',
      what: 'icon:books',
      left: '做完这本，还有这本的弟弟',
      right: '不玩，翻了半本没一个笑话',
    },
    { name: '作业本折的风筝', what: 'icon:kite', left: '妈妈问，风能加几分', right: '它往东飘，刮的就是西风' },
    {
      name: '五分钟就好的发型',
      what: 'icon:scissors',
      left: '剪短了，省下五分钟背单词',
      right: '不剪，辫子是我的跳绳',
    },
    { name: '老师也爱戴的发夹', what: 'icon:ribbon', left: '妈妈问，老师戴了加几分', right: '夹正中间，两边就对称了' },
    { name: '两百度的漂亮眼镜', what: 'icon:glasses', left: '题看清了，妈妈也看清了', right: '不戴，我看糖看得清' },
    { name: '开发智力的积木', what: 'blocks', left: '妈妈问，开发了几分', right: '三块顶一块长，我试出来的' },
    {
      name: '买一送一的奶茶',
      what: 'icon:bubble-tea',
      left: '一杯写到十点，一杯写到天亮',
      right: '不喝，我还要做梦呢',
    },
    {
      name: '写作文用的动物园票',
      what: 'icon:admission-tickets',
      left: '妈妈问，猴子考几分',
      right: '猴子分桃，我帮它们除',
    },
    {
      name: '八十八个键的玩具',
      what: 'icon:musical-keyboard',
      left: '妈妈说，先弹三百遍再玩',
      right: '不弹，弹错了要重来',
    },
    { name: '补脑子的汉堡', what: 'icon:hamburger', left: '吃饭限时三分钟，它太厚', right: '一人一半，我会分数了' },
    { name: '玩两分钟就响的手表', what: 'icon:watch', left: '上厕所限时两分钟', right: '不戴，一看就该回家了' },
    {
      name: '做研究的放大镜',
      what: 'icon:magnifying-glass-tilted-left',
      left: '我只数题，不数蚂蚁',
      right: '蚂蚁六条腿，我数了三遍',
    },
  ],
  scene: {
    room: picture(backdrop('classroom')),
    thrower1: figure(mother, { at: [0, -450], scale: 0.8 }),
    luggage: picture('icon:luggage', { stands: [-325, -436], size: 104 }),
    used2: picture('icon:kite', { at: [300, 56], size: 96, hidden }),
    used7: picture(collage(['icon:bubble-tea', -26, 0, 80], ['icon:bubble-tea', 26, 0, 80]), {
      stands: [-318, -510],
      size: 96,
      hidden,
    }),
    used9: picture('icon:musical-keyboard', { stands: [-80, -500], size: 120, hidden }),
    used6: picture('blocks', { stands: [95, -500], size: 100, hidden }),
    used12: picture('icon:magnifying-glass-tilted-left', { stands: [325, -505], size: 84, hidden }),
    fen1: score('120分', -218),
    fen2: score('0分', 218),
  },
  above: {
    doorBox: touched('door', { stands: [235, -400], size: 240, hidden }),
    scene1: group({
      men: picture(backdrop('street')),
      ma1: figure(mother, { at: [-110, -400], scale: 1, starts: 'wants' }),
      you1: figure(slow, { at: [60, -420], scale: 0.9 }),
      zuo1: figure(clever, { at: [230, -420], scale: 0.9 }),
      luggage1: picture('icon:luggage', { stands: [325, -440], size: 104 }),
    }),
    winNode: group(
      {
        lou: picture(backdrop('classroom', 'evening')),
        ma2: figure(mother, { at: [-40, -460], scale: 0.84, starts: 'leng' }),
        zuo2: figure(
          person('schoolgirl', {
            hair: 'short',
            hairColor: 'grey',
            slots: {
              j: { look: 'glasses' },
              after_win5: { icon: 'luggage', at: 'handLeft', size: 164, hidden },
            },
            acts: { animation: { motion: 'idle', mood: 'bored' }, at_win5: { motion: 'wave', mood: 'joy' } },
          }),
          { at: [-250, -420], scale: 0.94 },
        ),
        before_win5: picture('icon:luggage', { stands: [-325, -456], size: 104 }),
        you2: figure(
          person('girl', {
            slots: { h: { look: 'bowHat', color: 'red' }, z: { icon: 'draw:certificate', at: 'handRight', size: 120 } },
            acts: { animation: { motion: 'idle', mood: 'joy' }, at_win5: { motion: 'jump', mood: 'joy' } },
          }),
          { at: [200, -420], scale: 1 },
        ),
      },
      { hidden },
    ),
  },
});
