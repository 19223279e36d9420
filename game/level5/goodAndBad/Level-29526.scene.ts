// Six drumsticks are missing from a wedding table. Everybody tells on somebody else, by what is seen of him.
// The bride has counted them, and left out the one in her hair.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { goodAndBad } from './goodAndBad.scene.ts';

const BONES = [
  [-110, 0],
  [0, 20],
  [110, 0],
  [-60, -50],
  [60, -50],
  [0, 70],
] as const;

export default goodAndBad({
  id: 29526,
  name: '六个坏人混进来',
  title: '找出六个偷鸡腿的',
  levelType: '动脑',
  view: { at: [0, 82], width: 750 },
  place: backdrop('wedding'),
  banner: '新娘说少了六只鸡腿',
  tips: ['点开大叔，|双击大叔，再|双击伴娘', '点击“选坏人”，再点击保安、大妈、大叔、伴娘、快递员、司仪'],
  lines: {
    start: '新娘肯定是好人，先问问她',
    choose: '先点下面的按钮，选好人还是坏人',
    again: '伴娘也是坏人，双击她',
    win: '新娘小声说，其实少了七只',
  },
  endings: {
    after_win: group(
      {
        panel: picture(
          drawing(() => rect(-230, -290, 460, 580, '#fff6e3', 40)),
          { at: [0, -90] },
        ),
        bride: figure(
          person('bride', { mood: 'smug', slots: { own: { icon: 'poultry-leg', at: 'head', size: 96, dy: -4 } } }),
          { at: [0, -330], scale: 0.9 },
        ),
        table: picture(
          drawing(() => rect(-230, 0, 460, 130, '#f3a6b8', 40) + rect(-230, 0, 460, 60, '#ffc1d0', 20)),
          { at: [0, -315] },
        ),
        bones: picture(collage(['plate', 0, -20, 420], ...BONES.map(([x, y]) => ['icon:bone', x, y, 110] as const)), {
          at: [0, -290],
        }),
      },
      { hidden: true },
    ),
  },
  people: [
    { name: '大爷', who: person('oldMan'), says: '有人进门送盒子，一股鸡腿味' },
    {
      name: '伴娘',
      who: person('woman', { wears: 'princess', color: 'sky', hair: 'buns', mood: 'shy' }),
      says: '我站门口咋了，你有证据吗',
      hide: '望风分一只',
    },
    { name: '厨师', who: person('chef', { mood: 'sad' }), says: '炸了一锅，我一只没尝' },
    {
      name: '大叔',
      who: person('boss', {
        color: 'green',
        mood: 'worried',
        slots: { cheeks: { look: 'puffyCheeks' } },
      }),
      isBad: true,
      says: '口袋是空的，别点我两下',
      hide: '伴娘在门口望风',
    },
    {
      name: '新娘',
      who: person('bride', {
        mood: 'angry',
        slots: { own: { icon: 'poultry-leg', at: 'head', size: 70, dy: -34 } },
      }),
      says: '看门的和跳广场舞的一嘴油',
    },
    { name: '小明', who: person('schoolboy', { mood: 'happy' }), says: '喊一拜天地的，牙缝有鸡肉' },
    { name: '保安', who: person('policeman', { mood: 'smug' }), isBad: true, says: '我就舔了下，脸最鼓的才吃了' },
    {
      name: '大妈',
      who: person('oldWoman', { mood: 'smug', color: 'red' }),
      isBad: true,
      says: '我拿了，大爷没拿，他没牙',
    },
    {
      name: '司仪',
      who: person('groom', {
        color: 'red',
        mood: 'wink',
        slots: { mic: { icon: 'microphone', at: 'chest', dy: -20, size: 70 } },
      }),
      isBad: true,
      says: '下面有请鸡腿，进我嘴里',
    },
    { name: '舅舅', who: person('father', { mood: 'bored' }), says: '我吃素，从今天开始' },
    { name: '明星', who: person('beauty', { slots: { glasses: { look: 'sunglasses' } } }), says: '减肥呢，闻都不敢闻' },
    {
      name: '快递员',
      who: person('man', { wears: 'overalls', color: 'yellow', mood: 'worried' }),
      isBad: true,
      says: '眨着眼那位订的，货到付腿',
    },
  ],
});
