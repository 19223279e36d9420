// Nine magic things have fallen from heaven. They would rather stay with people who use them every day.
// The first thought is wrong for five of them: wheels don't climb stairs, and a rope keeps a quilt on.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, artOf, backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { fireWheels } from './things.scene.ts';

/** It fills less of its card than the large one. */
const smallTower = drawing(
  () => artOf('icon:japanese-castle').svg(),
  () => {
    // Read inside the function, so the icon is looked up when the box is asked for and not while
    // the module loads. The large tower uses the same icon directly, so both stay the same drawing
    // if the icon changes.
    const { x, y, width, height } = artOf('icon:japanese-castle').box();
    // Doubles the box around an unchanged picture, so the tower takes up half the width and half
    // the height and looks small wherever it is fitted by its box. The middle stays put, because
    // half a width is added on either side, but the extra height all goes on top, so the foot
    // stays on the lower edge. A box from -50, -100 that is 100 by 100 becomes -100, -200 and 200
    // by 200: the middle is still 0 and the bottom still -200 + 200 = 0. Centre the height too and
    // the small tower would hover above the ground.
    return { x: x - width / 2, y: y - height, width: width * 2, height: height * 2 };
  },
);

/** Skewers over charcoal, raw or done. */
const grill = (isDone: boolean) =>
  drawing(
    () =>
      (isDone
        ? repeat(5, i => oval(i * 40 - 80, -128, 17, 42, '#ff8a3c') + oval(i * 40 - 80, -116, 9, 24, '#ffd23f'))
        : '') +
      line('-80,-70 -96,0', '#4a4f66', 10) +
      line('80,-70 96,0', '#4a4f66', 10) +
      rect(-115, -112, 230, 52, '#5d637c', 8) +
      repeat(7, i => dot(i * 30 - 90, -98, 11, isDone ? '#ff5a36' : '#3b3145')) +
      repeat(4, i => {
        // Four sticks at -72, -24, 24 and 72, even on both sides of the middle and well inside the
        // tray, which runs from -115 to 115. Another count needs another offset: half the step
        // times one less than the count, here 24 * 3 = 72.
        const x = i * 48 - 72;
        // Three pieces 20 apart with a radius of 12, so they overlap by 4 and sit tight on the
        // stick. The lowest reaches -118 + 12 = -106, just below the tray's top edge at -112, so
        // the meat touches the grill. The stick sticks out 12 above the top piece, from -182 to
        // -170. The meat is added after the line to lie over it, and the skewers come after
        // flames, tray and coals for the same reason. The join with an empty string matters: a
        // list added to a string would bring commas into the picture.
        const meat = [-158, -138, -118].map(y => dot(x, y, 12, isDone ? '#9a4f2c' : '#ff9fb0')).join('');
        return (
          line(
            [
              [x, -182],
              [x, -84],
            ],
            '#d9a86c',
            5,
          ) + meat
        );
      }),
  );

/** The staff, as long as it takes, with a family's sheets on it. */
const washing = drawing(
  () =>
    rect(-430, -9, 900, 18, '#e8324a', 9) +
    rect(-430, -12, 60, 24, '#ffb02e', 8) +
    ['#8fd0f5', '#ffc2d4', '#c7e59a'].map((colour, i) => rect(i * 128 - 8, 0, 112, 170, colour, 6)).join(''),
);

/** The dog has had three already. */
const bitten = drawing(() =>
  [
    [-70, 0, 14],
    [10, -16, -10],
    [84, 4, 8],
  ]
    .map(
      ([x, y, up]) =>
        line(`${x! - 30},${y} ${x},${y! + up!} ${x! + 28},${y}`, '#b98a55', 9) +
        line(`${x! + 28},${y} ${x! + 40},${y! - 9}`, '#b98a55', 4) +
        line(`${x! + 28},${y} ${x! + 41},${y! + 8}`, '#b98a55', 4),
    )
    .join(''),
);

