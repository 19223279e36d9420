// Guests from the warm south get a sausage for nothing and are called
// darling. The locals would like to know what that feels like.

import { dot, line, mirrored, scatter } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/**
 * Only the right half of the outline is written; it begins and ends at x 0, where the mirrored
 * half joins it. The frost is in triples of x, y and radius: 20,-4,5 is a dot of radius 5 at 20,
 * -4. The bounds follow the drawing: the outline reaches 46 to each side, inside 48, and the stalk
 * ends at -80, where its line of 7 adds 3.5 and just fits under -84. The foot at 56 lies inside
 * 58. A longer stalk needs a taller box.
 */
const frozenPear = drawing(
  () =>
    mirrored('0,-62 18,-54 24,-18 46,12 38,46 0,56', '#4a3530') +
    line('0,-60 6,-80', '#6d4a35', 7) +
    line('-22,0 -26,20', '#a58f94', 8) +
    scatter('20,-4,5 -8,-36,4 26,26,6 -4,34,5', ([x, y, r]) => dot(x, y, r, '#e3f4ff')),
  () => ({ x: -48, y: -84, width: 96, height: 142 }),
);
/**
 * The thing to be given in the third test. A peach of 52 on a tin of 100 leaves the tin showing
 * all round, so it still reads as a tin and the peach as its label.
 */
const peaches = collage(['icon:canned-food', 0, 0, 100], ['icon:peach', 0, -6, 52]);
/**
 * For the southerner's answer in the first test, together with the look of missing teeth: the
 * tooth in the cake is the one gone from the mouth, so the two extras belong together. The local
 * holds a whole cake instead and cracks a chestnut with it.
 */
const bitten = collage(['icon:moon-cake', 0, 0, 110], ['icon:tooth', 22, 36, 48]);
/**
 * Three guests in one outfit. The second colour goes to hat and scarf alike, so they always match,
 * and the unions allow only the colours named here. The woman who speaks after a win is written
 * out again below in sky and teal, with a mood and a sausage of her own. She looks like the third
 * guest only as long as both agree, so a change to the coat or the hair has to be made there too.
 */
const warm = (color: 'yellow' | 'pink' | 'sky', hat: 'red' | 'white' | 'teal') =>
  person('woman', {
    wears: 'trenchCoat',
    color,
    hair: 'twinTails',
    slots: { hat: { look: 'beanieHat', color: hat }, scarf: { look: 'scarf', color: hat } },
  });

/**
 * The sausage changes hands at the last line: the host has it in the slot before_win3 and the
 * woman in after_win3, hidden at first, both with the same picture, hand and size, so it seems to
 * pass between them. After a loss his own is hidden. Test 9 has both in place of caught, and its
 * two answers share motion and mood, since each woman knows how to eat the pear. Test 10 is a
 * trap. The fridge serves tests 2 and 9 with one opening. The snow, after_8, lies almost exactly
 * on the window of test 8.
 */
