// A poor little dog lies by the road. It is washed and dried; it has a tour of such people, and the next one is coming.
// The better it looks, the less it earns. It is the one who gives the stars on the board.

import { line, group as moved, oval, pair, rect, star } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, component, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const DOG = [70, -345] as const;
const BOARD = [-205, 262] as const;
const shivers = component('NodeAnimation', { motion: 'beat', size: 2, seconds: 0.3 });

const hose = drawing(() => line('-40,30 -44,-20 -10,-44 30,-30 34,10 0,24 -20,0 0,-16 14,0', '#8fd3ff', 10));

const stars = (count: number, y = 0) => [...Array(count)].map((_, i) => star(-68 + i * 34, y, 15, '#ffb020')).join('');
/** Who has helped so far, and how well. */
const ranks = (more = '') =>
  drawing(
    () =>
      rect(-146, -96, 292, 192, '#b98a55', 14) +
      rect(-138, -88, 276, 176, '#ffe6b5', 10) +
      moved('translate(34 -24)', stars(4)) +
      moved('translate(34 18)', stars(2)) +
      more,
  );
/** Only a job well done gets there. */
const rated = ranks(
  written('好心人排行', -76, -86, 152, 34, '#4a3558') +
    written('阿姨', -122, -40, 58, 30, '#4a3558') +
    written('大叔', -122, 2, 58, 30, '#4a3558') +
    written('姐姐', -122, 44, 58, 30, '#4a3558') +
    moved('translate(34 60)', stars(5)),
);

/** It hangs over its ears, as long as nobody cuts it. */
const mop = drawing(() =>
  [-6, -5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5, 6]
    .map(i =>
      line(
        [
          [i * 11, i * i * 1.3],
          [i * 13.5, 20 + i * i * 1.3],
          [i * 14, Math.abs(i) > 3 ? 150 - Math.abs(i) * 4 : 40 + i * i],
        ],
        i % 2 ? '#c98a4a' : '#b5763a',
        17,
      ),
    )
    .join(''),
);

/** It leaves that much of it. */
const fringe = drawing(() =>
  [-4, -3, -2, -1, 0, 1, 2, 3, 4]
    .map(i =>
      line(
        [
          [i * 11, i * i * 1.3],
          [i * 13.5, 62 + i * i * 0.5],
        ],
        i % 2 ? '#c98a4a' : '#b5763a',
        17,
      ),
    )
    .join(''),
);
/** From weeping. */
const redEyes = drawing(() => pair(side => oval(side * 31, 0, 18, 15, '#ff3b4e', 'opacity="0.4"')));
const WOUND = { at: 'head', size: 60, dx: 30, dy: 56, z: 76 } as const;

