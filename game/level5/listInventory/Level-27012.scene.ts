// A poor little dog lies by the road. It is washed and dried; it has a tour of such people, and the next one is coming.

import { animal, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const DOG = [70, -345] as const;
const shivers = component('NodeAnimation', { motion: 'beat', size: 2, seconds: 0.3 });

const dog = animal('dog', {
  mood: 'cry',
  slots: {
    after_5: { look: 'bandage', hidden },
    after_13: { icon: 'ribbon', at: 'head', size: 90, hidden },
  },
  acts: {
    animation: { motion: 'scared', mood: 'cry' },
    while_each: { motion: 'still', mood: 'shy' },
    at_11: { motion: 'shake', mood: 'happy' },
    at_17: { motion: 'eat', mood: 'love' },
  },
});
const actor = animal('dog', {
  mood: 'smug',
  slots: { mud: { look: 'dirty' } },
  acts: { animation: { motion: 'lookAround', mood: 'smug' }, at_win2: { pose: 'lie', motion: 'still', mood: 'cry' } },
});
const girl = person('schoolgirl', {
  mood: 'sad',
  acts: { while_each: { motion: 'pray', mood: 'happy' }, at_17: { motion: 'happy', mood: 'joy' } },
});
const nextOne = person('man', {
  mood: 'sad',
  wears: 'hoodie',
  color: 'orange',
  acts: { animation: { motion: 'run', mood: 'worried' } },
});

export default toolJobScene({
  id: 27012,
  name: '路边的小可怜',
  title: '救救路边的小可怜',
  levelType: '暖心',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-245, 30], voice: 'girl' },
    talk2: { at: [90, 25], voice: 'boy' },
    talk3: { at: [-40, 0], voice: 'boy', mood: 'happy' },
    talk4: { at: [280, 70], tail: 'right', voice: 'man' },
  },
  lines: {
    not_9: ['talk1', '先包扎好，再洗澡'],
    not_17: ['talk2', '肠最后吃，这是流程'],
    start: ['talk1', '呀，谁把它扔这儿了'],
    start2: ['talk2', '呜，好冷，好饿，好可怜'],
    no_1: ['talk1', '身上全是垃圾，先拿开'],
    no_3: ['talk1', '还没消毒呢'],
    no_9: ['talk1', '沐浴露都没打，刷啥'],
    no_12: ['talk1', '湿的，先吹干'],
    no_18: ['talk1', '头上还顶着香蕉皮呢'],
    no_2: ['talk1', '一身灰，先擦擦'],
    no_6: ['talk1', '眼泪还挂着呢，先擦掉'],
    no_10: ['talk1', '沐浴露抹了，还没刷呢'],
    no_11: ['talk1', '一身泡沫，先冲掉'],
    no_13: ['talk1', '刘海挡着眼，看不见碗'],
    no_20: ['talk1', '牛奶还没倒进碗里呢'],
    no_4: ['talk1', '喷雾还没喷，先不包'],
    win: ['talk3', '下班了，这身洗得真白'],
    win2: ['talk3', '有人来了，快，泥巴泥巴'],
    win3: ['talk4', '呀，谁把它扔这儿了'],
  },
  vain: {
    milk: ['talk2', '呜，给个碗呗，我有讲究'],
    bowl: ['talk2', '碗是空的，更可怜了'],
    girl: ['talk1', '我没事，先救它'],
    else: ['talk2', '呜，这个不用，下一个'],
  },
  tools: {
    towel: ['towel', '毛巾'],
    swab: ['cottonSwab', '碘伏棉签'],
    spray: ['sprayBottle', '喷雾'],
    bandage: ['bandage', '绷带'],
    tissue: ['icon:roll-of-paper', '纸巾'],
    drops: ['medicineBottle', '眼药水'],
    shampoo: ['pumpBottle', '沐浴露'],
    brush: ['scrubBrush', '刷子'],
    shower: ['shower', '花洒'],
    dryer: ['hairDryer', '吹风机'],
    scissors: ['icon:scissors', '剪毛刀'],
    milk: ['milkCarton', '牛奶'],
    bowl: ['bowl', '小碗'],
    meal: ['icon:glass-of-milk', '一碗热奶'],
    sausage: ['sausage', '火腿肠'],
  },
  places: { dog: '给小狗' },
  mixes: { meal: ['milk', 'bowl'] },
  steps: [
    { id: 1, of: 'bag', by: 'tap', tips: '点击小狗身上的垃圾', says: ['talk2', '哎，那袋子是我盖的'] },
    { id: 18, of: 'peel', by: 'tap', tips: '点击小狗身上的香蕉皮', says: ['talk1', '香蕉皮也拿走，真可怜'] },
    { id: 2, takes: 'towel', onto: 'dog', works: 'rub', after: [1, 18], says: ['talk1', '毛巾黑了，它白了一点'] },
    { id: 3, takes: 'swab', onto: 'dog', works: 'dab', unless: [2], says: ['talk2', '嘶，番茄酱也要消毒呀'] },
    { id: 4, takes: 'spray', onto: 'dog', works: 'dab', after: 3, says: ['talk1', '喷一喷，就不疼了'] },
    { id: 5, takes: 'bandage', onto: 'dog', after: 4, says: ['talk2', '绑左边，上次也是左边'] },
    { id: 6, takes: 'tissue', onto: 'dog', works: 'dab', says: ['talk1', '哭成这样，眼泪擦擦'] },
    { id: 7, takes: 'drops', onto: 'dog', works: 'pour', after: 6, says: ['talk2', '这个好，能多哭一会儿'] },
    { id: 9, takes: 'shampoo', onto: 'dog', works: 'pour', unless: [5], says: ['talk2', '有薰衣草的吗，上家有'] },
    { id: 10, takes: 'brush', onto: 'dog', works: 'rub', after: 9, says: ['talk2', '左边点，对对，那儿'] },
    { id: 11, takes: 'shower', onto: 'dog', works: 'pour', after: 10, says: ['talk1', '原来你是黄的呀'] },
    { id: 12, takes: 'dryer', onto: 'dog', works: 'shake', after: 11, says: ['talk2', '三档热风，我熟'] },
    { id: 13, takes: 'scissors', onto: 'dog', works: 'dab', after: 12, says: ['talk2', '刘海留着，显可怜'] },
    {
      id: 16,
      takes: 'meal',
      onto: 'dog',
      after: 13,
      tips: '拖动牛奶到小碗，拖动一碗热奶给小狗',
      says: ['talk1', '慢点喝，没人跟你抢'],
    },
    { id: 17, takes: 'sausage', onto: 'dog', unless: [7, 16], says: ['talk2', '谢谢姐姐，五星好评'] },
  ],
  game: {
    street: picture(backdrop('park')),
    dog: figure(dog, { at: DOG, scale: 1.05 }),
    before_2: picture('stain', { at: [80, -210], size: 170 }),
    before_11: picture('dots', { at: [90, -260], size: 120, tint: '#8a6248' }),
    from9to11: picture('foam', { at: [70, -230], size: 250, hidden }),
    from11to12: picture('drops', { at: [150, -200], size: 130, hidden }),
    bag: picture('rubbishBag', { at: [150, -255], size: 130, has: [shivers] }, { click: area([0, 0]) }),
    peel: picture('icon:banana', { at: [40, -75], size: 92, angle: 40 }, { click: area([0, 0]) }),
    girl: figure(girl, { at: [-245, -350], scale: 0.9 }),
    after_win: group(
      {
        later: picture(backdrop('park', 'evening')),
        actor: figure(actor, { at: [-60, -345], scale: 1 }),
        bags: picture('rubbishBag', { stands: [-220, -345], size: 120 }),
      },
      { hidden },
    ),
    after_win3: figure(nextOne, { at: [270, -350], scale: 0.85, hidden }),
  },
});
