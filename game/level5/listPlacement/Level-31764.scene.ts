// Nine magic things have fallen from heaven. They would rather stay with people who use them every day.
// Nine treasures, and one that grows.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, artOf, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { fireWheels } from './things.scene.ts';

/** It fills less of its card than the large one. */
const smallTower = drawing(
  () => artOf('icon:japanese-castle').svg(),
  () => {
    const { x, y, width, height } = artOf('icon:japanese-castle').box();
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
        const x = i * 48 - 72;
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

export default rolePagesScene({
  id: 31764,
  name: '法宝认错主人',
  title: '给九件法宝找新主人',
  levelType: '动脑',
  data: { larger: 1.8 },
  bubbles: {
    god: { at: [-130, 165], voice: 'oldMan' },
    lover: { at: [-170, 150], voice: 'man' },
    courier: { at: [190, 130], tail: 'right', voice: 'man' },
    clerk: { at: [215, 165], tail: 'right', voice: 'oldMan' },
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
      voice: 'man',
      place: backdrop('street'),
      asks: '还有三分钟，还有八条街',
      refuses: '带上这个，菜要凉了',
      declines: { 筋斗云: '飞过头了，我得贴着地跑' },
      gifts: [
        {
          name: '风火轮',
          icon: fireWheels,
          says: '送到了，菜还自己热了一遍',
          worn: { icon: fireWheels, at: 'feet', size: 170, dy: 26 },
        },
      ],
    },
    {
      name: '晾衣服的阿姨',
      who: { role: 'mother', mood: 'worried' },
      voice: 'woman',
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
    },
    {
      name: '扫地大爷',
      who: {
        role: 'oldMan',
        wears: 'overalls',
        mood: 'sad',
        slots: { broom: { icon: 'broom', at: 'handLeft', size: 190 } },
      },
      voice: 'oldMan',
      place: backdrop('park', 'evening'),
      asks: '叶子扫完又落，腰都直不起来',
      refuses: '这个扫一片，掉两片',
      declines: { 芭蕉扇: '扇走又刮回来，得装起来' },
      gifts: [
        {
          name: '紫葫芦',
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
      voice: 'man',
      place: backdrop('street', 'evening'),
      asks: '火不旺，客人把签子都啃了',
      refuses: '火更小了',
      declines: { 炼丹炉: '火是旺，一串烤四十九天' },
      gifts: [
        {
          name: '芭蕉扇',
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
      voice: 'girl',
      place: backdrop('meadow'),
      asks: '不是我遛它，是它遛我',
      refuses: '它叼走了，谢谢',
      declines: { 筋斗云: '它坐上去了，改在天上遛我' },
      gifts: [
        {
          name: '捆仙绳',
          icon: 'rope',
          says: '神仙都挣不开，它不动了',
          lies: { at: [165, -255], size: 110 },
        },
      ],
      things: { dog: picture('dog', { stands: [170, -335], size: 200 }), raw_5: area([220, 220], { at: [170, -235] }) },
    },
    {
      name: '上学的男孩',
      who: { role: 'schoolboy', mood: 'sleepy' },
      voice: 'boy',
      place: backdrop('bedroom'),
      asks: '再睡五分钟，睡着也能到学校吗',
      refuses: '这个躺不下，我还没睡醒',
      gifts: [
        { name: '筋斗云', icon: 'cloud', says: '十万八千里，学校在第三里', lies: { at: [-120, -320], size: 290 } },
      ],
    },
    {
      name: '火锅店老板',
      who: { role: 'chef', hair: 'balding', wears: 'overalls', mood: 'happy' },
      voice: 'man',
      place: backdrop('restaurant'),
      asks: '今天来了三个村，锅不够大',
      refuses: '这个只够涮一片',
      gifts: [
        { name: '炼丹炉', icon: 'cauldron', says: '七七四十九天，毛肚老了', lies: { stands: [150, -335], size: 240 } },
      ],
    },
    {
      name: '化妆的姐姐',
      who: { role: 'beauty', mood: 'smug' },
      voice: 'woman',
      place: backdrop('washroom'),
      asks: '家里没一个人肯夸我',
      refuses: '这个也不会说好听的',
      gifts: [
        {
          name: '照妖镜',
          icon: 'icon:mirror',
          says: '它说我是妖精，天天说，爱听',
          worn: { icon: 'mirror', at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '租房的情侣',
      isAway: true,
      at: [-50, -330],
      who: { role: 'woman', hair: 'bob', wears: 'cardigan', mood: 'shocked' },
      voice: 'woman',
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
        loverSk: figure(person('man', { wears: 'hoodie', color: 'teal', mood: 'worried' }), {
          at: [-212, -335],
          scale: 0.88,
        }),
        raw_9: area([740, 480], { at: [0, -95] }), // the man and the free ground take the tower as well
      },
    },
  ],
  finale: {
    town: picture(backdrop('street', 'evening')),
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
        slots: { hat: { look: 'builderHat' }, wheel: { icon: fireWheels, at: 'feet', size: 170, dy: 26 } },
      }),
      { at: [180, -335], scale: 0.92 },
    ),
  },
});
