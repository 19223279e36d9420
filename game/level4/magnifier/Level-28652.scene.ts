// A lift, a mother, and a baby that has just fallen asleep. Whoever carries a noise
// has to take the next one, and it's never who looks loud. Then the lift arrives.

import { rect, scatter } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for options that start invisible. Slots marked with it wait until a secret names them
 * in shows, and every hidden slot below is named that way, so a renamed slot must be renamed in
 * its secret too. Where the find replaces something in the same hand, the secret also lists the
 * old slot in hides: qin leaves handRight as bang appears there, and without that the guitar and
 * the bread would sit on one spot. The groups outside and lou also start hidden, but no secret
 * reveals them: the level's closing fades in one after a win and the other after a loss.
 */
const hidden = true;
/** In the middle of the night all its windows are lit. */
const house = drawing(
  () =>
    rect(0, 0, 750, 1334, '#151a3d') +
    rect(65, 330, 620, 1010, '#7a6a8f', 10) +
    rect(45, 300, 660, 44, '#5c4d70', 10) +
    scatter('110,540 295,540 480,540 110,760 295,760 480,760 110,980 295,980 480,980', ([x, y]) =>
      rect(x, y, 160, 170, '#ffd95c', 8, 'stroke="#4a3b5c" stroke-width="10"'),
    ),
  () => ({ x: 0, y: 0, width: 750, height: 1334 }),
);
/** The number of the floor is above the buttons, where no bubble hides it. Over the door hangs a sign instead. */
const display = drawing(
  () => rect(268, 323, 214, 88, '#fff6e3', 18) + rect(610, 420, 88, 70, '#2d2a4a', 14),
  () => ({ x: 0, y: 0, width: 750, height: 1334 }),
);
/**
 * Puts one face, 130 wide, into a lit window of house. The positions count from the middle of the
 * 750 by 1334 drawing with y upwards, while the drawing counts from its top left corner. The first
 * window starts at 110,540 and measures 160 by 170, so its middle is 190,625, which gives 190 -
 * 375 = -185 and 667 - 625 = 42, the place of the face a. The columns are therefore -185, 0 and
 * 185, and the rows 42, -178 and -398. When a window moves in house, its face has to be moved here
 * by the same amount.
 */
const woken = (role: RoleName, mood: 'angry' | 'shocked' | 'dizzy' | 'cry', at: readonly [number, number]) =>
  picture(portrait(person(role, { mood })), { at, size: 130 });

/**
 * The level class leans on this data. Button 0 must stay the one that lets people in, as judge
 * compares with 0, and each right is such an index. The floor shown is maxStep - step + 1, so with
 * seven checks step 1 shows 7 and step 7 shows 1, and the hello lines count down in the same
 * order. The plays look at areas numbered by step, person and secret, such as 512, so reordering
 * secrets changes what they touch. The doors start at -90 and 90, each 180 wide, and meet at 0,
 * which matches the level's shut position.
 */
