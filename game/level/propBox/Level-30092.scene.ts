// A girl films herself in a haunted house, and the more it frightens her, the more people watch. In the end the ghost signs a contract.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const floats = component('NodeAnimation', { motion: 'float', size: 14, seconds: 2.4 });

const star = person('woman', {
  wears: 'modern',
  hair: 'twinTails',
  hairColor: 'pink',
  mood: 'happy',
  slots: {
    phone: { icon: 'mobile-phone', at: 'handRight', size: 90 },
    apple: { icon: 'red-apple', at: 'handLeft', size: 90, hidden },
  },
  acts: {
    animation: { motion: 'phone', mood: 'happy' },
    walk: { motion: 'run', mood: 'joy' },
    while: { motion: 'scared', mood: 'scared' },
    while_3: { motion: 'jump', mood: 'shocked' },
    while_7: { motion: 'coverEars', mood: 'scared' },
    while_12: { motion: 'eat', mood: 'asleep', shows: ['apple'] },
    at_lose: { motion: 'sleep', mood: 'asleep' },
    at_win2: { motion: 'thumbsUp', mood: 'joy' },
  },
});
const ghost = person('ghost', {
  mood: 'smug',
  slots: { glasses: { look: 'sunglasses', hidden } },
  acts: {
    animation: { motion: 'float', mood: 'smug' },
    while: { motion: 'haunt', mood: 'evil' },
    at_win: { motion: 'float', mood: 'shy' },
    at_win3: { motion: 'dance', mood: 'joy', shows: ['glasses'] },
  },
});

export default propBoxScene({
  id: 30092,
  name: '十次进凶宅',
  title: '帮主播拍十条吓人视频',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, 0], width: 740 },
  bubbles: {
    talk1: { at: [190, 105], tail: 'right', voice: 'woman' },
    talk2: { at: [-200, 130], voice: 'ghost' },
  },
  lines: {
    start: ['talk1', '家人们，今天带你们看凶宅'],
    start2: ['talk2', '又来一个，我还没化妆呢'],
    lose: ['talk2', '直播间八万人，看她打呼噜'],
    back_1: ['talk1', '十万个赞，再来一条'],
    back_2: ['talk1', '评论说假，来个真的'],
    back_3: ['talk1', '涨粉八千，我腿还软着'],
    back_4: ['talk1', '上热门了，继续继续'],
    back_5: ['talk1', '有人问，这窗帘哪买的'],
    back_6: ['talk1', '我妈看见了，喊我回家吃饭'],
    back_7: ['talk1', '弹幕让我别怕，他们怕'],
    back_8: ['talk1', '刚才没录上，能再来一遍吗'],
    back_9: ['talk1', '有家床垫公司要赞助'],
    back_11: ['talk1', '你比我上镜，往中间站站'],
    win: ['talk2', '你粉丝一百万，我一分没有'],
    win2: ['talk1', '签合同，咱俩五五分'],
    win3: ['talk2', '老铁们，今晚十二点，不见不散'],
  },
  vain: {
    area_ghost: ['talk2', '别吓我，我胆子小'],
    else: ['talk1', '这个不吓人，没人看'],
  },
  steps: [
    { id: 1, tips: '拖动老鼠给女孩', says: ['talk1', '啊，这么大的老鼠，快发出去'] },
    { id: 2, tips: '点击墙上的画', says: ['talk1', '画里的人，他冲我眨眼'] },
    { id: 3, tips: '双击棺材', says: ['talk1', '谁在里面敲，是我眼花吗'] },
    { id: 4, tips: '长按烛台吹灭蜡烛', says: ['talk1', '蜡烛自己灭了，我没吹'] },
    { id: 5, tips: '左滑窗帘', says: ['talk1', '窗外有张脸，这是八楼'] },
    { id: 6, tips: '拖动面具给女孩', says: ['talk1', '别过来，再过来一点，好'] },
    { id: 7, tips: '点击钢琴', says: ['talk1', '没人弹它自己响，还跑调'] },
    { id: 8, tips: '上滑地毯', says: ['talk1', '地下有只手，它还比了个耶'] },
    { id: 9, tips: '拖动骷髅给女孩', says: ['talk1', '太瘦了，羡慕，不，救命'] },
    { id: 11, tips: '拖动女鬼到女孩身边', says: ['talk1', '真的是真的，家人们是真的'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能拖动苹果给女孩', says: ['talk1', '好甜，就是有点困'] },
  ],
  game: {
    house: picture(backdrop('livingRoom', 'creepy')),
    portrait: picture('photo', { at: [-40, 230], size: 130 }),
    while_2: picture('icon:winking-face', { at: [-40, 230], size: 84, hidden }),
    clickBox_2: touched([140, 140], { at: [-40, 230] }),
    face: picture('demonMask', { at: [-230, 240], size: 110, hidden }),
    before_5: picture(drawProp('curtains', { color: 'wine' }), { at: [-230, 235], size: [190, 210] }),
    after_5: picture('demonMask', { at: [-230, 240], size: 130, hidden }),
    slideBox_5: touched([190, 210], { at: [-230, 235] }),
    shelf: picture('wallShelf', { at: [90, 92], size: 120 }),
    longBox_4: touched('icon:candle', { at: [90, 150], size: 100 }),
    coffin: picture('coffin', { stands: [-250, -560], size: [250, 120] }),
    while_3: picture('exclamation', { at: [-250, -420], size: 80, hidden }),
    doubleBox_3: touched([250, 120], { at: [-250, -500] }),
    clickBox_7: touched('icon:musical-keyboard', { at: [20, -470], size: 150 }),
    while_7: picture('icon:musical-notes', { at: [20, -370], size: 90, hidden }),
    hand: picture('icon:victory-hand-light', { at: [200, -520], size: 90, hidden }),
    while_8: picture('icon:victory-hand-light', { at: [200, -520], size: 100, hidden }),
    propBox_11: carried(
      undefined,
      { at: [-190, -110], size: [200, 420] },
      {
        ghostSk: figure(ghost, { at: [0, -230], scale: 0.95, has: [floats] }),
      },
    ),
    area_ghost: area([180, 400], { at: [-190, -110] }),
    mainRole: figure(star, { at: [205, -455], scale: 1 }),
    area_role: area([230, 450], { at: [205, -250] }),
    slideBox_8: touched('carpet', { at: [200, -540], size: [240, 80] }),
    propBox_1: carried('icon:rat', { stands: [-290, -655], size: 95 }),
    propBox_6: carried('demonMask', { stands: [-150, -655], size: 95 }),
    propBox_9: carried('icon:skull', { stands: [-10, -655], size: 95 }),
    propBox_12: carried('icon:red-apple', { stands: [130, -655], size: 90 }),
    bat: figure(moving({ bat: 'icon:bat' }, { animation: 'float' }), { at: [280, 190], scale: 0.7 }),
  },
});
