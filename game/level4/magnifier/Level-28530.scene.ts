// Nine things have been stolen, and from the police station of all places. Of each two suspects one has it
// on him, and the other something that he would rather not show either. Then somebody asks for the keys.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, figure, group, picture, portrait, SHOWS_COUNT } from '../../../workshop/kit/index.ts';
import { sheetOver, underGlass } from './underGlass.scene.ts';

const hidden = true;
const holds = (
  icon: string,
  at: 'handLeft' | 'handRight' | 'chest' | 'neck' | 'head' | 'behind',
  size = 110,
  more = {},
) => ({ it: { icon, at, size, hidden, ...(at === 'chest' && { dy: 40, z: 90 }), ...more } }) as const;

const EMBROIDERY = drawing(
  () =>
    rect(-70, -50, 140, 100, '#ffe3ec', 14) +
    written('妈妈', -60, -44, 120, 44, '#d6244f', 42) +
    written('爱你', -60, 0, 120, 44, '#d6244f', 42),
  () => ({ x: -70, y: -50, width: 140, height: 100 }),
);

/** The cover that has to go first: a coat, a scarf, a sheet. */
const yi = { wear: 'trenchCoat', color: 'grey' } as const;
const jin = { look: 'scarf', color: 'red' } as const;
const bu = { icon: sheetOver(), at: 'feet', size: 560, dy: 14, z: 98 } as const;

/** All nine, behind bars, with the officer before them. */
const mood = 'cry';
const THIEVES = [
  person('man', { color: 'grey', mood }),
  person('clerk', { color: 'teal', mood }),
  person('farmer', { mood, slots: { hat: { look: 'policeHat' } } }),
  person('man', { wears: 'trenchCoat', mood }),
  person('boss', { color: 'brown', mood }),
  person('oldMan', { mood }),
  person('schoolboy', { mood }),
  person('woman', { color: 'purple', mood }),
  person('worker', { mood }),
];
const cells = (page: string) =>
  Object.fromEntries(
    THIEVES.map((who, i) => [
      `${page}${i}`,
      group(
        {
          [i === 0 && page === 'cell' ? 'before_win3' : 'who']: picture(portrait(who), { size: 130 }),
          bars: picture(drawProp('bars', { color: 'grey' }), { size: [150, 150] }),
        },
        { at: [((i % 3) - 1) * 180, 312 - Math.floor(i / 3) * 148] },
      ),
    ]),
  );

