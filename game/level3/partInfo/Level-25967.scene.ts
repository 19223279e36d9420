// He drops her when she wants to be held up for a photo, and trains with
// the whole flat. Then he can hold her, and she can't choose a filter.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, photoOf, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const WALL = -270;
const HIM = [0, -560] as const;
const FLOOR = -640;
const DRAWERS = { stands: [-275, WALL], size: 170 } as const;
const GAP = [150, 120] as const;
const DOOR = { stands: [300, WALL - 30], size: 190 } as const;

const him = person('man', {
  mood: 'worried',
  acts: {
    animation2: { pose: 'hang', mood: 'angry', motion: 'still' },
    phones: { motion: 'phone', mood: 'smug' },
    holds: { motion: 'carry', mood: 'joy' },
    fails: { motion: 'still', mood: 'dizzy' },
    tries: { motion: 'carry', mood: 'sick' },
  },
});
const her = person('woman', {
  mood: 'happy',
  slots: { phone: { icon: 'mobile-phone', hidden: true } },
  acts: { animation2: { pose: 'floor', mood: 'angry' }, leaves: { motion: 'walk', mood: 'angry' }, walks: 'walk' },
});
const couple = photoOf([person('woman', { mood: 'happy' }), person('man', { mood: 'happy' })]);
const held = person('woman', {
  pose: 'carried',
  mood: 'happy',
  slots: { phone: { icon: 'mobile-phone' } },
  acts: { slips: { motion: 'shake', mood: 'scared', hides: ['phone'] } },
});
const lifted = (what: Parameters<typeof picture>[0]) => picture(what, { size: 82 });