export default seatedPairScene({
  id: 29664,
  name: '谁是南方小土豆',
  title: '找出冒充游客的本地人',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '本地的',
  voice: 'woman',
  them: '两个女人',
  right: '你是怎么发现我的',
  wrong: '我真是南方人',
  host: {
    who: person('man', {
      wears: 'trenchCoat',
      color: 'green',
      slots: {
        hat: { look: 'beanieHat', color: 'brown' },
        before_win3: { icon: 'draw:sausage', at: 'handLeft', size: 130 },
      },
      acts: {
        at_lose: { motion: 'still', mood: 'sad', hides: ['before_win3'] },
        at_win: 'handsOnHips',
        at_win3: { motion: 'give', mood: 'joy' },
      },
    }),
    voice: 'man',
    scale: 0.78,
  },
  cast: [warm('yellow', 'red'), warm('pink', 'white'), warm('sky', 'teal')],
  bubbles: { talk2: { at: [-170, 152], who: 'after_win2' } },
  lines: {
    start: ['host', '现在我们这里给南方小土豆免费送红肠，不要让本地人拿了哈', 4.5],
    start2: ['host', '这口音怎么这么耳熟'],
    lose: ['host', '红肠全让邻居吃了'],
    win: ['host', '都是街坊，你们凑什么热闹'],
    win2: ['talk2', '就想听你叫我一声宝贝'],
    win3: ['host', '行，宝贝，拿着，趁热'],
    warn_prop_10: ['host', '花别拿，这天气它比人怕冷'],
  },
  openers: {
    bingxiang: { by: 'double', was: 'fridge', now: drawProp('fridge', { open: 1 }), called: '冰箱' },
    chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' },
  },
  tests: [
    {
      id: 1,
      what: ['icon:moon-cake', '冻月饼'],
      says: ['host', '月饼，刚冻好的'],
      fake: [
        'still',
        'happy',
        '先别咬，拿它砸个栗子',
        { icon: 'moon-cake', size: 98 },
        { icon: 'chestnut', at: 'handLeft', size: 70 },
      ],
      real: ['carry', 'cry', '我的牙，还在它上面', { icon: bitten, size: 110 }, { look: 'missingTeeth' }],
      caught: '我家的桌子腿，垫的就是它',
    },
    {
      id: 2,
      what: ['icon:beverage-box', '果汁'],
      behind: 'bingxiang',
      says: ['host', '喝口果汁'],
      first: ['drink', 'neutral'],
      fake: ['happy', 'happy', '冰箱里的，正好热乎'],
      real: ['shake', 'cold', '我的牙，先回南方了', { look: 'missingTeeth' }],
      caught: '外头零下三十，冰箱是用来取暖的',
    },
    {
      id: 3,
      what: [peaches, '黄桃罐头'],
      host: ['hugSelf', 'sick'],
      says: ['host', '有点感冒了'],
      fake: ['hug', 'love', '吃了它，明天就好'],
      real: ['think', 'neutral', '说明书呢，一天几次'],
      caught: '一天一罐，汤也是药',
    },
    {
      id: 4,
      what: ['icon:microphone', '话筒'],
      behind: 'chouti',
      says: ['host', '谁给大伙唱一个'],
      fake: ['dance', 'joy', '我来，先给我个手绢转转', { icon: 'draw:handkerchief', at: 'handLeft', size: 80 }],
      real: ['no', 'shy', '我只会唱生日快乐'],
      caught: '转起来就停不下来了',
    },
    {
      id: 5,
      part: 'pockets',
      by: 'up',
      tips: '上滑一个女人的口袋',
      says: ['host', '证件给我看看'],
      fake: ['shake', 'worried', '冻手上了，拿不下来', { icon: 'identification-card', size: 80 }],
      real: ['give', 'happy', '给，椰子味的，别舔', { icon: 'identification-card', size: 80 }],
      caught: '地址是你家楼上',
    },
    {
      id: 6,
      part: 'body',
      by: 'up',
      tips: '上滑一位游客，让她站直',
      says: ['host', '站直了，拍张照'],
      fake: ['handsOnHips', 'happy', '雪里站一天，脚都不带凉的'],
      real: ['shake', 'cry', '站不直，鞋冻地上了'],
      caught: '我三岁就在这站着了',
    },
    {
      id: 7,
      what: ['icon:bowl-with-spoon', '豆腐脑'],
      says: ['host', '豆腐脑，趁热'],
      fake: ['eat', 'joy', '多搁点卤子'],
      real: ['no', 'shocked', '咸的？我的糖呢'],
      caught: '甜的那叫点心',
    },
    {
      id: 8,
      by: 'double',
      at: [-285, 200],
      size: 165,
      was: drawProp('window', { night: 1, moonless: 1 }),
      now: drawProp('window', { night: 1, moonless: 1, open: 1 }),
      tips: '双击打开窗户',
      says: ['host', '外面下雪了'],
      fake: ['wipe', 'bored', '又下，我门口刚扫完'],
      real: ['jump', 'joy', '雪，雪，它停我手上了', { icon: 'snowflake', size: 56 }],
      caught: '顺手把你家门口也扫了',
    },
    {
      id: 9,
      what: [frozenPear, '冻梨'],
      behind: 'bingxiang',
      says: ['host', '冻梨咋吃，会的都是本地人'],
      first: ['think', 'neutral'],
      fake: ['still', 'happy', '泡着，等它出一层冰壳'],
      real: ['still', 'happy', '软了再嘬，别咬'],
      both: '还好，没人发现我',
    },
    {
      id: 10,
      what: ['icon:rose', '花'],
      trap: '你已游戏失败，花不能拖给女人',
      says: ['host', '零下三十度，送啥花'],
      fake: ['shake', 'shocked', '冻脆了，一碰就碎'],
      real: ['shake', 'shocked', '硬邦邦的，还挺好看'],
    },
  ],
  room: {
    place: picture(backdrop('shop', 'evening'), { at: [0, 24], scale: 1.03 }),
  },
  game: {
    after_8: picture('snow', { at: [-285, 205], size: 150, hidden: true }),
    after_win2: figure(
      person('woman', {
        wears: 'trenchCoat',
        color: 'sky',
        hair: 'twinTails',
        mood: 'shy',
        slots: {
          hat: { look: 'beanieHat', color: 'teal' },
          scarf: { look: 'scarf', color: 'teal' },
          after_win3: { icon: 'draw:sausage', at: 'handLeft', size: 130, hidden: true },
        },
        acts: { at_win3: { motion: 'happy', mood: 'love' } },
      }),
      { at: [-190, -300], scale: 0.86, hidden: true },
    ),
  },
});
