// An expedition finds a wild man and makes a gentleman of him. He is their professor, who went for firewood three weeks ago.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;

const wildMan = person('man', {
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  mood: 'angry',
  slots: {
    before_16: { wear: 'rags' },
    before_3: { look: 'dirty' },
    before_7: { look: 'longBeard' },
    before_4: { look: 'monobrow' },
    before_1b: { hair: 'tangled', color: 'brown' },
    after_1b: { hair: 'short', color: 'brown', hidden },
    before_1: { icon: 'herb', at: 'head', size: 80, dy: -6 },
    after_15: { look: 'combedRight', hidden },
    after_14: { look: 'glasses', hidden },
    after_16: { wear: 'suit', color: 'navy', hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'angry' },
    at_1: { motion: 'still', mood: 'shocked' },
    at_3: { motion: 'still', mood: 'bored' },
    at_7: { motion: 'still', mood: 'neutral' },
    at_11: { motion: 'still', mood: 'love' },
    at_16: { motion: 'still', mood: 'smug' },
    at_win2: { motion: 'handsOnHips', mood: 'angry' },
  },
});
const student = person('schoolgirl', {
  wears: 'overalls',
  mood: 'scared',
  slots: { hat: { look: 'strawHat' } },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'point', mood: 'shocked' },
    at_win2: { motion: 'scared', mood: 'scared' },
  },
});

export default toolJobScene({
  id: 27853,
  name: '野人变绅士',
  title: '把野人变成绅士',
  levelType: '变美',
  view: { at: [90, 165], width: 560 },
  bubbles: {
    talk1: { at: [-255, 15], voice: 'girl' },
    talk2: { at: [60, 245], tail: 'right', voice: 'monster' },
    talk3: { at: [60, 245], tail: 'right', voice: 'man' },
  },
  lines: {
    not_3: ['talk1', '先搓一搓，光冲冲不掉'],
    not_14: ['talk1', '脸没弄好，戴上看着吓自己'],
    not_16: ['talk1', '西装最后穿，弄脏了赔不起'],
    start: ['talk1', '教授去捡柴，三周没回来'],
    start2: ['talk1', '先不管他，看，野人'],
    no_1: ['talk2', '呜噜，头，痒'],
    no_3: ['talk1', '还是一身泥，先冲干净'],
    no_5: ['talk1', '没抹泡沫就刮，他会咬人的'],
    no_7: ['talk1', '胡子还在，脸在哪都不知道'],
    no_11: ['talk3', '本人还没敷面膜'],
    no_10: ['talk1', '鼻子上还有黑头呢'],
    win: ['talk1', '等等，您是，教授'],
    win2: ['talk3', '柴呢，我让你们看着火，论文写了吗'],
  },
  vain: { student: ['talk1', '我昨天刚洗过，给他用'], else: ['talk2', '呜噜噜，不，要'] },
  tools: {
    scissors: ['icon:scissors', '剪刀'],
    sponge: ['icon:sponge', '浴球'],
    shower: ['shower', '花洒'],
    tweezers: ['tweezers', '修眉夹'],
    foam: ['foam', '剃须泡'],
    shaver: ['shaver', '刮胡刀'],
    balm: ['lipstick', '润唇膏'],
    strip: ['plasterPad', '鼻贴'],
    mask: ['sheetMask', '面膜'],
    powder: ['compact', '粉底'],
    glasses: ['icon:glasses', '眼镜'],
    comb: ['comb', '梳子'],
    suit: ['suit', '西装'],
  },
  places: { wild: '给野人' },
  steps: [
    { id: 1, takes: 'scissors', onto: 'wild', works: 'dab', says: ['talk2', '呜噜，凉，快'] },
    { id: 2, takes: 'sponge', onto: 'wild', works: 'rub', after: 1, says: ['talk2', '痒，哈哈，哈'] },
    { id: 3, takes: 'shower', onto: 'wild', works: 'pour', after: 2, says: ['talk2', '水，烫，你，坏'] },
    { id: 4, takes: 'tweezers', onto: 'wild', works: 'dab', unless: [1], says: ['talk2', '嘶，两条，眉毛'] },
    { id: 5, takes: 'foam', onto: 'wild', works: 'dab', after: 3, says: ['talk2', '奶油，不甜'] },
    { id: 7, takes: 'shaver', onto: 'wild', works: 'rub', unless: [5], says: ['talk2', '脸，我的脸，还在'] },
    { id: 8, takes: 'balm', onto: 'wild', works: 'dab', after: 7, says: ['talk2', '草莓味的，再来一口'] },
    { id: 10, takes: 'strip', onto: 'wild', works: 'dab', after: 7, says: ['talk2', '哎哟，姑娘，轻一点'] },
    { id: 11, takes: 'mask', onto: 'wild', works: 'dab', unless: [10], says: ['talk3', '敷十五分钟，我眯一会儿'] },
    { id: 12, takes: 'powder', onto: 'wild', works: 'dab', unless: [11], says: ['talk3', '薄薄一层，别显得不稳重'] },
    { id: 14, takes: 'glasses', onto: 'wild', unless: [4, 12], says: ['talk3', '这下看清了，你俩有点眼熟'] },
    { id: 15, takes: 'comb', onto: 'wild', works: 'rub', unless: [3, 7], says: ['talk3', '三七分，谢谢，三在左边'] },
    { id: 16, takes: 'suit', onto: 'wild', unless: [8, 14, 15], says: ['talk3', '尺寸正好，像我自己的'] },
  ],
  game: {
    forest: picture(backdrop('forest')),
    tent: picture('tent', { stands: [265, -345], size: 200 }),
    wild: figure(wildMan, { at: [80, -350], scale: 1.18 }),
    from2to3: picture('foam', { at: [80, -130], size: 210, hidden }),
    from5to7: picture('foam', { at: [80, 36], size: 110, hidden }),
    from11to12: picture('sheetMask', { at: [80, 70], size: 110, hidden }),
    student: figure(student, { at: [-255, -350], scale: 0.85 }),
    bones: picture('icon:meat-on-bone', { stands: [-60, -348], size: 70 }),
    after_16b: picture(drawProp('sparkles'), { at: [200, 60], size: 110, hidden }),
  },
});