export default partInfoScene({
  id: 25967,
  name: '公主抱训练营',
  title: '举十样东西，再打给女友',
  closes: 'filter',
  loses: { at: 1 },
  levelType: '动脑',
  teller: 'man',
  view: { at: [0, -300], width: 700 },
  bubbles: {
    talk1: { at: [40, -150], who: 'mainSk' },
    talk2: { at: [-150, -180], who: ['resultSk', 'nvSk'] },
  },
  lines: {
    '2001': ['talk2', '把我抱高点，拍张照', 2],
    '2002': ['talk2', '连我都抱不动，分手冷静三天', 3],
    '2003': ['talk1', '我得找点东西，练练胳膊', 2.5],
    wall: ['talk1', '墙里藏着啥，我可没跟她说'],
    pocket: ['talk1', '手机在裤兜里，举够了再打'],
    ear: ['talk1', '举够十样，就贴着耳朵打'],
    weak: ['talk1', '举锤子像要拆家，不算数'],
    '11': ['talk1', '我又行了，回来抱你', 2],
    '2004': ['talk2', '地板比你抱得稳', 2],
    '2005': ['talk2', '真稳，先别放手', 1.5],
    filter: ['talk2', '我修完图你再放'],
  },
  ownCues: ['phoneOut'],
  vain: {
    drawer2Box: ['talk1', '下面那层，让哑铃压得打不开'],
    doorBox: ['talk1', '厕所门往右开，别硬推'],
    gap: 'wall',
    before_phoneOut: { mainNode: { mainSk: 'pocket' } },
    mainNode: { hammerBox: 'weak', phoneBox: 'ear', mainSk: ['talk1', '胳膊练好了，才敢打给她'] },
  },
  steps: [
    { id: 1, tips: '拖动卫生纸给男生', gone: true, says: ['', '先举卷纸，别拉伤了'] },
    { id: 2, tips: '点击上面的抽屉，|拖动哑铃给男生', gone: true, says: ['', '哑铃不沉，灰比较沉'] },
    { id: 3, tips: '拖动花盆给男生', gone: true, says: ['', '花说它有点恐高'] },
    { id: 4, tips: '拖动小狗给男生', gone: true, says: ['', '别舔，一痒我就松手'] },
    { id: 5, tips: '右滑厕所门，|拖动马桶给男生', gone: true, says: ['', '谁都先别急，我举完再说'] },
    { id: 6, tips: '拖动滑板给男生', gone: true, says: ['', '带轮子的，怎么还是我扛'] },
    { id: 7, tips: '拖动花束给男生', gone: true, says: ['', '这束花不重，价钱重'] },
    { id: 8, tips: '拖动扫把给男生', gone: true, says: ['', '举过扫把，也算做过家务'] },
    { id: 9, tips: '拖动照片给男生', gone: true, says: ['', '先抱抱照片里的你'] },
    {
      id: 10,
      tips: '点击下面的抽屉，|拖动锤子到墙缝，|拖动保险箱给男生',
      gone: true,
      says: ['', '墙里的私房钱，越举越心虚'],
    },
    {
      id: 11,
      tips: '上滑男生的口袋，|拖动手机到他头上',
      errorTips: '您已游戏失败，还没举完十样东西，不能打给女友',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    drawers: picture('drawers', DRAWERS),
    drawer1: picture(drawProp('drawers', { open: 1 }), { ...DRAWERS, hidden: true }),
    drawer2: picture(drawProp('drawers', { open: 2 }), { ...DRAWERS, hidden: true }),
    door2: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    gap: picture('crack', { at: GAP, size: 120 }),
    hold1: picture('icon:hole', { at: GAP, size: [150, 130], hidden: true }),
    hammerSk: figure(moving({ hammer: 'icon:hammer' }, { animation: 'strike' }), {
      at: [GAP[0], GAP[1] - 40],
      hidden: true,
    }),
    nvSk: figure(her, { at: [-150, -560], scale: 0.72 }),
    pocketPhone: picture('icon:mobile-phone', { at: [46, -418], size: 62, angle: -14, hidden: true }),
    mainSk: figure(him, { at: HIM, scale: 0.78 }),
    itemRoot: results({
      1: lifted('icon:roll-of-paper'),
      2: lifted('dumbbell'),
      3: lifted('plant'),
      4: lifted('icon:dog'),
      5: lifted('toilet'),
      6: lifted('icon:skateboard'),
      7: lifted('icon:bouquet'),
      8: lifted('icon:broom'),
      9: lifted(couple),
      10: lifted('safe'),
    }),
    resultSk: figure(held, { at: [0, -400], scale: 0.7, hidden: true }),
    mainNode: area([230, 605], { at: [0, -242] }),
    headNode: area([170, 150], { at: [0, -215] }),
  },
  boxes: {
    drawer1Box: touched([160, 70], { at: [-275, -130] }),
    drawer2Box: touched([160, 70], { at: [-275, -210] }),
    pcketBox: touched([110, 90], { at: [60, -410] }),
    phoneBox: carried('icon:mobile-phone', { at: [50, -396], size: 76, angle: -14, hidden: true }),
    dumbbellBox: carried('dumbbell', { at: [-275, -95], size: 95, hidden: true }),
    hammerBox: carried('icon:hammer', { at: [-200, -300], size: 90, hidden: true }),
    modeBox: carried('safe', { at: GAP, size: 105, hidden: true }),
    photoBox: carried(couple, { at: [10, 215], size: 110 }),
    plantBox: carried('plant', { stands: [290, -480], size: 130 }),
    toiletBox: carried('toilet', { stands: [300, WALL - 30], size: 110, hidden: true }),
    doorBox: touched('door', DOOR),
    dogBox: carried('icon:dog', { stands: [285, FLOOR], size: 110 }),
    toiletPaperBox: carried('icon:roll-of-paper', { stands: [-315, FLOOR], size: 84 }),
    skateBoardingBox: carried('icon:skateboard', { stands: [-205, FLOOR], size: 100 }),
    flowerBox: carried('icon:bouquet', { stands: [185, FLOOR], size: 90 }),
    broomBox: carried('icon:broom', { stands: [-320, -500], size: 110 }),
  },
});
