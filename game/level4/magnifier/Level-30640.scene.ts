// Seven pairs of twins are on the same diet, and one of each two has something to eat
// on him. The last two share a cake. The coach takes care of what has been found.

import { path, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
const ABS = drawing(
  () =>
    rect(-50, -112, 100, 116, '#f3bd95', 22) +
    [0, 1, 2, 3]
      .map(i => rect(-42, -106 + i * 27, 39, 23, '#ffd9b8', 9) + rect(3, -106 + i * 27, 39, 23, '#ffd9b8', 9))
      .join(''),
  () => ({ x: -50, y: -112, width: 100, height: 116 }),
);
const NOODLES = drawing(
  () =>
    [0, 1, 2, 3]
      .map(i =>
        path(
          `M${-52 + i * 7} -70Q0 ${70 - i * 22} ${52 - i * 7} -70`,
          'none',
          `stroke="${i % 2 ? '#f5b942' : '#ffdc7a'}" stroke-width="8"`,
        ),
      )
      .join('') + rect(-18, -20, 36, 24, '#9c4f35', 8),
  () => ({ x: -58, y: -74, width: 116, height: 84 }),
);
type Tint = 'red' | 'sky' | 'green' | 'purple' | 'orange' | 'teal' | 'pink';
const twin = (color: Tint, slots: Parameters<typeof person>[1] = {}) =>
  person('man', { wears: 'hoodie', color, hair: 'short', ...slots });
/** On him, and only the glass sees it. */
const on = (
  icon: string | Drawing,
  at: 'handLeft' | 'handRight' | 'chest' | 'feet' | 'head' | 'neck' | 'face',
  size = 110,
) => ({ slots: { it: { icon, at, size, hidden, ...(at === 'chest' && { dy: 60, z: 90 }) } } }) as const;

/** Said to the right choice while nobody has seen yet what he ate. */
const UNSEEN = ['talk1', '人是抓对了，吃的还没搜出来'] as const;

export default underGlass({
  id: 30640,
  name: '双胞胎里有假的',
  title: '照出假减肥的',
  levelType: '真假',
  loses: { at: 'end', back: 'first' },
  view: { at: [0, 15], width: 640 },
  waits: 'first',
  deals: true,
  queue: Array(7).fill([-312, -195, 0.4]),
  onlyGuilty: true,
  isQuiet: true,
  buttons: ['假减肥', '假减肥'],
  voice: 'man',
  bubbles: {
    talk1: { at: [0, 176], who: 'mainSk', tail: 'right' },
    talk2: { at: [-180, 140], who: 'after_win2' },
  },
  lines: {
    start: ['talk1', '七对双胞胎，说好一起减肥'],
    start2: ['talk1', '怎么都是一个喊饿，一个打嗝'],
    nothing: ['one', '教练，那里是真肉'],
    known: ['one', '教练，给我留一口行吗'],
    denied: ['one', '我真没偷吃，我梦里吃的'],
    wrong: ['talk1', '错了，偷吃的那个在偷笑'],
    wrong_2: ['talk1', '冤枉他了，他在梦里都在跑步'],
    lose: ['talk1', '没搜干净，一晚上又胖回去了'],
    win: ['talk1', '零食全交上来了，一共两大箱'],
    win2: ['talk2', '教练，箱子怎么轻了'],
    win3: ['talk1', '我替你们试了试毒'],
  },
  checks: [
    {
      hello: ['talk1', '第一对，都说只吃了水煮蛋'],
      people: [
        {
          who: twin('red', on('draw:filledBun', 'chest', 130)),
          secrets: [
            { name: '左边的肚子', at: 'belly', shows: ['it'], act: ['still', 'shy'], says: '我在睡觉，它自己进去的' },
          ],
        },
        {
          who: twin('red', on(ABS, 'chest', 120)),
          secrets: [
            { name: '右边的肚子', at: 'belly', shows: ['it'], act: ['still', 'smug'], says: '八块，跑出来的，你数' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '包子都有了，醋呢'],
      early: UNSEEN,
    },
    {
      hello: ['talk1', '都别动，谁的裤腿在响'],
      people: [
        {
          who: twin('sky', on('draw:sausage', 'feet', 150)),
          secrets: [
            { name: '左边的裤腿', at: 'legs', shows: ['it'], act: ['hop', 'worried'], says: '腿长，多出来的那一节' },
          ],
        },
        {
          who: twin('sky', { slots: { it: { icon: 'draw:kneePads', at: 'feet', size: 110, dy: -95, z: 95, hidden } } }),
          secrets: [
            { name: '右边的裤腿', at: 'legs', shows: ['it'], act: ['pray', 'sad'], says: '护膝，跪着求我妈做饭用的' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '这一节，还是烟熏味的'],
      early: UNSEEN,
    },
    {
      hello: ['talk1', '谁的手，闻着这么香'],
      people: [
        {
          who: twin('green', on('pretzel', 'handLeft', 100)),
          secrets: [{ name: '左边的手', at: 'left', shows: ['it'], act: ['eat', 'joy'], says: '戒指，脆的，一口一个' }],
        },
        {
          who: twin('green', { slots: { it: { icon: 'adhesive-bandage', at: 'handRight', size: 60, z: 92, hidden } } }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['it'], act: ['still', 'cry'], says: '纱布，切黄瓜切的，天天黄瓜' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '戒指都有了，你跟谁结婚'],
      early: UNSEEN,
    },
    {
      hello: ['talk1', '耳朵边上夹的是啥'],
      people: [
        {
          who: twin('purple', {
            slots: { it: { icon: 'draw:snackBag', at: 'head', size: 84, dx: 66, dy: 78, hidden } },
          }),
          secrets: [
            { name: '左边的头发', at: 'head', shows: ['it'], act: ['still', 'worried'], says: '助听器，嘎嘣响的那种' },
          ],
        },
        {
          who: twin('purple', { slots: { it: { look: 'earrings' } } }),
          secrets: [
            { name: '右边的耳朵', at: 'face', hides: ['it'], act: ['no', 'bored'], says: '耳钉，摘了，没味，我舔过' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '番茄味的助听器，没收'],
      early: UNSEEN,
    },
    {
      hello: ['talk1', '谁的脖子上，一股面味'],
      people: [
        {
          who: twin('orange', { slots: { it: { icon: NOODLES, at: 'neck', size: 130, dy: 30, z: 90, hidden } } }),
          secrets: [
            { name: '左边的脖子', at: 'neck', shows: ['it'], act: ['nod', 'smug'], says: '项链，牛肉味的，二两' },
          ],
        },
        {
          who: twin('orange', { slots: { it: { look: 'necklace', hidden } } }),
          secrets: [
            { name: '右边的脖子', at: 'neck', shows: ['it'], act: ['cry', 'hungry'], says: '真项链，我对着它流口水' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '项链都坨了，快摘下来'],
      early: UNSEEN,
    },
    {
      hello: ['talk1', '帽子压这么低，掀起来'],
      people: [
        {
          who: twin('teal', { slots: { mao: { look: 'beanieHat', color: 'red' }, ...on('candy', 'head', 100).slots } }),
          secrets: [
            { name: '左边的帽子', at: 'head', by: 'up', hides: ['mao'], says: '别掀，里面化了' },
            {
              name: '左边的头顶',
              at: 'head',
              deeper: '先把帽子掀了',
              shows: ['it'],
              act: ['coverEyes', 'shy'],
              says: '是痘痘，草莓味的',
            },
          ],
        },
        {
          who: twin('teal', { slots: { mao: { look: 'beanieHat', color: 'red' }, it: { look: 'freckles', hidden } } }),
          secrets: [
            { name: '右边的帽子', at: 'head', by: 'up', hides: ['mao'], says: '掀吧，里面就剩我了' },
            {
              name: '右边的脸',
              at: 'face',
              deeper: '先把帽子掀了',
              shows: ['it'],
              act: ['still', 'sad'],
              says: '真痘痘，馋出来的',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '草莓味的痘痘，第一次见'],
      early: UNSEEN,
    },
    {
      hello: ['talk1', '最后一对，肚子都挺平'],
      people: [
        {
          who: twin('pink', {
            ...on('draw:oilBottle', 'chest', 130),
            acts: { gives: { motion: 'give', mood: 'happy' } },
          }),
          secrets: [
            {
              name: '左边的怀里',
              at: 'chest',
              shows: ['it'],
              act: ['dance', 'shy'],
              says: '润滑油，炸鸡用的，我是说跑步',
            },
          ],
        },
        {
          who: twin('pink', on('shortcake', 'handRight', 120)),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['it'],
              act: ['eat', 'joy'],
              says: '蛋糕是他递给我的，我就接着',
            },
          ],
        },
      ],
      right: 2,
      bye: ['talk1', '一个藏油，一个藏蛋糕，真是亲兄弟'],
      early: ['talk1', '两个都抓对了，可还没搜全'],
    },
  ],
  front: { cake: picture('icon:shortcake', { size: 120, hidden }) },
  game: {
    place: picture(backdrop('gym')),
    after_7: picture(drawProp('bin'), { stands: [320, -225], size: 110, hidden }),
    after_win: group(
      {
        xiang1: picture('icon:package', { at: [150, -340], size: 130 }),
        xiang2: picture('icon:package', { at: [270, -345], size: 130 }),
      },
      { hidden },
    ),
    mainSk: figure(
      person('athlete', {
        wears: 'hoodie',
        color: 'red',
        slots: { shao: { icon: 'draw:whistle', at: 'neck', size: 60, z: 90 }, ya: { look: 'leafOnTeeth', hidden } },
        acts: {
          at_next: 'idle',
          at_right: { motion: 'clap', mood: 'smug' },
          at_wrong: { motion: 'coverEyes', mood: 'worried' },
          at_win: 'thumbsUp',
          at_lose: { motion: 'still', mood: 'worried' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'wipe', mood: 'joy', shows: ['ya'] },
        },
      }),
      { at: [0, -250], scale: 0.76 },
    ),
    after_win2: figure(twin('red', { acts: { animation: 'point', at_win3: { motion: 'still', mood: 'angry' } } }), {
      at: [-185, -395],
      scale: 0.94,
      hidden,
    }),
  },
});