/** He stands in it and won't come out. */
const quilt = (isTied: boolean) =>
  drawing(
    () =>
      shape('-84,-208,.3 84,-208,.3 104,0,.3 -104,0,.3', '#9b8fd0') +
      shape('-86,-210,.3 86,-210,.3 90,-166,.3 -90,-166,.3', '#ffffff') +
      [-110, -56].map(y => line(`-94,${y} 94,${y}`, '#8478bd', 4)).join('') +
      (isTied
        ? [-140, -92, -44].map(y => line(`-98,${y - 6} 0,${y + 8} 98,${y - 6}`, '#c99a5b', 13)).join('') +
          line('0,-84 -30,-60', '#c99a5b', 10) +
          line('0,-84 30,-60', '#c99a5b', 10)
        : ''),
  );

/** Shoes don't hide everything. */
const webbedFeet = drawing(() =>
  [-34, 34]
    .map(x =>
      shape(
        [
          [x - 8, -26, 0],
          [x + 8, -26, 0],
          [x + 34, 0, 0],
          [x + 12, -5, 0],
          [x, 4, 0],
          [x - 12, -5, 0],
          [x - 34, 0, 0],
        ],
        '#ff9a2e',
      ),
    )
    .join(''),
);

/**
 * `declines` and `almost` both answer for one particular treasure and are keyed by its exact name,
 * so a renamed gift has to be renamed in them too. `raw_` and `new_` keys carry the page number
 * from 1 and hold the state before and after the gift. Staff and rope have neither `worn` nor
 * `lies`: they are seen in `new_2`, as the pole under the sheets, and in `new_6`, round the quilt.
 * Quilt and mother keep their places and sizes in `raw_6` and `new_6`, so nothing jumps. The ninth
 * page has no `asks`; the lover's `meet_9` tells what they need.
 */