export default underGlass({
  id: 28652,
  name: '电梯门开了别急',
  title: '宝宝刚睡，吵的别放进来',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  buttons: ['进来', '等下趟'],
  voice: 'man',
  messageAt: [0, 225],
  bubbles: {
    talk1: { at: [-230, 100], who: 'mainSk' },
    talk2: { at: [120, 140], tail: 'right', voice: 'woman', who: '' },
    talk3: { at: [-110, -200], who: 'wa' },
  },
  lines: {
    start: ['talk1', '哄了三小时，刚睡着'],
    start2: ['talk1', '带响的，一个都不许进'],
    nothing: ['one', '嘘，我连呼吸都关了'],
    wrong: ['talk1', '这一趟，我没听清楚'],
    wrong_2: ['talk1', '宝宝皱眉了，千万别动'],
    wrong_3: ['talk1', '他翻了个身，我的心也翻了'],
    lose: ['', '哇的一声，整栋楼都醒了'],
    win: ['talk1', '没醒，一路都没醒'],
    win2: ['talk2', '叮，车库，到了'],
    win3: ['talk3', '哇'],
    win4: ['talk1', '是谁给电梯装的嘴'],
  },
  checks: [
    {
      hello: ['talk1', '七楼，拿吉他的'],
      people: [
        {
          who: person('man', {
            wears: 'hoodie',
            color: 'purple',
            hair: 'long',
            slots: {
              qin: { icon: 'guitar', at: 'handRight', size: 180 },
              bang: { icon: 'baguette-bread', at: 'handRight', size: 160, hidden },
            },
          }),
          secrets: [
            {
              name: '吉他',
              at: 'right',
              hides: ['qin'],
              shows: ['bang'],
              act: ['give', 'shy'],
              says: '长面包，照着吉他烤的',
            },
            { name: '脚', at: 'feet', act: ['sneak', 'happy'], says: '我踮脚，踮一路' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '进来，别掰，酥的会响'],
    },
    {
      hello: ['talk1', '六楼，提包的太太'],
      people: [
        {
          who: person('beauty', {
            wears: 'modern',
            color: 'teal',
            slots: {
              bao: { icon: 'handbag', at: 'handLeft', size: 120 },
              ji: { icon: 'rooster', at: 'handLeft', size: 130, hidden },
            },
          }),
          secrets: [
            {
              name: '手提包',
              at: 'left',
              hides: ['bao'],
              shows: ['ji'],
              act: ['still', 'happy'],
              says: '带它去学美声，它有天分',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '美声走楼梯，回音好'],
    },
    {
      hello: ['talk1', '五楼，拿电钻的师傅'],
      people: [
        {
          who: person('worker', {
            slots: {
              zuan: { icon: 'draw:drill', at: 'handRight', size: 130 },
              mian: { icon: 'draw:pillow', at: 'handLeft', size: 120, hidden },
              tuo: { shoes: 'slippers', color: 'pink', hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['mian'], act: ['still', 'sleepy'], says: '电钻没电了，我也没电了' },
            {
              name: '靴子',
              at: 'feet',
              hides: ['shoes'],
              shows: ['tuo'],
              act: ['sneak', 'shy'],
              says: '棉拖鞋，底下还粘了棉花',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '师傅进来，靠着睡会'],
      no: ['talk1', '他都这么轻了，还要怎样'],
    },
    {
      hello: ['talk1', '四楼，拿气球的小朋友'],
      people: [
        {
          who: person('boy', {
            slots: {
              qiu: { icon: 'balloon', at: 'handRight', size: 130 },
              ci: { icon: 'cactus', at: 'handLeft', size: 100, hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['ci'], act: ['happy', 'evil'], says: '它俩是好朋友，快抱一个' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '别抱，千万别抱'],
    },
    {
      hello: ['talk1', '三楼，图书馆的，最安静了'],
      people: [
        {
          who: person('teacher', {
            color: 'grey',
            slots: {
              shu: { icon: 'books', at: 'handLeft', size: 110 },
              shui: { icon: 'draw:snackBag', at: 'handLeft', size: 120, hidden },
              tou: { icon: 'peanuts', at: 'handRight', size: 80, hidden },
            },
          }),
          secrets: [
            {
              name: '那摞书',
              at: 'left',
              hides: ['shu'],
              shows: ['shui'],
              act: ['eat', 'shy'],
              says: '馆里不让吃，我憋了一天',
            },
            { name: '右边的手', at: 'right', shows: ['tou'], act: ['eat', 'joy'], says: '还有花生，带壳的' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '吃完再下来，渣也别带'],
    },
    {
      hello: ['talk1', '二楼，妈呀，什么东西'],
      people: [
        {
          who: person('monster', {
            slots: {
              pai: { icon: 'identification-card', at: 'handLeft', size: 90, hidden },
              xiong: { icon: 'teddy-bear', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的爪子',
              at: 'left',
              shows: ['pai'],
              act: ['wave', 'sleepy'],
              says: '游乐园的，吓了一天人，下班了',
            },
            {
              name: '右边的爪子',
              at: 'right',
              shows: ['xiong'],
              act: ['still', 'shy'],
              says: '给宝宝的，捏了不响的那种',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '进来吧，你站灯下面点'],
    },
    {
      hello: ['talk1', '一楼，奶奶，您去哪'],
      people: [
        {
          who: person('oldWoman', {
            color: 'red',
            slots: {
              lan: { icon: 'basket', at: 'handRight', size: 120 },
              yin: { icon: 'draw:loudspeaker', at: 'handRight', size: 150, hidden },
              shan: { icon: 'folding-hand-fan', at: 'handLeft', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '菜篮子',
              at: 'right',
              hides: ['lan'],
              shows: ['yin'],
              act: ['dance', 'joy'],
              says: '广场舞的音箱，整条街共用',
            },
            { name: '左边的手', at: 'left', shows: ['shan'], act: ['dance', 'happy'], says: '就差按一下，你按我按' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '都别按，奶奶，我给您跪下了'],
    },
  ],
  front: {
    inside: group({}),
    mainSk: figure(
      person('mother', {
        pose: 'cradle',
        acts: {
          animation: { motion: 'still', mood: 'worried' },
          at_win: { motion: 'still', mood: 'joy' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win4: { motion: 'still', mood: 'cry' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    wa: figure(
      person('baby', {
        pose: 'swaddled',
        mood: 'asleep',
        acts: { at_win3: { motion: 'cry', mood: 'cry' } },
      }),
      {
        at: [-230, -265],
        scale: 0.62,
      },
    ),
    lou: group(
      {
        qiang: picture(house, { size: [750, 1334] }),
        a: woken('oldMan', 'angry', [-185, 42]),
        b: woken('clerk', 'shocked', [185, 42]),
        c: woken('woman', 'angry', [-185, -178]),
        haizi: woken('baby', 'cry', [0, -178]),
        d: woken('boss', 'dizzy', [185, -178]),
        e: woken('girl', 'shocked', [0, -398]),
        f: woken('oldWoman', 'angry', [185, -398]),
      },
      { hidden },
    ),
  },
  game: {
    place: picture(backdrop('liftInside')),
    outside: group({}, { hidden }),
    doorLeft: picture('liftDoor', { at: [-90, -16], size: [180, 503] }),
    doorRight: picture('liftDoor', { at: [90, -16], size: [180, 503] }),
    display: picture(display),
    notice: words('请勿喧哗', { letters: 38, color: '#b0473a' }, { at: [0, 300] }),
    floor: words('7', { letters: 48, color: '#ffd23d' }, { at: [279, 212] }),
  },
});
