// After the holidays grandmother checks everybody who leaves: whoever carries too little
// has to go back for more. In the end the car is full, and the family isn't in it.

import { animal, byItself, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Marks what starts invisible. In the checks these are the slots that a secret's shows list brings
 * out, such as rou under the coat or both drumsticks, dai and dai2, which come out with a single
 * secret. The notebook ben and the letter xin carry no such mark: they belong to the private
 * secrets, which show nothing new, so they have to be visible from the start. The grandmother's
 * drumstick, the hat by the basket and the groups for the endings are hidden as well, but no shows
 * list names them; their own names, such as after_win4, say which moment they belong to.
 */
const hidden = true;
/**
 * The daughter-in-law's hat as a separate picture, for the moment when it is off her head. The
 * first secret of check 3 hides her slot mao and names lan, the basket, in takeOff; this picture
 * lies at -325,-440, which is 20 to the left of the basket's position and 40 above it. Look and
 * colour must equal those of mao, or a different hat would turn up in the basket. The name
 * after_found_311 stands for check 3, person 1, secret 1, so it has to change when that secret
 * moves to another place in its list.
 */
const HAT = byItself({ look: 'beanieHat', color: 'wine' });

/**
 * With a single button every right is 0, so what counts is how much was searched before it is
 * pressed: the plays lose when it is tapped at once in check 1. They win by looking at every
 * secret except the two with private, 213 and 413, and looking at 213 is a losing play of its own.
 * Order matters too: the egg lists after: [1], as the hat must first be in the basket, and the
 * coat is pulled to the right before the belly is searched. The guard waits at x 520, and goes
 * brings him 330 to the left, to 190.
 */
export default underGlass({
  id: 28690,
  name: '麻烦配合检查',
  title: '外婆安检，藏起来的全搜出来',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  isFinal: true,
  buttons: ['搜完了，走'],
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 70], who: 'mainSk' },
    talk2: { at: [120, 140], who: 'baoan', tail: 'right' },
  },
  lines: {
    start: ['talk1', '先过安检，只搜吃的，不看私事'],
    start2: ['talk1', '谁把我装的菜，又放回去了'],
    nothing: ['one', '那里是我自己的肉'],
    lose: ['talk1', '这安检白做了，冰箱门关不上了'],
    lose2: ['talk2', '大妈，剩菜上交，我帮您处理'],
    win: ['talk1', '都带够了，上车吧'],
    win2: ['talk1', '车装满了，人怎么坐不下'],
    win3: ['talk2', '大妈，超载了，麻烦配合检查'],
    win4: ['talk1', '查吧，你先张嘴，吃个鸡腿'],
  },
  goes: { end: { baoan: [190, -395] } },
  checks: [
    {
      hello: ['talk1', '老大，大衣里藏的是啥'],
      people: [
        {
          who: person('father', {
            slots: {
              yi: { wear: 'trenchCoat', color: 'brown' },
              rou: { icon: 'bacon', at: 'chest', size: 130, dy: 50, z: 95, hidden },
              xiang: { icon: 'luggage', at: 'handLeft', size: 130 },
              wa: { icon: 'socks', at: 'handLeft', size: 100, hidden },
              ju: { icon: 'tangerine', at: 'handRight', size: 70, hidden },
            },
          }),
          secrets: [
            {
              name: '行李箱',
              at: 'left',
              hides: ['xiang'],
              shows: ['wa'],
              act: ['still', 'worried'],
              says: '就两双袜子，腊肉说想在家过年',
            },
            { name: '右边口袋', at: 'right', shows: ['ju'], act: ['still', 'shy'], says: '橘子我带了，带了一个' },
            { name: '大衣', at: 'chest', by: 'right', hides: ['yi'], says: '妈，拉链坏了，别拉' },
            {
              name: '肚子',
              at: 'belly',
              deeper: '大衣还扣着，往右拉',
              shows: ['rou'],
              act: ['coverEyes', 'shy'],
              says: '腊肉我想塞回冰箱的',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '一个橘子？后备箱我给你装满了'],
      early: ['one', '妈，这就不搜了？那我快走'],
    },
    {
      hello: ['talk1', '大外孙，怎么走不动了'],
      people: [
        {
          who: person('boy', {
            slots: {
              ben: { icon: 'notebook-with-decorative-cover', at: 'feet', size: 74, dx: 4, z: 95 },
              jiao: { icon: 'dumpling', at: 'chest', size: 120, dy: 40, z: 90, hidden },
              dai: { icon: 'poultry-leg', at: 'handLeft', size: 110, hidden },
              dai2: { icon: 'poultry-leg', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '肚子',
              at: 'belly',
              shows: ['jiao'],
              act: ['still', 'happy'],
              says: '四十个，放肚子里，不占后备箱',
            },
            { name: '手', at: 'left', shows: ['dai', 'dai2'], act: ['wave', 'joy'], says: '路上还有两只，怕堵车' },
            {
              name: '小本子',
              at: 'feet',
              private: ['外婆，那是我的日记', '您的操作已失误，不能看外孙的日记'],
              act: ['coverEyes', 'shocked'],
              says: '别念，今天又吃了三顿早饭',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '这才是我外孙，走'],
      early: ['one', '外婆，这就不搜了？那我快走'],
    },
    {
      hello: ['talk1', '儿媳妇，帽子戴得真低'],
      people: [
        {
          who: person('woman', {
            wears: 'trenchCoat',
            color: 'pink',
            slots: {
              mao: { look: 'beanieHat', color: 'wine' },
              dan: { icon: 'egg', at: 'head', size: 90, hidden },
              tiao: { icon: 'memo', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '帽子到篮子里',
              at: 'head',
              takeOff: 'lan',
              hides: ['mao'],
              act: ['still', 'worried'],
              says: '妈，那帽子里是热的',
            },
            { name: '右边的手', at: 'right', shows: ['tiao'], act: ['write', 'shy'], says: '咸菜我打了欠条，明年来拿' },
            {
              name: '头顶',
              at: 'head',
              deeper: '帽子先放篮子里',
              after: [1],
              shows: ['dan'],
              act: ['still', 'worried'],
              says: '就留了一个，别的还给母鸡了',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '母鸡生气了，让你全带走'],
      early: ['one', '妈，这就不搜了？那我快走'],
    },
    {
      hello: ['talk1', '女婿，这一大袋，不错'],
      people: [
        {
          who: person('clerk', {
            color: 'teal',
            slots: {
              xin: { icon: 'love-letter', at: 'chest', size: 62, dx: 34, dy: 20, z: 90 },
              dai: { icon: 'draw:sack', at: 'handLeft', size: 160 },
              zhen: { icon: 'draw:pillow', at: 'handLeft', size: 130, hidden },
              qi: { icon: 'balloon', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            {
              name: '麻袋',
              at: 'left',
              hides: ['dai'],
              shows: ['zhen'],
              act: ['still', 'shocked'],
              says: '是枕头，我想着，看着像米',
            },
            {
              name: '右边的手',
              at: 'right',
              shows: ['qi'],
              act: ['coverEyes', 'shy'],
              says: '花生油太沉，我换了一袋空气',
            },
            {
              name: '信',
              at: 'chest',
              private: ['那是写给您闺女的', '您的操作已失误，不能看女婿的信'],
              act: ['coverEyes', 'shy'],
              says: '结婚八年了，还没敢寄',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '枕头我收着，真米装你车上了'],
      early: ['one', '妈，这就不搜了？那我快走'],
    },
    {
      hello: ['talk1', '旺财，你也站好'],
      people: [
        {
          who: animal('dog', {
            slots: {
              chang: { icon: 'draw:sausage', at: 'neck', size: 150, z: 90, hidden },
              gu: { icon: 'bone', at: 'handLeft', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '脖子', at: 'chest', shows: ['chang'], act: ['happy', 'joy'], says: '汪，这是项链' },
            { name: '爪子', at: 'left', shows: ['gu'], act: ['give', 'love'], says: '汪汪，这根是给堵车时候的' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '全家就数它懂事'],
      early: ['one', '汪，这就不搜了'],
    },
  ],
  game: {
    place: picture(backdrop('village')),
    before_lose: picture('carRear', { stands: [-10, -275], size: 250 }),
    after_win: group(
      {
        erzi: figure(person('father'), { at: [98, -275], scale: 0.5 }),
        xifu: figure(person('woman', { wears: 'trenchCoat', color: 'pink' }), { at: [48, -280], scale: 0.5 }),
        nvxu: figure(person('clerk', { color: 'teal' }), { at: [275, -250], scale: 0.5 }),
        sunzi: figure(person('boy'), { at: [330, -255], scale: 0.55 }),
        gou: figure(animal('dog'), { at: [-30, -385], scale: 0.5 }),
      },
      { hidden },
    ),
    after_win2: group(
      {
        xiang1: picture('carton', { stands: [-75, -70], size: 110 }),
        xiang2: picture('icon:basket', { stands: [-15, -70], size: 90 }),
        xiang3: picture('wineJar', { stands: [-50, 10], size: 90 }),
      },
      { hidden },
    ),
    after_lose: group(
      {
        bing: picture(drawProp('fridge', { open: 1 }), { stands: [0, -300], size: 230 }),
        guo: picture('pot', { stands: [-75, -345], size: 100 }),
        cai: picture('icon:pot-of-food', { stands: [60, -355], size: 100 }),
      },
      { hidden },
    ),
    // He checks whoever leaves the village, and comes last.
    baoan: figure(
      person('policeman', {
        acts: {
          at_win3: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'still', mood: 'hungry' },
          at_lose2: { motion: 'point', mood: 'worried' },
        },
      }),
      { at: [520, -395], scale: 0.94 },
    ),
    lan: picture('icon:basket', { at: [-305, -480], size: 130 }),
    after_found_311: picture(HAT, { at: [-325, -440], size: 74, hidden }),
    mainSk: figure(
      person('oldWoman', {
        color: 'red',
        slots: { after_win4: { icon: 'poultry-leg', size: 100, hidden } },
        acts: {
          animation: { motion: 'handsOnHips', mood: 'neutral' },
          at_win: 'wave',
          at_lose: { motion: 'still', mood: 'sad' },
          at_win4: { motion: 'give', mood: 'joy' },
        },
      }),
      { at: [-230, -395], scale: 0.88 },
    ),
  },
});