export default underGlass({
  id: 28530,
  name: '嫌疑人排排站',
  title: '派出所丢了九样，找出来',
  levelType: '真假',
  view: { at: [0, 15], width: 640 },
  waits: 'first',
  guesses: true,
  deals: true,
  reacts: {
    caught: ['pray', 'cry', 'draw:handcuffs'],
    wronged: ['pray', 'sad', 'draw:handcuffs'],
    spared: ['wave', 'joy'],
  },
  queue: [0, 118, -118, 186, -186, 254, -254, 322, -322].map(x => [x, -205, 0.26] as const),
  buttons: ['抓走', '抓走'],
  tools: { feng: ['fan', '风扇'] },
  voice: 'man',
  bubbles: {
    talk1: { at: [0, 176], who: 'mainSk', tail: 'right' },
    officer1: { at: [30, -255], who: ['officer2', 'officer'], tail: 'right' },
    talk2: { at: [-210, -255], who: 'after_win3' },
  },
  lines: {
    start: ['talk1', '派出所丢了九样东西'],
    start2: ['talk1', '丢人，先别往外说'],
    nothing: ['one', '别照，这里只有肉'],
    denied: ['one', '这个真是我自己的'],
    no_501: ['talk1', '大衣裹着呢，拉开再拿'],
    no_801: ['talk1', '围巾挡着呢，拉下来再拿'],
    no_901: ['talk1', '这俩裹得严实，吹吹看'],
    wrong: ['talk1', '放开吧，人家够难为情了'],
    wrong_2: ['talk1', '这是人家的隐私，当没看见'],
    wrong_3: ['talk1', '抓错了，还得写八百字检讨'],
    lose: ['officer1', '关错人了，真贼还跟我说辛苦了'],
    win: ['officer1', '九样都回来了，人都关好了'],
    win2: ['officer1', '等下，牢房的钥匙呢'],
    win3: ['talk2', '谢谢款待，包子不错'],
  },
  vain: { tool_feng: ['talk1', '拉不开的，才用风扇吹'] },
  checks: [
    {
      hello: ['talk1', '我的早饭，一笼包子'],
      people: [
        {
          who: person('man', { color: 'grey', slots: holds('draw:filledBun', 'chest', 120) }),
          secrets: [
            {
              name: '左边的肚子',
              at: 'belly',
              shows: ['it'],
              act: ['still', 'worried'],
              says: '外面冷，它自己钻进来的',
            },
          ],
        },
        {
          who: person('man', {
            color: 'grey',
            slots: { it: { icon: EMBROIDERY, at: 'chest', size: 110, dy: 60, z: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的肚子',
              at: 'belly',
              shows: ['it'],
              act: ['coverEyes', 'shy'],
              says: '衣服上绣着妈妈爱你，别念出来',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '少了一个，嘴张开'],
    },
    {
      hello: ['talk1', '手铐，还是新的'],
      people: [
        {
          who: person('clerk', { color: 'teal', slots: holds('draw:bracelet', 'handLeft', 90, { color: 'pink' }) }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['it'], act: ['still', 'shy'], says: '女儿给我编的，粉的，我喜欢' },
          ],
        },
        {
          who: person('clerk', { color: 'teal', slots: holds('draw:handcuffs', 'handRight', 110) }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['it'], act: ['shake', 'cry'], says: '就试戴一下，试了两天了' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '省得我再给你戴了'],
    },
    {
      hello: ['talk1', '我换洗的大檐帽'],
      people: [
        {
          who: person('farmer', { slots: { jing: { look: 'policeHat', hidden } } }),
          secrets: [
            {
              name: '左边的草帽',
              at: 'head',
              hides: ['hat'],
              shows: ['jing'],
              act: ['still', 'smug'],
              says: '帽子底下戴帽子，冬暖夏凉',
            },
          ],
        },
        {
          who: person('farmer', { slots: { niao: { icon: 'nest-with-eggs', at: 'head', size: 120, dy: 34, hidden } } }),
          secrets: [
            {
              name: '右边的草帽',
              at: 'head',
              hides: ['hat'],
              shows: ['niao'],
              act: ['still', 'worried'],
              says: '轻点，老三快出壳了',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '戴你头上还挺精神，摘了'],
    },
    {
      hello: ['talk1', '警犬，名叫大黄'],
      people: [
        {
          who: person('man', { wears: 'trenchCoat', slots: holds('cat', 'chest', 130) }),
          secrets: [
            {
              name: '左边的大衣',
              at: 'chest',
              shows: ['it'],
              act: ['hugSelf', 'love'],
              says: '是猫，它以为自己是围巾',
            },
          ],
        },
        {
          who: person('man', { wears: 'trenchCoat', slots: holds('guide-dog', 'chest', 130) }),
          secrets: [
            {
              name: '右边的大衣',
              at: 'chest',
              shows: ['it'],
              act: ['lookAround', 'worried'],
              says: '汪，不是，我是说没有',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '大黄，你怎么还摇尾巴'],
    },
    {
      hello: ['talk1', '警车还在，方向盘没了'],
      before: { name: '他们的大衣', by: 'right', hides: ['yi'], says: '别拉，扣子是假的' },
      people: [
        {
          who: person('boss', { color: 'brown', slots: { ...holds('draw:steeringWheel', 'chest', 140), yi } }),
          secrets: [
            { name: '左边的肚子', at: 'belly', shows: ['it'], act: ['drive', 'joy'], says: '滴滴，让一让，我在散步' },
          ],
        },
        {
          who: person('boss', { color: 'brown', slots: { ...holds('draw:melon', 'chest', 140), yi } }),
          secrets: [
            { name: '右边的肚子', at: 'belly', shows: ['it'], act: ['hugSelf', 'happy'], says: '瓜是买的，有票，别敲' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '靠边停，熄火'],
    },
    {
      hello: ['talk1', '枪，滋水的那把'],
      people: [
        {
          who: person('oldMan', { slots: holds('draw:hairDryer', 'handLeft', 110) }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['it'],
              act: ['still', 'shy'],
              says: '吹头用的，就剩三根了，得立住',
            },
          ],
        },
        {
          who: person('oldMan', { slots: holds('water-pistol', 'handRight', 110) }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['it'], act: ['still', 'joy'], says: '借去浇花，花都举手投降了' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '放下武器，滴我鞋上了'],
    },
    {
      hello: ['talk1', '哨子，一吹全城都停'],
      people: [
        {
          who: person('schoolboy', { slots: holds('draw:whistle', 'neck', 90, { z: 90 }) }),
          secrets: [
            { name: '左边的脖子', at: 'neck', shows: ['it'], act: ['shout', 'worried'], says: '我一紧张就，哔' },
          ],
        },
        {
          who: person('schoolboy', { slots: holds('key', 'neck', 80, { z: 90, dy: 34 }) }),
          secrets: [
            { name: '右边的脖子', at: 'neck', shows: ['it'], act: ['still', 'happy'], says: '家里钥匙，我丢过九把了' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '说实话，哔，别学我'],
    },
    {
      hello: ['talk1', '墙上那张破案奖状'],
      before: { name: '她们的围巾', by: 'down', hides: ['jin'], says: '轻点，织了一冬天' },
      people: [
        {
          who: person('woman', { color: 'purple', slots: { ...holds('love-letter', 'chest', 110), jin } }),
          secrets: [
            {
              name: '左边的怀里',
              at: 'chest',
              shows: ['it'],
              act: ['coverEyes', 'shy'],
              says: '写给他的，二十年了，没贴邮票',
            },
          ],
        },
        {
          who: person('woman', { color: 'purple', slots: { ...holds('draw:certificate', 'chest', 130), jin } }),
          secrets: [
            {
              name: '右边的怀里',
              at: 'chest',
              shows: ['it'],
              act: ['hugSelf', 'sad'],
              says: '我从小没得过奖状，就抱两天',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '行，给你写一张，偷得好'],
    },
    {
      hello: ['talk1', '最后一样，派出所的门'],
      before: { name: '他们身上', by: 'feng', hides: ['bu'], says: '别吹，后面的要倒了' },
      people: [
        {
          who: person('worker', { slots: { ...holds('draw:door', 'behind', 420), bu } }),
          secrets: [
            {
              name: '左边的背后',
              at: 'behind',
              shows: ['it'],
              act: ['still', 'worried'],
              says: '我就想出去，它跟着我出来了',
            },
          ],
        },
        {
          who: person('worker', { slots: { it: { look: 'cape', color: 'red', hidden }, bu } }),
          secrets: [
            {
              name: '右边的背后',
              at: 'behind',
              shows: ['it'],
              act: ['handsOnHips', 'smug'],
              says: '下了班我是超人，别告诉工头',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '怪不得一早上穿堂风'],
    },
  ],
  game: {
    /** The faces count those who are caught, as not everything has to be found. */
    place: picture(backdrop('prison'), { has: SHOWS_COUNT }),
    mainSk: figure(person('policeman'), { at: [0, -250], scale: 0.74 }),
  },
  pages: {
    win: {
      jail: picture(backdrop('prison')),
      ...cells('cell'),
      officer: figure(
        person('policeman', {
          acts: {
            animation: { motion: 'thumbsUp', mood: 'joy' },
            at_win2: { motion: 'lookAround', mood: 'worried' },
            at_win3: { motion: 'still', mood: 'shocked' },
          },
        }),
        { at: [0, -640], scale: 0.74 },
      ),
      after_win3: figure(
        person('man', {
          color: 'grey',
          slots: { yao: { icon: 'key', at: 'handRight', size: 90 } },
          acts: { animation: { motion: 'wave', mood: 'joy' } },
        }),
        { at: [-230, -640], scale: 0.74, hidden },
      ),
    },
    lose: {
      jail2: picture(backdrop('prison')),
      ...cells('wrong'),
      officer2: figure(person('policeman', { acts: { animation: { motion: 'cry', mood: 'cry' } } }), {
        at: [0, -640],
        scale: 0.74,
      }),
    },
  },
});
