// The first snow, and grandmother dresses a boy in twenty-two things. He can't move any more, and has to go to the toilet.

import { dot, line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const BOY = [70, -345] as const;

const puffed = (colour: string) =>
  drawing(
    () =>
      oval(0, 0, 96, 88, colour) +
      oval(-92, 4, 40, 30, colour) +
      oval(92, 4, 40, 30, colour) +
      line('-84,-26 84,-26', '#ffffff', 5, 'opacity=".5"') +
      line('-92,14 92,14', '#ffffff', 5, 'opacity=".5"') +
      dot(0, -52, 6, '#ffffff') +
      dot(0, -6, 6, '#ffffff') +
      dot(0, 40, 6, '#ffffff'),
  );

const thick = drawing(() =>
  [-30, 30]
    .map(x => rect(x - 27, -70, 54, 110, '#c0563f', 24) + line(`${x - 22},-20 ${x + 22},-20`, '#e08a70', 5))
    .join(''),
);
const knees = drawing(() =>
  [-34, 34].map(x => rect(x - 28, -38, 56, 76, '#5a9e6f', 16) + rect(x - 16, -20, 32, 40, '#9fd8a8', 12)).join(''),
);

const boy = person('boy', {
  wears: 'pyjamas',
  mood: 'bored',
  slots: {
    after_1: { look: 'sash', hidden },
    after_9: { look: 'scarf', color: 'red', hidden },
    after_10: { look: 'beanieHat', color: 'red', hidden },
    after_16: { shoes: 'boots', color: 'brown', hidden },
  },
  acts: {
    while_each: { motion: 'still', mood: 'worried' },
    at_12: { motion: 'still', mood: 'shy' },
    at_17: { motion: 'still', mood: 'dizzy' },
    at_win: { motion: 'still', mood: 'cry' },
  },
});
const grandma = person('oldWoman', {
  mood: 'happy',
  acts: {
    while_each: { motion: 'nod', mood: 'love' },
    at_22: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});

export default toolJobScene({
  id: 29111,
  name: '从头穿到脚',
  title: '照奶奶说的穿二十二件',
  TimerNum: 200,
  levelType: '搞笑',
  view: {
    at: [0, -110],
    width: 740,
    of: {
      hall: picture(backdrop('hallway')),
      child: figure(boy, { at: BOY, scale: 1.05 }),
      coat: picture(puffed('#ffd04a'), { at: [BOY[0], -190], scale: 1.5 }),
      granny: figure(grandma, { at: [-250, -345], scale: 0.88 }),
    },
  },
  bubbles: { talk1: { at: [-245, 30], voice: 'oldWoman' }, talk2: { at: [95, 10], voice: 'boy' } },
  lines: {
    start: ['talk1', '下雪了，不穿暖和不许出门'],
    start2: ['talk2', '奶奶，我就下楼堆个雪人'],
    win: ['talk2', '奶奶，我想尿尿'],
    win2: ['talk1', '憋着点，奶奶从第一件开始脱'],
  },
  vain: {
    grandma: ['talk1', '我不冷，奶奶穿着你的关心'],
    else: ['talk1', '穿错地方了，手套又不是袜子'],
    brought: ['talk2', '奶奶，这个不长那儿'],
  },
  tools: {
    belly: ['apron', '肚兜'],
    vest: ['shirtFront', '背心'],
    longJohns: ['icon:jeans', '秋裤'],
    warmTop: ['icon:t-shirt', '秋衣'],
    patch: ['plasterPad', '暖宝宝'],
    sweater: [outfit('cardigan', { color: 'red' }), '毛衣'],
    socks1: ['icon:socks', '薄袜子'],
    socks2: [drawProp('stockings'), '厚袜子'],
    scarf: ['icon:scarf', '围巾'],
    hat: ['icon:billed-cap', '帽子'],
    kneePads: [knees, '护膝'],
    padded: ['icon:coat', '棉袄'],
    trousers: [thick, '棉裤'],
    down: [puffed('#4a8fe0'), '羽绒服'],
    gloves: ['icon:gloves', '手套'],
    boots: ['icon:hiking-boot', '雪地靴'],
    earmuffs: ['icon:headphone', '耳罩'],
    quilt: ['quilt', '小棉被'],
    raincoat: [drawProp('cloak', { color: 'yellow' }), '雨衣'],
    bottle: ['thermos', '保温杯'],
    heater: ['icon:hot-beverage', '姜汤'],
    whistle: ['whistle', '哨子'],
  },
  places: { head: '头上', mouth: '嘴边', neck: '脖子上', body: '身上', hands: '手上', legs: '腿上', feet: '脚上' },
  steps: [
    { id: 1, takes: 'belly', onto: 'body', says: ['talk2', '这个我三岁就不穿了'] },
    { id: 2, takes: 'vest', onto: 'body', says: ['talk1', '背心是纯棉的，吸汗'] },
    { id: 3, takes: 'longJohns', onto: 'legs', says: ['talk1', '秋裤塞进袜子里，这是规矩'] },
    { id: 4, takes: 'warmTop', onto: 'body', says: ['talk2', '奶奶，我手还能动，够了吧'] },
    { id: 5, takes: 'patch', onto: 'body', works: 'dab', says: ['talk2', '贴哪儿了，后背在发烧'] },
    { id: 7, takes: 'socks1', onto: 'feet', says: ['talk1', '薄的垫底'] },
    { id: 8, takes: 'socks2', onto: 'feet', says: ['talk1', '厚的压阵'] },
    { id: 6, takes: 'sweater', onto: 'body', says: ['talk1', '我织的，领子小，吸口气'] },
    { id: 9, takes: 'scarf', onto: 'neck', says: ['talk2', '唔，唔唔，嘴也要围吗'] },
    { id: 10, takes: 'hat', onto: 'head', says: ['talk1', '热气都从头顶跑，盖住'] },
    { id: 11, takes: 'kneePads', onto: 'legs', says: ['talk1', '现在不护，老了找我哭'] },
    { id: 12, takes: 'padded', onto: 'body', says: ['talk2', '我弯不下腰了，雪人得它过来'] },
    { id: 13, takes: 'trousers', onto: 'legs', says: ['talk2', '两条腿不认识了'] },
    { id: 14, takes: 'down', onto: 'body', says: ['talk1', '鸭子都说暖和'] },
    { id: 15, takes: 'gloves', onto: 'hands', says: ['talk2', '手指头呢，我有几根来着'] },
    { id: 16, takes: 'boots', onto: 'feet', says: ['talk1', '左脚，右脚，哪只是左脚'] },
    { id: 17, takes: 'earmuffs', onto: 'head', says: ['talk2', '啥，奶奶您说啥'] },
    { id: 18, takes: 'quilt', onto: 'body', says: ['talk1', '再裹一层，走路滚着走'] },
    { id: 19, takes: 'raincoat', onto: 'body', says: ['talk1', '雪化了是水，防着点'] },
    { id: 20, takes: 'heater', onto: 'mouth', works: 'pour', says: ['talk2', '咕咚咕咚，一大碗'] },
    {
      id: 21,
      takes: 'bottle',
      onto: 'mouth',
      works: 'pour',

      says: ['talk2', '又一大杯，肚子咣当响'],
    },
    {
      id: 22,
      takes: 'whistle',
      onto: 'mouth',

      says: ['talk1', '摔倒了就吹，奶奶来滚你回家'],
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    snow: picture('snow', { at: [-250, 200], size: 130 }),
    boySk: figure(boy, { at: BOY, scale: 1.05 }),
    coat: picture(puffed('#ffd04a'), { at: [BOY[0], -190], hidden }),
    after_15: group(
      {
        g1: picture('icon:gloves', { at: [-110, -180], size: 80 }),
        g2: picture('icon:gloves', { at: [250, -180], size: 80 }),
      },
      { hidden },
    ),
    after_17: picture('icon:headphone', { at: [70, -40], size: 190, hidden }),
    after_22: picture('whistle', { at: [92, -88], size: 60, hidden }),
    after_20: picture('sweat', { at: [170, -20], size: 70, hidden, has: [component('NodeAnimation')] }),
    body: area([240, 130], { at: [70, -190] }),
    hands: area([110, 110], { at: [-40, -190] }),
    legs: area([200, 60], { at: [70, -280] }),
    feet: area([220, 60], { at: [70, -330] }),
    neck: area([150, 50], { at: [70, -118] }),
    head: area([200, 90], { at: [70, 0] }),
    mouth: area([120, 70], { at: [70, -76] }),
    grandma: figure(grandma, { at: [-250, -345], scale: 0.88 }),
  },
});
