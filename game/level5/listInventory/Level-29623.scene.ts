// A girl cooks soup in a cold cave, and leans on a stone that is warm and furry. It smells the soup, and has brought a bowl.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const FIRE = [20, -330] as const;
const burns = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.7 });
const breathes = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 2.4 });

const furryStone = drawing(
  () =>
    shape('-150,0 -160,-90 -110,-170 -10,-196 90,-172 146,-96 150,0', '#6f4a35') +
    shape('-136,-6 -144,-90 -100,-156 -10,-180 80,-158 130,-92 134,-6', '#8a5d43') +
    [...Array(22)]
      .map((_, i) =>
        line(
          [
            [-110 + ((i * 71) % 220), -130 + ((i * 43) % 110)],
            [-116 + ((i * 71) % 220), -112 + ((i * 43) % 110)],
          ],
          '#6f4a35',
          7,
        ),
      )
      .join('') +
    dot(128, -14, 26, '#6f4a35'),
);
const tripod = drawing(
  () =>
    line('-90,0 0,-230', '#8a6a4a', 14) +
    line('90,0 0,-230', '#8a6a4a', 14) +
    line('0,-230 0,-176', '#4a4660', 7) +
    rect(-64, -176, 128, 78, '#4a4660', 20) +
    rect(-72, -182, 144, 16, '#5d5470', 8),
);

