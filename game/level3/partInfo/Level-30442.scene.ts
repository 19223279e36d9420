// Nine men want to marry her, and each gives himself away. The tenth in
// the queue has fur, is home every night and has a flat of cardboard.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, type Place, photoOf, picture, words } from '../../../workshop/kit/index.ts';
import { gallery } from './gallery.scene.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FRONT = -395;
const BACK = 105;
const TABLE = -640;
const hidden = true;
/** Of whoever stands in front. */
const HAND = [120, -205] as const;
const FACE = [205, -40] as const;

/** In front stands one, behind him the others wait in a row. */
const inLine = (n: number): Place =>
  n === 1 ? { at: [205, FRONT], scale: 0.82, z: 20 } : { at: [322 - (n - 2) * 75, BACK], scale: 0.32, z: 20 - n };

/** What he calls them on his phone. */
const pet = (n: number, y: number) => words(`${n}号`, { letters: 28, color: '#3b3145' }, { at: [0, y] });

const walks = { leaves: 'walk', walks: 'walk' } as const;
const caught = { motion: 'scared', mood: 'shocked' } as const;

const star = person('man', {
  wears: 'hoodie',
  color: 'teal',
  mood: 'smug',
  slots: { after_1: { icon: 'draw:poster', at: 'handLeft', size: 190, hidden } },
  acts: {
    ...walks,
    while_1: { motion: 'kiss', mood: 'love' },
    at_1_2: { motion: 'kiss', mood: 'love' },
  },
});
const chatter = person('man', {
  wears: 'casual',
  hair: 'slick',
  mood: 'wink',
  slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 110 } },
  acts: { ...walks, while_2: caught },
});
const kissed = person('man', {
  wears: 'tshirt',
  color: 'orange',
  hair: 'messy',
  mood: 'sick',
  slots: {
    kiss: { look: 'kissMark' },
    before_3: { look: 'mask' },
  },
  acts: { ...walks, while_3: caught, at_3_2: { motion: 'idle', mood: 'shy' } },
});
const patient = person('man', {
  wears: 'suit',
  color: 'brown',
  hair: 'balding',
  mood: 'worried',
  slots: { after_4: { icon: 'toiletpaper', at: 'handLeft', size: 110, hidden } },
  acts: {
    ...walks,
    animation: { motion: 'shake', mood: 'worried' },
    while_4: { motion: 'clap', mood: 'joy' },
    leaves: { motion: 'run', mood: 'joy' },
  },
});
const prince = person('man', {
  wears: 'suit',
  color: 'white',
  hairColor: 'blonde',
  mood: 'love',
  slots: { crown: { icon: 'crown', at: 'head' }, sock: { icon: 'draw:sock', at: 'handLeft', size: 130 } },
  acts: { ...walks, while_5: caught },
});
const drinker = person('man', {
  wears: 'casual',
  color: 'wine',
  hair: 'short',
  mood: 'neutral',
  slots: { beard: { look: 'moustache' }, after_6: { icon: 'draw:wineBottle', at: 'handLeft', size: 150, hidden } },
  acts: {
    ...walks,
    while_6: { motion: 'hug', mood: 'love' },
    at_6_2: { motion: 'hug', mood: 'love' },
    leaves: { motion: 'dance', mood: 'joy' },
  },
});
/** At what lies before his feet. */
const pulls = { motion: 'bow', pose: 'crouch', view: 'left', mood: 'angry', seconds: 1.4 } as const;
const strong = person('man', {
  wears: 'shorts',
  color: 'red',
  hair: 'spiky',
  mood: 'smug',
  acts: {
    ...walks,
    animation: 'handsOnHips',
    while_7: pulls,
    at_7_2: pulls,
  },
});
const couple = photoOf([
  person('man', { wears: 'suit', color: 'navy', hair: 'slick', mood: 'joy' }),
  person('beauty', { mood: 'love' }),
]);
const single = person('man', {
  wears: 'suit',
  color: 'navy',
  hair: 'slick',
  mood: 'shy',
  slots: {
    frame: { icon: couple, at: 'handLeft', size: 170 },
    before_8: { icon: 'draw:towel', at: 'handLeft', size: 190 },
  },
  acts: { ...walks, while_8: caught, at_8_2: { motion: 'idle', mood: 'worried' } },
});
const busy = person('man', {
  wears: 'cardigan',
  color: 'green',
  hair: 'curly',
  mood: 'sleepy',
  slots: { bags: { look: 'eyeBags' }, before_9: { icon: 'draw:pillow', at: 'chest', size: 210 } },
  acts: { ...walks, while_9: caught },
});