const dog = animal('dog', {
  mood: 'cry',
  slots: {
    before_5: { icon: 'draw:stain', color: 'pink', ...WOUND },
    before_4: { icon: 'draw:stain', color: 'brown', ...WOUND },
    before_3: { icon: 'draw:stain', color: 'red', ...WOUND },
    after_5: { look: 'bandage', hidden },
    after_17: { icon: 'mobile-phone', at: 'handRight', size: 90, hidden },
    before_11: { look: 'dirty' },
    before_13: { icon: mop, at: 'head', size: 186, dy: 138, z: 75 },
    after_13: { icon: fringe, at: 'head', size: 126, dy: 72, z: 75, hidden },
    before_7: { icon: redEyes, at: 'head', size: 98, dy: 106, z: 74 },
    before_8: { icon: 'draw:stain', color: '#5f3d22', at: 'head', size: 34, dx: -66, dy: 84, z: 76 },
  },
  acts: {
    animation: { motion: 'scared', mood: 'cry' },
    while_each: { motion: 'still', mood: 'shy' },
    at_6: { motion: 'still', mood: 'shy' },
    at_7: { motion: 'scared', mood: 'cry' },
    at_11: { motion: 'shake', mood: 'happy' },
    at_17: { motion: 'eat', mood: 'love' },
    at_no_6: { motion: 'scared', mood: 'cry' },
    at_lose: { motion: 'still', mood: 'sad' },
  },
});
const actor = animal('dog', {
  mood: 'smug',
  slots: {
    fringe: { icon: fringe, at: 'head', size: 126, dy: 72, z: 75 },
    after_win2: { look: 'dirty', hidden },
  },
  acts: { animation: { motion: 'lookAround', mood: 'smug' }, at_win2: { pose: 'lie', motion: 'still', mood: 'cry' } },
});
const girl = person('schoolgirl', {
  mood: 'sad',
  acts: {
    while_each: { motion: 'pray', mood: 'happy' },
    at_14: { motion: 'still', mood: 'shocked' },
    at_15: { motion: 'still', mood: 'shocked' },
    at_17: { motion: 'happy', mood: 'joy' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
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
  warns: true,
  loses: { at: 'end' },
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-245, -12], who: 'girl' },
    talk2: { at: [90, 25], who: ['dog', 'dog2'], voice: 'boy' },
    talk3: { at: [-40, 0], who: 'actor', voice: 'boy', mood: 'happy' },
    talk4: { at: [280, 70], who: 'after_win3', tail: 'right' },
  },
  lines: {
    start: ['talk1', '呀，谁把它扔这儿了'],
    start2: ['talk2', '呜，好冷，好饿，好可怜'],
    no_1: ['talk2', '垃圾还盖在我身上呢，我特意盖的'],
    no_2: ['talk1', '一身泥，先擦擦'],
    no_5: ['talk2', '哎哟，伤口还敞着呢'],
    no_9: ['talk2', '沐浴露呢，我等着吐泡泡'],
    no_10: ['talk2', '还没刷呢，左边痒'],
    no_11: ['talk1', '泡沫都没冲，急啥'],
    no_12: ['talk1', '毛还湿着，先吹干'],
    no_16: ['talk1', '它还饿着，吊瓶没打上'],
    drip: ['talk1', '接上了，就是吊瓶'],
    each_1: ['talk2', '哎，那是我盖的'],
    each_1_2: ['talk1', '这个也拿走，真可怜'],
    no_3: ['talk1', '伤口还没消毒'],
    no_4: ['talk1', '药还没喷呢'],
    no_6: ['talk1', '眼泪还挂着，先擦擦'],
    no_7: ['talk1', '眼睛还红着呢'],
    no_8: ['talk1', '耳朵里还没掏'],
    no_13: ['talk1', '毛还没剪，跟拖把一样'],
    warn_iodine: ['talk1', '一身泥呢，抹上也白抹'],
    warn_spray: ['talk1', '伤口还没弄干净呢'],
    warn_bandage: ['talk1', '现在绑上，里面就够不着了'],
    warn_drops: ['talk1', '眼泪汪汪的，滴进去也冲走'],
    warn_shampoo: ['talk2', '伤口还露着，沫子进去可疼了'],
    lift_glucose: ['talk2', '我用胳膊喝，不用嘴'],
    lift_hose: ['talk2', '光一根面呀，上家的还带汤'],
    warn_phone: ['talk1', '先别找人，它还没弄好呢'],
    lose: ['talk2', '服务不到位，我换个人等'],
    win: ['talk3', '五星，下班了，洗得真香'],
    win2: ['talk3', '有人来了，快，泥巴泥巴'],
    win3: ['talk4', '呀，谁把它扔这儿了'],
  },
  vain: {
    dog: { brought: ['talk2', '不是这个，我懂行'] },
    shower: { hose: ['talk1', '花洒自己有管子，不缺'] },
    hose: ['talk1', '光一根管子没用，得接瓶子'],
    glucose: ['talk1', '光有瓶子不行，得接根管子'],
    brought: ['talk1', '往小狗身上用呀'],
  },
  tools: {
    towel: ['towel', '毛巾'],
    iodine: ['icon:test-tube', '消毒水'],
    spray: ['sprayBottle', '喷雾'],
    bandage: ['bandage', '绷带'],
    tissue: ['icon:roll-of-paper', '纸巾'],
    drops: ['icon:droplet', '眼药水'],
    swab: ['cottonSwab', '棉签'],
    shampoo: ['pumpBottle', '沐浴露'],
    brush: ['scrubBrush', '刷子'],
    shower: ['shower', '花洒'],
    dryer: ['hairDryer', '吹风机'],
    scissors: ['icon:scissors', '剪毛刀'],
    glucose: ['medicineBottle', '葡萄糖'],
    hose: [hose, '软管'],
    drip: [drawProp('drip', { full: 1 }), '吊瓶'],
    phone: ['icon:mobile-phone', '手机'],
  },
  places: { dog: '给小狗' },
  mixes: { drip: ['glucose', 'hose'] },
  last: 17,
  page0: {
    bags: picture('rubbishBag', { stands: [290, -520], size: 170 }),
    girl: figure(girl, { at: [-215, -620], scale: 1.3 }),
    dog2: figure(dog, { at: [120, -620], scale: 1.5 }),
    before_2b: picture('stain', { at: [134, -427], size: 243 }),
    after_win: group(
      {
        later: picture(backdrop('street', 'evening')),
        rated: picture(rated, { at: BOARD }),
        actor: figure(actor, { at: [-70, -600], scale: 1.5 }),
        bags: picture('rubbishBag', { stands: [-280, -600], size: 170 }),
      },
      { hidden },
    ),
    after_win3: figure(nextOne, { at: [235, -620], scale: 1.25, hidden }),
  },
  steps: [
    {
      id: 1,
      of: ['bag', 'peel', 'can', 'news'],
      all: true,
      by: 'any',
      tips: '滑动拨开小狗身上的垃圾',
      says: ['talk2', '我的被子，我的枕头'],
    },
    { id: 2, takes: 'towel', onto: 'dog', works: 'rub', after: 1, says: ['talk1', '擦了半天，它还是花的'] },
    {
      id: 3,
      takes: 'iodine',
      onto: 'dog',
      works: 'dab',
      unless: 1,
      atOnce: true,
      ends: 2,
      says: ['talk2', '嘶，番茄酱也要消毒呀'],
    },
    { id: 4, takes: 'spray', onto: 'dog', works: 'dab', ends: 3, says: ['talk1', '喷一喷，就不疼了'] },
    { id: 5, takes: 'bandage', onto: 'dog', gone: true, ends: [3, 4], says: ['talk2', '绑左边，上次也是左边'] },
    { id: 6, takes: 'tissue', onto: 'dog', works: 'dab', says: ['talk1', '哭成这样，眼泪擦擦'] },
    { id: 7, takes: 'drops', onto: 'dog', works: 'pour', ends: 6, says: ['talk2', '这个好，能多哭一会儿'] },
    { id: 8, takes: 'swab', onto: 'dog', works: 'dab', says: ['talk2', '耳朵里还有上个姐姐的歌'] },
    {
      id: 9,
      takes: 'shampoo',
      onto: 'dog',
      works: 'pour',
      unless: 5,
      atOnce: true,
      says: ['talk2', '有薰衣草的吗，上家有'],
    },
    { id: 10, takes: 'brush', onto: 'dog', works: 'rub', after: 9, says: ['talk2', '左边点，对对，那儿'] },
    { id: 11, takes: 'shower', onto: 'dog', works: 'pour', after: 10, says: ['talk1', '原来花纹是泥呀'] },
    { id: 12, takes: 'dryer', onto: 'dog', works: 'shake', after: 11, says: ['talk2', '三档热风，我熟'] },
    { id: 13, takes: 'scissors', onto: 'dog', works: 'dab', after: 12, says: ['talk2', '刘海留着，显可怜'] },
    { id: 16, takes: 'drip', onto: 'dog', gone: true, says: ['talk2', '草莓味的有吗'] },
    { id: 17, takes: 'phone', onto: 'dog', gone: true, says: ['talk2', '谢谢姐姐，我来打个分'] },
    {
      id: 14,
      takes: 'glucose',
      onto: 'dog',
      works: 'pour',
      ends: 16,
      trap: '您已操作失败，葡萄糖需要与软管结合使用',
      says: [
        ['talk2', '咕咚，甜的，就是没到胳膊里'],
        ['talk2', '扣一星，我记着呢'],
      ],
    },
    {
      id: 15,
      takes: 'hose',
      onto: 'dog',
      ends: 16,
      trap: '您已操作失败，软管需要与葡萄糖结合使用',
      says: [
        ['talk2', '这面条嚼不动'],
        ['talk2', '扣一星，我记着呢'],
      ],
    },
  ],
  game: {
    street: picture(backdrop('street')),
    ranking: group(
      {
        plate: picture(ranks()),
        heading: words('好心人排行', { letters: 30, color: '#4a3558' }, { at: [0, 68] }),
        aunt: words('阿姨', { letters: 28, color: '#4a3558' }, { at: [-92, 24] }),
        uncle: words('大叔', { letters: 28, color: '#4a3558' }, { at: [-92, -18] }),
        sister: words('姐姐', { letters: 28, color: '#4a3558' }, { at: [-92, -60] }),
        waiting: words('等着', { letters: 26, color: '#b98a55' }, { at: [34, -60] }),
      },
      { at: BOARD },
    ),
    dog: figure(dog, { at: DOG, scale: 1.05 }),
    before_2: picture('stain', { at: [80, -210], size: 170 }),
    from9to11: picture('foam', { at: [80, -6], size: 130, hidden }),
    from10to11: picture('foam', { at: [70, -230], size: 250, hidden }),
    from11to12: picture('drops', { at: [150, -200], size: 130, hidden }),
    after_16: picture(drawProp('drip', { full: 1 }), { stands: [240, -355], size: 170, scale: [-1, 1], hidden }),
    bag: touched('rubbishBag', { at: [150, -255], size: 130, has: [shivers] }),
    peel: touched('icon:banana', { at: [40, -75], size: 92, angle: 40 }),
    can: touched('icon:canned-food', { at: [-20, -290], size: 86, angle: -24 }),
    news: touched('icon:newspaper', { at: [60, -320], size: 120, angle: 12 }),
    girl: figure(girl, { at: [-245, -350], scale: 0.9 }),
  },
});