export default rolePagesScene({
  id: 31764,
  name: '法宝认错主人',
  title: '给九件法宝找新主人',
  levelType: '动脑',
  larger: 1.8,
  bubbles: {
    god: { at: [-130, 165], who: 'godSk' },
    lover: { at: [-170, 150], who: 'loverSk' },
    courier: { at: [190, 130], who: 'courierSk', tail: 'right' },
    clerk: { at: [215, 165], tail: 'right', voice: 'oldMan', who: '' },
  },
  lines: {
    start: ['clerk', '天上裁员，法宝自己找工作'],
    win: ['god', '歇够了吧，都跟我回天上'],
    win2: ['courier', '它们说不回，这儿有双休'],
    meet_9: ['lover', '租的屋太小，我一进门她就得出去'],
    new_9: ['who9', '哇，说大就大'],
  },
  pages: [
    {
      name: '送餐小哥',
      who: {
        role: 'man',
        wears: 'hoodie',
        color: 'yellow',
        mood: 'worried',
        slots: { hat: { look: 'builderHat' }, raw_1: { icon: 'takeout-box', at: 'handLeft', size: 100 } },
      },
      place: backdrop('street'),
      asks: '三十三楼没电梯，汤一滴不能洒',
      refuses: '带上这个，菜要凉了',
      gifts: [
        {
          name: '筋斗云',
          icon: 'cloud',
          almost: {
            风火轮: '轮子爬楼梯，汤都颠出来了',
            金箍棒: '棍子到三十三楼了，我还在一楼',
            捆仙绳: '绳子够长，谁在上头拉我',
          },
          says: '送到了，客人问我咋走的窗户',
          lies: { at: [-120, -320], size: 290 },
        },
      ],
      behind: {
        raw_1: picture(portrait(person('boy', { mood: 'hungry' })), { at: [-296, 236], size: 66 }),
        new_1: picture(portrait(person('boy', { mood: 'shocked' })), { at: [-296, 236], size: 66 }),
      },
    },
    {
      name: '晾衣服的阿姨',
      who: { role: 'mother', mood: 'worried' },
      place: backdrop('rooftop'),
      asks: '一家老小的床单，杆子就这么短',
      refuses: '这个晾不了两条裤子',
      declines: { 捆仙绳: '绳子塌腰，我要根硬的' },
      gifts: [
        {
          name: '金箍棒',
          icon: 'magicStaff',
          says: '长长长，停，到隔壁小区了',
        },
      ],
      behind: { new_2: picture(washing, { at: [70, -70] }) },
      things: { raw_2: area([340, 330], { at: [205, -85] }) }, // the line on the roof
    },
    {
      name: '扫地大爷',
      who: {
        role: 'oldMan',
        wears: 'overalls',
        mood: 'sad',
        slots: { broom: { icon: 'broom', at: 'handLeft', size: 190 } },
      },
      place: backdrop('park', 'evening'),
      asks: '刚扫成堆，一阵风又全跑了',
      refuses: '这个扫一片，掉两片',
      declines: { 芭蕉扇: '扇走又刮回来，得装起来' },
      gifts: [
        {
          name: '紫葫芦',
          almost: { 炼丹炉: '装是装了，一点火全园都咳' },
          icon: drawProp('gourd', { color: 'purple' }),
          says: '叶子，我叫你一声，你敢答应吗',
          worn: { icon: 'draw:gourd', color: 'purple', at: 'handRight', size: 130 },
        },
      ],
      things: {
        raw_3: group({
          leaf1: picture('icon:fallen-leaf', { at: [50, -290], size: 70 }),
          leaf2: picture('icon:fallen-leaf', { at: [160, -265], size: 80 }),
          leaf3: picture('icon:fallen-leaf', { at: [270, -295], size: 70 }),
        }),
      },
    },
    {
      name: '烤串老板',
      who: { role: 'chef', mood: 'worried' },
      place: backdrop('street', 'evening'),
      asks: '火不旺，客人把签子都啃了',
      refuses: '火更小了',
      declines: { 炼丹炉: '火是旺，一串烤四十九天' },
      gifts: [
        {
          name: '芭蕉扇',
          almost: { 风火轮: '火是旺了，炉子跑了' },
          icon: 'palmFan',
          says: '一扇，串熟了，客人刮跑了',
          worn: { icon: 'draw:palmFan', at: 'handRight', size: 170 },
        },
      ],
      things: {
        raw_4: picture(grill(false), { stands: [150, -335], size: 230 }),
        new_4: picture(grill(true), { stands: [150, -335], size: 230 }),
      },
    },
    {
      name: '遛狗女孩',
      who: { role: 'girl', wears: 'hoodie', color: 'pink', mood: 'scared' },
      place: backdrop('meadow'),
      asks: '是它遛我，鞋底都磨穿了',
      refuses: '它闻了闻，接着遛我',
      gifts: [
        {
          name: '风火轮',
          icon: fireWheels,
          almost: { 捆仙绳: '别，前三根它都当面条吃了', 筋斗云: '它坐上去了，改在天上遛我' },
          says: '这不叫遛狗，叫打车',
          worn: { icon: fireWheels, at: 'feet', size: 170, dy: 26 },
        },
      ],
      behind: { bitten: picture(bitten, { at: [28, -300], size: 170 }) },
      things: { dog: picture('dog', { stands: [170, -335], size: 200 }), raw_5: area([220, 220], { at: [170, -235] }) },
    },
    {
      name: '赖床的经理',
      who: { role: 'man', wears: 'pyjamas', mood: 'sleepy' },
      cheers: { motion: 'still', mood: 'smug' },
      place: backdrop('bedroom'),
      asks: '我妈又来掀被子了，我按不住',
      refuses: '拿这个，我就得松开被子',
      gifts: [
        {
          name: '捆仙绳',
          icon: 'rope',
          almost: { 筋斗云: '软是软，它自己往公司飘', 金箍棒: '顶门没用，我妈有钥匙' },
          says: '谁也掀不开了，我也出不去了',
        },
      ],
      things: {
        raw_6: group({
          loose: picture(quilt(false), { stands: [-116, -342], size: 214 }),
          angryMother: figure(person('oldWoman', { mood: 'angry', acts: { animation: 'handsOnHips' } }), {
            at: [180, -335],
            scale: 0.86,
          }),
        }),
        new_6: group({
          tied: picture(quilt(true), { stands: [-116, -342], size: 214 }),
          beatenMother: figure(person('oldWoman', { mood: 'shocked' }), { at: [180, -335], scale: 0.86 }),
        }),
      },
    },
    {
      name: '火锅店老板',
      who: {
        role: 'chef',
        hair: 'balding',
        wears: 'overalls',
        mood: 'happy',
        slots: { raw_7: { icon: 'draw:roastChicken', at: 'handRight', size: 120 } },
      },
      place: backdrop('restaurant'),
      asks: '这客人一见烤鸭就哭，说像他二舅',
      refuses: '他看了一眼，接着哭',
      gifts: [
        {
          name: '照妖镜',
          icon: 'icon:mirror',
          almost: { 炼丹炉: '锅是大了，他哭得更大声' },
          says: '原来是鸭子，给他换盘青菜',
          lies: { stands: [14, -335], size: 150 },
        },
      ],
      things: {
        raw_7: group({
          guest: figure(person('man', { wears: 'trenchCoat', color: 'yellow', mood: 'cry' }), {
            at: [170, -335],
            scale: 0.88,
          }),
          feet: picture(webbedFeet, { at: [170, -328], size: 124 }),
        }),
        new_7: group({
          duck: picture('icon:duck', { stands: [170, -335], size: 190 }),
          greens: picture('icon:green-salad', { at: [40, -96], size: 84 }),
        }),
      },
    },
    {
      name: '化妆的姐姐',
      who: { role: 'beauty', mood: 'smug' },
      place: backdrop('washroom'),
      asks: '烟熏妆画了三遍，还是不够烟',
      refuses: '这个往哪儿抹',
      gifts: [
        {
          name: '炼丹炉',
          icon: 'cauldron',
          almost: { 照妖镜: '它说我是妖精，爱听，可妆还是淡' },
          says: '凑近一熏，火眼金睛',
          worn: { look: 'smokyEyes' },
          lies: { stands: [150, -335], size: 240 },
        },
      ],
    },
    {
      name: '租房的情侣',
      isAway: true,
      at: [-50, -330],
      who: { role: 'woman', hair: 'bob', wears: 'cardigan', mood: 'shocked' },
      place: backdrop('village', 'evening'),
      refuses: '这么小，住不进去',
      gifts: [
        {
          name: '大宝塔',
          icon: 'icon:japanese-castle',
          says: '三层小楼，电梯还没装',
          lies: { stands: [205, -335], size: 290 },
          was: { name: '小宝塔', icon: smallTower, tips: '双击小宝塔' },
        },
      ],
      things: {
        loverSk: figure(
          person('man', {
            wears: 'hoodie',
            color: 'teal',
            mood: 'worried',
            acts: { at_9: { motion: 'still', mood: 'joy' } },
          }),
          { at: [-212, -335], scale: 0.88 },
        ),
        raw_9: area([740, 480], { at: [0, -95] }), // the man and the free ground take the tower as well
      },
    },
  ],
  finale: {
    town: picture(backdrop('street', 'evening')),
    furnace: picture('cauldron', { stands: [-305, -335], size: 170 }),
    gourd: picture(drawProp('gourd', { color: 'purple' }), { stands: [15, -335], size: 110 }),
    fan: picture('palmFan', { at: [318, -280], size: 100, angle: 20 }),
    godSk: figure(
      person('oldMan', {
        hair: 'topknot',
        hairColor: 'white',
        wears: 'robe',
        color: 'gold',
        mood: 'angry',
        slots: {
          beard: { look: 'longBeard' },
          after_win2: { look: 'builderHat', hidden: true }, // he stays as well
        },
        acts: { at_win2: { motion: 'think', mood: 'love' } },
      }),
      { at: [-140, -335], scale: 0.94 },
    ),
    courierSk: figure(
      person('man', {
        wears: 'hoodie',
        color: 'yellow',
        mood: 'happy',
        slots: { hat: { look: 'builderHat' } },
      }),
      { at: [180, -320], scale: 0.92 },
    ),
    ride: picture('cloud', { at: [185, -325], size: 270 }),
  },
});