const cat = animal('cat', {
  mood: 'bored',
  slots: { box: { icon: 'draw:carton', at: 'feet', size: 190 } },
  acts: { at_win: { motion: 'happy', mood: 'love' } },
});
const matchmaker = person('oldWoman', {
  wears: 'modern',
  color: 'red',
  mood: 'happy',
  slots: {
    whistle: { icon: 'draw:whistle', at: 'neck', size: 70 },
  },
  acts: { while_9: { motion: 'coverEyes', mood: 'shy' }, kicks: { motion: 'kick', mood: 'angry' } },
});
const woman = person('woman', {
  wears: 'modern',
  color: 'pink',
  mood: 'happy',
  slots: { siwa: { icon: 'draw:sock', at: 'feet', size: 74, dx: 14, hidden } },
  acts: {
    animation: 'think',
    at_win: { motion: 'hug', mood: 'love' },
    while_3: { motion: 'argue', mood: 'angry' },
    while_5: { motion: 'lookAround', mood: 'shocked', shows: ['siwa'] },
    while_5_2: { motion: 'lookAround', mood: 'shocked', shows: ['siwa'] },
    while: { motion: 'crossArms', mood: 'bored' },
  },
});

export default partInfoScene({
  id: 30442,
  name: '相亲遇上九个坑',
  title: '让九个相亲男露馅',
  loses: {},
  levelType: '动脑',
  view: { at: [0, -120], width: 750 },
  bubbles: {
    talk10: { at: [-130, 80], who: 'mainSk' },
    talk3: { at: [-290, -40], who: 'meiSk' },
    talk1: { at: [205, 70], who: 'anybody', tail: 'right' },
    talk11: { at: [40, 80], who: 'mainSk' },
  },
  lines: {
    start: ['talk10', '这么多相亲对象，哪个好呢？', 2.5],
    comes_1: ['talk1', '我不追星，只看你'],
    comes_2: ['talk1', '我很专一，手机随便看'],
    comes_3: ['talk1', '感冒了，口罩不能摘'],
    comes_4: ['talk1', '我能等你一辈子，快点'],
    comes_5: ['talk1', '谁穿得上这只袜子，我娶谁'],
    comes_6: ['talk1', '我滴酒不沾，闻都不闻'],
    comes_7: ['talk1', '抱你上楼，我一只手就行'],
    comes_8: ['talk1', '我单身，布下面是证件照'],
    comes_9: ['talk1', '工作太忙，抱枕不离身'],
    comes_10: ['talk1', '喵'],
    win: ['talk11', '决定就是你了~', 2],
    win2: ['talk1', '我有房，纸箱的'],
    early: ['talk1', '这个跟我没关系'],
    table: ['talk3', '别急，先考考眼前这个'],
  },
  vain: {
    before_9: { mainSk: 'table', meiSk: { else: 'table' }, sk10: 'table' },
    meiSk: { silkStockingsBox: ['talk3', '我试过了，他假装没看见'] },
    sk10: ['talk10', '它不用考，我自己过去'],
    brought: 'early',
  },
  steps: [
    {
      id: 1,
      tips: '拖动海报给第一个相亲男',
      says: ['talk1', '女神，你怎么在这儿'],
      next: ['talk1', '对不起，我心里有人了'],
    },
    {
      id: 2,
      after: 1,
      tips: '点击他的手机',
      says: ['talk3', '九个宝贝，还编了号'],
      next: ['talk1', '你是十号，算转正了'],
    },
    {
      id: 3,
      after: 2,
      tips: '点击他的口罩',
      says: ['talk3', '你这感冒，还带唇印的'],
      next: ['talk1', '这是我妈亲的，两个妈'],
    },
    { id: 4, after: 3, tips: '拖动卫生纸给相亲男', says: ['talk1', '有纸了，一辈子改天再等'] },
    {
      id: 5,
      after: 4,
      tips: '拖动他的袜子到女人脚上',
      says: ['talk3', '这不是我阳台丢的那只吗'],
      next: ['talk1', '所以说，真的很合脚'],
    },
    {
      id: 6,
      after: 5,
      tips: '拖动酒瓶给相亲男',
      says: ['talk1', '这瓶不算，这瓶有缘分'],
      next: ['talk1', '我俩先走一步'],
    },
    {
      id: 7,
      after: 6,
      tips: '拖动哑铃给相亲男',
      says: ['talk3', '两斤的，我拿它压咸菜'],
      next: ['talk1', '谁把它焊在地上了'],
    },
    {
      id: 8,
      after: 7,
      tips: '双击画框上的布',
      says: ['talk3', '证件照，咋还搂着一个'],
      next: ['talk1', '她怕我一个人拍紧张'],
    },
    {
      id: 9,
      after: 8,
      tips: '右滑他的抱枕',
      says: ['talk3', '招相亲托，一场两百'],
      next: ['talk3', '咳，这个是我凑数的'],
    },
    { id: 10, after: 9, tips: '拖动女人到猫旁边' },
  ],
  game: {
    room: picture(backdrop('restaurant', 'festive')),
    gallery: picture(gallery, { at: [0, -5] }),
    lockRoot: group({
      sk1: figure(star, inLine(1)),
      sk2: figure(chatter, inLine(2)),
      sk3: figure(kissed, inLine(3)),
      sk4: figure(patient, inLine(4)),
      sk5: figure(prince, inLine(5)),
      sk6: figure(drinker, inLine(6)),
      sk7: figure(strong, inLine(7)),
      sk8: figure(single, inLine(8)),
      sk9: figure(busy, inLine(9)),
      sk10: figure(cat, inLine(10)),
    }),
    meiSk: figure(matchmaker, { at: [-290, FRONT], scale: 0.72 }),
    mainSk: figure(woman, { at: [-105, FRONT], scale: 0.82 }),
    mainNode: area([250, 440], { at: [205, -190] }),
    legNode: area([170, 200], { at: [-105, -320] }),
    after_7: picture('dumbbell', { stands: [165, FRONT - 22], size: 130, hidden }),
    bigPhoneRoot: group(
      {
        phone: picture(drawProp('phone', { chat: [1, 1, 1, 1] }), { at: [0, 0], size: 330 }),
        ...Object.fromEntries([6, 7, 8, 9].map((n, i) => [`no${n}`, pet(n, 147 - i * 90)])),
      },
      { at: [0, -60], hidden },
    ),
    picture: picture(couple, { at: [20, -60], size: 330, hidden }),
    newspaper: picture(
      'icon:newspaper',
      { at: [55, -330], size: 210, hidden },
      { ad: words('招相亲托', { letters: 34, color: '#d23a4e', rim: '#ffffff', rimWidth: 12 }, { at: [-10, 45] }) },
    ),
  },
  boxes: {
    after_comes_2: group({ smallPhoneBox: touched([130, 130], { at: HAND }) }, { hidden }),
    after_comes_3: group({ maskBox: touched([150, 110], { at: FACE }) }, { hidden }),
    after_comes_5: group({ silkStockingsBox: carried(undefined, { at: HAND, size: [120, 120] }) }, { hidden }),
    after_comes_8: group({ clothBox: touched([170, 170], { at: HAND }) }, { hidden }),
    after_comes_9: group({ pillowBox: touched([190, 170], { at: [205, -210] }) }, { hidden }),
    after_comes_10: group({ nvBox: carried(undefined, { at: [-105, -190], size: [190, 410] }) }, { hidden }),
    posterBox: carried('poster', { stands: [-290, TABLE], size: 110 }),
    toiletPaperBox: carried('icon:toiletpaper', { stands: [-100, TABLE], size: 110 }),
    bottleBox: carried('wineBottle', { at: [90, TABLE + 75], size: 62, reach: [100, 150] }),
    dumbbellBox: carried('dumbbell', { stands: [270, TABLE], size: 140 }),
  },
});