const girl = person('girl', {
  hair: 'braid',
  wears: 'hoodie',
  color: 'red',
  mood: 'cold',
  slots: {
    after_8: { icon: 'socks', at: 'feet', size: 90, hidden },
    after_11: { icon: 'pot-of-food', at: 'handRight', size: 92, hidden },
  },
  acts: {
    animation: { motion: 'scared', mood: 'cold' },
    while_each: { motion: 'still', mood: 'happy' },
    at_1: { motion: 'still', mood: 'happy' },
    at_11: { motion: 'eat', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
const bear = animal('bear', {
  mood: 'happy',
  slots: { bowl: { icon: 'bowl-with-spoon', at: 'handRight', size: 120 }, cap: { look: 'beanieHat' } },
  acts: { animation: { motion: 'give', mood: 'hungry' } },
});

export default toolJobScene({
  id: 29623,
  name: '荒野一锅热汤',
  title: '煮锅热汤，暖到25°',
  loses: { at: 'end' },
  levelType: '暖心',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-165, 35], voice: 'girl' },
    talk2: { at: [190, 60], tail: 'right', voice: 'monster', mood: 'happy' },
  },
  lines: {
    not_4: ['talk1', '先铺好垫子，不然被子会湿'],
    not_5: ['talk1', '先塞草，再钉板'],
    not_11: ['talk1', '还没弄妥，端着汤不好干活'],
    start: ['talk1', '零下三十五度，幸好有个山洞'],
    start2: ['talk1', '这块石头还带毛，真暖和'],
    no_1: ['talk1', '火都没生，煮冰棍呀'],
    no_6: ['talk1', '锅里没水，先别放'],
    no_10: ['talk1', '清水汤，喝了更饿'],
    no_2: ['talk1', '地上全是雪，扫了再铺'],
    lose: ['talk1', '汤是热的，我咋越坐越冷'],
    win: ['talk2', '好香，给我也来一碗'],
    win2: ['talk1', '你，你不是石头'],
    win3: ['talk2', '我是房东，碗自带'],
  },
  vain: {
    fire: ['talk1', '柴够烧了，留着堵洞口'],
    stone: ['talk1', '石头哼了一声，风吹的吧'],
    else: ['talk1', '这个放这儿，没用上'],
  },
  tools: {
    torch: ['icon:fire', '火把'],
    broom: ['icon:broom', '扫把'],
    mat: ['carpet', '草垫'],
    quilt: ['quilt', '棉被'],
    bucket: ['icon:bucket', '水桶'],
    grass: ['haystack', '干草'],
    socks: ['icon:socks', '毛袜'],
    plank: ['plank', '木板'],
    meat: ['icon:meat-on-bone', '肉'],
    mushroom: ['icon:mushroom', '蘑菇'],
    ladle: ['ladle', '汤勺'],
    jar: ['icon:jar', '玻璃罐'],
  },
  places: {
    fire: '火堆',
    ceiling: '天花板',
    girl: '给女孩',
    pot: '锅',
    before_2: '雪',
    mouth: '洞口',
    spider: '蜘蛛',
    floor: '女孩脚下',
  },
  steps: [
    { id: 1, takes: 'torch', onto: 'fire', says: ['talk1', '着了，我的影子也来烤火'] },
    { id: 2, takes: 'broom', onto: 'before_2', works: 'rub', says: ['talk1', '扫雪出门，顺便扫了我的脚印'] },
    { id: 3, takes: 'mat', onto: 'floor', after: 2, says: ['talk1', '屁股终于有了自己的家'] },
    { id: 4, takes: 'quilt', onto: 'girl', after: 3, says: ['talk1', '裹紧了，只露个嘴喝汤'] },
    { id: 5, takes: 'plank', onto: 'mouth', after: 7, says: ['talk1', '门也有了，就差个门铃'] },
    { id: 7, takes: 'grass', onto: 'mouth', says: ['talk1', '风被堵在外面，急得直叫'] },
    { id: 8, takes: 'socks', onto: 'girl', says: ['talk1', '脚趾头回来了，一共十个'] },
    { id: 6, takes: 'bucket', onto: 'pot', works: 'pour', after: 1, says: ['talk1', '石头咽了下口水，水声吧'] },
    { id: 9, takes: 'mushroom', onto: 'pot', after: 6, says: ['talk1', '洞里长的，跟石头是邻居'] },
    { id: 10, takes: 'meat', onto: 'pot', after: 6, says: ['talk1', '香吧，石头都翻身了'] },
    { id: 12, takes: 'jar', onto: 'spider', says: ['talk1', '你先住单间，别掉我锅里'] },
    {
      id: 11,
      takes: 'ladle',
      onto: 'pot',
      works: 'shake',
      unless: [4, 5, 8, 9, 10, 12],
      says: ['talk1', '第一口，从嗓子热到脚'],
    },
    {
      id: 15,
      trap: true,
      takes: 'torch',
      onto: 'ceiling',
      errorTips: '您的操作已失误，不能拖动火把到天花板',
      says: ['talk1', '下雨了，洞里下雨了'],
    },
    {
      id: 16,
      trap: true,
      takes: 'bucket',
      onto: 'girl',
      works: 'pour',
      errorTips: '您的操作已失误，不能拖动水桶到女孩',
      says: ['talk1', '咔，我动不了了'],
    },
  ],
  game: {
    cave: picture(backdrop('cave', 'night')),
    gauge: group(
      {
        plate: picture(drawing(() => rect(-84, -40, 168, 80, '#fff6e3', 20) + rect(-84, 26, 168, 14, '#f3d9b1', 7))),
        degrees: words('-35°', { letters: 50, color: '#3f7fd6' }, { at: [0, 6] }),
      },
      { at: [-268, 230] },
    ),
    ice: group({
      icicle1: picture('icicle', { at: [-90, 300], size: 60 }),
      icicle2: picture('icicle', { at: [0, 310], size: 80 }),
      icicle3: picture('icicle', { at: [90, 300], size: 60 }),
    }),
    ceiling: area([330, 120], { at: [0, 300] }),
    before_7: picture('icon:wind-face', { at: [-290, 60], size: 110, has: [component('NodeAnimation', { size: 12 })] }),
    after_7: picture('haystack', { at: [-290, 50], size: 150, hidden }),
    after_5: picture('plank', { at: [-290, 60], size: 190, angle: 20, hidden }),
    mouth: area([160, 200], { at: [-285, 50] }),
    before_win: picture(furryStone, { stands: [225, -340], has: [breathes] }),
    stone: area([260, 180], { at: [225, -250] }),
    before_2: picture('snowField', { stands: [-150, -350], size: [330, 60] }),
    after_3: picture('carpet', { at: [-170, -335], size: [260, 70], hidden }),
    floor: area([280, 110], { at: [-170, -320] }),
    girl: figure(girl, { at: [-170, -345], scale: 0.86 }),
    after_4: picture('quilt', { at: [-170, -255], size: [210, 170], hidden }),
    wood: picture('icon:wood', { stands: FIRE, size: 90 }),
    after_1: picture('icon:fire', { stands: [20, -320], size: 120, hidden, has: [burns] }),
    hearth: picture(tripod, { stands: FIRE }),
    after_6: picture('steam', { at: [20, -100], size: 90, hidden }),
    after_9: picture('icon:mushroom', { at: [0, -160], size: 44, hidden }),
    after_10: picture('icon:meat-on-bone', { at: [44, -158], size: 56, hidden }),
    pot: area([190, 130], { at: [20, -185] }),
    fire: area([180, 110], { at: [20, -300] }),
    before_12: group({
      thread: picture(
        drawing(() => line('0,0 0,-190', '#ffffff', 4)),
        { at: [170, 205] },
      ),
      bug: picture('icon:spider', { at: [170, 100], size: 70, has: [component('NodeAnimation', { size: 10 })] }),
    }),
    after_12: picture('icon:jar', { stands: [110, -345], size: 70, hidden }),
    spider: area([130, 180], { at: [170, 120] }),
    after_win: figure(bear, { at: [225, -345], scale: 0.98, hidden }),
  },
});
