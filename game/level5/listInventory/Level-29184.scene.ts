// A star is dressed in eighteen pieces, for an hour. He plays the hind legs of the horse.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;

const star = person('man', {
  hair: 'slick',
  wears: 'pyjamas',
  mood: 'smug',
  slots: {
    after_2: { wear: 'robe', color: 'white', hidden },
    after_5: { wear: 'emperor', color: 'red', hidden },
    after_6: { look: 'sash', hidden },
    after_9: { look: 'makeup', hidden },
    after_3: { icon: 'hiking-boot', at: 'feet', size: 110, hidden },
    after_12: { look: 'longBeard', hidden },
    after_13: { look: 'cape', color: 'gold', hidden },
    after_14: { icon: 'triangular-flag', at: 'behind', size: 260, dx: -60, hidden },
    after_14b: { icon: 'triangular-flag', at: 'behind', size: 260, dx: 60, flip: true, hidden },
    after_11: { look: 'phoenixHat', hidden },
    after_16: { icon: 'draw:sword', at: 'handRight', size: 210, hidden },
    after_17: { icon: 'folding-hand-fan', at: 'handLeft', size: 130, hidden },
  },
  acts: {
    while_each: { motion: 'handsOnHips', mood: 'smug' },
    at_18: { motion: 'bow', mood: 'smug' },
  },
});
const dresser = person('oldWoman', {
  wears: 'overalls',
  mood: 'neutral',
  acts: { while_each: { motion: 'nod', mood: 'happy' }, at_18: { motion: 'wipe', mood: 'sleepy' } },
});

export default toolJobScene({
  id: 29184,
  name: '十八件行头',
  title: '给名角穿齐十八件行头',
  TimerNum: 200,
  levelType: '搞笑',
  view: { at: [0, 80], width: 740 },
  bubbles: {
    talk1: { at: [95, 225], voice: 'man' },
    talk2: { at: [-245, 20], voice: 'oldWoman' },
    horse: { at: [170, 165], tail: 'right', voice: 'man' },
    front: { at: [-130, 165], voice: 'boy' },
  },
  lines: {
    not_14: ['talk2', '先披风，后插旗'],
    not_18: ['talk1', '香水最后喷，穿齐了再香'],
    start: ['talk1', '今晚首演，十八件，一件不能少'],
    start2: ['talk2', '您演啥角，穿这么多'],
    no_2: ['talk2', '里衣还没穿，外头的先挂着'],
    no_5: ['talk2', '袍子没上身，系谁呀'],
    no_9: ['talk2', '脸还是素的，先打底'],
    no_11: ['talk2', '头没勒好，帽子会飞'],
    win: ['front', '准备好了吗，后腿'],
    win2: ['horse', '好了，前腿，慢点走'],
  },
  vain: { dresser: ['talk2', '我演啥呀，我演累'], else: ['talk1', '往我身上穿，小心发型'] },
  tools: {
    towel: ['towel', '毛巾'],
    under: ['shirtFront', '里衣'],
    boots: ['icon:hiking-boot', '高靴'],
    pads: ['pillow', '垫肩'],
    robe: ['icon:kimono', '大红袍'],
    sash: ['belt', '玉带'],
    base: ['creamJar', '底油'],
    brows: ['browPencil', '眉笔'],
    rouge: ['compact', '胭脂'],
  },
  tools2: {
    band: ['rope', '勒头带'],
    crown: ['icon:crown', '金冠'],
    beard: ['moustache', '长髯'],
    cape: ['curtains', '披风'],
    flags: ['icon:triangular-flag', '靠旗'],
    pearls: ['necklace', '珠串'],
    sword: ['sword', '宝剑'],
    fan: ['icon:folding-hand-fan', '扇子'],
    perfume: ['perfume', '香水'],
  },
  places: { starArea: '给名角' },
  steps: [
    { id: 1, takes: 'towel', onto: 'starArea', works: 'rub', says: ['talk1', '擦汗，名角不出汗，这是露水'] },
    { id: 2, takes: 'under', onto: 'starArea', after: 1, says: ['talk1', '真丝的，观众看不见，我心里有'] },
    { id: 3, takes: 'boots', onto: 'starArea', after: 2, says: ['talk1', '高四寸，跟谁说话都低头'] },
    { id: 4, takes: 'pads', onto: 'starArea', after: 2, says: ['talk2', '垫三层，进门得侧着'] },
    { id: 5, takes: 'robe', onto: 'starArea', after: 4, says: ['talk1', '八斤金线，绣了两年'] },
    { id: 6, takes: 'sash', onto: 'starArea', after: 5, says: ['talk2', '吸气，再吸，晚饭吃了啥'] },
    { id: 7, takes: 'base', onto: 'starArea', works: 'rub', says: ['talk1', '匀一点，第一排买的是近景'] },
    {
      id: 8,
      takes: 'brows',
      onto: 'starArea',
      works: 'dab',
      after: 7,
      says: ['talk1', '眉毛要有戏，左边演悲，右边演喜'],
    },
    { id: 9, takes: 'rouge', onto: 'starArea', works: 'dab', after: 7, says: ['talk2', '再红，就成灯笼了'] },
    {
      id: 10,
      takes: 'band',
      onto: 'starArea',
      works: 'shake',
      chapter: 2,
      says: ['talk1', '勒紧，眼睛都吊到后脑勺了'],
    },
    { id: 11, takes: 'crown', onto: 'starArea', chapter: 2, after: 10, says: ['talk1', '一百零八颗珠子，别数，没空'] },
    { id: 12, takes: 'beard', onto: 'starArea', chapter: 2, says: ['talk1', '一捋，台下就该叫好'] },
    { id: 13, takes: 'cape', onto: 'starArea', chapter: 2, says: ['talk2', '拖三米，后面得跟个人'] },
    { id: 14, takes: 'flags', onto: 'starArea', chapter: 2, after: 13, says: ['talk1', '威风，过不了门了'] },
    { id: 15, takes: 'pearls', onto: 'starArea', chapter: 2, says: ['talk1', '挂三圈，点头会响'] },
    { id: 16, takes: 'sword', onto: 'starArea', chapter: 2, says: ['talk1', '开过光，没开过刃'] },
    { id: 17, takes: 'fan', onto: 'starArea', chapter: 2, says: ['talk2', '您这角，还得摇扇子'] },
    {
      id: 18,
      takes: 'perfume',
      onto: 'starArea',
      works: 'dab',
      chapter: 2,
      after: [11, 12, 14, 15, 16, 17],
      says: ['talk1', '齐了，该我上场了'],
    },
  ],
  game: {
    dressingRoom: picture(backdrop('washroom', 'evening')),
    starSk: figure(star, { at: [80, -345], scale: 1.12 }),
    dresser: figure(dresser, { at: [-250, -345], scale: 0.86 }),
    starArea: area([280, 560], { at: [80, -80] }),
    after_win: group(
      {
        theatre: picture(backdrop('stage')),
        steed: picture('icon:horse', { stands: [0, -330], size: 470 }),
        boot1: picture('icon:hiking-boot', { stands: [-96, -345], size: 80 }),
        boot2: picture('icon:hiking-boot', { stands: [110, -345], size: 80 }),
      },
      { hidden },
    ),
  },
});
