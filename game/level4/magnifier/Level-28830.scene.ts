// She meets the men of a dating site, and has a glass that takes the filter off. Each
// time one of two is as he wrote, in his own way. Then somebody turns the glass round.

import { drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
const it = (icon: string, at: 'handLeft' | 'handRight' | 'chest' | 'feet' | 'head' | 'face' = 'chest', size = 120) =>
  ({ it: { icon, at, size, hidden, ...(at === 'chest' && { dy: 40, z: 90 }) } }) as const;

/** Both look the same under the glass. Only their cookbooks tell them apart. */
const BOOK = { pu: { icon: 'orange-book', at: 'chest', size: 100, dy: 40, z: 90 } } as const;
const SCAR = (at: 'handLeft' | 'handRight') => ({ icon: 'adhesive-bandage', at, size: 60, z: 92, hidden }) as const;
const page = (...dishes: readonly [Art | PropName, Art | PropName, Art | PropName]) =>
  picture(collage(['sheet', 0, 0, 560], [dishes[0], 0, 150, 130], [dishes[1], 0, 0, 130], [dishes[2], 0, -150, 130]), {
    at: [0, 0],
  });

export default underGlass({
  id: 28830,
  name: '照出真面目',
  title: '去掉滤镜，留下说实话的',
  loses: { at: 'end', tells: 'last' },
  levelType: '真假',
  view: { at: [0, 15], width: 640 },
  buttons: ['是实话', '是实话'],
  waits: 'first',
  returns: true,
  deals: true,
  voice: 'man',
  bubbles: {
    talk1: { at: [0, 176], who: 'before_win3', tail: 'right' },
    talk2: { at: [-180, 140], who: 'after_win' },
    talk3: { at: [0, 176], who: 'after_win3' },
  },
  lines: {
    start: ['talk1', '网上个个都好，今天见真人'],
    start2: ['talk1', '这镜子，专门去滤镜'],
    nothing: ['one', '这儿真长这样，往别处照照'],
    known: ['one', '本人就长这样，没修过'],
    denied: ['one', '就选我吧，别再照了'],
    wrong: ['talk1', '这叫实话？这叫作文'],
    wrong_2: ['talk1', '又看错了，我这眼睛自带滤镜'],
    wrong_3: ['talk1', '说实话的那个，走得头也不回'],
    lose: ['talk1', '没看准，缘分又溜走一个'],
    win: ['talk1', '个个都实在，留个电话吧'],
    win2: ['talk2', '你的镜子，借我照照你'],
    win3: ['talk3', '我替我孙女，先把把关'],
  },
  checks: [
    {
      hello: ['talk1', '你们都写着，爱运动'],
      people: [
        {
          who: person('athlete', { wears: 'hoodie', color: 'red', slots: it('mobile-phone', 'handLeft', 80) }),
          secrets: [{ name: '左边的手', at: 'left', shows: ['it'], act: ['still', 'joy'], says: '拇指，一天动两万下' }],
        },
        {
          who: person('athlete', { wears: 'hoodie', color: 'red', slots: it('takeout-box', 'handRight') }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['it'],
              act: ['run', 'happy'],
              says: '送外卖的，一天爬三座山高的楼',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '你先送，凉了要扣钱的'],
    },
    {
      hello: ['talk1', '都写着，有房，带院子'],
      people: [
        {
          who: person('clerk', { color: 'green', slots: it('chicken', 'chest', 130) }),
          secrets: [
            {
              name: '左边的怀里',
              at: 'chest',
              shows: ['it'],
              act: ['hugSelf', 'shy'],
              says: '跟奶奶住，院子归鸡，我睡西屋',
            },
          ],
        },
        {
          who: person('clerk', { color: 'green', slots: it('tent', 'chest', 140) }),
          secrets: [
            {
              name: '右边的怀里',
              at: 'chest',
              shows: ['it'],
              act: ['handsOnHips', 'smug'],
              says: '海景房，带拉链，潮来了就搬',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '替我问奶奶好，也问鸡好'],
    },
    {
      hello: ['talk1', '都写着，会做饭'],
      people: [
        {
          who: person('chef', { slots: BOOK }),
          secrets: [
            {
              name: '左边的菜谱',
              at: 'chest',
              act: ['handsOnHips', 'smug'],
              closeUp: page(
                'cupNoodles',
                drawProp('cupNoodles', { color: 'green' }),
                drawProp('cupNoodles', { color: 'yellow' }),
              ),
              says: '会三道，红的，绿的，酸菜的',
            },
          ],
        },
        {
          who: person('chef', { slots: { ...BOOK, ba: SCAR('handLeft'), ba2: SCAR('handRight') } }),
          secrets: [
            {
              name: '右边的菜谱',
              at: 'chest',
              shows: ['ba', 'ba2'],
              act: ['still', 'shy'],
              closeUp: page('braisedMeat', 'steamedFish', 'roastChicken'),
              says: '这个疤是红烧肉，这个是糖醋鱼',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '糖醋鱼，看着是有点疼'],
    },
    {
      hello: ['talk1', '都写着，喜欢小动物'],
      people: [
        {
          who: person('man', { wears: 'trenchCoat', slots: it('hamster') }),
          secrets: [
            {
              name: '左边的大衣',
              at: 'chest',
              shows: ['it'],
              act: ['hugSelf', 'love'],
              says: '就这一只，袖子里那三只是亲戚',
            },
          ],
        },
        {
          who: person('man', { wears: 'trenchCoat', slots: it('fork-and-knife-with-plate') }),
          secrets: [
            { name: '右边的大衣', at: 'chest', shows: ['it'], act: ['nod', 'hungry'], says: '喜欢呀，清蒸的最喜欢' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '亲戚也一起来吧'],
    },
    {
      hello: ['talk1', '都写着，收入过万'],
      people: [
        {
          who: person('boss', { slots: it('game-die', 'handLeft', 90) }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['it'], act: ['wave', 'smug'], says: '梦里的，昨晚就过了两个亿' },
          ],
        },
        {
          who: person('boss', { slots: it('pancakes', 'handRight') }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['it'],
              act: ['give', 'happy'],
              says: '摊煎饼的，过万个了，加蛋不',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '加两个蛋，不要香菜'],
    },
    {
      hello: ['talk1', '都写着，很幽默'],
      people: [
        {
          who: person('man', { color: 'purple', slots: { wig: { hair: 'curly', color: 'red', hidden } } }),
          secrets: [
            {
              name: '左边的头发',
              at: 'head',
              hides: ['hair'],
              shows: ['wig'],
              act: ['dance', 'joy'],
              says: '在儿童医院演小丑，头发忘摘了',
            },
          ],
        },
        {
          who: person('man', { color: 'purple', slots: it('open-book', 'handRight') }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['it'], act: ['laugh', 'joy'], says: '第三十页，这里你得笑一下' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '我笑了，不用翻页'],
    },
    {
      hello: ['talk1', '最后两位，都写着单身'],
      people: [
        {
          who: person('groom', { slots: it('ring', 'handLeft', 80) }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['it'],
              act: ['still', 'sad'],
              says: '奶奶的戒指，三十年没找到人戴',
            },
          ],
        },
        {
          who: person('groom', { slots: it('trophy', 'handRight') }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['it'], act: ['cry', 'sad'], says: '全村单身冠军，连着十年' },
          ],
        },
      ],
      right: 2,
      bye: ['talk1', '两个都是真单身，今年都别比了'],
      no: ['talk1', '没选的那个也是真的，都哭了'],
    },
  ],
  game: {
    place: picture(backdrop('restaurant')),
    before_win3: figure(
      person('beauty', {
        wears: 'evening',
        color: 'pink',
        acts: { at_win2: { motion: 'coverEyes', mood: 'scared' }, at_lose: { motion: 'still', mood: 'sad' } },
      }),
      {
        at: [0, -250],
        scale: 0.74,
      },
    ),
    after_win3: figure(
      person('oldWoman', { wears: 'evening', color: 'pink', mood: 'smug', acts: { animation: 'handsOnHips' } }),
      {
        at: [0, -250],
        scale: 0.78,
        hidden,
      },
    ),
    after_win: figure(
      person('chef', {
        slots: { after_win2: { icon: 'draw:magnifier', at: 'handRight', size: 120, hidden } },
        acts: { at_win2: { motion: 'give', mood: 'happy' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-185, -395], scale: 0.94, hidden },
    ),
  },
});
