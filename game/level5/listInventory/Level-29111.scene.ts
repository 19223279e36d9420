// The first snow, and grandmother dresses a boy in twenty-two things. He can't move any more, and has to go to the toilet.

import { dot, line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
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
/** One more layer: the same coat again, and larger. */
const layer = (colour: string, size: number) => picture(puffed(colour), { at: [BOY[0], -190], scale: size, hidden });

const boy = person('boy', {
  wears: 'pyjamas',
  mood: 'bored',
  slots: {
    after_1: { look: 'sash', hidden },
    after_9: { look: 'scarf', color: 'red', hidden },
    after_10: { look: 'beanieHat', color: 'red', hidden },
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
    not_8: ['talk1', '先薄后厚，跟做人一样'],
    not_14: ['talk1', '棉袄还没穿，羽绒服先等等'],
    not_19: ['talk1', '雨衣套最外头'],
    not_22: ['talk1', '还没穿齐呢，别急着出门'],
    start: ['talk1', '下雪了，不穿暖和不许出门'],
    start2: ['talk2', '奶奶，我就下楼堆个雪人'],
    no_1: ['talk1', '先护住肚脐，寒气从那儿进'],
    no_3: ['talk1', '秋裤呢，秋裤没穿算啥冬天'],
    no_6: ['talk1', '毛衣还没套，外套先放着'],
    win: ['talk2', '奶奶，我想尿尿'],
    win2: ['talk1', '憋着点，奶奶从第一件开始脱'],
  },
  vain: { grandma: ['talk1', '我不冷，奶奶穿着你的关心'], else: ['talk1', '往孩子身上穿'] },
  tools: {
    belly: ['apron', '肚兜'],
    vest: ['shirtFront', '背心'],
    longJohns: ['icon:jeans', '秋裤'],
    warmTop: ['icon:t-shirt', '秋衣'],
    patch: ['plasterPad', '暖宝宝'],
    sweater: ['wool', '毛衣'],
    socks1: ['icon:socks', '薄袜子'],
    socks2: [drawProp('stockings'), '厚袜子'],
    scarf: ['icon:scarf', '围巾'],
    hat: ['icon:billed-cap', '帽子'],
    kneePads: ['pillow', '护膝'],
  },
  tools2: {
    padded: ['icon:coat', '棉袄'],
    trousers: ['shortLegs', '棉裤'],
    down: ['suit', '羽绒服'],
    gloves: ['icon:gloves', '手套'],
    boots: ['icon:hiking-boot', '雪地靴'],
    earmuffs: ['icon:headphone', '耳罩'],
    quilt: ['quilt', '小棉被'],
    raincoat: ['plasticBag', '雨衣'],
    bottle: ['thermos', '保温杯'],
    heater: ['icon:hot-beverage', '姜汤'],
    whistle: ['whistle', '哨子'],
  },
  places: { child: '给孩子' },
  steps: [
    { id: 1, takes: 'belly', onto: 'child', says: ['talk2', '这个我三岁就不穿了'] },
    { id: 2, takes: 'vest', onto: 'child', after: 1, says: ['talk1', '背心是纯棉的，吸汗'] },
    { id: 3, takes: 'longJohns', onto: 'child', after: 1, says: ['talk1', '秋裤塞进袜子里，这是规矩'] },
    { id: 4, takes: 'warmTop', onto: 'child', after: 2, says: ['talk2', '奶奶，我手还能动，够了吧'] },
    { id: 5, takes: 'patch', onto: 'child', works: 'dab', after: 4, says: ['talk2', '贴哪儿了，后背在发烧'] },
    { id: 7, takes: 'socks1', onto: 'child', after: 3, says: ['talk1', '薄的垫底'] },
    { id: 8, takes: 'socks2', onto: 'child', after: 7, says: ['talk1', '厚的压阵'] },
    { id: 6, takes: 'sweater', onto: 'child', after: 5, says: ['talk1', '我织的，领子小，吸口气'] },
    { id: 9, takes: 'scarf', onto: 'child', after: 6, says: ['talk2', '唔，唔唔，嘴也要围吗'] },
    { id: 10, takes: 'hat', onto: 'child', after: 6, says: ['talk1', '热气都从头顶跑，盖住'] },
    { id: 11, takes: 'kneePads', onto: 'child', after: 8, says: ['talk1', '现在不护，老了找我哭'] },
    { id: 12, takes: 'padded', onto: 'child', chapter: 2, says: ['talk2', '我弯不下腰了，雪人得它过来'] },
    { id: 13, takes: 'trousers', onto: 'child', chapter: 2, says: ['talk2', '两条腿不认识了'] },
    { id: 14, takes: 'down', onto: 'child', chapter: 2, after: [12, 13], says: ['talk1', '鸭子都说暖和'] },
    { id: 15, takes: 'gloves', onto: 'child', chapter: 2, after: 14, says: ['talk2', '手指头呢，我有几根来着'] },
    { id: 16, takes: 'boots', onto: 'child', chapter: 2, after: 13, says: ['talk1', '左脚，右脚，哪只是左脚'] },
    { id: 17, takes: 'earmuffs', onto: 'child', chapter: 2, after: 14, says: ['talk2', '啥，奶奶您说啥'] },
    { id: 18, takes: 'quilt', onto: 'child', chapter: 2, after: 14, says: ['talk1', '再裹一层，走路滚着走'] },
    { id: 19, takes: 'raincoat', onto: 'child', chapter: 2, after: 18, says: ['talk1', '雪化了是水，防着点'] },
    { id: 20, takes: 'heater', onto: 'child', works: 'pour', chapter: 2, says: ['talk2', '咕咚咕咚，一大碗'] },
    {
      id: 21,
      takes: 'bottle',
      onto: 'child',
      works: 'pour',
      chapter: 2,
      after: 20,
      says: ['talk2', '又一大杯，肚子咣当响'],
    },
    {
      id: 22,
      takes: 'whistle',
      onto: 'child',
      chapter: 2,
      after: [15, 16, 17, 19, 21],
      says: ['talk1', '摔倒了就吹，奶奶来滚你回家'],
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    snow: picture('snow', { at: [-250, 200], size: 130 }),
    boySk: figure(boy, { at: BOY, scale: 1.05 }),
    after_4: layer('#9fd0f0', 0.7),
    after_6: layer('#e88a5a', 0.85),
    after_12: layer('#5fae8a', 1.05),
    after_14: layer('#4a7fd0', 1.28),
    after_18: layer('#d76a9a', 1.45),
    after_19: layer('#ffd04a', 1.6),
    after_15: group(
      {
        g1: picture('icon:gloves', { at: [-110, -180], size: 80 }),
        g2: picture('icon:gloves', { at: [250, -180], size: 80 }),
      },
      { hidden },
    ),
    after_16: picture('icon:hiking-boot', { stands: [70, -348], size: 130, hidden }),
    after_17: picture('icon:headphone', { at: [70, -40], size: 190, hidden }),
    after_22: picture('whistle', { at: [70, -130], size: 60, hidden }),
    after_20: picture('sweat', { at: [170, -20], size: 70, hidden, has: [component('NodeAnimation')] }),
    child: area([330, 400], { at: [70, -160] }),
    grandma: figure(grandma, { at: [-250, -345], scale: 0.88 }),
  },
});
